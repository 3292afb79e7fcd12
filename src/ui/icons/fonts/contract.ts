import type { IconLib } from '../IconLibs';

export type IconFont = {
  glyphMap: Record<string, number | string>;
  getFontFamily(): string;
  loadFont(): Promise<void>;
};

export type IconFonts = {
  /** The font of the set, once it can be drawn with. */
  ready(lib: IconLib): IconFont | undefined;
  /** Makes the font ready: when a set's first icon is drawn, or earlier if a page asks for it. */
  load(lib: IconLib): Promise<void>;
};
