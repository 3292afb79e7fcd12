/*
 * Shows a coupon as a row of a list, either as an ordinary coupon or as a countdown to its
 * release. `CouponListRow` picks one of the two when it renders, and the countdown then ticks by
 * itself through `useTimeLeft`. What a press does is passed in, so the rows know neither the store
 * nor the navigation.
 */
import { memo } from 'react';
import type { CouponRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { PictureRow, type RowPlace } from '@/features/catalogue/components/pictureRow/PictureRow';
import { RowTexts } from '@/features/catalogue/components/pictureRow/RowTexts';
import { Text } from '@/ui/Text';
import { useTimeLeft } from '../../hooks/useTimeLeft';
import { expiryText, releaseTimeText, rowDescription } from '../../rules/timeTexts';
import { stylize } from '../couponStyles';

type CouponListRowProps = RowPlace & {
  coupon: CouponRecord;
  onPress: (coupon: CouponRecord) => void;
  activate: (id: string) => void;
};

/** A coupon in a list. One that isn't released yet shows only how long that takes. */
export const CouponListRow = memo(function CouponListRow(props: CouponListRowProps) {
  // A coupon without a `releaseTime` counts as released, since 0 lies in the past. The choice is
  // made only when this component renders, and `memo` skips that while the props are the same: a
  // countdown that has run out stays a countdown row, which then says that the coupon is open.
  const isToCome = (props.coupon.releaseTime ?? 0) > Date.now();
  return isToCome ? <CouponCountdownItem {...props} /> : <CouponListItem {...props} />;
});

/**
 * `activate` is taken out so that it isn't spread into `PictureRow` with the rest. A scratchable
 * coupon keeps its name and description to itself, but its picture and expiry are shown.
 */
function CouponListItem({ coupon, onPress, activate: _activate, ...place }: CouponListRowProps) {
  const { name, scratchable, imageUrl, highlighted } = coupon;
  return (
    <PictureRow {...place} imageUrl={imageUrl} highlighted={highlighted} onPress={() => onPress(coupon)}>
      {scratchable ? (
        <RowTexts title={texts.ScratchText} />
      ) : (
        <RowTexts title={name} description={rowDescription(coupon)} />
      )}
      <Text numberOfLines={1} style={stylize('couponListItemExpireDate')}>
        {expiryText(coupon)}
      </Text>
    </PictureRow>
  );
}

function CouponCountdownItem({ coupon, onPress, activate, ...place }: CouponListRowProps) {
  const timeLeft = useTimeLeft(coupon.releaseTime);
  // Unlike in an ordinary row, a press here activates the coupon as well. `onPress` is undefined
  // while time is left, so no press gets here before the release.
  const open = () => {
    activate(coupon.id);
    onPress(coupon);
  };
  return (
    <PictureRow {...place} highlighted={coupon.highlighted} onPress={timeLeft ? undefined : open}>
      {timeLeft > 0 && <Text style={stylize('couponListItemTimerDescription')}>{texts.openableCoupon}</Text>}
      <Text style={stylize('couponListItemTimer')}>
        {timeLeft ? releaseTimeText(timeLeft) : texts.couponIsOpenNow}
      </Text>
    </PictureRow>
  );
}
