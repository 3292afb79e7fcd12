import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import type { SnapInput } from './SnapInput';

/** Phones snap by themselves, and have neither mouse nor keys. */
export function useSnapInput(_scroller: RefObject<ScrollView | null>, _input: SnapInput) {}
