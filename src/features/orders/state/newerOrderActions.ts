import type { OrderRecord } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';

/* No slice takes these actions: the order pages read `orderReducer`. Answers reach their callbacks. */

export const types = typesOf('orders', {
  plain: ['CANCEL_ORDER_RESET'],
  requests: [
    'GET_ALL_ORDERS',
    'GET_ACTIVE_ORDERS',
    'REFRESH_ORDER',
    'UPDATE_ORDER_STATUS_BY_PN',
    'UPDATE_ORDER_STATUS',
    'CANCEL_ORDER',
    'RATE_ORDER',
    'SEND_RECEIPT',
    'GET_ORDER_COMPLETE',
  ],
});

export const getAllOrders = (callbacks?: Callbacks<OrderRecord[]>) => ({
  type: types.GET_ALL_ORDERS.START,
  meta: metaOf(callbacks),
});
export const getActiveOrders = () => ({ type: types.GET_ACTIVE_ORDERS.START });
export const refreshOrder = (orderId: string) => ({ type: types.REFRESH_ORDER.START, payload: { orderId } });

export const updateStatusByNotification = (orderId: string, callbacks?: Callbacks<OrderRecord>) => ({
  type: types.UPDATE_ORDER_STATUS_BY_PN.START,
  payload: { orderId },
  meta: metaOf(callbacks),
});
export const updateStatus = (orderId: string, callbacks?: Callbacks<OrderRecord>) => ({
  type: types.UPDATE_ORDER_STATUS.START,
  payload: { orderId },
  meta: metaOf(callbacks),
});

export const cancelOrder = (orderId: string) => ({ type: types.CANCEL_ORDER.START, payload: { orderId } });
export const cancelOrderReset = () => ({ type: types.CANCEL_ORDER_RESET });
export const completeOrder = (orderId: string) => ({
  type: types.GET_ORDER_COMPLETE.START,
  payload: { orderId },
});

type Rating = { rating: number; orderId: string; freeText?: string };
export const rateOrder = ({ rating, orderId, freeText }: Rating, callbacks?: Callbacks) => ({
  type: types.RATE_ORDER.START,
  payload: { type: 'rating', stars: null, rating, purchaseOrderId: orderId, freeText: freeText ?? '' },
  meta: metaOf(callbacks),
});

/** The other fields, such as an address, go into the query. */
export const orderReceipt = (
  payload: { orderId: string } & Record<string, unknown>,
  callbacks?: Callbacks,
) => ({ type: types.SEND_RECEIPT.START, payload, meta: metaOf(callbacks) });

type Echo = { success: { response: unknown; payload: object } };

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof cancelOrderReset>,
      Worked<typeof getAllOrders, OrderRecord[]>,
      Worked<typeof getActiveOrders, OrderRecord[]>,
      Worked<typeof refreshOrder, OrderRecord, Echo>,
      Worked<typeof updateStatusByNotification, OrderRecord, Echo>,
      Worked<typeof updateStatus, OrderRecord, Echo>,
      Worked<typeof cancelOrder, unknown, Echo>,
      Worked<typeof completeOrder>,
      Worked<typeof rateOrder, unknown, Echo>,
      Worked<typeof orderReceipt, unknown, Echo> {}
}
