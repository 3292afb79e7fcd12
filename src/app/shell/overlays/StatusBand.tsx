import { useContext } from 'react';
import { processColor, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { mainStyles } from '../mainStyles';

/** The status bar is transparent on both kinds of phone: this paints its colour, and picks icons to suit it. */
export function StatusBand() {
  const height = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const backgroundColor = mainStyles.stylizeConst<string>('COLOR_STATUS_BAR');
  return (
    <View style={[styles.band, { height, backgroundColor }]}>
      <StatusBar barStyle={iconsOn(backgroundColor)} />
    </View>
  );
}

export function iconsOn(color: string | undefined) {
  const argb = processColor(color);
  if (typeof argb !== 'number') return 'light-content';
  const brightness = 0.299 * ((argb >> 16) & 255) + 0.587 * ((argb >> 8) & 255) + 0.114 * (argb & 255);
  return brightness > 140 ? 'dark-content' : 'light-content';
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
});
