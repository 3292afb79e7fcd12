/*
 * Moves no focus: both functions do nothing, and the hook's ref is null.
 */
import type { PageFocus } from './contract';

export const returnFocus: PageFocus['returnFocus'] = () => {};

export const enterWindow: PageFocus['enterWindow'] = () => {};

export const usePageFocus: PageFocus['usePageFocus'] = () => null;
