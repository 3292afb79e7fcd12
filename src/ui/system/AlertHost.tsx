/** The place of the alerts, once in the app's root. Phones draw their own. */
export const AlertHost = () => null;
