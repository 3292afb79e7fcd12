import type { UseEdgeSwipe } from './contract';

/** On phones the drawer follows the finger by itself. */
export const useEdgeSwipe: UseEdgeSwipe = () => {};
