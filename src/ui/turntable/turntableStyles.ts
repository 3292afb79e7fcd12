import { Platform, StyleSheet } from 'react-native';
import { styleModule, type Style } from '@/theme/styleModule';

/** A browser would take a drag for scrolling, or for marking the card's texts. */
export const takesDrags = (Platform.OS === 'web' ? { touchAction: 'none', userSelect: 'none' } : {}) as Style;

export const { stylize, stylizeConst } = styleModule('MemberCardPage', () => ({
  turntable: { flex: 1, ...takesDrags },
  turntableView: { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' },
  turntableContainer: { ...StyleSheet.absoluteFill, ...takesDrags },
  fullSize: { flex: 1 },
  unseen: { opacity: 0 },
}));
