import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { systemLook } from '@/platform/systemLook';
import { useWatched } from '@/platform/watched';
import { toastList } from '@/platform/toast/toastList';

/** Draws the toasts over all of its parent; touches go through. */
export function ToastList() {
  const toasts = useWatched(toastList);
  return (
    <View style={styles.screen} aria-live="polite">
      {(['TOP', 'CENTER', 'BOTTOM'] as const).map(position => (
        <View key={position} style={styles.place}>
          {toasts
            .filter(toast => toast.position === position)
            .map(({ id, text }) => (
              <View key={id} role="status" style={styles.toast}>
                <Text style={styles.text}>{text}</Text>
              </View>
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 72,
    pointerEvents: 'none',
  },
  place: { alignItems: 'center', gap: 8 },
  toast: {
    backgroundColor: systemLook.toast,
    borderRadius: 22,
    boxShadow: systemLook.shadow,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  text: { color: systemLook.toastText, fontSize: systemLook.textSize, textAlign: 'center' },
});
