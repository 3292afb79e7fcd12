import { Keyboard as Native, Platform } from 'react-native';
import { watched } from '../watched';
import type { Keyboard } from './contract';

const height = watched(0);

// iOS tells beforehand, in time to make room. Android only tells afterwards, also of a new height.
Native.addListener('keyboardWillShow', ({ endCoordinates }) => height.set(endCoordinates.height));
Native.addListener('keyboardWillHide', () => height.set(0));
Native.addListener(
  'keyboardDidShow',
  ({ endCoordinates }) => Platform.OS === 'android' && height.set(endCoordinates.height),
);
Native.addListener('keyboardDidHide', () => Platform.OS === 'android' && height.set(0));

export const keyboard: Keyboard = {
  onShown(listener) {
    const subscription = Native.addListener('keyboardDidShow', () => listener());
    return () => subscription.remove();
  },
  onHidden(listener) {
    const subscription = Native.addListener('keyboardDidHide', () => listener());
    return () => subscription.remove();
  },
  onResized: height.subscribe,
  // Android leaves its buttons out of the keyboard's height, iOS counts the home indicator in.
  coveredHeight: systemFoot =>
    height.get() + (Platform.OS === 'android' && height.get() > 0 ? systemFoot : 0),
  // That is up to the scroll view round the field.
  revealFocusedField() {},
  dismiss: () => Native.dismiss(),
};
