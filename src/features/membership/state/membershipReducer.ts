import { List, Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type MembershipFields = {
  memberships: List<Map<string, unknown>>;
  membershipsLoading: boolean;
  membershipsError: unknown;
  buyMembershipRequest: boolean;
  buyMembershipSuccess: unknown;
  buyMembershipError: unknown;
  cancelMembershipRequest: boolean;
  cancelMembershipSuccess: unknown;
  cancelMembershipError: unknown;
  changeMembershipCcRequest: boolean;
  changeMembershipCcSuccess: unknown;
  changeMembershipCcError: unknown;
  activeMembershipRequest: boolean;
  activeMembership: Map<string, unknown> | null;
  activeMembershipError: unknown;
  promoCodeSending: boolean;
  promoCodeResponse: unknown;
  promoCodeError: unknown;
};

declare module '@/core/state/RootState' {
  interface RootState {
    membershipReducer: MapOf<MembershipFields>;
  }
}

export const membershipReducer: FirstGenerationSlice<MembershipFields> = {
  initial: () =>
    Map<MembershipFields>({
      memberships: List(),
      membershipsLoading: false,
      membershipsError: null,
      buyMembershipRequest: false,
      buyMembershipSuccess: false,
      buyMembershipError: null,
      cancelMembershipRequest: false,
      cancelMembershipSuccess: false,
      cancelMembershipError: null,
      changeMembershipCcRequest: false,
      changeMembershipCcSuccess: false,
      changeMembershipCcError: null,
      activeMembershipRequest: false,
      activeMembership: null,
      activeMembershipError: null,
      promoCodeSending: false,
      promoCodeResponse: null,
      promoCodeError: false,
    }),
  handlers: {},
};
