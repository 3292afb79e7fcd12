/*
 * Draws the two sides of a coupon's card for the turntable on its page. Both use `Face` for the
 * background and differ in what they lay over it: the front has the name, the QR code or
 * descriptions, and the expiry; the back has a single text.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { CouponRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { namedImages } from '@/core/config/specificImages';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { CardQrCode } from '@/ui/turntable/CardQrCode';
import { expiryText } from '../../rules/timeTexts';
import { stylize, stylizeConst } from '../couponStyles';

type FaceProps = { color?: string | null; uri?: string | null; children: ReactNode };

/**
 * A missing or empty `color` adds nothing, so the background of `couponView` stays. Without a
 * `uri` the picture is `coupon_card_bg`; with `cardBgImage` off there is no picture, even if the
 * coupon names one.
 */
const Face = ({ color, uri, children }: FaceProps) => (
  <View style={[stylize('couponView'), !!color && { backgroundColor: color }]}>
    {config.UI_CONFIG.CouponDetails.cardBgImage && (
      <Image
        aria-hidden
        source={uri ? { uri } : namedImages.coupon_card_bg}
        resizeMode="contain"
        resizeMethod="resize"
        style={pictureFill}
      />
    )}
    {children}
  </View>
);

/**
 * The view is rendered without a text too: `contentItem` grows, so an absent field still takes a
 * share of the free height and the spacing is kept.
 */
const Item = ({ text, style }: { text?: string; style: Parameters<typeof stylize>[0] }) => (
  <View style={stylize('contentItem')}>{!!text && <Text style={stylize(style)}>{text}</Text>}</View>
);

/**
 * A barcode takes the place of both descriptions, whatever the record holds for them. For a coupon
 * that doesn't expire the last item stays blank.
 */
export const CouponCardFront = ({ coupon }: { coupon: CouponRecord }) => (
  <Face color={coupon.cardFrontsideBackgroundColor} uri={coupon.cardFrontsideBackgroundImageUrl}>
    <View style={stylize('couponImageContainerFront')}>
      <Item text={coupon.name} style="couponItemTitle" />
      {coupon.barcode ? (
        <View style={stylize('qrContainer')}>
          <CardQrCode stylizeConst={stylizeConst} value={coupon.barcode} />
        </View>
      ) : (
        <>
          <Item text={coupon.shortDescription} style="couponItemShortDescription" />
          <Item text={coupon.longDescription} style="couponItemText" />
        </>
      )}
      <Item text={expiryText(coupon)} style="couponExpiresText" />
    </View>
  </Face>
);

/**
 * Colour and picture come from the back's own fields. A missing one falls back as in `Face`, not
 * to that of the front.
 */
export const CouponCardBack = ({ coupon }: { coupon: CouponRecord }) => (
  <Face color={coupon.cardBacksideBackgroundColor} uri={coupon.cardBacksideBackgroundImageUrl}>
    <View style={stylize('couponImageContainerBack')}>
      <Text style={stylize('couponItemText')}>{coupon.backsideText}</Text>
    </View>
  </Face>
);
