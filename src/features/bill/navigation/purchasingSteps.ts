import { getLogInPageKey } from '@/core/config/selectors';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { texts as appTexts } from '@/core/texts/texts';
import { getUserSignedIn } from '@/features/account/state/profileSelectors';
import { REDIRECT_VIEW_TYPES } from '@/features/orders/rules/redirectViewTypes';
import { getBillActualPrice } from '@/features/payments/state/newerCartSelectors';
import { selectSelectedPaymentMethod } from '@/features/payments/state/paymentMethodSelectors';
import { showAlert } from '@/platform/alert/alert';
import { links } from '@/platform/links/links';
import { toast } from '@/platform/toast/toast';
import { cancelPurchasingOrder, refreshPurchasingOrder } from '../state/purchaseActions';
import {
  getPurchaseRedirectView,
  getSubmittedOrderId,
  selectSubmittedOrder,
} from '../state/purchaseViewSelectors';

/** A stack whose screens go by names. */
export type NamedNavigation = {
  currentName(): string;
  /** Opens a screen above the current one, or returns to it. */
  navigate(name: string, params?: object): void;
  replace(name: string, params?: object): void;
};
export type PurchasingSurroundings = { navigation: NamedNavigation; texts?: typeof appTexts };

export const selectPurchasing = (state: RootState) => ({
  submittedOrder: selectSubmittedOrder(state),
  submittedOrderId: getSubmittedOrderId(state),
  redirectView: getPurchaseRedirectView(state),
  userSignedIn: getUserSignedIn(state),
  selectedPaymentMethod: selectSelectedPaymentMethod(state),
  billActualPrice: getBillActualPrice(state),
  logInPageKey: getLogInPageKey(state),
});

type Wrapper = { props: PurchasingSurroundings & ReturnType<typeof selectPurchasing> };
/** What follows a purchase, by its redirect view. */
export type Redirections = Record<string, (this: Wrapper) => unknown>;

const REJECTED = 'status=rejected';

const confirmRedirectToSignIn = (title: string, message: string, text: string, onPress: () => void) =>
  showAlert(title, message, [{ text, onPress }]);

/** The checks before a purchase and the way on after it. Each reads the store when it is called. */
export function purchasingSteps(store: AppStore, first: PurchasingSurroundings, own: Redirections) {
  let surroundings = first;
  let stopListening: (() => void) | undefined;
  const now = () => ({
    ...surroundings,
    texts: surroundings.texts ?? appTexts,
    ...selectPurchasing(store.getState()),
  });

  const replace = (name: string, params?: object) => now().navigation.replace(name, params);
  const onDefaultRedirection = () => replace('OrdersList', { showOrdersListHints: true });
  const onDetailsRedirection = () => replace('OrderDetails', { orderId: now().submittedOrderId });

  function onAppReturningCallback(url: string) {
    const { submittedOrderId, texts } = now();
    const { orderCancelledToast, cancelFailed } = texts.mobilePay.feedback;
    store.dispatch(
      url.includes(REJECTED)
        ? cancelPurchasingOrder(submittedOrderId, {
            onSuccess: () => toast.show(orderCancelledToast),
            onFailure: () => toast.show(cancelFailed),
          })
        : refreshPurchasingOrder(submittedOrderId, {
            onSuccess: () => stopListening && onDetailsRedirection(),
          }),
    );
  }

  function onPurchaseWithMobilePayOidc() {
    const { submittedOrder, texts } = now();
    stopListening ??= links.onUrl(onAppReturningCallback);
    const tellOfNoApp = () => toast.show(texts.mobilePayAlertText, { length: 'LONG', position: 'BOTTOM' });
    if (submittedOrder?.deepLinkUrl) links.openApp(submittedOrder.deepLinkUrl).catch(tellOfNoApp);
    else tellOfNoApp();
  }

  const redirectViewToAction = new Map(
    Object.entries<Redirections[string]>({
      [REDIRECT_VIEW_TYPES.DEFAULT]: onDefaultRedirection,
      [REDIRECT_VIEW_TYPES.MESSAGE]: () => replace('OrderPurchaseResult'),
      [REDIRECT_VIEW_TYPES.DETAILS]: onDetailsRedirection,
      [REDIRECT_VIEW_TYPES.LIST]: () => replace('OrdersList', { showPurchaseInfo: true }),
      [REDIRECT_VIEW_TYPES.SIIRTO]: () => replace('SiirtoPurchasing'),
      [REDIRECT_VIEW_TYPES.MOBILEPAY]: () => now().navigation.navigate('MobilePayPurchasing'),
      [REDIRECT_VIEW_TYPES.PIVO]: () => replace('PivoPurchasing'),
      [REDIRECT_VIEW_TYPES.VIPPS]: () =>
        now().navigation.navigate('VippsPayment', { orderId: now().submittedOrderId }),
      [REDIRECT_VIEW_TYPES.MOBILEPAY_OIDC]: onPurchaseWithMobilePayOidc,
      ...Object.fromEntries(Object.entries(own).filter(([, action]) => typeof action === 'function')),
    }),
  );

  function refuse(reason: string) {
    const { texts } = now();
    showAlert(texts.submitOrderDisabledTitle, texts.submitOrderDisabledText);
    return Promise.reject(reason);
  }

  const forScreen = {
    onPurchaseSuccess() {
      const props = now();
      (redirectViewToAction.get(props.redirectView) ?? onDefaultRedirection).call({ props });
    },
    validatePaymentMethodSelected: () =>
      now().selectedPaymentMethod ? Promise.resolve() : refuse('NO PAYMENT METHOD WAS SELECTED'),
    validateBillIsNotForFree: () =>
      now().billActualPrice > 0 ? Promise.resolve() : refuse('BILL PRICE <= 0'),
    validateUserIsAuthorized() {
      const { userSignedIn, navigation, logInPageKey, texts } = now();
      if (userSignedIn) return Promise.resolve();
      const returnRouteName = navigation.currentName();
      confirmRedirectToSignIn(
        texts.falseEmailVerifiedByUserTitle,
        texts.falseEmailVerifiedByUserText,
        texts.ok,
        () => navigation.navigate(logInPageKey, { returnRouteName }),
      );
      return Promise.reject('NOT AUTHORIZED');
    },
  };

  return {
    forScreen,
    follow: (newer: PurchasingSurroundings) => void (surroundings = newer),
    close() {
      stopListening?.();
      stopListening = undefined;
    },
  };
}
