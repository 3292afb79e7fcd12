import { apiRequest } from '@/core/requests/apiRequest';
import { inQuery, path } from '@/core/requests/path';
import { types as appTypes } from '@/core/session/appActions';
import type { RootState } from '@/core/state/RootState';
import { put } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { every, latest, type Watcher } from '@/core/state/workers/watch';
import { getAllOrders, types } from '../state/newerOrderActions';

type AboutOrder = { payload: { orderId: string } };

const ofOrder = (state: RootState, orderId: string, ending = path``) =>
  apiRequest(state, 'GET', path`/orders/${orderId}${ending}`);

const getAllOrdersRequestParams = (state: RootState) => apiRequest(state, 'GET', path`/orders`);
const getActiveOrdersRequestParams = (state: RootState) => apiRequest(state, 'GET', path`/activeorders`);
const getOrderRequestParams = (state: RootState, { payload }: AboutOrder) => ofOrder(state, payload.orderId);
export const getCancelOrderRequestParams = (state: RootState, { payload }: AboutOrder) =>
  ofOrder(state, payload.orderId, path`/cancel`);
const getCompleteOrderRequestParams = (state: RootState, { payload }: AboutOrder) =>
  ofOrder(state, payload.orderId, path`/complete`);
const getSendReceiptRequestParams = (state: RootState, { payload: { orderId, ...query } }: AboutOrder) =>
  ofOrder(state, orderId, path`/sendReceipt${inQuery(query, encodeURIComponent)}`);
const getRateOrderRequestParams = (state: RootState, { payload }: { payload: object }) =>
  apiRequest(state, 'POST', path`/rating/purchaseorder`, payload);

const echo = { success: (response: unknown, { payload }: { payload: object }) => ({ response, payload }) };
const callbacksFirst = { ...echo, callbackFirst: ['onSuccess' as const, 'onFailure' as const] };

export const newerOrderWorkers: Watcher[] = [
  latest(appTypes.GET_START_DATA.SUCCESS, function* () {
    yield* put(getAllOrders());
  }),
  latest(types.GET_ALL_ORDERS.START, requestWorker(types.GET_ALL_ORDERS, getAllOrdersRequestParams)),
  latest(types.GET_ACTIVE_ORDERS.START, requestWorker(types.GET_ACTIVE_ORDERS, getActiveOrdersRequestParams)),
  latest(types.REFRESH_ORDER.START, requestWorker(types.REFRESH_ORDER, getOrderRequestParams, echo)),
  latest(types.CANCEL_ORDER.START, requestWorker(types.CANCEL_ORDER, getCancelOrderRequestParams, echo)),
  latest(types.RATE_ORDER.START, requestWorker(types.RATE_ORDER, getRateOrderRequestParams, echo)),
  latest(types.SEND_RECEIPT.START, requestWorker(types.SEND_RECEIPT, getSendReceiptRequestParams, echo)),
  latest(
    types.GET_ORDER_COMPLETE.START,
    requestWorker(types.GET_ORDER_COMPLETE, getCompleteOrderRequestParams),
  ),
  latest(
    types.UPDATE_ORDER_STATUS.START,
    requestWorker(types.UPDATE_ORDER_STATUS, getOrderRequestParams, callbacksFirst),
  ),
  // Pushes about several orders come side by side.
  every(
    types.UPDATE_ORDER_STATUS_BY_PN.START,
    requestWorker(types.UPDATE_ORDER_STATUS_BY_PN, getOrderRequestParams, callbacksFirst),
  ),
];
