import type { MembershipProductRecord, MembershipRecord, PaymentMethod, UserProfile } from '@/api/records';
import { config } from '@/core/config/config';
import type { Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

const request = <Type extends string, Payload = undefined>(
  type: Type,
  path: string,
  method = 'GET',
  payload?: Payload,
) => ({
  type,
  url: config.apiUrl + path,
  method,
  payload,
  isRSAA: true,
});

/** Pays the membership from now on. */
export type MembershipCardChangePayload = {
  /** The same as `creationTime`. */
  trackingCode: number;
  creationTime: number;
  paymentMethod: PaymentMethod;
};
export type MembershipOrderPayload = MembershipCardChangePayload & { membership: MembershipProductRecord };

export const getMembershipItems = () => request(actionTypes.GET_MEMBERSHIP_ITEMS, '/membershipproducts');
export const getActiveMembership = () => request(actionTypes.GET_ACTIVE_MEMBERSHIP, '/activemembership');
export const buyMembership = (payload: MembershipOrderPayload) => ({
  ...request(actionTypes.BUY_MEMBERSHIP, '/membership/start', 'POST', payload),
  analytics: true,
});
export const cancelMembership = (id: string) =>
  request(actionTypes.CANCEL_MEMBERSHIP, `/membership/${id}`, 'DELETE');
export const changeMembershipCc = (id: string, payload: MembershipCardChangePayload) =>
  request(actionTypes.CHANGE_MEMBERSHIP_CC, `/membership/${id}/update`, 'PUT', payload);
export const sendPromoCode = (code: string) =>
  request(
    actionTypes.SEND_MEMBERSHIP_PROMO_CODE,
    `/membership/promocode?promoCode=${encodeURIComponent(code)}`,
    'PUT',
  );

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Requested<typeof getMembershipItems, MembershipProductRecord[]>,
      Requested<typeof getActiveMembership, MembershipRecord>,
      Requested<typeof buyMembership, { profile?: UserProfile }>,
      Requested<typeof cancelMembership, MembershipRecord>,
      Requested<typeof changeMembershipCc, MembershipRecord>,
      Requested<typeof sendPromoCode, MembershipRecord> {}
}
