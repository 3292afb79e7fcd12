/**
 * Calls the listener when another tab of the browser has changed what stands under a key of the device's store, with the
 * stored text, null when it was removed. Phones have one window. Gives back the function that ends it.
 */
export type OnStoredElsewhere = (key: string, listener: (value: string | null) => void) => () => void;
