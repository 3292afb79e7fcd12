/*
 * Turns theme constants, base styles and the window's size into one table of named styles.
 * Components ask for an entry by its name through stylize, and for a bare constant through
 * stylizeConst. The helpers at the top of the builder hold what several entries share; an entry
 * spreads such a helper first and then adds or overrides keys, so the order of the spreads
 * matters.
 */
import { Platform } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { isIphoneX } from '@/theme/isIphoneX';
import { styleModule, type Style } from '@/theme/styleModule';

/** The shop pager, its product lists and the product card. */
export const { stylize, stylizeConst } = styleModule('ProductsPage', theme => {
  const base = baseStyles();
  // Read when this builder runs, so the sizes made from them stay as they are until it runs again.
  // The product picture takes a share of each: a width share of 0.25 on a window 400 wide gives
  // 100. The height also decides whether transparentIOS gets its top margin.
  const { width, height } = windowSize.get();
  // Both axes are centred, so it works the same in a column and in the entries that add
  // flexDirection 'row', where the two axes change places.
  const centred: Style = { alignItems: 'center', justifyContent: 'center' };
  // A square in a top corner; navBackButton and navCartButton add the side. Its edge is the same
  // constant as the top padding of shopImageContainer, so the content there begins just below the
  // buttons. The shift of the arrows in headerMotion is reckoned from that constant too: a change
  // to it moves all of these.
  const navButton: Style = {
    ...centred,
    position: 'absolute',
    top: 0,
    width: theme('PADDING_TOP_IMAGE_CONTAINER'),
    height: theme('PADDING_TOP_IMAGE_CONTAINER'),
  };
  // Takes the common beginning of five theme keys: 'PAGER_DOT' reads PAGER_DOT_WIDTH,
  // PAGER_DOT_HEIGHT and so on. A new kind of dot needs all five keys under its own beginning. As
  // the keys are put together here, a search for a full key won't lead to this place.
  const dot = (name: string): Style => ({
    width: theme(`${name}_WIDTH`),
    height: theme(`${name}_HEIGHT`),
    borderRadius: theme(`${name}_BORDER_RADIUS`),
    backgroundColor: theme(`${name}_BG_COLOR`),
    margin: theme(`${name}_MARGIN`),
  });
  // Only the width share differs by platform; the height share is common. Whatever isn't iOS,
  // browsers included, reads the key that ends in ANDROID.
  const imageWidth = `WIDTH_PRODUCT_IMAGE_COEF_${Platform.OS === 'ios' ? 'IOS' : 'ANDROID'}`;

  // Some entries rely on each other. ProductCard puts aboveLongDescription after
  // productsListItemView, so its smaller bottom padding wins: a margin of 10 becomes 3. The long
  // description's wrapper is absolute so that it keeps its full height for measuring while the
  // fold around it, which clips, is still at 0. The description and the buy button share a line
  // only if 220, the gap of 8 and the button fit: with a button 100 wide, that takes 328. The
  // circle's negative right margin lays it over the button's border, and its own clipping hides
  // the count while it is small.
  return {
    pageContainer: { ...base.fullSize, backgroundColor: theme('BG_COLOR_SHOP_PAGE') },
    productsListPageContainer: { ...base.fullSize, backgroundColor: theme('BG_SHOPS_LIST') },
    navBackButton: { ...navButton, left: 0 },
    navCartButton: { ...navButton, right: 0 },
    navImage: { width: 24, height: 24 },
    transparentIOS: { marginTop: isIphoneX(height) ? constants.iphoneXMargin : 0 },
    backButtonIOS: {
      marginTop: theme('MARGIN_TOP_NAV_BUTTON_IOS'),
      marginRight: theme('MARGIN_H_NAV_BUTTON_IOS'),
    },
    cartButtonIOS: {
      marginTop: theme('MARGIN_TOP_NAV_BUTTON_IOS'),
      marginLeft: theme('MARGIN_H_NAV_BUTTON_IOS'),
    },
    shopImageWrapper: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 101,
      backgroundColor: theme('BG_COLOR_SHOP_IMAGE'),
    },
    shopImageContainer: {
      ...base.fullSize,
      justifyContent: 'space-between',
      padding: theme('PADDING_SHOP_IMAGE_CONTAINER'),
      paddingTop: theme('PADDING_TOP_IMAGE_CONTAINER'),
    },
    slideButtons: {
      position: 'absolute',
      flexDirection: 'row',
      justifyContent: 'space-between',
      left: theme('MARGIN_LEFT_IMAGE_ARROWS'),
      right: theme('MARGIN_RIGHT_IMAGE_ARROWS'),
      height: theme('HEIGHT_IMAGE_ARROWS'),
    },
    slideButtonAtEnd: { opacity: 0.3 },
    pageIndicator: { ...centred, flexDirection: 'row', marginTop: 4 },
    dotStyle: dot('PAGER_DOT'),
    selectedDotStyle: dot('PAGER_SELECTED_DOT'),
    productCategoryName: {
      ...theme.text('PRODUCT_CATEGORY_NAME'),
      margin: theme('MARGIN_PRODUCT_CATEGORY_NAME'),
    },
    loaderRow: { height: 70 },

    shopsBackLink: {
      ...centred,
      alignSelf: 'center',
      flexDirection: 'row',
      marginHorizontal: theme('MARGIN_X_BACK_TO_SHOPS_LIST_LINK'),
    },
    shopsLink: { ...theme.text('SHOP_IMAGE_LINK'), marginRight: 7 },
    openShopsLinkIcon: { alignSelf: 'flex-start' },
    shopNameLine: { ...centred, flexDirection: 'row' },
    shopNameContainer: { marginHorizontal: theme.size(['ICON_SHOPS_LINK_SIZE'], size => size + 20) },
    shopNameButton: { flexShrink: 1 },
    shopName: { ...theme.text('SHOP_IMAGE_NAME'), marginRight: 7 },
    bigShopName: {
      textAlign: 'center',
      // Not padding: browsers show the top of a cut line in it.
      marginVertical: 7,
      fontSize: theme.size(['FONT_SIZE_SHOP_IMAGE_NAME'], size => size - 4),
    },
    infoIcon: {
      ...centred,
      width: theme('ICON_INFO_SHOP_IMAGE_WIDTH'),
      height: theme('ICON_INFO_SHOP_IMAGE_HEIGHT'),
      borderRadius: theme('ICON_INFO_SHOP_IMAGE_RADIUS'),
      borderColor: theme('ICON_INFO_SHOP_IMAGE_BORDER_COLOR'),
      borderWidth: theme('ICON_INFO_SHOP_IMAGE_BORDER_WIDTH'),
      backgroundColor: theme('ICON_INFO_SHOP_IMAGE_BG_COLOR'),
    },
    marginBottom: { marginBottom: 10, alignSelf: 'flex-end' },

    productCardWrapper: {
      backgroundColor: theme('BG_COLOR_PRODUCT_ITEM'),
      borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_PRODUCT_ITEM'),
      borderBottomColor: theme('BORDER_BOTTOM_COLOR_PRODUCT_ITEM'),
    },
    productsListItemView: {
      flexDirection: 'row',
      paddingHorizontal: theme('PADDING_X_PRODUCT_ITEM'),
      paddingTop: theme('PRODUCTS_BASIC_MARGIN'),
      paddingBottom: theme('PRODUCTS_BASIC_MARGIN'),
    },
    aboveLongDescription: { paddingBottom: theme.size(['PRODUCTS_BASIC_MARGIN'], margin => margin - 7) },
    productItemImage: {
      width: theme.size([imageWidth], share => width * share),
      height: theme.size(['HEIGHT_PRODUCT_IMAGE_COEF'], share => height * share),
      marginRight: theme('MARGIN_RIGHT_PRODUCT_IMAGE'),
    },
    productItemInfoView: base.fullSize,
    productItemNamePriceBlock: {
      flexDirection: 'row',
      columnGap: 6,
      marginBottom: theme('MARGIN_BOTTOM_PRODUCT_PRICE_BLOCK'),
    },
    // The name also gets what the price leaves over: Finnish words are long. Without a least
    // width, a browser would rather push the price out than break one.
    productItemName: { ...theme.text('PRODUCT_ITEM_NAME'), flex: 1, minWidth: 0 },
    productItemPrice: { ...theme.text('PRODUCT_ITEM_PRICE'), textAlign: 'right' },
    // On a phone the button goes below the text. Beside it, the growing count would wrap the text anew and
    // move the button away from the finger that is about to press it again.
    productItemDescriptionBlock: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: 8,
    },
    productItemDescription: {
      ...theme.text('PRODUCT_ITEM_DESCRIPTION'),
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 220,
    },
    buyButton: {
      alignSelf: 'flex-end',
      backgroundColor: theme('BG_COLOR_BUY_BUTTON'),
      borderRadius: theme('BORDER_RADIUS_BUY_BUTTON'),
      marginBottom: theme('MARGIN_BOTTOM_BUY_BUTTON'),
    },
    buyButtonContent: {
      flexDirection: 'row',
      alignItems: 'center',
      height: theme('HEIGHT_BUY_BUTTON'),
      borderRadius: theme('BORDER_RADIUS_BUY_BUTTON'),
      borderWidth: theme('BORDER_WIDTH_BUY_BUTTON'),
      borderColor: theme('BORDER_COLOR_BUY_BUTTON'),
    },
    buyButtonText: {
      ...theme.text('BUY_BUTTON_TEXT'),
      marginHorizontal: theme('MARGIN_X_BUY_BUTTON_TEXT'),
    },
    animatedCircle: {
      ...centred,
      overflow: 'hidden',
      marginRight: theme.size(['BORDER_WIDTH_BUY_BUTTON'], border => -border),
      backgroundColor: theme('COLOR_ANIMATED_CIRCLE'),
    },
    animatedCircleText: theme.text('BUY_BUTTON_ANIMATED_TEXT'),
    productLongDescriptionFold: { overflow: 'hidden' },
    productLongDescriptionWrapper: {
      position: 'absolute',
      left: 0,
      right: 0,
      paddingTop: 6,
      paddingHorizontal: constants.productsBasicMargin,
    },
    productItemLongDescription: {
      ...theme.text('LONG_DESCRIPTION_TEXT'),
      paddingBottom: 8,
    },

    emptyErrorText: {
      ...theme.text('NO_PRODUCTS_ERROR'),
      textAlign: 'center',
      margin: 12,
    },
  };
});
