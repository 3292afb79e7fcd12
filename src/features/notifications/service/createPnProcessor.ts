import * as pushTypes from '@/api/pushTypes';
import type { DiscountAccount, PushPayload, PushType } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { selectRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { setStartPageRouteByPn } from '@/core/navigation/setStartPageRouteByPn';
import { noteChange } from '@/core/requests/askLatest';
import { getUserToken } from '@/core/session/selectors';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import { getUserDiscountAccount, getUserId } from '@/features/account/state/profileSelectors';
import { getUserProfileData, setDiscountAccount } from '@/features/account/state/userActions';
import { getAllCoupons } from '@/features/coupons/state/couponActions';
import { setEventProducts } from '@/features/dataSource/state/featureActions';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { isStillValid } from '@/features/messages/rules/listedMessages';
import { getMarketingMessages } from '@/features/messages/state/marketingMessagesActions';
import { updateOrderStatusByPN } from '@/features/orders/state/orderActions';
import { refreshSiirtoPurchasingStatus } from '@/features/payments/state/siirtoActions';
import { updateStampCard } from '@/features/stampCards/state/stampCardsActions';
import { getAllTickets } from '@/features/tickets/state/ticketActions';
import { showAlert } from '@/platform/alert/alert';
import { vibrate } from '@/platform/vibration/vibration';
import { hasItsData } from '../rules/hasItsData';
import { wantsAlert } from '../rules/wantsAlert';
import { navigateByPn, setUserRedirectPn } from '../state/pushNotificationActions';
import type { QueuedPush } from '../state/pushNotificationReducer';

const ALERT_VIBRATION = [0, 300, 200, 800];

/** `alerted`: the guest has just been shown the push's texts. */
type Handler = (payload: PushPayload, push: QueuedPush, alerted: boolean) => unknown;

const runningNumberOf = (accounts: DiscountAccount[]) =>
  accounts.find(({ currencyCode }) => currencyCode.toUpperCase() === constants.currencyCode)?.runningNumber ??
  0;

/** Makes the function that does what a queued push asks for. `inFront` allows the push its alert. */
export function createPnProcessor({ dispatch, getState }: AppStore) {
  /** The newest change of the balance that this session's guest has been told of. */
  let told = { session: getState().sessionNumber, runningNumber: 0 };

  /** A tap can come before there is a guest to ask for. The start data then bring what is new. */
  const request = (action: AppAction) => getUserToken(getState()) && dispatch(action);

  function makePnAlert(push: QueuedPush) {
    if (!wantsAlert(push, selectRoute(getState()))) return false;
    vibrate(ALERT_VIBRATION);
    showAlert(push.data.tavlero.popupTitle ?? '', push.data.tavlero.message);
    return true;
  }

  const handlers: { [Type in PushType]?: Handler } = {
    [pushTypes.TYPE_ORDERSTATUS]({ orderStatus }, push) {
      // The app's own notification of a new order has no time: its status would land on top of later ones.
      if (orderStatus?.timestamp)
        dispatch(updateOrderStatusByPN({ ...orderStatus, timestamp: orderStatus.timestamp }));
      if (push.userInteraction) dispatch(setUserRedirectPn(push));
    },

    [pushTypes.TYPE_UPDATEPRODUCTS]() {
      const event = selectCurrentEvent(getState());
      // Without phases: the menu stays as it is until the answer is there.
      if (event) request(setEventProducts(event.id, true, false));
    },

    [pushTypes.TYPE_MARKETINGMESSAGE]({ marketingMessage }, push) {
      request(getMarketingMessages());
      if (push.userInteraction && marketingMessage && isStillValid(marketingMessage))
        dispatch(setUserRedirectPn(push));
    },

    [pushTypes.TYPE_DISCOUNTACCOUNT](
      { discountAccount, popupTitle = '', message },
      { userInteraction },
      alerted,
    ) {
      const state = getState();
      const runningNumber = runningNumberOf(discountAccount ?? []);
      // A notification can lie in the tray for days, while the balance is spent.
      if (userInteraction && runningNumber < runningNumberOf(getUserDiscountAccount(state))) return;
      if (runningNumber > (told.session === state.sessionNumber ? told.runningNumber : 0)) {
        told = { session: state.sessionNumber, runningNumber };
        if (!alerted && (popupTitle || message)) showAlert(popupTitle, message);
      }
      if (getUserId(state)) dispatch(setDiscountAccount(discountAccount ?? []));
    },

    [pushTypes.TYPE_PROFILEUPDATED]() {
      const route = routeTo('UserProfileContainer');
      // With a page over it the loading page would never lead on.
      const starting = (selectRoute(getState())?.title ?? 'LoadingPage') === 'LoadingPage';
      const subRoutes = [routeTo('SignInPage'), routeTo('UserProfilePage')];
      dispatch(starting ? setStartPageRouteByPn(route) : navigateByPn({ route, subRoutes }));
      request(getUserProfileData());
    },

    [pushTypes.TYPE_UPDATE_COUPONS]: () => request(getAllCoupons(true)),
    [pushTypes.TYPE_UPDATE_TICKETS]: () => request(getAllTickets(true)),

    [pushTypes.TYPE_UPDATE_STAMPS]({ stampCardId }, push) {
      if (push.userInteraction) dispatch(setUserRedirectPn(push));
      else request(updateStampCard(String(stampCardId), true));
    },

    [pushTypes.TYPE_UPDATE_SUBMITTED_ORDER]: ({ purchaseOrderId }) =>
      purchaseOrderId && request(refreshSiirtoPurchasingStatus(String(purchaseOrderId))),
  };

  return function pnProcessor(push: QueuedPush, { inFront = false } = {}) {
    // What a tap gives back has been on the device, and nobody has checked it.
    const payload: PushPayload | undefined = push.data?.tavlero;
    if (!hasItsData(payload)) return;
    noteChange();
    const alerted = inFront && makePnAlert(push);
    if (Object.hasOwn(handlers, payload.type)) handlers[payload.type]?.(payload, push, alerted);
  };
}
