/** A flag that is null counts as signed in; a missing one doesn't. */
export const isAuthenticated = (flag?: unknown) => flag === null || flag === true;
