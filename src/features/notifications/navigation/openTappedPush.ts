import { TYPE_MARKETINGMESSAGE, TYPE_ORDERSTATUS, TYPE_UPDATE_STAMPS } from '@/api/pushTypes';
import type { PushPayload } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import { setStartPageRouteByPn } from '@/core/navigation/setStartPageRouteByPn';
import { getAppStartData } from '@/core/session/selectors';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { orderDetailsRoute } from '@/features/orders/navigation/orderDetailsRoute';
import { selectOrder } from '@/features/orders/state/orderSelectors';
import { updateStampCard } from '@/features/stampCards/state/stampCardsActions';
import { selectStampCards } from '@/features/stampCards/state/stampCardsSelectors';

/** Start data without a list of cards can't tell, so any card may be the guest's. */
function isKnownStampCard(state: RootState, cardId: string) {
  const startData = getAppStartData(state);
  const listed = startData?.stampcards?.items;
  if (!listed) return true;
  const highlights = startData.highlights ?? [];
  const highlighted = highlights.filter(({ type }) => type === 'stampcard').map(({ target }) => target);
  return [...selectStampCards(state), ...highlighted, ...listed].some(card => card?.id === cardId);
}

function routeOf(payload: PushPayload, { dispatch, getState }: AppStore): RouteRecord | null {
  const { type, orderStatus, marketingMessage, stampCardId } = payload;
  if (type === TYPE_ORDERSTATUS && orderStatus) {
    const { orderId: id, verificationCode } = orderStatus;
    return orderDetailsRoute(selectOrder(getState(), id) ?? { id, verificationCode }, {});
  }
  if (type === TYPE_MARKETINGMESSAGE && marketingMessage)
    return routeTo('MarketingMessageDetails', { messageId: marketingMessage.campaignId });
  if (type === TYPE_UPDATE_STAMPS && stampCardId && isKnownStampCard(getState(), stampCardId)) {
    const onEnter = () => void dispatch(updateStampCard(String(stampCardId), true));
    return routeTo('StampCardDetailsPage', { stampCardId, onEnter });
  }
  return null;
}

/**
 * Opens the page of a tapped push, in the place of such a page where the stack has one. While the guest has yet to get
 * into the app (`waitForStartPage`), the start page will open it.
 */
export function openTappedPush(
  payload: PushPayload,
  store: AppStore,
  navigator: Navigator,
  waitForStartPage: boolean,
) {
  const target = routeOf(payload, store);
  if (!target) return;
  if (waitForStartPage) return void store.dispatch(setStartPageRouteByPn(target));

  const routes = navigator.getCurrentRoutes();
  const open = routes.find(({ title }) => title === target.title);
  if (!open) return navigator.push(target);
  if (routes.at(-1)?.title === target.title) return navigator.replace(target);
  navigator.popToRoute(open);
  navigator.replace({ ...open, ...target });
}
