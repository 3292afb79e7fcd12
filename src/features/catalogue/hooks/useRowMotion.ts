import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/ui/animationDriver';
import { rowsOnScreen, type RowValues } from './rowMotion';

/** The rows of a list come in when it is shown, and part when one of them is opened. */
export function useRowMotion(appearDelay: number, openingTime: number) {
  const [values] = useState<RowValues>(() => ({
    appear: new Animated.Value(0),
    part: new Animated.Value(0),
  }));
  const [openedIndex, setOpenedIndex] = useState<number | null>(null);
  const state = useRef<'together' | 'parting' | 'parted'>('together');

  useEffect(() => {
    const rows = rowsOnScreen();
    const coming = Animated.timing(values.appear, {
      toValue: rows,
      delay: appearDelay,
      duration: 200 * rows,
      ...nativeDriver,
    });
    coming.start();
    return () => {
      coming.stop();
      values.part.stopAnimation();
    };
  }, [values, appearDelay]);

  /** One row at a time: a second press while the rows part opens nothing. */
  const part = useCallback(
    (index: number, then: () => void) => {
      if (state.current !== 'together') return;
      state.current = 'parting';
      setOpenedIndex(index);
      Animated.timing(values.part, { toValue: 2, duration: openingTime, ...nativeDriver }).start(
        ({ finished }) => {
          if (!finished) return;
          state.current = 'parted';
          then();
        },
      );
    },
    [values, openingTime],
  );

  const join = useCallback(() => {
    values.part.stopAnimation();
    values.part.setValue(0);
    state.current = 'together';
    setOpenedIndex(null);
  }, [values]);

  return { values, openedIndex, isParting: () => state.current === 'parting', part, join };
}
