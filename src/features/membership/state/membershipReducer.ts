import type { MembershipProductRecord, MembershipRecord, UserProfile } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { isRefusal } from '@/core/requests/lostAnswer';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { types, type PurchaseInDoubt } from './membershipActions';

/** Each request has three fields: that it runs, what it brought, why it failed. */
export type MembershipFields = {
  memberships: MembershipProductRecord[];
  membershipsLoading: boolean;
  membershipsError: unknown;
  buyMembershipRequest: boolean;
  buyMembershipSuccess: UserProfile | null | false;
  buyMembershipError: unknown;
  /** From the guest's decision until the server has said yes or no. Undefined until the device was asked for one. */
  purchaseInDoubt: PurchaseInDoubt | null | undefined;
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
  purchaseInDoubt: undefined,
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

/** The three steps of a request. A new request forgets the outcome of the last one. */
function stepsOf<Result extends Field>(request: Field, result: Result, error: Field) {
  const outcome = (state: State, running: boolean, brought: unknown, failure: unknown) =>
    setFields(state, { [request]: running, [result]: brought, [error]: failure });
  return {
    begin: (state: State) => outcome(state, true, firstValues[result], firstValues[error]),
    succeed: (state: State, { serverResponse }: { serverResponse: MembershipFields[Result] }) =>
      outcome(state, false, serverResponse ?? null, firstValues[error]),
    fail: (state: State, action: { error: unknown }) => outcome(state, false, null, action.error),
  };
}

const buy = stepsOf('buyMembershipRequest', 'buyMembershipSuccess', 'buyMembershipError');
const cancel = stepsOf('cancelMembershipRequest', 'cancelMembershipSuccess', 'cancelMembershipError');
const changeCard = stepsOf(
  'changeMembershipCcRequest',
  'changeMembershipCcSuccess',
  'changeMembershipCcError',
);
const getActive = stepsOf('activeMembershipRequest', 'activeMembership', 'activeMembershipError');
const sendCode = stepsOf('promoCodeSending', 'promoCodeResponse', 'promoCodeError');

/** Came on another way than by the purchase in doubt, and would be taken for what that one brought. */
function withUnboughtMembership(state: State, heldBefore: MembershipRecord | null | undefined): State {
  const purchase = state.get('purchaseInDoubt');
  return purchase && heldBefore ? state.set('purchaseInDoubt', { ...purchase, heldBefore }) : state;
}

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

    [types.RESTORE_PURCHASE]: (state, { purchase }) => state.set('purchaseInDoubt', purchase),
    [types.BEGIN_PURCHASE]: (state, { purchase }) => buy.begin(state.set('purchaseInDoubt', purchase)),
    [actionTypes.BUY_MEMBERSHIP_SUCCESS]: (state, { serverResponse }) =>
      buy.succeed(state.set('purchaseInDoubt', null), { serverResponse: serverResponse?.profile ?? null }),
    [actionTypes.BUY_MEMBERSHIP_FAILURE]: (state, action) =>
      buy.fail(isRefusal(action.error) ? state.set('purchaseInDoubt', null) : state, action),
    [types.RECHECK_PURCHASE]: buy.begin,
    [types.RULE_OUT_PURCHASE]: state =>
      setFields(state, { buyMembershipRequest: false, purchaseInDoubt: null }),

    [actionTypes.CANCEL_MEMBERSHIP_REQUEST]: cancel.begin,
    [actionTypes.CANCEL_MEMBERSHIP_SUCCESS]: (state, action) =>
      cancel.succeed(withUnboughtMembership(state, action.serverResponse), action),
    [actionTypes.CANCEL_MEMBERSHIP_FAILURE]: cancel.fail,

    [actionTypes.CHANGE_MEMBERSHIP_CC_REQUEST]: changeCard.begin,
    [actionTypes.CHANGE_MEMBERSHIP_CC_SUCCESS]: changeCard.succeed,
    [actionTypes.CHANGE_MEMBERSHIP_CC_FAILURE]: changeCard.fail,

    [actionTypes.GET_ACTIVE_MEMBERSHIP_REQUEST]: getActive.begin,
    [actionTypes.GET_ACTIVE_MEMBERSHIP_SUCCESS]: getActive.succeed,
    [actionTypes.GET_ACTIVE_MEMBERSHIP_FAILURE]: getActive.fail,

    [actionTypes.SEND_MEMBERSHIP_PROMO_CODE_REQUEST]: sendCode.begin,
    [actionTypes.SEND_MEMBERSHIP_PROMO_CODE_SUCCESS]: (state, action) =>
      sendCode.succeed(withUnboughtMembership(state, action.serverResponse), action),
    [actionTypes.SEND_MEMBERSHIP_PROMO_CODE_FAILURE]: sendCode.fail,
    [actionTypes.SEND_CODE_SUCCESS]: (state, { serverResponse }) =>
      withUnboughtMembership(state, serverResponse?.membership),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
