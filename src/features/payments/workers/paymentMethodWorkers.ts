/*
 * Turns payment-method actions into requests and keeps the chosen method both in the state and on
 * the device. Many START actions go straight to a request worker; adding and deleting a card need
 * a step before success. Choosing a method, restoring the stored one and completing a new card all
 * meet in SELECT_PAYMENT_METHOD, whose watcher writes the method to storage. The stored copy is
 * read back when the disabled methods arrive.
 */
import type { PaymentMethod } from '@/api/records';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import type { ActionOf } from '@/core/state/Actions';
import { call, put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { selectRefusedMethods } from '../state/cartCardSelectors';
import { selectPaymentMethod } from '../state/paymentMethodActions';
import { getPaymentMethods } from '../state/paymentMethodSelectors';
import { types } from '../state/paymentMethodTypes';
import { validateSelectedCart } from '../state/validateSelectedCart';
import * as requests from './paymentMethodRequests';

const { PAYMENT_METHOD } = asyncStorage;

/** The method that was selected last, as the device keeps it. */
async function readStored(): Promise<PaymentMethod | null> {
  try {
    // A missing entry becomes the text 'null', which parses to null. Broken JSON or a failed read
    // is logged and gives null too, so callers have one empty case to handle.
    return JSON.parse((await storage.getItem(PAYMENT_METHOD)) ?? 'null');
  } catch (error) {
    logError('Stored payment method', error);
    return null;
  }
}

async function store({ paymentMethod }: ActionOf<typeof types.SELECT_PAYMENT_METHOD>) {
  // A method without an id is skipped, and so is a cleared selection: the stored method stays
  // until another replaces it or `forget` removes it. Selections put by `selectStored` and
  // `selectRegistered` pass here as well.
  if (paymentMethod?.id) await storageSet(PAYMENT_METHOD, JSON.stringify(paymentMethod));
}

async function forget(paymentMethodId: string) {
  const stored = await readStored();
  // With "a" stored, deleting "b" leaves the storage alone. A failed removal is swallowed, so that
  // it cannot reject the step before the deletion's success.
  if (stored?.id === paymentMethodId) await storage.removeItem(PAYMENT_METHOD).catch(() => undefined);
}

/** Back to the stored method, where the shops of both carts accept it and the guest still has it. */
function* selectStored({ payload }: ActionOf<typeof types.SET_DISABLED_PAYMENT_METHODS>) {
  const stored = yield* call(readStored);
  const methods = yield* read(getPaymentMethods);
  // The codes that came with this action are joined with those refused according to the state.
  // Both are compared with `methodCode`, whereas the stored method is looked up by id.
  const refused = [...payload.paymentMethods, ...(yield* read(selectRefusedMethods))];
  // The record in the current list is selected, not the stored copy, which may be out of date. If
  // the list no longer has it, nothing is put and the selection stays as it was.
  const method = methods.find(({ id }) => id === stored?.id);
  if (method && !refused.includes(method.methodCode)) yield* put(selectPaymentMethod(method));
}

/** The new card comes marked, in the list of all. */
function* selectRegistered(methods: PaymentMethod[] | null) {
  const registered = Array.isArray(methods) && methods.find(method => method.selected);
  if (registered) yield* put(selectPaymentMethod(registered));
}

const completeAdding = requestWorker(types.COMPLETE_ADD_TRANSACTION, requests.completeCurrent, {
  beforeSuccess: selectRegistered,
});

function* onCompleteAdding(action: ActionOf<typeof types.COMPLETE_ADD_TRANSACTION.START>) {
  // The call waits for the request worker, and so for the selection made before its success.
  // Validating the cart any earlier would run before the new card is selected.
  yield* call(completeAdding, action);
  yield* put(validateSelectedCart.action());
}

export const paymentMethodWorkers: Watcher[] = [
  latest(types.GET_PAYMENT_METHODS.START, requestWorker(types.GET_PAYMENT_METHODS, requests.list)),
  latest(types.SELECT_PAYMENT_METHOD, store),
  latest(types.SET_DISABLED_PAYMENT_METHODS, selectStored),
  latest(types.EDIT_PAYMENT_METHOD.START, requestWorker(types.EDIT_PAYMENT_METHOD, requests.edit)),
  latest(
    types.DELETE_PAYMENT_METHOD.START,
    requestWorker(types.DELETE_PAYMENT_METHOD, requests.remove, {
      // Before another one is selected, and stored, in its place.
      beforeSuccess: (_, { payload }) => forget(payload.paymentMethodId),
    }),
  ),
  latest(
    types.ADD_CARD_PAYMENT_METHOD.START,
    requestWorker(types.ADD_CARD_PAYMENT_METHOD, requests.addCard, { callbacksIn: 'payload' }),
  ),
  latest(types.COMPLETE_ADD_TRANSACTION.START, onCompleteAdding),
  latest(
    types.GET_NETS_MERCHANT_ID.START,
    requestWorker(types.GET_NETS_MERCHANT_ID, requests.merchant, { failure: () => ({}) }),
  ),
  latest(
    types.PURCHASE_BY_TRANSACTION_ID.START,
    requestWorker(types.PURCHASE_BY_TRANSACTION_ID, requests.pay, {
      callbacksIn: 'payload',
      request: ({ payload }) => ({ payload }),
    }),
  ),
  latest(
    types.COMPLETE_PAY_TRANSACTION.START,
    requestWorker(types.COMPLETE_PAY_TRANSACTION, requests.completeCurrent),
  ),
  latest(
    types.COMPLETE_PURCHASE_BY_TRANSACTION_ID.START,
    requestWorker(types.COMPLETE_PURCHASE_BY_TRANSACTION_ID, (state, { payload }) =>
      requests.complete(state, payload.transactionId),
    ),
  ),
  latest(types.REGISTER_AFTER_PAY.START, requestWorker(types.REGISTER_AFTER_PAY, requests.afterPay)),
  latest(types.REGISTER_EUROLOAN.START, requestWorker(types.REGISTER_EUROLOAN, requests.euroloan)),
  latest(
    types.GET_VERIFONE_WEB_VIEW_PARAMS.START,
    requestWorker(types.GET_VERIFONE_WEB_VIEW_PARAMS, requests.verifoneParams),
  ),
  latest(
    types.REPORT_PAYMENT_METHOD_ERROR.START,
    requestWorker(types.REPORT_PAYMENT_METHOD_ERROR, requests.report),
  ),
  latest(
    types.GET_RESERVATION.START,
    requestWorker(types.GET_RESERVATION, requests.reservation, { callbackFirst: ['onFailure'] }),
  ),
  latest(
    types.CLOSE_RESERVATION.START,
    requestWorker(types.CLOSE_RESERVATION, requests.closeReservation, { callbackFirst: ['onFailure'] }),
  ),
];
