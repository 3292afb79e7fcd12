import { stylizeConst } from '../productsPageStyles';

/** The four keys of one of the header's icons, as an icon's properties. */
export const themeIcon = (icon: string) => ({
  lib: stylizeConst<string>(`${icon}_LIB`),
  name: stylizeConst<string>(`${icon}_NAME`),
  size: stylizeConst<number>(`${icon}_SIZE`),
  color: stylizeConst<string>(`${icon}_COLOR`),
});
