import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { shareLink } from '@/ui/system/shareLink';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from '../couponStyles';
import { CouponConsumeButton, type CouponConsumeButtonProps } from './CouponConsumeButton';

type CouponActionButtonsProps = CouponConsumeButtonProps & { sharingAllowed?: boolean };

export const CouponActionButtons = ({ sharingAllowed, ...consume }: CouponActionButtonsProps) => (
  <View style={stylize('buttonsContainer')}>
    {sharingAllowed && (
      <View style={stylize('buttonContainer')}>
        <Touchable
          feedback="ripple"
          pressColor={stylizeConst('RIPPLE_COLOR_SHARE_BUTTON')}
          style={stylize('shareButtonStyle')}
          onPress={() => consume.coupon.sharing && void shareLink(consume.coupon.sharing)}
        >
          <Text style={stylize('shareButtonText')}>{texts.shareButtonText}</Text>
        </Touchable>
      </View>
    )}
    {consume.coupon.type === 'onetime' && (
      <View style={stylize('buttonContainer')}>
        <CouponConsumeButton {...consume} />
      </View>
    )}
  </View>
);
