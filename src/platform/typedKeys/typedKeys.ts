import type { TypedKeys } from './contract';

/** A phone has no keys but those that are drawn. */
export const typedKeys: TypedKeys = { onKey: () => () => {} };
