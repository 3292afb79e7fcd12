/*
 * Carries out what a sent code is good for once the server has answered. A successful reply first
 * resets the input and shows the server's description, if there is one, and then acts on its type:
 * a discount goes to the cart, a recommendation to the account, a membership to the profile. A
 * failure shows a toast and leaves the typed code.
 */
import { Platform } from 'react-native';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { put } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { setActiveMembership, submitRecommendCode } from '@/features/account/state/userActions';
import { setPromoCodeDiscount } from '@/features/cart/state/cartActions';
import { getMembershipItems } from '@/features/membership/state/membershipActions';
import { toast } from '@/platform/toast/toast';
import { setCode } from '../state/codesActions';

const CODE_TYPES = {
  DISCOUNT: 'discount',
  RECOMMENDATION: 'recommendation',
  MEMBERSHIP: 'membership',
} as const;

function* onCodeValidated({ code, atPlace, serverResponse }: ActionOf<'SEND_CODE_SUCCESS'>) {
  // After an empty reply nothing happens at all: the typed code stays too.
  if (!serverResponse) return;
  const { type, response, discount, membership } = serverResponse;
  yield* put(setCode());
  if (response?.description) toast.show(response.description);

  if (type === CODE_TYPES.DISCOUNT)
    yield* put(setPromoCodeDiscount(discount?.code ?? '', discount ?? {}, !atPlace));
  // `code` is the one that the action carries, not the one in the store, which has been reset
  // above.
  if (type === CODE_TYPES.RECOMMENDATION) yield* put(submitRecommendCode(code));
  // A reply of this type without a `membership` changes nothing beyond the reset and the
  // description.
  if (type === CODE_TYPES.MEMBERSHIP && membership) {
    yield* put(setActiveMembership(membership));
    yield* put(getMembershipItems());
    toast.show(texts.profileUpdated);
  }
}

/** A code works once: what it gives is carried out wherever the guest is by then. */
export const codeOutcomes: Watcher[] = [
  every(actionTypes.SEND_CODE_SUCCESS, onCodeValidated),
  // On iOS the keyboard would hide it.
  every(actionTypes.SEND_CODE_FAILURE, () =>
    toast.show(texts.codesErrorToast, { position: Platform.OS === 'ios' ? 'TOP' : 'BOTTOM' }),
  ),
];
