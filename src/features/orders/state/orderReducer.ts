import { List } from 'immutable';
import type { Notice, OrderRecord, OrderStatus, PushPayload, SubmitOrderReply } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { mergeOrder } from '../rules/mergeOrder';
import type { CancelReply } from './orderActions';

/** Texts of the server; empty when it gave none. */
type SubmitOrderError = { title?: string; description?: string };

type OrderFields = {
  /** Open orders, newest first, as the history is. */
  activeOrders: List<OrderRecord>;
  allOrders: List<OrderRecord>;
  submitOrderError: SubmitOrderError | null;
  /** The last submit has ended, well or badly. */
  resultPageReady: boolean;
  /** News of the status poll that wait to be applied. */
  statusesToUpdate: List<PushPayload>;
  cancelOrderRequest: boolean;
  cancelOrderSuccess: CancelReply | null;
  cancelOrderError: true | null;
  miniOrderStatusOpened: boolean;
  ratingVisible: boolean | null;
  submittedOrder: OrderRecord | { id: null };
  /** Says which page follows the last purchase. */
  purchaseResult: SubmitOrderReply | null;
};

type Orders = MapOf<OrderFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    orderReducer: Orders;
  }
}

const initial = (): Orders =>
  mapOf<OrderFields>({
    activeOrders: List(),
    allOrders: List(),
    submitOrderError: null,
    resultPageReady: false,
    statusesToUpdate: List(),
    cancelOrderRequest: false,
    cancelOrderSuccess: null,
    cancelOrderError: null,
    miniOrderStatusOpened: false,
    ratingVisible: null,
    submittedOrder: { id: null },
    purchaseResult: null,
  });

/** With these an order belongs to the history; a refunded one stays among the open ones. */
const FINAL_CODES: string[] = ['completed', 'rejected'];

/** The server promises a list of statuses; an order that comes without one must not take the others down. */
const withStatuses = (order: OrderRecord) => (order.statuses ? order : { ...order, statuses: [] });
const newestFirst = (orders: Iterable<OrderRecord>) =>
  List(orders)
    .map(withStatuses)
    .sortBy(order => -order.creationTime);
const isOrder = (id: unknown) => (order: OrderRecord) => order.id === id;
/** A status is known by its time: it can come by push, by poll and with a refresh. */
const hasStatus = (order: OrderRecord, { timestamp }: { timestamp?: number }) =>
  order.statuses.some(status => status.timestamp === timestamp);

/** An order whose answer was lost can be known already, or be over, by the time that it is found. */
function withOrder(orders: Orders, order: OrderRecord): Orders {
  const known = orders.get('activeOrders').concat(orders.get('allOrders'));
  if (order.id && known.some(isOrder(order.id))) return orders;
  const list = FINAL_CODES.includes(order.statuses?.[0]?.code ?? '') ? 'allOrders' : 'activeOrders';
  return orders.set(list, newestFirst(orders.get(list).push(order)));
}

/** Statuses come in any order: each takes its place by its time. */
function addStatuses(orders: Orders, orderId: string | undefined, arrived: OrderStatus[]): Orders {
  const active = orders.get('activeOrders');
  const index = active.findIndex(isOrder(orderId));
  const order = active.get(index);
  if (index < 0 || !order) return orders;
  const added = arrived.filter(status => !hasStatus(order, status));
  if (!added.length) return orders;

  const statuses = [...added, ...order.statuses].sort((a, b) => b.timestamp - a.timestamp);
  const updated = { ...order, statuses };
  if (!added.some(({ code }) => FINAL_CODES.includes(code))) {
    return orders.set('activeOrders', active.set(index, updated));
  }
  return setFields(orders, {
    activeOrders: active.delete(index),
    allOrders: newestFirst(orders.get('allOrders').filterNot(isOrder(orderId)).push(updated)),
  });
}

function news(orders: Orders, notices: Notice[] | null | undefined): List<PushPayload> {
  const active = orders.get('activeOrders');
  return List(notices ?? [])
    .map(notice => notice.data?.tavlero)
    .filter(payload => {
      const status = payload?.orderStatus;
      const order = status && active.find(isOrder(status.orderId));
      return order && !hasStatus(order, status);
    });
}

