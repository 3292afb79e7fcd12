/** Brands and servers know this set's glyphs by older names, one for each platform: `ios-star`, `md-star`. */
const platformPrefix = /^(ios|md)-/;

export const currentGlyphName = (lib: string | undefined, name: string) =>
  lib === 'IonIcon' ? name.replace(platformPrefix, '') : name;
