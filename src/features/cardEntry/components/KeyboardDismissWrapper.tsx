import type { ReactNode } from 'react';
import { Platform, Pressable } from 'react-native';
import { keyboard } from '@/platform/keyboard/keyboard';
import { stylize } from './cardEntryStyles';

/** The number pad of iOS has no key that closes it: a tap beside the fields does. The scene makes room for it. */
export function KeyboardDismissWrapper({ children }: { children: ReactNode }) {
  if (Platform.OS !== 'ios') return children;
  return (
    <Pressable accessible={false} style={stylize('pageContainer')} onPress={() => keyboard.dismiss()}>
      {children}
    </Pressable>
  );
}
