import type { Animated } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { rowHeight } from '../components/eventsPageStyles';

/** Where a row stands while one of the list's rows is being opened. */
export type RowPlace = 'above' | 'opened' | 'below' | null;

export function placeOf(index: number, openedIndex: number | null): RowPlace {
  if (openedIndex === null) return null;
  return index === openedIndex ? 'opened' : index < openedIndex ? 'above' : 'below';
}

export type RowValues = {
  /** From 0 to the number of rows on the first screen: they come in one after another. */
  appear: Animated.Value;
  /** From 0 to 2: the others leave until 1, then the opened row fades. */
  part: Animated.Value;
};

export const rowsOnScreen = () => Math.ceil(windowSize.get().height / rowHeight());

/** How a row comes in, and how it makes way for the page that is opened. Rows further down only do the latter. */
export function rowMotion(index: number, place: RowPlace, { appear, part }: RowValues) {
  const { height } = windowSize.get();
  const rows = rowsOnScreen();
  const isOnFirstScreen = index < rows;

  const opacity =
    place === 'opened'
      ? part.interpolate({ inputRange: [0, 1, 2], outputRange: [1, 1, 0] })
      : isOnFirstScreen
        ? appear.interpolate({ inputRange: [0, 0.75 * rows, rows], outputRange: [0, 0.5, 1] })
        : 1;

  if (place === 'above' || place === 'below') {
    const way = place === 'below' ? height : -height;
    return { opacity, translateY: part.interpolate({ inputRange: [0, 1, 2], outputRange: [0, way, way] }) };
  }
  const arrival = rows - 0.5 * (rows - index - 1);
  const translateY = isOnFirstScreen
    ? appear.interpolate({
        inputRange: [0.5 * index, arrival],
        outputRange: [height, 0],
        extrapolate: 'clamp',
      })
    : 0;
  return { opacity, translateY };
}
