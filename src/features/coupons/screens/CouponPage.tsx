/*
 * Shows a coupon as a card that can be turned, with its buttons, and leads it from covered to
 * revealed to used. `useShownCoupon` supplies the record as it is now, and `isCovered` decides
 * whether the main button reveals the card or, after a confirmation, uses the coupon. Request
 * states are read from the store by the coupon's id, so requests for other coupons don't matter
 * here. Once the record has a `consumeTime`, the button turns into a countdown by itself.
 */
import { useState } from 'react';
import type { CouponRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { BackgroundAnimation } from '@/ui/turntable/BackgroundAnimation';
import { PageBackground } from '@/ui/turntable/PageBackground';
import { Turntable } from '@/ui/turntable/Turntable';
import { CouponActionButtons } from '../components/card/CouponActionButtons';
import { CouponCardBack, CouponCardFront } from '../components/card/CouponFaces';
import { stylizeConst } from '../components/couponStyles';
import { useShownCoupon } from '../hooks/useShownCoupon';
import { activateCoupon, consumeCoupon } from '../state/couponActions';
import { selectCanConsumeCoupon, selectIsActivating, selectIsConsuming } from '../state/couponsSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    CouponPage: { coupon: CouponRecord };
  }
}

/** One coupon, to be scratched open, shown at the counter and used there. */
export function CouponPage({ route }: ScreenProps<'CouponPage'>) {
  const { getState, dispatch } = useAppStore();
  const coupon = useShownCoupon(route.coupon);
  const { id } = coupon;
  // Known only to this component: a page opened anew starts covered for as long as the record is
  // `scratchable`.
  const [isScratched, setScratched] = useState(false);
  // With scratching turned off in the config, a scratchable coupon is shown open from the start.
  const isScratchFrontSide = Boolean(config.enableScratchCoupons && coupon.scratchable);
  const isCovered = isScratchFrontSide && !isScratched;
  // An activation counts only for a card with a scratch side. For an ordinary coupon, one that was
  // started from a list row doesn't hold up the button.
  const isLoading = useAppSelector(
    state => selectIsConsuming(state, id) || (isScratchFrontSide && selectIsActivating(state, id)),
  );

  const reveal = () => {
    // The card opens at once and doesn't wait for the server. The check below asks the store
    // itself, so an activation already under way, for instance from a list row, isn't sent again.
    setScratched(true);
    if (!selectIsActivating(getState(), id)) dispatch(activateCoupon(id));
  };

  const consume = () =>
    confirmOnce(
      texts.couponConfirmationTitle,
      texts.couponConfirmationText,
      () => {
        // Checked at the yes and not at the press: while the question was open, the coupon may
        // have been sent or used already.
        if (selectCanConsumeCoupon(getState(), id)) dispatch(consumeCoupon(id));
      },
      { yes: texts.signOutBtnOk },
    );

  // Button text, action and sharing all follow `isCovered`, so a covered card offers no sharing
  // and can't be used before it is revealed. Because of `||` an empty `backgroundColor` gets the
  // default too, not just a missing one.
  return (
    <PageBackground
      backgroundConfig={{
        uri: coupon.backgroundImageUrl,
        backgroundColor: coupon.backgroundColor || stylizeConst<string>('COLOR_BG_DEFAULT_COUPON_PAGE'),
      }}
    >
      <BackgroundAnimation stylizeConst={stylizeConst} lottieFile={coupon.lottieFile} />
      <Turntable
        frontSide={<CouponCardFront coupon={coupon} />}
        backSide={<CouponCardBack coupon={coupon} />}
        isScratchFrontSide={isScratchFrontSide}
        isScratched={isScratched}
        scratchCallback={reveal}
        scratchTitle={coupon.scratchTitle}
        tavleroApplicationId={config.tavleroApplicationId}
      />
      <CouponActionButtons
        coupon={coupon}
        sharingAllowed={coupon.sharingAllowed && !isCovered}
        buttonText={isCovered ? texts.openScratchText : texts.couponSubmitButtonText}
        onPress={isCovered ? reveal : consume}
        isLoading={isLoading}
      />
    </PageBackground>
  );
}
