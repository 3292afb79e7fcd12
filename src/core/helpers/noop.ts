/**
 * Takes nothing, does nothing and returns undefined.
 */
export const noop = () => {};
