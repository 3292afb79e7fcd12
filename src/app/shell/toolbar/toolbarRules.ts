import type { RouteTitle } from '@/core/navigation/_navPages';
import type { BarActionTitle } from '@/core/navigation/barActions';
import { routeTo } from '@/core/navigation/routeTo';
import type { ToolbarPage, ToolbarRules } from '@/core/navigation/ToolbarRules';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getUserProfileData, refreshDiscountAccount } from '@/features/account/state/userActions';
import { clearCart } from '@/features/cart/state/cartActions';
import { getActiveMembership, getMembershipItems } from '@/features/membership/state/membershipActions';
import { refreshOrder } from '@/features/orders/workers/refreshOrder';
import { openCardIo } from '@/features/payments/state/creditCardActions';
import { getPaymentMethods } from '@/features/payments/state/paymentMethodActions';
import { refreshSiirtoPurchasingStatus } from '@/features/payments/state/siirtoActions';
import { openSeatScanner } from '@/features/seats/navigation/openSeatScanner';
import { updateStampCard } from '@/features/stampCards/state/stampCardsActions';
import { getAllTickets } from '@/features/tickets/state/ticketActions';
import { keyboard } from '@/platform/keyboard/keyboard';
import { toast } from '@/platform/toast/toast';
import { goBack } from '../goBack';
import { removeTicket } from './removeTicket';

type Rule = (page: ToolbarPage, store: AppStore) => void;

/** What the bar's buttons do. */
const actions: Record<BarActionTitle, Rule> = {
  'Show drawer': ({ openDrawer }) => openDrawer(),
  Cart: ({ navigator }) => navigator.push(routeTo('CartPage')),
  'Clear cart': (_, { dispatch }) => dispatch(clearCart()),
  'Scan seat': (page, { dispatch }) => openSeatScanner(page, dispatch),
  'Open settings'({ navigator }) {
    keyboard.dismiss();
    navigator.push(routeTo('SettingsPage'));
  },
  'Remove ticket': (page, store) => removeTicket(store, page),
  'Refresh tickets': (_, { dispatch }) => dispatch(getAllTickets()),
  'Scan card': (_, { dispatch }) => dispatch(openCardIo()),
  'Remove card': ({ route }) => route.title === 'CardSettings' && route.deleteCreditCard(),
  'Refresh profile': (_, { dispatch }) => dispatch(getActiveMembership()),
  'Refresh membership'(_, { dispatch }) {
    dispatch(getUserProfileData());
    dispatch(getMembershipItems());
  },
  'Refresh stampcard': ({ route }, { dispatch }) =>
    route.title === 'StampCardDetailsPage' && dispatch(updateStampCard(route.stampCardId)),
  'Refresh Siirto': ({ route }, { dispatch }) =>
    route.title === 'SiirtoPurchasing' &&
    dispatch(refreshSiirtoPurchasingStatus(route.siirtoOrder.submittedOrder.id)),
  'Refresh order': (page, store) => refreshes[page.route.title]?.(page, store),
};

/** Three pages share one button. */
const refreshes: Partial<Record<RouteTitle, Rule>> = {
  OrderDetailsPage: ({ route }, store) =>
    route.title === 'OrderDetailsPage' && refreshOrder(store, route.orderId),
  SelectCreditCard: (_, { dispatch }) =>
    dispatch(
      getPaymentMethods({
        onSuccess: () => toast.show(texts.refreshCCSuccess),
        onFailure: () => toast.show(texts.refreshCCFail),
      }),
    ),
  DiscountAccountPage: (_, { dispatch }) => dispatch(refreshDiscountAccount(true)),
};

export const toolbarRules = (store: AppStore): ToolbarRules => ({
  onNavIconPress({ route, navigator, openDrawer }) {
    if (route.index === 0) openDrawer();
    else goBack(route, navigator, store.getState());
  },
  onAction: (page, { title }) => actions[title](page, store),
});
