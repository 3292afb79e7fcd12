import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { put } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { isRating } from '../rules/ratings';
import { setOrderRating } from '../state/orderActions';

/** A rating goes to the order that it was sent for, whatever page is open by now. */
function* onRated({ orderId, serverResponse, onEnd }: ActionOf<'SUBMIT_RATING_SUCCESS'>) {
  const rating = serverResponse?.rating;
  if (orderId && isRating(rating)) yield* put(setOrderRating(rating, orderId));
  onEnd?.(isRating(rating));
}

export const ordersWorkers: Watcher[] = [
  every(actionTypes.SUBMIT_RATING_SUCCESS, onRated),
  every(actionTypes.SUBMIT_RATING_FAILURE, ({ onEnd }) => onEnd?.(false)),
];
