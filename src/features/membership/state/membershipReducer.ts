import type { MembershipProductRecord, MembershipRecord, UserProfile } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/MapOf';
import { setFields } from '@/core/state/setFields';
import type { AppAction, FirstGenerationSlice, Handlers } from '@/core/state/slice';

/** Each request has three fields: that it runs, what it brought, why it failed. */
export type MembershipFields = {
  memberships: MembershipProductRecord[];
  membershipsLoading: boolean;
  membershipsError: unknown;
  buyMembershipRequest: boolean;
  buyMembershipSuccess: UserProfile | null | false;
  buyMembershipError: unknown;
  cancelMembershipRequest: boolean;
  cancelMembershipSuccess: MembershipRecord | null | false;
  cancelMembershipError: unknown;
  changeMembershipCcRequest: boolean;
  changeMembershipCcSuccess: MembershipRecord | null | false;
  changeMembershipCcError: unknown;
  activeMembershipRequest: boolean;
  activeMembership: MembershipRecord | null;
  activeMembershipError: unknown;
  promoCodeSending: boolean;
  promoCodeResponse: MembershipRecord | null;
  promoCodeError: unknown;
};

type State = MapOf<MembershipFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    membershipReducer: State;
  }
}

const firstValues: MembershipFields = {
  memberships: [],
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
};
const initial = (): State => mapOf<MembershipFields>(firstValues);

type Field = keyof MembershipFields;
type Name =
  | 'BUY_MEMBERSHIP'
  | 'CANCEL_MEMBERSHIP'
  | 'CHANGE_MEMBERSHIP_CC'
  | 'GET_ACTIVE_MEMBERSHIP'
  | 'SEND_MEMBERSHIP_PROMO_CODE';

/** A new request forgets the outcome of the last one. */
const follow = (
  name: Name,
  [request, result, error]: [Field, Field, Field],
  read = ({ serverResponse }: AppAction) => serverResponse,
): Handlers<State> => {
  const outcome = (running: boolean, brought: unknown, failure: unknown) => (state: State) =>
    setFields(state, { [request]: running, [result]: brought, [error]: failure });
  return {
    [actionTypes[`${name}_REQUEST`]]: outcome(true, firstValues[result], firstValues[error]),
    [actionTypes[`${name}_SUCCESS`]]: (state, action) =>
      outcome(false, read(action) ?? null, firstValues[error])(state),
    [actionTypes[`${name}_FAILURE`]]: (state, action) => outcome(false, null, action.error)(state),
  };
};

export const membershipReducer: FirstGenerationSlice<MembershipFields> = {
  initial,
  handlers: {
    [actionTypes.GET_MEMBERSHIP_ITEMS_REQUEST]: state =>
      setFields(state, { membershipsLoading: true, membershipsError: null }),
    [actionTypes.GET_MEMBERSHIP_ITEMS_SUCCESS]: (state, { serverResponse }) =>
      setFields(state, {
        memberships: serverResponse ?? [],
        membershipsLoading: false,
        membershipsError: null,
      }),
    [actionTypes.GET_MEMBERSHIP_ITEMS_FAILURE]: (state, { error }) =>
      setFields(state, { membershipsLoading: false, membershipsError: error }),

    ...follow(
      'BUY_MEMBERSHIP',
      ['buyMembershipRequest', 'buyMembershipSuccess', 'buyMembershipError'],
      ({ serverResponse }) => serverResponse?.profile,
    ),
    ...follow('CANCEL_MEMBERSHIP', [
      'cancelMembershipRequest',
      'cancelMembershipSuccess',
      'cancelMembershipError',
    ]),
    ...follow('CHANGE_MEMBERSHIP_CC', [
      'changeMembershipCcRequest',
      'changeMembershipCcSuccess',
      'changeMembershipCcError',
    ]),
    ...follow('GET_ACTIVE_MEMBERSHIP', [
      'activeMembershipRequest',
      'activeMembership',
      'activeMembershipError',
    ]),
    ...follow('SEND_MEMBERSHIP_PROMO_CODE', ['promoCodeSending', 'promoCodeResponse', 'promoCodeError']),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
