/*
 * Builds the styles shared by the coupon page, its card and the rows of coupon lists, from theme
 * values under the name `CouponPage`. Two helpers make most of the text styles by laying the
 * theme's values over a base text: `cardText` for the faces and `rowText` for the rows.
 * `stylizeConst` is for components that need a single value and not a style, such as the ripple
 * colour of the share button.
 */
import { baseStyles } from '@/theme/baseStyles';
import { responsive } from '@/theme/responsive';
import { styleModule, type Style } from '@/theme/styleModule';

const centred: Style = { alignItems: 'center', justifyContent: 'center' };

export const { stylize, stylizeConst } = styleModule('CouponPage', theme => {
  const base = baseStyles();
  // What follows the spread wins: alignment and size are fixed here whatever `textOver` returns.
  // The light colour, in contrast, is part of the text that is handed to it.
  const cardText = (text: Style, name: string, size: number): Style => ({
    ...theme.textOver({ ...text, color: base.textImageContent.color }, name),
    textAlign: 'center',
    fontSize: responsive._responsiveFontSize(size),
  });
  // The name `TIMER` becomes `COUPON_LIST_ITEM_TIMER`. Unlike `cardText`, this leaves the size as
  // `textOver` returns it.
  const rowText = (text: Style, name: string) => theme.textOver(text, `COUPON_LIST_ITEM_${name}`);
  // Both faces use this padding. `??` falls back only on null or undefined, so a horizontal margin
  // of 0 stays 0.
  const content: Style = {
    flex: 1,
    paddingHorizontal: theme('COUPON_IMAGE_MARGIN_HORIZONTAL') ?? theme('PADDING_COUPON_IMAGE'),
    paddingVertical: theme('PADDING_COUPON_IMAGE'),
  };
  // Spread last into the share button's text and into the date of use, so both have this colour
  // whatever their base text says.
  const buttonText: Style = { color: theme('COLOR_TEXT_SHARE_BUTTON') };

  // The share button and the block with the date of use take their height from the same key,
  // because they can stand side by side in one row. Both countdown styles use tabular digits,
  // which are equally wide, so the text doesn't jitter with each second.
  return {
    // The card's texts are light, so a face without a colour of its own is dark.
    couponView: {
      flex: 1,
      ...base.secondaryBackground,
      borderRadius: theme('BORDER_RADIUS_IMAGE'),
      overflow: 'hidden',
    },
    couponImageContainerFront: content,
    couponImageContainerBack: { ...content, justifyContent: 'space-around' },
    contentItem: { flexGrow: 1, justifyContent: 'center' },
    qrContainer: { flexGrow: 2, ...centred },
    couponItemTitle: cardText(base.textPageTitle, 'COUPON_TITLE', 280),
    couponItemShortDescription: cardText(base.textPageContent, 'COUPON_SHORT_DESCRIPTION', 200),
    couponItemText: cardText(base.textLink, 'TEXT_COUPON_TEXT', 200),
    couponExpiresText: cardText(base.textPageDescription, 'EXPIRES_TEXT_COUPON_TEXT', 200),

    couponListItemTimer: {
      ...rowText(base.textLink, 'TIMER'),
      textAlign: 'center',
      fontVariant: ['tabular-nums'],
    },
    couponListItemTimerDescription: { ...rowText(base.textLink, 'TIMER_DESCRIPTION'), textAlign: 'center' },
    couponListItemExpireDate: {
      ...rowText(base.textPageDescription, 'EXPIRATION'),
      position: 'absolute',
      bottom: theme('PADDING_EXPIRATION'),
      left: theme('PADDING_EXPIRATION'),
    },

    buttonsContainer: { flexDirection: 'row' },
    buttonContainer: base.fullSize,
    shareButtonStyle: {
      ...centred,
      height: theme('HEIGHT_SHARE_BUTTON'),
      backgroundColor: theme('COLOR_BG_SHARE_BUTTON'),
    },
    shareButtonText: { ...base.textImageContent, ...buttonText },
    intervalButton: { backgroundColor: theme('BG_COLOR_CONSUME_INTERVAL_BUTTON') },
    intervalText: { color: theme('COLOR_TEXT_CONSUME_INTERVAL_BUTTON'), fontVariant: ['tabular-nums'] },
    consumedDateButtonBlock: { ...centred, height: theme('HEIGHT_SHARE_BUTTON'), backgroundColor: 'red' },
    couponConsumedDateButtonText: { ...base.textPageDescription, ...buttonText },
  };
});
