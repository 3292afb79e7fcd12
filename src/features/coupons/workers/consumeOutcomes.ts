/*
 * Shows a toast for each consumption that succeeds or fails, and marks a used coupon as consumed
 * once its visible time has run out.
 */
import { config } from '@/core/config/config';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { delay, put, race, take } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { updateConsumedCoupon } from '../state/couponActions';

function* onConsumed({ couponId }: ActionOf<'CONSUME_COUPON_SUCCESS'>) {
  toast.show(texts.couponConsumeSuccessText);
  // Just the winner of the race has a value: `isOver` stays undefined if the guest signs out
  // first, and then no coupon is marked.
  const [isOver] = yield* race([delay(config.couponVisibleTimeout), take(actionTypes.SIGN_OUT_SUCCESS)]);
  if (isOver) yield* put(updateConsumedCoupon(couponId));
}

/** The guest learns what became of a coupon also after leaving its page. */
export const consumeOutcomes: Watcher[] = [
  every(actionTypes.CONSUME_COUPON_SUCCESS, onConsumed),
  every(actionTypes.CONSUME_COUPON_FAILURE, () => toast.show(texts.couponConsumeFailText)),
];
