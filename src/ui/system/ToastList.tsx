/*
 * Draws the toasts of `toastList` in three places, at the top, the centre and the bottom, and
 * fades each one in and out. The list is shared state that lives outside; each toast keeps only
 * its own opacity. A touch fades its toast out first and then removes it from the list, which
 * draws the places anew.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { systemLook } from '@/platform/systemLook';
import { removeToast, toastList, type ShownToast } from '@/platform/toast/toastList';
import { useWatched } from '@/platform/watched';
import { nativeDriver } from '@/ui/animationDriver';
import { Text } from '@/ui/Text';

/**
 * Milliseconds of one fade; a toast's time includes two of them.
 */
const FADE = 150;

/** Draws the toasts over all of its parent. Touches go through, but with "box-none" those on a toast send it away. */
export function ToastList({ pointerEvents = 'none' }: { pointerEvents?: 'none' | 'box-none' }) {
  const toasts = useWatched(toastList);
  return (
    <View style={[styles.screen, { pointerEvents }]} aria-live="polite">
      {(['TOP', 'CENTER', 'BOTTOM'] as const).map(position => (
        <View key={position} style={[styles.place, { pointerEvents }]}>
          {toasts
            .filter(toast => toast.position === position)
            .map(toast => (
              <FadingToast key={toast.id} toast={toast} />
            ))}
        </View>
      ))}
    </View>
  );
}

function FadingToast({ toast }: { toast: ShownToast }) {
  // The initializer makes one value per toast, which stays the same through later renders. It
  // starts at 0, so the toast is invisible until its effect runs.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Both fades are taken off the stay: a toast of 2000 ms fades in for 150, stays for 1700 and
    // fades out for 150.
    const stay = Animated.delay(toast.milliseconds - 2 * FADE);
    const life = Animated.sequence([fade(opacity, 1), stay, fade(opacity, 0)]);
    life.start();
    return () => life.stop();
  }, [opacity, toast]);

  return (
    <Animated.View
      role="status"
      style={[styles.toast, { opacity }]}
      onTouchEnd={() => fade(opacity, 0).start(() => removeToast(toast))}
    >
      <Text style={styles.text}>{toast.text}</Text>
    </Animated.View>
  );
}

/**
 * Starts from the opacity of the moment, so a touch during the fade-in turns it back without a
 * jump.
 */
const fade = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, { toValue, duration: FADE, ...nativeDriver });

const styles = StyleSheet.create({
  screen: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 72,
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
