import { iconsOf } from '@/theme/iconsOf';
import { styleModule } from '@/theme/styleModule';

const { stylizeConst } = styleModule('OrderPage', () => ({}));

/** An icon of the order pages, from its four keys in the theme. */
export const orderIcon = iconsOf(stylizeConst);
