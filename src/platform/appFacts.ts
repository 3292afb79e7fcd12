/** The texts that the platform says itself. */
type PlatformText =
  | 'okText'
  | 'refreshButton'
  | 'dismissNotification'
  | 'cardPaymentCancelled'
  | 'cardDeclined'
  | 'paymentServiceUnreachable'
  | 'cardPaymentsUnavailable';

/**
 * The little that the platform has to know of the app. It imports nothing from above, so the app tells it at
 * the start. They are functions because the answers change while the app runs.
 */
export const appFacts = {
  text: (key: PlatformText): string => key,
  apiUrl: () => '',
};

export function setAppFacts(facts: typeof appFacts) {
  Object.assign(appFacts, facts);
}
