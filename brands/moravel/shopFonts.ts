/*
 * Gives the texts of the shop and seat pages the brand's light font. Moravel's record lays it over
 * `moravelTheme` for the build, so the brand's own table stays as it is.
 */
import { main } from '@/theme/themeTable';
import type { ThemeChanges } from '@brands/shared/extendTheme';

/**
 * Names the key, not a font: in `moravelTheme` it stands for 'HelveticaNeueLTStd-LtCn'.
 */
const font = main('FONT_LIGHT');

/** The brand's own table leaves the shops and the seats in the phone's font. */
export const shopFonts: ThemeChanges = {
  ProductsPage: {
    FONT_FAMILY_SHOP_IMAGE_TITLE: font,
    FONT_FAMILY_SHOP_IMAGE_TEXT: font,
    FONT_FAMILY_NO_PRODUCTS_ERROR: font,
    FONT_FAMILY_SHOP_IMAGE_LINK: font,
    FONT_FAMILY_SHOP_IMAGE_NAME: font,
    FONT_FAMILY_PRODUCT_ITEM_NAME: font,
    FONT_FAMILY_PRODUCT_ITEM_PRICE: font,
    FONT_FAMILY_PRODUCT_ITEM_DESCRIPTION: font,
    FONT_FAMILY_BUY_BUTTON_TEXT: font,
    FONT_FAMILY_BUY_BUTTON_ANIMATED_TEXT: font,
    FONT_FAMILY_LONG_DESCRIPTION_TEXT: font,
    FONT_FAMILY_PRODUCT_CATEGORY_NAME: font,
  },
  SeatsPage: {
    FONT_FAMILY_SEATS_PAGE_TITLE: font,
    FONT_FAMILY_SEATS_PAGE_DESCRIPTION: font,
    FONT_FAMILY_SEATS_PAGE_ERROR: font,
    FONT_FAMILY_SEATS_PICKER: font,
    FONT_FAMILY_SEATS_SCAN_TEXT: font,
  },
};
