/*
 * Puts a coupon's buttons in one row: sharing, if both the caller and the coupon provide for it,
 * and using, for one-time coupons.
 */
import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { shareLink } from '@/ui/system/shareLink';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from '../couponStyles';
import { CouponConsumeButton, type CouponConsumeButtonProps } from './CouponConsumeButton';

type CouponActionButtonsProps = CouponConsumeButtonProps & { sharingAllowed?: boolean };

/**
 * `sharingAllowed` is taken out here and the rest goes on to `CouponConsumeButton` as it came.
 * `CouponPage` withholds it while the card is still covered, so `sharing` in the record alone
 * isn't enough for a button. A coupon of another type with nothing to share leaves the row empty.
 */
export function CouponActionButtons({ sharingAllowed, ...consume }: CouponActionButtonsProps) {
  const { sharing, type } = consume.coupon;
  return (
    <View style={stylize('buttonsContainer')}>
      {sharingAllowed && sharing && (
        <View style={stylize('buttonContainer')}>
          <Touchable
            feedback="ripple"
            pressColor={stylizeConst('RIPPLE_COLOR_SHARE_BUTTON')}
            style={stylize('shareButtonStyle')}
            onPress={() => void shareLink(sharing)}
          >
            <Text style={stylize('shareButtonText')}>{texts.shareButtonText}</Text>
          </Touchable>
        </View>
      )}
      {type === 'onetime' && (
        <View style={stylize('buttonContainer')}>
          <CouponConsumeButton {...consume} />
        </View>
      )}
    </View>
  );
}
