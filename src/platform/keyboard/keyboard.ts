import { Keyboard as Native } from 'react-native';
import type { Keyboard } from './contract';

export const keyboard: Keyboard = {
  onShown(listener) {
    const subscription = Native.addListener('keyboardDidShow', () => listener());
    return () => subscription.remove();
  },
  onHidden(listener) {
    const subscription = Native.addListener('keyboardDidHide', () => listener());
    return () => subscription.remove();
  },
  dismiss: () => Native.dismiss(),
};
