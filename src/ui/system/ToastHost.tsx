import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { ToastList } from './ToastList';

/** The place of the toasts, once in the app's root. Android shows its own. */
export function ToastHost() {
  if (Platform.OS !== 'ios') return null;
  return (
    // Being modal, it would hide the app from VoiceOver, also without a toast.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <ToastList pointerEvents="box-none" />
    </FullWindowOverlay>
  );
}
