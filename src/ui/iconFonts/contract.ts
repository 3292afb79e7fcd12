import type { IconLib } from '../IconLibs';

export type IconFont = {
  glyphMap: Record<string, number | string>;
  getFontFamily(): string;
  loadFont(): Promise<void>;
};

export type IconFonts = {
  /** The font of the set, once it can be drawn with. */
  ready(lib: IconLib): IconFont | undefined;
  /** Makes the font ready. A set is fetched when its first icon is drawn, or when a page asks for it early. */
  load(lib: IconLib): Promise<void>;
};
