/*
 * Shows toasts through Android itself, and through the app's own list on other systems. An empty
 * text shows nothing.
 */
import { Platform, ToastAndroid } from 'react-native';
import type { Toast } from './contract';
import { addToast } from './toastList';

export const toast: Toast = {
  show(text, options = {}) {
    if (!text) return;
    if (Platform.OS !== 'android') return addToast(text, options);
    const length = options.length === 'LONG' ? ToastAndroid.LONG : ToastAndroid.SHORT;
    const { position = 'BOTTOM' } = options;
    // The positions are named like the constants of `ToastAndroid`, so they serve as keys.
    if (position === 'BOTTOM') ToastAndroid.show(text, length);
    else ToastAndroid.showWithGravity(text, length, ToastAndroid[position]);
  },
};
