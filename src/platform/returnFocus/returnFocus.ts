/*
 * Does nothing with the place, so callers need no platform check.
 */
import type { ReturnFocus } from './contract';

export const returnFocus: ReturnFocus = () => {};
