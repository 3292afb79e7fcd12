/*
 * Holds the styles of the orders list, for active orders and history alike, read from the
 * OrderPage section of the theme. One shared row layout is spread into the entries that put a text
 * on the left and something on the right, and each of them adds its own spacing. Single values
 * such as the ripple colours aren't entries here: the rows read them by theme key through
 * stylizeConst.
 */
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('OrderPage', theme => {
  // space-between pushes two children to opposite edges. A change here reaches the delivery,
  // price, ready and history rows together.
  const line: Style = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' };
  // orderRowPriceDelivery needs flexShrink: 1, as React Native doesn't shrink items by default and
  // a long text would push its neighbour out of the row. orderHistoryRowText fills the row up to
  // the icon with flex: 1. Some entries serve twice: emptyActiveOrdersText and listTitle are used
  // for both lists, and orderRowPrice also carries the line with the status and the estimated
  // time.
  return {
    pageContainer: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    separator: { height: theme('HEIGHT_SEPARATOR_LINE'), backgroundColor: theme('BG_COLOR_SEPARATOR_LINE') },
    emptyActiveOrdersText: {
      ...theme.text('NO_ORDERS_TEXT'),
      margin: theme('MARGIN_NO_ORDERS_TEXT'),
      textAlign: 'center',
    },
    listTitleWrapper: {
      marginTop: theme('MARGIN_TOP_LIST_TITLE'),
      marginLeft: theme('MARGIN_LEFT_LIST_TITLE'),
    },
    listTitle: { ...theme.text('ORDERS_LIST_TITLE'), marginBottom: theme('MARGIN_B_ORDERS_LIST_TITLE') },

    orderRowDelivery: {
      ...line,
      paddingHorizontal: theme('PADDING_X_ORDER_ROW_DELIVERY'),
      marginVertical: theme('MARGIN_Y_ORDER_ROW_DELIVERY'),
    },
    orderRowDeliveryLabel: theme.text('ACTIVE_ROW_DELIVERY_TEXT'),
    orderRowDeliveryValue: theme.text('ACTIVE_ROW_DELIVERY_DATE'),
    orderRowPrice: {
      ...line,
      paddingHorizontal: theme('PADDING_X_ORDER_ROW_PRICE'),
      marginVertical: theme('MARGIN_Y_ORDER_ROW_PRICE'),
    },
    orderRowPriceDelivery: { ...theme.text('ACTIVE_ROW_DELIVERY_PRICE'), flexShrink: 1 },
    orderRowPriceValue: theme.text('ACTIVE_ROW_PRICE'),
    readyOrderRowStatus: {
      ...line,
      paddingHorizontal: theme('PADDING_X_READY_ORDER_STATUS_LINE'),
      paddingVertical: theme('PADDING_Y_READY_ORDER_STATUS_LINE'),
      backgroundColor: theme('BG_COLOR_READY_ORDER_STATUS_LINE'),
    },
    orderRowLastStatusText: theme.text('READY_STATUS_ORDER_ROW'),
    orderRowAnimationLine: { backgroundColor: theme('BG_COLOR_ORDER_ROW_ANIMATION_LINE') },

    orderHistoryTitleView: {
      marginTop: theme('MARGIN_T_ORDER_HISTORY_TITLE'),
      marginLeft: theme('MARGIN_L_ORDER_HISTORY_TITLE'),
    },
    orderHistoryRow: { ...line, paddingHorizontal: theme('MARGIN_X_ORDER_HISTORY_LIST_ROW') },
    orderHistoryRowText: { ...theme.text('ORDER_HISTORY_ROW_TEXT'), flex: 1 },
    noHistoryWrapper: { alignSelf: 'center', padding: theme('PADDING_B_NO_HISTORY_WRAPPER') },
    showHistoryLink: {
      ...theme.text('SHOW_ORDER_HISTORY_LINK'),
      textDecorationLine: theme('DECORATION_SHOW_ORDER_HISTORY_LINK'),
    },
  };
});
