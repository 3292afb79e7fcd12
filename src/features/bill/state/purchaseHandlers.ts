/*
 * Follows a purchase through the cart, from the body being sent to a pending, successful or failed
 * end, and keeps a separate request record for checking, cancelling and refreshing the order. The
 * bill stays in place until success, so a failed purchase loses none of its lines.
 */
import { followRequest } from '@/core/state/outcomes/followRequest';
import { requestAt, RequestStatus, type RequestData } from '@/core/state/outcomes/requestStatus';
import type { Handlers } from '@/core/state/slice';
import { types } from './billTypes';
import type { CartState } from './CartState';
import { emptyCart } from './emptyCart';

const { IDLE, REQUEST, SUCCESS, FAILURE } = RequestStatus;

/** The answer isn't kept. */
const inField =
  (field: 'purchasingOrderRequest' | 'cancelPurchasingRequest' | 'refreshPurchasingRequest') =>
  (state: CartState, { status, error }: RequestData): CartState => ({
    ...state,
    [field]: requestAt(status, { error }),
  });

export const purchaseHandlers: Handlers<CartState> = {
  // The order check goes back to idle so that the outcome of an earlier purchase isn't taken for
  // this one's.
  [types.PURCHASE.REQUEST]: (state, { payload }) => ({
    ...state,
    purchaseRequest: requestAt(REQUEST),
    purchasingOrderRequest: requestAt(IDLE),
    purchasePayload: payload,
  }),
  [types.PURCHASE_PENDING]: (state, { payload }) => ({
    ...state,
    purchaseRequest: requestAt(SUCCESS, { data: payload.purchaseResponse }),
    purchasePayload: payload.purchasePayload,
  }),
  // Everything returns to the empty cart except the response, the typed address and its
  // verification, which are carried over for the next bill.
  [types.PURCHASE.SUCCESS]: ({ deliveryAddress, verifyDeliveryAddressRequest }, { payload }) => ({
    ...emptyCart(),
    purchaseRequest: requestAt(SUCCESS, { data: payload.purchaseResponse }),
    deliveryAddress,
    verifyDeliveryAddressRequest,
  }),
  [types.PURCHASE.FAILURE]: (state, { error }) => ({
    ...state,
    purchaseRequest: requestAt(FAILURE, { error }),
  }),

  ...followRequest(
    types.GET_PURCHASING_ORDER_STATUS.START,
    inField('purchasingOrderRequest'),
    (state: CartState) => ({ ...state, purchaseRequest: { ...state.purchaseRequest, data: null } }),
  ),
  // Only the status is reset here; the purchase response stays in data.
  [types.CANCEL_PURCHASE_RECONNECTING]: state => ({
    ...state,
    purchaseRequest: { ...state.purchaseRequest, status: IDLE },
    purchaseReconnection: requestAt(IDLE),
    purchasingOrderRequest: requestAt(IDLE),
  }),

  ...followRequest(types.REFRESH_PURCHASING_ORDER.START, inField('refreshPurchasingRequest')),
  ...followRequest(types.CANCEL_PURCHASING_ORDER.START, inField('cancelPurchasingRequest')),
};
