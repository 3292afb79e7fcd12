/*
 * Makes these styles under the same module name as productsPageStyles. Both read BG_SHOPS_LIST and
 * the NO_PRODUCTS_ERROR text, so a change to those constants reaches both; the margin of
 * emptyErrorText comes from the theme only here.
 */
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/** The list of shops, and the view in place of missing shops or products. */
export const { stylize, stylizeConst } = styleModule('ProductsPage', theme => {
  const base = baseStyles();
  // The loader's fixed 100 matches the icon size of the retry button in NoShopsView, which it
  // replaces; change them together.
  return {
    shopsListPageContainer: { ...base.fullSize, backgroundColor: theme('BG_SHOPS_LIST') },
    shopsListImage: {
      minHeight: theme('HEIGHT_SHOPS_LIST_IMAGE'),
      padding: theme('PADDING_SHOPS_LIST_IMAGE'),
      justifyContent: theme('ALIGN_CONTENT_Y_SHOPS_LIST_IMAGE'),
    },
    shopImageTitle: theme.text('SHOP_IMAGE_TITLE'),
    shopImageText: theme.text('SHOP_IMAGE_TEXT'),
    shopsListNavBar: { position: 'absolute', top: 0, left: 0, right: 0 },
    noShopsContainer: { ...base.fullSize, overflow: 'hidden', backgroundColor: '#fff' },
    noShopsAnimated: { ...base.fullSize, alignItems: 'center', justifyContent: 'center' },
    noShopsLoader: { flex: 0, flexBasis: 100, height: 100 },
    emptyErrorText: {
      ...theme.text('NO_PRODUCTS_ERROR'),
      textAlign: 'center',
      margin: theme('MARGIN_NO_PRODUCTS_ERROR'),
    },
  };
});
