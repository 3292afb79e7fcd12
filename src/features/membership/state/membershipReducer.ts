import type { MembershipProductRecord, MembershipRecord, UserProfile } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { isRefusal } from '@/core/requests/lostAnswer';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { followRequest } from '@/core/state/outcomes/followRequest';
import {
  isError,
  isLoading,
  requestAt,
  RequestStatus,
  type RequestData,
} from '@/core/state/outcomes/requestStatus';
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

/** A new request forgets the outcome of the last one. */
const inFields =
  (request: Field, result: Field, error: Field) =>
  (state: State, { status, data, error: reason }: RequestData) =>
    setFields(state, {
      [request]: isLoading(status),
      [result]: isLoading(status) ? firstValues[result] : data,
      [error]: isError(status) ? reason : firstValues[error],
    });

const buying = inFields('buyMembershipRequest', 'buyMembershipSuccess', 'buyMembershipError');
const beginBuying = (state: State) => buying(state, requestAt(RequestStatus.REQUEST));

/** Came on another way than by the purchase in doubt, and would be taken for what that one brought. */
function withUnboughtMembership(state: State, heldBefore: MembershipRecord | null | undefined): State {
  const purchase = state.get('purchaseInDoubt');
  return purchase && heldBefore ? state.set('purchaseInDoubt', { ...purchase, heldBefore }) : state;
}

/** Whoever ends a membership that wasn't there before the purchase in doubt ends what that has brought. */
function withEndedMembership(state: State, ended: MembershipRecord | null | undefined): State {
  const purchase = state.get('purchaseInDoubt');
  const isEnded = !!ended && !!purchase && (purchase.isEnded || ended.id !== purchase.heldBefore?.id);
  const next = withUnboughtMembership(state, ended);
  return isEnded ? next.update('purchaseInDoubt', now => now && { ...now, isEnded }) : next;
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
    [types.BEGIN_PURCHASE]: (state, { purchase }) => beginBuying(state.set('purchaseInDoubt', purchase)),
    [actionTypes.BUY_MEMBERSHIP_SUCCESS]: (state, { serverResponse }) =>
      buying(
        state.set('purchaseInDoubt', null),
        requestAt(RequestStatus.SUCCESS, { data: serverResponse?.profile ?? null }),
      ),
    [actionTypes.BUY_MEMBERSHIP_FAILURE]: (state, { error }) =>
      buying(
        isRefusal(error) ? state.set('purchaseInDoubt', null) : state,
        requestAt(RequestStatus.FAILURE, { error }),
      ),
    [types.RECHECK_PURCHASE]: beginBuying,
    [types.RULE_OUT_PURCHASE]: state =>
      setFields(state, { buyMembershipRequest: false, purchaseInDoubt: null }),

    ...followRequest(
      'CANCEL_MEMBERSHIP',
      inFields('cancelMembershipRequest', 'cancelMembershipSuccess', 'cancelMembershipError'),
      (state, { serverResponse }) => withEndedMembership(state, serverResponse),
    ),
    ...followRequest(
      'CHANGE_MEMBERSHIP_CC',
      inFields('changeMembershipCcRequest', 'changeMembershipCcSuccess', 'changeMembershipCcError'),
    ),
    ...followRequest(
      'GET_ACTIVE_MEMBERSHIP',
      inFields('activeMembershipRequest', 'activeMembership', 'activeMembershipError'),
    ),
    ...followRequest(
      'SEND_MEMBERSHIP_PROMO_CODE',
      inFields('promoCodeSending', 'promoCodeResponse', 'promoCodeError'),
      (state, { serverResponse }) => withUnboughtMembership(state, serverResponse),
    ),
    [actionTypes.SEND_CODE_SUCCESS]: (state, { serverResponse }) =>
      withUnboughtMembership(state, serverResponse?.membership),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
