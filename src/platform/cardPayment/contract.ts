import type { TurboModule } from 'react-native';

export interface CardPaymentError {
  /** Can be shown to the guest. */
  message?: string;
  /** The payment service didn't say how it went: the card may have been charged. */
  inDoubt?: boolean;
}

export interface CardPaymentListener {
  onSuccess(): void;
  /** Also called when the guest gives up. */
  onError(error?: CardPaymentError): void;
}

/**
 * The card-payment SDK: it shows its own card form and talks to the payment service itself, so that no card
 * number ever passes through the app. A run: `listen`, `resetTransactionInfo`, the `build…` calls,
 * `listenStart`, `start`; then the SDK asks for the transaction and gets it by `buildTransactionInfo`.
 */
export interface CardPayment {
  listen(listener: CardPaymentListener): void;
  /** The handler is called when the SDK needs the transaction. */
  listenStart(handler: () => void): void;
  unsubscribeStart(): void;
  start(): void;
  resetTransactionInfo(): void;
  buildMerchantInfo(
    merchantId: string,
    testMode: boolean,
    cvcRequired: boolean,
    registersCard: boolean,
  ): void;
  /** The amount is in the currency unit, not in cents. */
  buildOrderInfo(amount: number, currencyCode: string): void;
  /** The stored card to charge; `expiry` is "month/yy". */
  buildTokenCardInfo(
    cardName: string,
    methodName: string,
    expiry: string,
    cvcRequired: boolean,
    systemAuthentication: boolean,
  ): void;
  /** Three empty texts say that no transaction is coming. */
  buildTransactionInfo(transactionId: string, redirectSuccess: string, redirectError: string): void;
  /** The server has refused the transaction. */
  setRegisterApiError(): void;
}

/** Sent by the native module. Each run ends with one success or one error. */
export type NetsSdkEvent =
  /** After `start`, when the SDK needs the transaction. */
  | 'NetsSdkStart'
  | 'NetsSdkSuccess'
  /**
   * With a `CardPaymentError`: also when the guest gives up, and when no transaction has come. Where that doesn't say
   * `inDoubt`, the app takes it that no money has moved, and lets the guest pay again.
   */
  | 'NetsSdkError';

/**
 * Only a phone build with the SDK takes real cards. Whoever links it adds a native module that is called "NetsSdk",
 * sends the events above and has these operations, which come in the order of a run; the app finds it by its name.
 * React Native asks for the last two of each module that sends events.
 */
export interface NetsSdkModule
  extends TurboModule, Omit<CardPayment, 'listen' | 'listenStart' | 'unsubscribeStart'> {
  addListener(event: string): void;
  removeListeners(count: number): void;
}
