import type { MembershipProductRecord, MembershipRecord, PaymentMethod, UserProfile } from '@/api/records';
import { path, serverUrl, type Path } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

const request = <Type extends string, Payload = undefined>(
  type: Type,
  address: Path,
  method = 'GET',
  payload?: Payload,
) => ({
  type,
  url: serverUrl(address),
  method,
  payload,
  isRSAA: true,
});

/** Pays the membership from now on. */
export type MembershipCardChangePayload = {
  /** The time of the first try. */
  trackingCode: number;
  /** The time of this try. */
  creationTime: number;
  paymentMethod: PaymentMethod;
};
export type MembershipOrderPayload = MembershipCardChangePayload & { membership: MembershipProductRecord };

export const getMembershipItems = () => request(actionTypes.GET_MEMBERSHIP_ITEMS, path`/membershipproducts`);
export const getActiveMembership = () => request(actionTypes.GET_ACTIVE_MEMBERSHIP, path`/activemembership`);
/** `heldBefore` tells afterwards whether a purchase without an answer was carried out. */
export const buyMembership = (payload: MembershipOrderPayload, heldBefore?: MembershipRecord | null) => ({
  ...request(actionTypes.BUY_MEMBERSHIP, path`/membership/start`, 'POST', payload),
  analytics: true,
  purchase: { payload, heldBefore },
});

/** A purchase of which the server has said neither yes nor no. */
export type PurchaseInDoubt = {
  payload: MembershipOrderPayload;
  heldBefore?: MembershipRecord | null;
  /** The guest has ended what it brought: the server would take another one for its repeat. */
  isEnded?: boolean;
};

export const types = {
  BEGIN_PURCHASE: 'membership::BEGIN_PURCHASE',
  RESTORE_PURCHASE: 'membership::RESTORE_PURCHASE',
  RECHECK_PURCHASE: 'membership::RECHECK_PURCHASE',
  RULE_OUT_PURCHASE: 'membership::RULE_OUT_PURCHASE',
} as const;

/** The guest has decided. The request follows as soon as the device keeps the purchase. */
export const beginPurchase = (purchase: PurchaseInDoubt) => ({ type: types.BEGIN_PURCHASE, purchase });
/** What the device has kept from an earlier run of the app. */
export const restorePurchase = (purchase: PurchaseInDoubt | null) => ({
  type: types.RESTORE_PURCHASE,
  purchase,
});
/**
 * Asks again about the purchase in doubt. Ends as its success or failure, or in `onRuledOut` when it is certain that
 * nothing was bought.
 */
export const recheckPurchase = (onRuledOut: () => void) => ({ type: types.RECHECK_PURCHASE, onRuledOut });
export const ruleOutPurchase = (purchase: PurchaseInDoubt) => ({ type: types.RULE_OUT_PURCHASE, purchase });

export const cancelMembership = (id: string) =>
  request(actionTypes.CANCEL_MEMBERSHIP, path`/membership/${id}`, 'DELETE');
export const changeMembershipCc = (id: string, payload: MembershipCardChangePayload) =>
  request(actionTypes.CHANGE_MEMBERSHIP_CC, path`/membership/${id}/update`, 'PUT', payload);
/** `onRefusalRead` runs when the guest has closed the alert about a code that failed. */
export const sendPromoCode = (code: string, onRefusalRead?: () => void) => ({
  ...request(actionTypes.SEND_MEMBERSHIP_PROMO_CODE, path`/membership/promocode?promoCode=${code}`, 'PUT'),
  onRefusalRead,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof beginPurchase | typeof restorePurchase | typeof recheckPurchase | typeof ruleOutPurchase>,
      Requested<typeof getMembershipItems, MembershipProductRecord[]>,
      Requested<typeof getActiveMembership, MembershipRecord>,
      Requested<typeof buyMembership, { profile?: UserProfile }>,
      Requested<typeof cancelMembership, MembershipRecord>,
      Requested<typeof changeMembershipCc, MembershipRecord>,
      Requested<typeof sendPromoCode, MembershipRecord> {}
}
