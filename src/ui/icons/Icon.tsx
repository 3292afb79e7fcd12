import { AnimatedGlyph } from './AnimatedGlyph';
import { Glyph, type GlyphProps } from './Glyph';

export type IconProps = GlyphProps & {
  /** Lets animated values drive the icon's properties and style. */
  animated?: boolean;
};

/** A glyph of an icon set. Screen readers pass over it unless it can be pressed or has a label. */
export function Icon({ animated, ...glyph }: IconProps) {
  return animated ? <AnimatedGlyph {...glyph} /> : <Glyph {...glyph} />;
}
