import type { SubmitOrderReply } from '@/api/records';
import { isRecord } from '@/core/helpers/isRecord';
import { errorBodyOf, fetchData, type RequestParams } from '@/core/requests/fetchData';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import { call, put, race, read, take } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { every, latest, type Watcher } from '@/core/state/workers/watch';
import { setDiscountAccount } from '@/features/account/state/profileActions';
import { getCancelOrderRequestParams } from '@/features/orders/workers/newerOrderWorkers';
import { getSelectedCart } from '@/features/payments/state/newerCartSelectors';
import { setDisabledPaymentMethods } from '@/features/payments/state/paymentMethodActions';
import { types as paymentTypes } from '@/features/payments/state/paymentMethodTypes';
import { clearSelectedCart } from '@/features/serverCart/state/shoppingCartRoutines';
import { createPurchaseRequestPayload, createShoppingCartPurchasePayload } from '../rules/purchasePayloads';
import { types } from '../state/billTypes';
import type { PurchasePayload } from '../state/CartState';
import * as actions from '../state/purchaseActions';
import { selectPurchasePayload } from '../state/purchaseSelectors';
import * as requests from './purchaseRequests';

type Failure = { title?: unknown; message?: unknown };
type Reply = SubmitOrderReply | null | undefined;

const send = <Body>({ url, options }: RequestParams) => inSession(call(fetchData<Body>, url, options));

/** Only an answer that names its order tells of a purchase. */
function withOrder(reply: Reply): SubmitOrderReply {
  if (!reply?.submittedOrder) throw { error: new Error('The reply names no order') };
  return reply;
}

/** For the server's records: nothing here depends on its arrival. */
function* reportPurchaseClientResult(
  { trackingCode }: PurchasePayload,
  reply?: SubmitOrderReply,
  failure?: Failure,
) {
  const result = {
    id: reply?.submittedOrder.id ?? trackingCode,
    errorReason: failure ? failure.title : '',
    message: failure ? failure.message : '',
    clientTrackingCode: trackingCode,
    success: !failure,
  };
  try {
    yield* send(yield* read(state => requests.trackPurchaseResultRequest(state, result)));
  } catch {
    // The purchase has ended as it has.
  }
}

function* finishPurchase(reply: SubmitOrderReply, payload: PurchasePayload) {
  const ofServerCart = !!(yield* read(getSelectedCart));
  const { discountAccount } = reply.submittedOrder;
  yield* put(actions.purchaseSuccess(reply, payload, ofServerCart));
  yield* put(setDisabledPaymentMethods([]));
  if (discountAccount) yield* put(setDiscountAccount(discountAccount));
  if (ofServerCart) yield* put(clearSelectedCart.action());
  yield* reportPurchaseClientResult(payload, reply);
}

function* sendPurchase(request: RequestParams, payload: PurchasePayload) {
  try {
    const reply = withOrder((yield* send<Reply>(request)).response);
    if (reply.submittedOrder.purchasePending) yield* put(actions.purchasePending(reply, payload));
    else yield* finishPurchase(reply, payload);
  } catch (reason) {
    const body = isRecord(reason) ? reason.error : undefined;
    const failure: Failure = isRecord(body) ? body : {};
    yield* reportPurchaseClientResult(payload, undefined, failure);
    // Only a title shows that the server has refused: otherwise the order may have been made.
    yield* put(failure.title ? actions.purchaseFailure(failure) : actions.getPurchasingOrderStatus());
  }
}

let lastSentTrackingCode: PurchasePayload['trackingCode'];

function* submitPurchase() {
  // Before any wait: the other worker of COMPLETE_PAY_TRANSACTION ends the transaction that the payload names.
  const state = yield* read(all => all);
  const cart = getSelectedCart(state);
  const payload = cart ? createShoppingCartPurchasePayload(state, cart) : createPurchaseRequestPayload(state);
  const request = (cart ? requests.getPurchaseRequestParamsV2 : requests.getPurchaseRequestParams)(
    state,
    payload,
  );
  if (payload.trackingCode === lastSentTrackingCode) return;
  lastSentTrackingCode = payload.trackingCode;

  yield* put(actions.purchaseRequest(payload));
  // Only a purchase that really leaves ends this one: after a dropped double its answer is still needed.
  yield* race([call(sendPurchase, request, payload), take(types.PURCHASE.REQUEST)]);
}

function* askByTrackingCode(action: ActionOf<typeof types.GET_PURCHASING_ORDER_STATUS.START>) {
  yield* put(actions.cancelPurchaseReconnecting());
  const payload = yield* read(selectPurchasePayload);
  const ask = requestWorker(
    types.GET_PURCHASING_ORDER_STATUS,
    state => requests.getPurchasingOrderStatusRequest(state, payload.trackingCode),
    { beforeSuccess: withOrder, afterSuccess: reply => finishPurchase(withOrder(reply), payload) },
  );
  function* onFailure(error: unknown) {
    yield* put(actions.purchaseFailure(error));
  }
  const failingThePurchase = { ...action, meta: { onFailure } };
  yield* ask(failingThePurchase);
}

const refreshOrder = requestWorker(
  types.REFRESH_PURCHASING_ORDER,
  (state, { payload }) => requests.getRefreshPurchasingOrderRequestParams(state, payload.orderId),
  {
    beforeSuccess: withOrder,
    success: response => ({ payload: { response } }),
    *afterSuccess(reply) {
      if (reply && !reply.submittedOrder.purchasePending)
        yield* finishPurchase(reply, yield* read(selectPurchasePayload));
    },
    errorOf: errorBodyOf,
    callbackAlone: ['onFailure'],
  },
);

const cancelOrder = requestWorker(types.CANCEL_PURCHASING_ORDER, getCancelOrderRequestParams, {
  errorOf: errorBodyOf,
  callbackAlone: ['onSuccess', 'onFailure'],
});

export const purchaseWorkers: Watcher[] = [
  every([types.PURCHASE.START, paymentTypes.COMPLETE_PAY_TRANSACTION.START], submitPurchase),
  every(types.CANCEL_PURCHASING_ORDER.START, cancelOrder),
  latest(types.REFRESH_PURCHASING_ORDER.START, refreshOrder),
  latest(types.GET_PURCHASING_ORDER_STATUS.START, askByTrackingCode),
];
