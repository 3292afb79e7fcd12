/**
 * The little that the platform has to know of the app. It imports nothing from above, so the app tells it at
 * the start. They are functions because the answers change while the app runs.
 */
export const appFacts = {
  language: () => 'fi',
  /** The button of an alert that names none. */
  okText: () => 'OK',
  apiUrl: () => '',
};

export function setAppFacts(facts: typeof appFacts) {
  Object.assign(appFacts, facts);
}
