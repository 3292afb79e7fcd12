import type { RefObject } from 'react';
import type { View, ViewProps } from 'react-native';

/**
 * The second of two taps is meant for what the first has taken away. So nothing in `area` takes a press for a moment after
 * something else has come to its front. Swipes and keys count at once. The area needs the props that this returns. Windows
 * lie above it: whatever closes one calls `noteNewFront`.
 */
export type UseSecondTap = (area: RefObject<View | null>, front: unknown) => ViewProps;

/** The second of two taps begins within so many milliseconds. */
export const DOUBLE_TAP = 350;
