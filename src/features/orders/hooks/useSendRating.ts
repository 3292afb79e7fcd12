import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { selectInstantFeedback } from '../state/instantFeedbackReducer';
import { submitRating } from '../state/orderActions';

/** Sends ratings and tells the guest how each went, also when the page has closed by then. */
export function useSendRating(onSuccess?: () => void) {
  const dispatch = useAppDispatch();
  // The store has one record for all senders, so it can't tell whose rating is on its way.
  const [pending, setPending] = useState<number[]>([]);
  const { selectedRating } = useAppSelector(selectInstantFeedback);

  function send(rating: number, orderId: string, freeText?: string) {
    if (pending.at(-1) === rating) return;
    setPending(ratings => [...ratings, rating]);
    dispatch(
      submitRating(rating, orderId, freeText, recorded => {
        setPending(ratings => ratings.filter(other => other !== rating));
        toast.show(recorded ? texts.givefeedbackSuccess : texts.givefeedbackFailure);
        if (recorded) onSuccess?.();
      }),
    );
  }

  const sending = pending.length > 0;
  return { send, sending, selectedRating: sending ? selectedRating : null };
}
