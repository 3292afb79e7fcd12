export const noSpaces = (text: string) => text.replace(/\s/g, '');

/** In groups of four. */
export const setCcNumberSpacing = (text: string) => noSpaces(text).replace(/.{4}(?=.)/g, '$& ');
