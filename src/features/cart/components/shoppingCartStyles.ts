/*
 * Builds the styles of the cart from the theme's 'ShoppingCartPage' section. The callback first
 * gathers what several styles share, namely the base styles, the window's size, the platform and a
 * few fragments, and then returns one object keyed by style name. Plain values come through
 * `theme(...)`, text styles through `theme.text`, and sizes that need arithmetic through
 * `theme.size`. `cartIcon` is made from the `stylizeConst` of the same module, so it has to come
 * after it.
 */
import { Platform } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { iconsOf } from '@/theme/iconsOf';
import { styleModule, type Style } from '@/theme/styleModule';

/** The cart page and the minimised cart bar. */
export const { stylize, stylizeConst } = styleModule('ShoppingCartPage', theme => {
  // `fullSize` is used as it is for the page and the product's info column, and spread where more
  // is added, as in the empty page. A change to it reaches all of these.
  const base = baseStyles();
  // The product picture is a share of the window, cut to whole points: a width of 390 and a share
  // of 0.25 make 97.5, which becomes 97. The size is read when this callback runs, so a new window
  // size counts only once the styles are built again.
  const { width, height } = windowSize.get();
  // Decides how the minus and plus signs are centred. On iOS half the option text's font size goes
  // above and below, so 16 gives 8; elsewhere the line is as high as the button, with
  // `textAlignVertical`, which is an Android style. It also picks the key of the picture's width,
  // and only iOS gets the margin below the option link.
  const isIos = Platform.OS === 'ios';
  // Sets no `justifyContent`, so each style adds the spread it needs. Together with `centred`, as
  // in `cartSubmitButton`, it makes a row that is centred both ways.
  const row: Style = { flexDirection: 'row', alignItems: 'center' };
  // Sets no direction, so by itself it centres a column, React Native's default. `emptyCartColumn`
  // is this very object.
  const centred: Style = { alignItems: 'center', justifyContent: 'center' };

  /** One half of the joined minus and plus control. */
  const countButton: Style = {
    height: theme('HEIGHT_MINUS_BUTTON'),
    paddingHorizontal: theme('PADDING_X_MINUS_BUTTON'),
    backgroundColor: theme('BG_COLOR_MINUS_BUTTON'),
    textAlign: 'center',
    ...(isIos
      ? { paddingVertical: theme.size(['FONT_SIZE_CART_PRODUCT_OPTIONS_VALUE_TEXT'], size => size / 2) }
      : { textAlignVertical: 'center', lineHeight: theme<number>('HEIGHT_MINUS_BUTTON') }),
  };
  // Goes only to the outer corners: the left ones of minus and the right ones of plus. Put into
  // `countButton` it would round the sides that face the count as well.
  const countRadius = theme<number>('BORDER_RADIUS_MINUS_BUTTON');
  // The bottom border serves as the link's underline. React Native doesn't shrink a view unless
  // told to, so `flexShrink` is what keeps a long list of choices inside its row. The
  // single-choice button adds a left margin to stand clear of the option's name; the multi-choice
  // one has no name before it and takes this as it is.
  const optionButton: Style = {
    flexShrink: 1,
    borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_CART_PRODUCT_OPTIONS_BUTTON'),
    borderBottomColor: theme('BORDER_BOTTOM_COLOR_CART_PRODUCT_OPTIONS_BUTTON'),
  };
  // Puts the label and the value at the two ends of a row. The delivery place and the promo code
  // use it as it is, while the delivery time and the price rows use it with a line below, so a
  // change here moves all of them.
  const infoRow: Style = {
    ...row,
    justifyContent: 'space-between',
    paddingVertical: theme('PADDING_Y_DELIVERY_TIME_WRAPPER'),
  };

  // Shared fragments are spread first, so that a key written after them wins. The list and the
  // bottom block share the page's height: with 100 points to spare, the growth of 1.5 against 1
  // gives the list 60 and the block 40, and when room is short only the list shrinks, and scrolls.
  // In a product's name row the name gives way and wraps, while the price keeps its full width.
  return {
    minimizedCartContainer: {
      ...row,
      justifyContent: 'space-between',
      overflow: 'hidden',
      backgroundColor: theme('BG_COLOR_MIN_CART_VIEW'),
    },
    minViewLeftBlock: { ...row, flex: 1, paddingLeft: theme('PADDING_L_CC_DATA') },
    minViewProductsCount: {
      ...centred,
      backgroundColor: theme('BG_COLOR_MIN_CART_PRODUCTS_COUNT'),
      borderRadius: theme('RADIUS_MIN_CART_PRODUCTS_COUNT'),
      minWidth: theme('WIDTH_MIN_CART_PRODUCTS_COUNT'),
      minHeight: theme('HEIGHT_MIN_CART_PRODUCTS_COUNT'),
    },
    minViewProductsCountText: theme.text('MIN_VIEW_PRODUCTS_COUNT_TEXT'),
    minViewProductsPriceText: {
      ...theme.text('MIN_VIEW_PRODUCTS_PRICE_TEXT'),
      marginLeft: theme('MARGIN_LEFT_MIN_VIEW_PRODUCTS_PRICE_TEXT'),
    },
    minViewBuyButton: { flex: 1, backgroundColor: theme('BG_COLOR_MIN_VIEW_BUY_BUTTON') },
    minViewBuyButtonContent: { ...row, ...centred, height: theme('HEIGHT_MIN_VIEW_BUY_BUTTON') },
    minViewBuyButtonText: theme.text('MIN_VIEW_BUY_BUTTON_TEXT'),
    minViewBuyButtonIcon: { marginLeft: theme('ICON_MIN_VIEW_BUY_ACTION_MARGIN') },

    pageContainer: base.fullSize,

    // The bottom block always shows whole. The lines come next; of what is still left the list takes 1.5 times as much.
    cartProductsList: {
      flexGrow: 1.5,
      flexShrink: 1,
      backgroundColor: theme('BG_COLOR_PRODUCTS_LIST'),
    },
    cartProductsListSeparator: {
      height: theme('HEIGHT_PRODUCTS_LIST_SEPARATOR'),
      backgroundColor: theme('BG_COLOR_PRODUCTS_LIST_SEPARATOR'),
    },
    cartProductsListItem: { flexDirection: 'row', padding: theme('PADDING_CART_PRODUCT_ITEM') },
    cartProductIcon: {
      width: theme.size([`WIDTH_PRODUCT_CART_IMAGE_COEF_${isIos ? 'IOS' : 'ANDROID'}`], share =>
        Math.trunc(width * share),
      ),
      height: theme.size(['HEIGHT_PRODUCT_CART_IMAGE_COEF'], share => Math.trunc(height * share)),
      marginRight: theme('MARGIN_RIGHT_PRODUCT_IMAGE_ANDROID'),
    },
    cartProductInfoWrapper: base.fullSize,
    cartProductNameRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginBottom: theme('MARGIN_BOTTOM_PRODUCT_NAME_ROW'),
    },
    cartProductNameText: {
      ...theme.text('CART_PRODUCT_NAME_TEXT'),
      flexShrink: 1,
      minWidth: 0,
    },
    cartProductPriceText: {
      ...theme.text('CART_PRODUCT_PRICE_TEXT'),
      flexShrink: 0,
      marginLeft: 10,
    },

    cartProductOptionLinkWrapper: {
      flexDirection: 'row',
      ...(isIos && { marginBottom: theme<number>('MARGIN_BOTTOM_CART_PRODUCT_OPTIONS_LINK') }),
    },
    cartProductOptionText: theme.text('CART_PRODUCT_OPTIONS_LABEL_TEXT'),
    cartProductOptionButton: {
      ...optionButton,
      marginLeft: theme('MARGIN_LEFT_CART_PRODUCT_OPTIONS_BUTTON'),
    },
    cartProductMultiOptionButton: optionButton,
    cartProductOptionValue: theme.text('CART_PRODUCT_OPTIONS_VALUE_TEXT'),

    cartProductButtonsBlock: { ...row, marginTop: theme('MARGIN_TOP_CART_PRODUCT_BUTTONS') },
    cartProductMinusButton: {
      ...countButton,
      borderTopLeftRadius: countRadius,
      borderBottomLeftRadius: countRadius,
    },
    cartProductPlusButton: {
      ...countButton,
      borderTopRightRadius: countRadius,
      borderBottomRightRadius: countRadius,
    },
    cartProductCountTextContainer: {
      ...centred,
      height: theme('HEIGHT_MINUS_BUTTON'),
      marginHorizontal: theme('MARGIN_X_PRODUCT_BUTTON_VALUE'),
      paddingHorizontal: theme('PADDING_X_PRODUCT_BUTTON_VALUE'),
      backgroundColor: theme('BG_COLOR_PRODUCT_BUTTON_VALUE'),
    },
    cartProductButtonText: theme.text('CART_PRODUCT_BUTTON_TEXT'),

    cartBottomBlockContainer: {
      flexGrow: 1,
      justifyContent: 'space-between',
      backgroundColor: theme('BG_COLOR_CART_BOTTOM_BLOCK'),
    },
    cartBottomBlockInfoWrapper: { paddingHorizontal: theme('PADDING_X_CART_INFO_BLOCK') },
    cartDeliveryTypeRow: infoRow,
    cartDeliveryTimeRowWrapper: {
      ...infoRow,
      borderBottomColor: theme('BORDER_BOTTOM_COLOR_DELIVERY_TIME_WRAPPER'),
      borderBottomWidth: theme('BORDER_BOTTOM_WIDTH_DELIVERY_TIME_WRAPPER'),
    },
    cartBottomBlockLabel: {
      ...theme.text('CART_BOTTOM_BLOCK_LABEL_TEXT'),
      marginVertical: theme('MARGIN_CART_BOTTOM_BLOCK_LABEL_TEXT'),
    },
    cartBottomBlockLabelLink: {
      textAlign: 'right',
      textDecorationLine: theme('TEXT_DECORATION_CART_BOTTOM_LINK'),
    },
    cartDeliveryValueTouchable: { flexShrink: 1, marginLeft: 10 },
    cartDeliveryTimeValue: { marginRight: theme('MARGIN_RIGHT_CART_DELIVERY_TIME_VALUE') },
    cartDeliveryTimeList: {
      borderRadius: theme('BORDER_RADIUS_CART_DELIVERY_TIME_LIST'),
      paddingHorizontal: theme('PADDING_X_CART_DELIVERY_TIME_LIST'),
      backgroundColor: theme('BG_COLOR_CART_DELIVERY_TIME_LIST'),
    },
    deliveryTimeListCallButton: row,
    promoCodeLabel: { ...row, gap: 5 },

    // The line parts the submit button from the order bar below, which can have the same colour.
    cartBottomButtonsBlock: {
      flexDirection: 'row',
      height: 70,
      borderBottomWidth: 1,
      borderBottomColor: theme('BG_COLOR_CART_CC_BUTTON'),
    },
    cartCreditCardButton: { flex: 1, backgroundColor: theme('BG_COLOR_CART_CC_BUTTON') },
    cartCreditCardButtonContainer: { ...row, flex: 1, paddingLeft: theme('PADDING_L_CC_DATA') },
    cartCcButtonDataWrapper: base.fullSize,
    // The tables name the size and the weight of this text without "CART".
    cartCcButtonText: {
      ...theme.textOver(theme.text('CC_TEXT'), 'CART_CC_TEXT'),
      marginLeft: theme('MARGIN_LEFT_CC_TEXT'),
    },
    cartSubmitButton: { ...row, ...centred, flex: 1, backgroundColor: theme('BG_COLOR_CART_SUBMIT_BUTTON') },
    cartSubmitButtonLoadingContent: { ...base.fullSize, ...centred },
    cartSubmitButtonText: theme.text('CART_SUBMIT_BUTTON_TEXT'),
    cartSubmitButtonIcon: { marginLeft: theme('MARGIN_LEFT_ICON_SUBMIT_BUTTON') },

    emptyCartPageContainer: {
      ...base.fullSize,
      ...centred,
      overflow: 'hidden',
      backgroundColor: theme('BG_COLOR_EMPTY_CART_PAGE'),
    },
    emptyCartColumn: centred,
    emptyCartIcon: {
      width: theme('WIDTH_EMPTY_CART_ICON'),
      height: theme('HEIGHT_EMPTY_CART_ICON'),
      textAlign: 'center',
    },
    emptyCartErrorText: {
      ...theme.text('EMPTY_CART_ERROR'),
      textAlign: 'center',
      margin: 20,
    },
  };
});

/** One of the section's icons: `cartIcon('CC_BUTTON')`. */
export const cartIcon = iconsOf(stylizeConst);
