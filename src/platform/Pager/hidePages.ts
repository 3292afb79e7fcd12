import type { View } from 'react-native';

/** Phones leave out what lies off the screen by themselves when they read a page aloud. */
export function hidePages(_pages: readonly (View | null)[], _shown: number) {}
