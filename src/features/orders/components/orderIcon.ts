import { styleModule } from '@/theme/styleModule';

const { stylizeConst } = styleModule('OrderPage', () => ({}));

/** An icon of the order pages, from its four keys in the theme. */
export const orderIcon = (element: string) => ({
  lib: stylizeConst<string>(`ICON_${element}_LIB`),
  name: stylizeConst<string>(`ICON_${element}_NAME`),
  size: stylizeConst<number>(`ICON_${element}_SIZE`),
  color: stylizeConst<string>(`ICON_${element}_COLOR`),
});
