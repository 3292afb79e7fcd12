/*
 * Wraps `Glyph` so that animated values can drive its props and style.
 */
import { Animated } from 'react-native';
import { Glyph } from './Glyph';

export const AnimatedGlyph = Animated.createAnimatedComponent(Glyph);
