/*
 * Styles a scratch cover that fills its parent: the canvas takes the drags, while the layer
 * centred over it lets touches through.
 */
import { StyleSheet } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { themeOf } from '@/theme/theme';
import { takesDrags } from './turntableStyles';

/**
 * A colour that the theme leaves null or undefined comes from the base styles. The title's font
 * size has no such fallback, and it doubles as the top padding, so both change together.
 */
export const { stylize } = styleModule('ScratchArea', theme => ({
  defaultStyle: {
    ...StyleSheet.absoluteFill,
    borderRadius: themeOf('CouponPage')('BORDER_RADIUS_IMAGE'),
    overflow: 'hidden',
  },
  canvas: { flex: 1, ...takesDrags },
  untouched: { pointerEvents: 'none' },
  cover: {
    backgroundColor: theme('COLOR_BG_SCRATCH_AREA') ?? baseStyles().secondaryBackground.backgroundColor,
    color: baseStyles().textImageContent.color,
  },
  iconStyle: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  textAndroid: {
    ...baseStyles().text,
    textAlign: 'center',
    color: theme('FILL_STYLE_SCRATCH_AREA') ?? baseStyles().textImageContent.color,
    fontSize: theme('FONT_SIZE_TEXT_ANDROID'),
    paddingTop: theme('FONT_SIZE_TEXT_ANDROID'),
  },
}));
