import { fieldsOf } from '@/core/state/fieldsOf';
import type { RootState } from '@/core/state/RootState';
import { statusOfFlags } from '@/core/state/requestStatus';
import type { MembershipFields } from './membershipReducer';

type Field = keyof MembershipFields;

const field = fieldsOf('membershipReducer');

const status = (request: Field, result: Field, error: Field) => (state: RootState) =>
  statusOfFlags(field(request)(state), field(result)(state), field(error)(state));

/** What can be bought. */
export const selectMemberships = field('memberships');
export const selectMembershipsLoading = field('membershipsLoading');

/** The profile with the new membership. */
export const selectBoughtProfile = field('buyMembershipSuccess');
export const selectBuyMembershipStatus = status(
  'buyMembershipRequest',
  'buyMembershipSuccess',
  'buyMembershipError',
);
/** The membership as a request left it. */
export const selectCancelledMembership = field('cancelMembershipSuccess');
export const selectCancelMembershipStatus = status(
  'cancelMembershipRequest',
  'cancelMembershipSuccess',
  'cancelMembershipError',
);
export const selectMembershipWithNewCard = field('changeMembershipCcSuccess');
export const selectChangeMembershipCcStatus = status(
  'changeMembershipCcRequest',
  'changeMembershipCcSuccess',
  'changeMembershipCcError',
);
export const selectActiveMembership = field('activeMembership');
/** Idle again when the guest has no membership. */
export const selectActiveMembershipStatus = status(
  'activeMembershipRequest',
  'activeMembership',
  'activeMembershipError',
);
export const selectPromoCodeMembership = field('promoCodeResponse');
export const selectPromoCodeStatus = status('promoCodeSending', 'promoCodeResponse', 'promoCodeError');
