import { useContext, useSyncExternalStore, type ReactNode } from 'react';
import { View, type ColorValue } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { keyboard } from '@/platform/keyboard/keyboard';

type ClearAreaProps = {
  /** Also keeps clear of the status bar. */
  top?: boolean;
  /** Reaches the screen's edges. */
  background?: ColorValue;
  children: ReactNode;
};

/**
 * Fills the screen, and ends its content above the system's buttons, the home indicator or the keyboard.
 * Neither kind of phone does that by itself: Android draws edge to edge, and then resizes no window.
 */
export function ClearArea({ top, background, children }: ClearAreaProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const systemFoot = insets?.bottom ?? 0;
  const covered = useSyncExternalStore(keyboard.onResized, () => keyboard.coveredHeight(systemFoot));

  return (
    <View
      style={{
        flex: 1,
        backgroundColor: background,
        paddingTop: top ? insets?.top : 0,
        paddingBottom: Math.max(systemFoot, covered),
      }}
    >
      {/* A box of its own, since padding doesn't hold what is placed absolutely. */}
      <View style={{ flex: 1 }} onLayout={keyboard.revealFocusedField}>
        {children}
      </View>
    </View>
  );
}
