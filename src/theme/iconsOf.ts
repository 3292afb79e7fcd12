import type { StylizeConst } from './styleModule';

/** Reads an icon's four keys from a section: `icon('CLOSE')` gives `ICON_CLOSE_LIB` and the others as its props. */
export const iconsOf = (stylizeConst: StylizeConst) => (element: string) => ({
  lib: stylizeConst<string>(`ICON_${element}_LIB`) ?? stylizeConst<string>(`ICON_${element}_LIBRARY`),
  name: stylizeConst<string>(`ICON_${element}_NAME`),
  size: stylizeConst<number>(`ICON_${element}_SIZE`),
  color: stylizeConst<string>(`ICON_${element}_COLOR`),
});
