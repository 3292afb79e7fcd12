/*
 * Builds the actions that verify a bill, purchase it and follow up the order. The purchase itself
 * is spread over several creators: one asks for it, and the others report the body sent, a pending
 * reply, success or failure, which purchaseHandlers writes to the cart.
 */
import type { SubmitOrderReply, VerifyReply } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import { types } from './billTypes';
import type { PurchasePayload } from './CartState';

export const verify = () => ({ type: types.VERIFY.START });

export const purchase = () => ({ type: types.PURCHASE.START });
export const purchaseRequest = (payload: PurchasePayload) => ({ type: types.PURCHASE.REQUEST, payload });
/**
 * Unlike success, a pending purchase leaves the bill in the cart, together with the body that was
 * sent.
 */
export const purchasePending = (purchaseResponse: SubmitOrderReply, purchasePayload: PurchasePayload) => ({
  type: types.PURCHASE_PENDING,
  payload: { purchasePayload, purchaseResponse },
});
/**
 * The cart stores only the response from this; its own copy of the body is cleared with the bill.
 */
export const purchaseSuccess = (
  purchaseResponse: SubmitOrderReply,
  purchasePayload: PurchasePayload,
  useResponseOnly = false,
) => ({ type: types.PURCHASE.SUCCESS, payload: { purchasePayload, purchaseResponse, useResponseOnly } });
/**
 * The error sits beside the type and not in a payload, which is where the handler reads it.
 */
export const purchaseFailure = (error: unknown) => ({ type: types.PURCHASE.FAILURE, error });

export const getPurchasingOrderStatus = () => ({ type: types.GET_PURCHASING_ORDER_STATUS.START });
export const cancelPurchaseReconnecting = () => ({ type: types.CANCEL_PURCHASE_RECONNECTING });

/**
 * The callbacks travel in meta, apart from the payload with the order id.
 */
export const cancelPurchasingOrder = (orderId: string, callbacks?: Callbacks<void>) => ({
  type: types.CANCEL_PURCHASING_ORDER.START,
  payload: { orderId },
  meta: metaOf(callbacks),
});
export const refreshPurchasingOrder = (orderId: string, callbacks?: Callbacks<SubmitOrderReply>) => ({
  type: types.REFRESH_PURCHASING_ORDER.START,
  payload: { orderId },
  meta: metaOf(callbacks),
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof purchase
        | typeof purchaseRequest
        | typeof purchasePending
        | typeof purchaseSuccess
        | typeof purchaseFailure
        | typeof cancelPurchaseReconnecting
      >,
      Worked<typeof verify, VerifyReply>,
      Worked<typeof getPurchasingOrderStatus, SubmitOrderReply>,
      Worked<typeof cancelPurchasingOrder>,
      Worked<
        typeof refreshPurchasingOrder,
        SubmitOrderReply,
        { success: { payload: { response: SubmitOrderReply | null } } }
      > {}
}
