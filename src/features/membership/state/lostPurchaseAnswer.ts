import type { UserProfile } from '@/api/records';
import { askOnce, isRefusal } from '@/core/requests/lostAnswer';
import { passOn } from '@/core/requests/passOn';
import { path } from '@/core/requests/path';
import { watchSession } from '@/core/session/sessionNumber';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { isNewMembership } from '../rules/isNewMembership';
import { buyMembership, ruleOutPurchase, types } from './membershipActions';
import { selectPurchaseInDoubt } from './membershipSelectors';

/**
 * The card may have been charged although the answer says nothing of it. The purchase then counts as running until
 * the profile has shown what became of it, and stays in doubt if that can't be had. It is never sent again from here.
 */
export const lostPurchaseAnswer: AppMiddleware =
  ({ getState }) =>
  next => {
    async function settle(onRuledOut?: () => void) {
      const sessionLasts = watchSession(getState);
      const purchase = selectPurchaseInDoubt(getState());
      const profile = await askOnce<UserProfile | null>(getState(), path`/profile`);
      if (!sessionLasts() || !purchase) return;

      const request = buyMembership(purchase.payload, purchase.heldBefore);
      // A code may have brought a membership meanwhile, which this profile may have or not.
      const isTelling = profile && selectPurchaseInDoubt(getState()) === purchase;
      if (isTelling && isNewMembership(profile.membership, purchase.heldBefore))
        return passOn(next, {
          ...request,
          type: actionTypes.BUY_MEMBERSHIP_SUCCESS,
          serverResponse: { profile },
        });
      if (isTelling && onRuledOut) {
        passOn(next, ruleOutPurchase(purchase));
        return onRuledOut();
      }
      // Also when the profile is as it was: a server that was slow to answer may still be at work.
      passOn(next, { ...request, type: actionTypes.BUY_MEMBERSHIP_FAILURE, error: 'Not confirmed' });
    }

    return action => {
      if (action.type === types.RECHECK_PURCHASE) {
        next(action);
        return settle(action.onRuledOut);
      }
      const isUnclear =
        (action.type === actionTypes.BUY_MEMBERSHIP_FAILURE && !isRefusal(action.error)) ||
        (action.type === actionTypes.BUY_MEMBERSHIP_SUCCESS && !action.serverResponse?.profile?.id);
      return isUnclear ? settle() : next(action);
    };
  };
