/*
 * Gives one ripple of the cart page the main section's secondary colour.
 */
import { main } from '@/theme/themeTable';
import type { ThemeChanges } from '@brands/shared/extendTheme';

export const cart: ThemeChanges = {
  ShoppingCartPage: {
    RIPPLE_CART_CC_BUTTON_COLOR_IOS: main('COLOR_SECONDARY'),
  },
};
