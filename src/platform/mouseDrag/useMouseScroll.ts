import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Only browsers are used with a mouse. */
export function useMouseScroll(_row: RefObject<ScrollView | null>) {}
