/*
 * Binds the shared icon helper to the products page's theme constants.
 */
import { iconsOf } from '@/theme/iconsOf';
import { stylizeConst } from '../productsPageStyles';

export const themeIcon = iconsOf(stylizeConst);
