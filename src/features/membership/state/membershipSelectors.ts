import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import type { MembershipFields } from './membershipReducer';

type Field = keyof MembershipFields;

const field = fieldsOf('membershipReducer');

const status = (request: Field, result: Field, error: Field) => (state: RootState) =>
  statusOfFlags(field(request)(state), field(result)(state), field(error)(state));

/** What can be bought. */
export const selectMemberships = field('memberships');
export const selectMembershipsLoading = field('membershipsLoading');

/** A product that the list no longer has, or has disabled, can't be the chosen one. */
export const selectProductOnSale = (state: RootState, id: string | null) =>
  selectMemberships(state).find(product => product.id === id && !product.disabled);

export const selectIsBuying = field('buyMembershipRequest');
export const selectPurchaseInDoubt = field('purchaseInDoubt');
export const selectBuyMembershipStatus = status(
  'buyMembershipRequest',
  'buyMembershipSuccess',
  'buyMembershipError',
);
export const selectIsCancelling = field('cancelMembershipRequest');
export const selectActiveMembership = field('activeMembership');
export const selectPromoCodeStatus = status('promoCodeSending', 'promoCodeResponse', 'promoCodeError');
