/*
 * Shows a coupon's use in one of three states: a button to use it, an inactive button with a
 * countdown, or the date of use. `consumeTime` and the clock decide, so the countdown gives way to
 * the date without a press or a new record.
 */
import { View } from 'react-native';
import type { CouponRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { formatDateTime } from '@/core/helpers/time/formatDateTime';
import { texts } from '@/core/texts/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Text } from '@/ui/Text';
import { useTimeLeft } from '../../hooks/useTimeLeft';
import { visibleTimeText } from '../../rules/timeTexts';
import { stylize } from '../couponStyles';

export type CouponConsumeButtonProps = {
  coupon: CouponRecord;
  buttonText: string;
  onPress: () => void;
  isLoading: boolean;
};

/** Uses the coupon; then counts the time in which the staff can see that, and at last says when it was. */
export function CouponConsumeButton({ coupon: { consumeTime }, ...button }: CouponConsumeButtonProps) {
  // Without a `consumeTime` no sum is made and the hook returns 0. It is called before the first
  // return because hooks have to run on every render.
  const timeLeft = useTimeLeft(consumeTime && consumeTime + config.couponVisibleTimeout);
  if (!consumeTime) return <SubmitButton {...button} />;
  // `visibleTimeText` rounds down, so less than a second would read as "00m 00s". With 1000 ms
  // left it still says "00m 01s"; with 999 the date takes over.
  if (timeLeft >= 1000) {
    return (
      <SubmitButton
        notActive
        disableIcon
        buttonText={visibleTimeText(timeLeft)}
        style={stylize('intervalButton')}
        buttonTextStyle={stylize('intervalText')}
      />
    );
  }
  return (
    <View style={stylize('consumedDateButtonBlock')}>
      <Text style={stylize('couponConsumedDateButtonText')}>{texts.consumeCouponDatePrefix}</Text>
      <Text style={stylize('couponConsumedDateButtonText')}>{formatDateTime(consumeTime)}</Text>
    </View>
  );
}
