import type { CardPayment, CardPaymentError, CardPaymentListener } from './contract';

let listener: CardPaymentListener | undefined;
let startHandler: (() => void) | undefined;

/** The SDK in the hands of a test: what the app told it, and what it reports back. */
export const fakeCardPayment = {
  /** Every call in order, as [name, ...arguments]; without the listeners. */
  calls: [] as unknown[][],
  askForTransaction: () => startHandler?.(),
  succeed: () => listener?.onSuccess(),
  fail: (error?: CardPaymentError) => listener?.onError(error),
};

const note =
  (name: keyof CardPayment) =>
  (...given: unknown[]) =>
    void fakeCardPayment.calls.push([name, ...given]);

export const NetsSdk: CardPayment = {
  listen(to) {
    listener = to;
    note('listen')();
  },
  listenStart(handler) {
    startHandler = handler;
    note('listenStart')();
  },
  unsubscribeStart() {
    startHandler = undefined;
    note('unsubscribeStart')();
  },
  start: note('start'),
  resetTransactionInfo: note('resetTransactionInfo'),
  buildMerchantInfo: note('buildMerchantInfo'),
  buildOrderInfo: note('buildOrderInfo'),
  buildTokenCardInfo: note('buildTokenCardInfo'),
  buildTransactionInfo: note('buildTransactionInfo'),
  setRegisterApiError: note('setRegisterApiError'),
};
