import type { IconLib } from '../IconLibs';

/** What glyphs are called today that brands and servers still know by an older name. */
const renamed: Partial<Record<IconLib, Record<string, string>>> = {};

/** The older names of this set had one glyph per platform: `ios-star`, `md-star`. */
const platformPrefix = /^(ios|md)-/;

export function currentGlyphName(lib: string | undefined, name: string): string {
  if (lib !== 'IonIcon') return renamed[lib as IconLib]?.[name] ?? name;
  const bare = name.replace(platformPrefix, '');
  return renamed.IonIcon?.[bare] ?? bare;
}
