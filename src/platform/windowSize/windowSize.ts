/*
 * Reads and follows the window's size through React Native. `toSize` leaves out the other fields,
 * such as the scale.
 */
import { Dimensions } from 'react-native';
import type { Size, WindowSize } from './contract';

const toSize = ({ width, height }: Size): Size => ({ width, height });

export const windowSize: WindowSize = {
  get: () => toSize(Dimensions.get('window')),
  onChange(listener) {
    const subscription = Dimensions.addEventListener('change', ({ window }) => listener(toSize(window)));
    return () => subscription.remove();
  },
};
