import type { PageFocus } from './contract';

export const returnFocus: PageFocus['returnFocus'] = () => {};

export const usePageFocus: PageFocus['usePageFocus'] = () => null;
