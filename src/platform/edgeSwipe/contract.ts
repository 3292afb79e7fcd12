import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Calls `onSwipe` when a finger or the mouse drags inwards from the left edge of `area`. */
export type UseEdgeSwipe = (area: RefObject<View | null>, onSwipe: () => void) => void;

/** A drag that begins within so many points of the edge comes from it. */
export const edgeWidth = 20;