function rate(orders: Orders, orderId: string, userRating: number): Orders {
  for (const name of ['allOrders', 'activeOrders'] as const) {
    const index = orders.get(name).findIndex(isOrder(orderId));
    if (index >= 0)
      return orders.update(name, list => list.update(index, order => ({ ...order!, userRating })));
  }
  return orders;
}

const hasTexts = (error: unknown): error is SubmitOrderError =>
  typeof error === 'object' &&
  error !== null &&
  'title' in error &&
  'description' in error &&
  Boolean(error.title && error.description);

/** The server's texts count only together. A refused order fails twice, and only the first time with texts. */
function submitFailed(orders: Orders, error: unknown): Orders {
  const submitOrderError = hasTexts(error) ? { ...error } : (orders.get('submitOrderError') ?? {});
  return setFields(orders, { submitOrderError, resultPageReady: true });
}

const cancellation = (request: boolean, success: CancelReply | null = null, error: true | null = null) => ({
  cancelOrderRequest: request,
  cancelOrderSuccess: success,
  cancelOrderError: error,
});

export const orderReducer: FirstGenerationSlice<OrderFields> = {
  initial,
  handlers: {
    [actionTypes.SUBMIT_ORDER_REQUEST]: orders => orders.set('purchaseResult', null),
    [actionTypes.SET_ORDER_INFO]: (orders, { orderInfo, purchaseResult, payload }) => {
      const order = mergeOrder(payload, orderInfo) as OrderRecord;
      return setFields(withOrder(orders, order), {
        submitOrderError: null,
        resultPageReady: true,
        submittedOrder: orderInfo,
        purchaseResult: purchaseResult ?? orders.get('purchaseResult'),
      });
    },
    [actionTypes.SUBMIT_ORDER_FAILURE]: (orders, { error }) => submitFailed(orders, error),
    [actionTypes.CLEAR_SUBMIT_ERROR]: orders =>
      setFields(orders, { submitOrderError: null, resultPageReady: false }),

    [actionTypes.GET_USER_ACTIVE_ORDERS]: (orders, { orders: given, serverResponse }) => {
      const list = given ?? serverResponse;
      return list ? orders.set('activeOrders', newestFirst(list)) : orders;
    },
    [actionTypes.GET_USER_ALL_ORDERS]: (orders, { serverResponse }) =>
      serverResponse ? orders.set('allOrders', newestFirst(serverResponse)) : orders,

    // This device may not hold it: it was placed on another one, or its answer was lost.
    [actionTypes.REFRESH_ORDER_STATUS]: (orders, { serverResponse: order }) =>
      order ? addStatuses(withOrder(orders, order), order.id, order.statuses ?? []) : orders,
    [actionTypes.UPDATE_ORDER_STATUS_BY_PN]: (orders, { status }) =>
      addStatuses(orders, status?.orderId, [status]),
    [actionTypes.FETCH_PUSH_NOTIFICATIONS]: (orders, { serverResponse }) =>
      orders.set('statusesToUpdate', news(orders, serverResponse)),
    [actionTypes.UNSET_NEW_ORDER_STATUSES]: orders => orders.set('statusesToUpdate', List()),

    [actionTypes.CANCEL_ORDER_REQUEST]: orders => setFields(orders, cancellation(true)),
    [actionTypes.CANCEL_ORDER_SUCCESS]: (orders, { serverResponse }) =>
      setFields(orders, cancellation(false, serverResponse)),
    [actionTypes.CANCEL_ORDER_FAILURE]: orders => setFields(orders, cancellation(false, null, true)),

    [actionTypes.TOGGLE_MINI_ORDER_STATUS]: (orders, { opened }) =>
      orders.set('miniOrderStatusOpened', opened),
    [actionTypes.SET_ORDER_RATING]: (orders, { orderId, rating }) => rate(orders, orderId, rating),
    [actionTypes.TOGGLE_ORDER_RATING_VISIBILITY]: (orders, { visible }) =>
      orders.update('ratingVisible', before => (visible === undefined ? !before : visible)),
    [actionTypes.RELOAD_APP]: orders => reloadAppHelper(orders, initial()),
  },
};
