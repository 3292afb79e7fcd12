/*
 * Keeps a component at the current window size, unsubscribing when it unmounts.
 */
import { useEffect, useState } from 'react';
import { windowSize } from './windowSize';

export function useWindowSize() {
  const [size, setSize] = useState(windowSize.get);
  useEffect(() => windowSize.onChange(setSize), []);
  return size;
}
