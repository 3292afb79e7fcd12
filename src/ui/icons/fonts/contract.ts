import type { IconLib } from '../IconLibs';

export type IconFont = {
  glyphMap: Record<string, number | string>;
  getFontFamily(): string;
  /** Its file, under the family's name. */
  font: Record<string, number | string>;
};

/** `glyph` is the one to be drawn: browsers have a smaller font for some. */
export type IconFonts = {
  /** The font of the set, once it can be drawn with. */
  ready(lib: IconLib, glyph: string): IconFont | undefined;
  /** Makes the font ready: when a set's first icon is drawn, or earlier if a page asks for it. */
  load(lib: IconLib, glyph: string): Promise<void>;
};
