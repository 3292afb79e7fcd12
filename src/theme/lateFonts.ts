/**
 * For a load that has failed. In a browser expo-font gives up after 12 s while the download goes on: this ends when
 * the fonts are there after all, and fails when they can't be had.
 */
export async function lateFonts(families: string[], error: unknown) {
  const fonts = globalThis.document?.fonts;
  if (!fonts) throw error;
  const faces = await Promise.all(families.map(family => fonts.load(`1em "${family}"`)));
  if (faces.some(found => !found.length)) throw error;
}
