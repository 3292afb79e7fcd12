import type { CouponRecord, Highlight, StampCardRecord } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import { itemsOf } from '@/core/state/pagedList';
import type { Handlers } from '@/core/state/slice';
import type { Main } from './mainReducer';

type CouponHighlight = Extract<Highlight, { type: 'coupon' }>;
type AnyHighlight = Highlight | { type: 'stampcard'; target: StampCardRecord };

const isCoupon = (highlight: AnyHighlight): highlight is CouponHighlight => highlight.type === 'coupon';

function update(main: Main, change: (highlights: AnyHighlight[]) => AnyHighlight[]): Main {
  const data = main.get('appStartData');
  if (!data?.highlights) return main;
  return main.set('appStartData', { ...data, highlights: change(data.highlights) as Highlight[] });
}

const updateCoupon = (main: Main, id: string | undefined, change?: Partial<CouponRecord>) =>
  update(main, highlights =>
    highlights.map(highlight =>
      isCoupon(highlight) && highlight.target.id === id
        ? { ...highlight, target: { ...highlight.target, ...change } }
        : highlight,
    ),
  );

/** Coupons and stamp cards among the start data's highlights change with the guest's own. */
export const highlightHandlers: Handlers<Main> = {
  [actionTypes.UPDATE_STAMP_CARD_SUCCESS]: (main, { serverResponse: card }) =>
    update(main, highlights =>
      highlights.map(highlight =>
        highlight.type === 'stampcard' && highlight.target.id === card?.id
          ? { ...highlight, target: card }
          : highlight,
      ),
    ),
  [actionTypes.CONSUME_COUPON_SUCCESS]: (main, { serverResponse }) =>
    updateCoupon(main, serverResponse?.coupon?.couponId, serverResponse?.coupon),
  [actionTypes.UPDATE_CONSUMED_COUPON]: (main, { couponId }) =>
    updateCoupon(main, couponId, { consumed: true }),
  [actionTypes.GET_ALL_COUPONS_SUCCESS]: (main, { serverResponse }) => {
    const coupons = itemsOf(serverResponse).toArray();
    if (coupons.length === 0) return main;
    const highlighted = coupons
      .filter(coupon => coupon.highlighted)
      .map(coupon => ({ type: 'coupon' as const, target: { ...coupon, couponId: coupon.id } }));
    return update(main, highlights => [
      ...highlights.filter(highlight => !isCoupon(highlight)),
      ...highlighted,
    ]);
  },
};
