import type { Notice, OrderRecord, PushPayload, SubmitOrderPayload, SubmitOrderReply } from '@/api/records';
import { path, serverUrl, type Path } from '@/core/requests/path';
import type { Answered, Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { pressOn } from '@/core/state/outcomes/newestPress';

const get = <Type extends string>(type: Type, address: Path) => ({ type, url: serverUrl(address) });

/** Takes the list that is there, or asks the server for it. */
export const getUserActiveOrders = (orders?: OrderRecord[] | null) =>
  orders
    ? { type: actionTypes.GET_USER_ACTIVE_ORDERS, orders }
    : { type: actionTypes.GET_USER_ACTIVE_ORDERS, url: serverUrl(path`/activeorders`) };
export const getUserAllOrders = () => get(actionTypes.GET_USER_ALL_ORDERS, path`/orders`);

/** Takes the order as somebody fetched it, or asks the server for it. */
export const refreshOrderStatus = (orderId: string | null, order?: OrderRecord) =>
  order
    ? { type: actionTypes.REFRESH_ORDER_STATUS, serverResponse: order }
    : get(actionTypes.REFRESH_ORDER_STATUS, path`/orders/${orderId ?? ''}`);
export const fetchNewOrderStatuses = (fromTimestamp: number) =>
  get(actionTypes.FETCH_PUSH_NOTIFICATIONS, path`/pushnotifications?fromTimestamp=${fromTimestamp}`);
export const updateOrderStatusByPN = (
  status: NonNullable<PushPayload['orderStatus']> & { timestamp: number },
) => ({
  type: actionTypes.UPDATE_ORDER_STATUS_BY_PN,
  status,
});
export const unsetNewOrderStatuses = () => ({ type: actionTypes.UNSET_NEW_ORDER_STATUSES });

export type CancelReply = { title?: string; description?: string };

export const cancelOrder = (orderId: string) => ({
  ...get(actionTypes.CANCEL_ORDER, path`/orders/${orderId}/cancel`),
  isRSAA: true,
});
/** By e-mail. */
export const printOrderReceipt = (orderId: string) =>
  get(actionTypes.PRINT_ORDER_RECEIPT, path`/orders/${orderId}/sendReceipt`);

/** Records an order that was paid on another way than the cart page's. */
export const setOrderInfo = (
  reply: OrderRecord | SubmitOrderReply,
  payload: SubmitOrderPayload,
  keepsCart?: boolean,
) => ({
  type: actionTypes.SET_ORDER_INFO,
  orderInfo: 'submittedOrder' in reply ? reply.submittedOrder : reply,
  purchaseResult: 'submittedOrder' in reply ? reply : null,
  payload,
  ...(keepsCart && { keepsCart }),
});
export const clearSubmitError = () => ({ type: actionTypes.CLEAR_SUBMIT_ERROR });

export const toggleMiniOrderStatus = (opened: boolean) => ({
  type: actionTypes.TOGGLE_MINI_ORDER_STATUS,
  opened,
});
/** Without a value it flips the flag; null resets it. */
export const toggleOrderRatingVisibility = (visible?: boolean | null) => ({
  type: actionTypes.TOGGLE_ORDER_RATING_VISIBILITY,
  visible,
});
export const setOrderRating = (rating: number, orderId: string) => ({
  type: actionTypes.SET_ORDER_RATING,
  rating,
  orderId,
});
/** Sends the rating, from 1 to 4, and what the guest wrote about the order. */
export const submitRating = (
  rating: number,
  purchaseOrderId: string | null = null,
  freeText = '',
  onEnd?: (recorded: boolean) => void,
) => ({
  type: actionTypes.SUBMIT_RATING,
  url: serverUrl(path`/rating/purchaseorder`),
  method: 'POST',
  payload: { type: 'rating', stars: null, rating, purchaseOrderId, freeText },
  // The answer comes back without the payload, and doesn't name the order.
  orderId: purchaseOrderId,
  press: pressOn(`rating of ${purchaseOrderId}`),
  onEnd,
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof updateOrderStatusByPN
        | typeof unsetNewOrderStatuses
        | typeof setOrderInfo
        | typeof clearSubmitError
        | typeof toggleMiniOrderStatus
        | typeof toggleOrderRatingVisibility
        | typeof setOrderRating
      >,
      Answered<typeof getUserActiveOrders, OrderRecord[]>,
      Answered<typeof getUserAllOrders, OrderRecord[]>,
      Answered<typeof refreshOrderStatus, OrderRecord>,
      Answered<typeof fetchNewOrderStatuses, Notice[]>,
      Answered<typeof printOrderReceipt>,
      Requested<typeof cancelOrder, CancelReply>,
      Requested<typeof submitRating, { rating?: number }> {}
}
