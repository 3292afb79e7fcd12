import type { MembershipRecord } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import { call, put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { setActiveMembership } from '@/features/account/state/userActions';
import { showAlert } from '@/platform/alert/alert';
import { toast } from '@/platform/toast/toast';
import { keepPurchase } from '../state/keptPurchase';
import { getMembershipItems, types } from '../state/membershipActions';

function* take(membership: MembershipRecord | null | undefined, news: string) {
  if (membership) yield* put(setActiveMembership(membership));
  toast.show(news);
}

/** What the guest did to the membership reaches the profile, and is told, on whatever page the answer finds them. */
export const membershipWorkers: Watcher[] = [
  // All that changes or ends a purchase in doubt.
  every(
    [
      actionTypes.BUY_MEMBERSHIP_SUCCESS,
      actionTypes.BUY_MEMBERSHIP_FAILURE,
      types.RULE_OUT_PURCHASE,
      actionTypes.CANCEL_MEMBERSHIP_SUCCESS,
      actionTypes.SEND_MEMBERSHIP_PROMO_CODE_SUCCESS,
      actionTypes.SEND_CODE_SUCCESS,
    ],
    function* (action) {
      yield* call(keepPurchase, yield* read(), 'purchase' in action ? action.purchase : undefined);
    },
  ),
  every(actionTypes.BUY_MEMBERSHIP_SUCCESS, function* ({ serverResponse }) {
    // The rest of the profile is as old as the purchase: the guest may have saved another name since.
    yield* take(serverResponse?.profile?.membership, texts.buyMembershipSuccess);
  }),
  every(actionTypes.BUY_MEMBERSHIP_FAILURE, () => toast.show(texts.buyMembershipError, { length: 'LONG' })),

  every(actionTypes.CHANGE_MEMBERSHIP_CC_SUCCESS, function* ({ serverResponse }) {
    yield* take(serverResponse, texts.changeMembershipCcSuccess);
  }),
  every(actionTypes.CHANGE_MEMBERSHIP_CC_FAILURE, () => toast.show(texts.changeMembershipCcError)),

  every(actionTypes.CANCEL_MEMBERSHIP_SUCCESS, function* ({ serverResponse }) {
    yield* put(getMembershipItems());
    yield* take(serverResponse, texts.cancelMembershipSuccess);
  }),
  every(actionTypes.CANCEL_MEMBERSHIP_FAILURE, () => toast.show(texts.cancelMembershipError)),

  every(actionTypes.SEND_MEMBERSHIP_PROMO_CODE_SUCCESS, function* ({ serverResponse }) {
    yield* take(serverResponse, texts.profileUpdated);
    yield* put(getMembershipItems());
  }),
  every(actionTypes.SEND_MEMBERSHIP_PROMO_CODE_FAILURE, ({ onRefusalRead }) =>
    showAlert(texts.promoCodeAddErrorTitle, texts.promoCodeAddErrorText, [
      { text: texts.okText, onPress: onRefusalRead },
    ]),
  ),
];
