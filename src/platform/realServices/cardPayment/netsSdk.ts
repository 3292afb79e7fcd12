/*
 * Passes each step of a payment to the native SDK and turns the SDK's events into calls of the
 * app's handlers. Results and the start have separate subscriptions, each replaced when a new
 * handler comes. Handlers must be in place before `start`, because an event that nobody hears is
 * not kept.
 */
import { NativeEventEmitter, TurboModuleRegistry, type EventSubscription } from 'react-native';
import type { CardPayment, CardPaymentError, NetsSdkEvent, NetsSdkModule } from '../../cardPayment/contract';

/** The real card terminal. A function can't be handed over to be called again and again: its calls come as events. */
export function createNetsSdk(): CardPayment {
  // Throws where the SDK is not linked.
  const sdk = TurboModuleRegistry.getEnforcing<NetsSdkModule>('NetsSdk');
  const events = new NativeEventEmitter(sdk);
  const on = (event: NetsSdkEvent, handler: (error?: CardPaymentError | null) => void) =>
    events.addListener(event, handler);
  let heard: EventSubscription[] = [];
  let asked: EventSubscription | undefined;

  return {
    listen(listener) {
      // Otherwise the handlers of an earlier payment would hear this one's result too.
      heard.forEach(event => event.remove());
      heard = [
        on('NetsSdkSuccess', () => listener.onSuccess()),
        on('NetsSdkError', error => listener.onError(error ?? undefined)),
      ];
    },
    listenStart(handler) {
      asked?.remove();
      asked = on('NetsSdkStart', handler);
    },
    unsubscribeStart: () => asked?.remove(),
    start: () => sdk.start(),
    resetTransactionInfo: () => sdk.resetTransactionInfo(),
    buildMerchantInfo: (...merchant) => sdk.buildMerchantInfo(...merchant),
    buildOrderInfo: (...order) => sdk.buildOrderInfo(...order),
    buildTokenCardInfo: (...card) => sdk.buildTokenCardInfo(...card),
    buildTransactionInfo: (...transaction) => sdk.buildTransactionInfo(...transaction),
    setRegisterApiError: () => sdk.setRegisterApiError(),
  };
}
