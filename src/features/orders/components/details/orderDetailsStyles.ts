/*
 * Turns the OrderPage section of the theme into the styles of the order details: page, sections,
 * links and the part with the QR code. Text entries start from a whole text style of the theme and
 * then set single properties, so what stands after a spread wins over it.
 */
import { styleModule, type Style } from '@/theme/styleModule';

/**
 * The orders list reads the same section, so a key that both use, such as BG_COLOR_PAGE_CONTAINER
 * or HEIGHT_SEPARATOR_LINE, changes both pages at once.
 */
export const { stylize, stylizeConst } = styleModule('OrderPage', theme => {
  // Shared by the user name and the seat text, which stand below the code. The code's own entry
  // reads the same two keys but puts the vertical margin on top.
  const besideCode: Style = {
    marginHorizontal: theme('MARGIN_X_ORDER_DETAIL_QR_VALUE'),
    marginBottom: theme('MARGIN_Y_ORDER_DETAIL_QR_VALUE'),
  };
  // upperSeparator holds just the margin it clears, so it has to follow orderDetailsSeparator in a
  // style array to have an effect. orderDetailCodeAndName takes half of MARGIN_QR_CODE: a margin
  // of 20 becomes 10. The user name and the verification code start from the same text style, and
  // the fontSize after the spreads gives the name its own size. orderDetailStatusCode has flex: 1,
  // so a long status wraps beside its time.
  return {
    pageContainer: { flex: 1, backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') },
    orderDetailsSeparator: {
      height: theme('HEIGHT_SEPARATOR_LINE'),
      marginVertical: theme('MARGIN_Y_SEPARATOR_LINE'),
      backgroundColor: theme('BG_COLOR_SEPARATOR_LINE'),
    },
    // What scrolls goes on up to the line.
    upperSeparator: { marginBottom: 0 },
    orderDetailRowTitle: {
      ...theme.text('ORDER_DETAIL_ROW_TITLE'),
      color: theme('COLOR_EMAIL_ORDER_DETAIL_ROW_TITLE'),
      marginBottom: theme('MARGIN_B_ORDER_DETAIL_ROW_TITLE'),
    },
    orderDetailRowText: {
      ...theme.text('ORDER_DETAIL_ROW_TEXT'),
      color: theme('COLOR_EMAIL_ORDER_DETAIL_ROW_TEXT'),
    },
    orderDetailStatusWrapper: {
      marginHorizontal: theme('MARGIN_X_ORDER_STATUS_ROW'),
      marginBottom: theme('MARGIN_BOTTOM_ORDER_STATUS_ROW'),
    },
    orderDetailStatusView: { flexDirection: 'row' },
    orderDetailStatusCode: { flex: 1, marginLeft: theme('MARGIN_L_ORDER_DETAILS_STATUS_TEXT') },
    orderDetailSummary: { marginTop: theme('MARGIN_T_ORDER_DETAILS_SUMMARY') },
    orderDetailDescriptionText: {
      ...theme.text('ORDER_DESCRIPTION'),
      textAlign: theme('TEXT_ALIGN_ORDER_DESCRIPTION'),
    },

    orderDetailEmailLink: {
      marginVertical: theme('MARGIN_Y_EMAIL_LINK'),
      marginHorizontal: theme('MARGIN_X_EMAIL_LINK'),
    },
    orderDetailEmailLinkText: {
      ...theme.text('EMAIL_LINK'),
      textAlign: 'center',
      textDecorationLine: theme('DECORATION_EMAIL_LINK'),
    },
    cancelOrderLink: {
      marginTop: theme('MARGIN_Y_CANCEL_ORDER_LINK'),
      marginBottom: theme('MARGIN_B_CANCEL_ORDER_LINK'),
      marginHorizontal: theme('MARGIN_X_CANCEL_ORDER_LINK'),
    },
    cancelOrderLinkText: {
      ...theme.text('CANCEL_ORDER_LINK'),
      textAlign: 'center',
      textDecorationLine: theme('DECORATION_CANCEL_ORDER_LINK'),
    },

    orderQRPart: { flexDirection: 'row', alignItems: 'center', margin: theme('MARGIN_ORDER_QR') },
    qrCode: { marginLeft: theme('MARGIN_QR_CODE'), marginTop: theme('MARGIN_QR_CODE') },
    qrIcon: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme('BG_COLOR_QR_DISABLE_ICON'),
    },
    orderDetailCodeAndName: { flex: 1, marginLeft: theme.size(['MARGIN_QR_CODE'], margin => margin / 2) },
    orderQrVerificationCode: {
      ...theme.text('ORDER_DETAIL_QR_VALUE'),
      marginHorizontal: theme('MARGIN_X_ORDER_DETAIL_QR_VALUE'),
      marginTop: theme('MARGIN_Y_ORDER_DETAIL_QR_VALUE'),
    },
    orderQrUserName: {
      ...theme.text('ORDER_DETAIL_QR_VALUE'),
      ...besideCode,
      fontSize: theme('FONT_SIZE_ORDER_DETAIL_QR_USER_NAME'),
    },
    orderQrSeatRoute: { ...theme.text('ORDER_DETAIL_QR_SEAT'), ...besideCode },
  };
});
