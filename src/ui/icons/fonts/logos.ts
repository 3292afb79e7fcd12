import type { IconFont } from './contract';

/** The logos of `MaterialCommunityIcon`, which nobody should fetch its 7,448 glyphs for. */
export const logos: IconFont = {
  glyphMap: { facebook: 0xf020c, 'facebook-messenger': 0xf020e, instagram: 0xf02fe },
  getFontFamily: () => 'logos',
  font: { logos: require('@assets/fonts/Logos.ttf') },
};
