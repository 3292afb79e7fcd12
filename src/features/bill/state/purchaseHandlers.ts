import { RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { Handlers } from '@/core/state/slice';
import { types } from './billTypes';
import type { CartState } from './CartState';
import { emptyCart, requestAt } from './emptyCart';

const { IDLE, REQUEST, SUCCESS, FAILURE } = RequestStatus;

const mark =
  (
    field: 'purchasingOrderRequest' | 'cancelPurchasingRequest' | 'refreshPurchasingRequest',
    status: RequestStatus,
  ) =>
  (state: CartState, { error = null }: { type: string; error?: unknown }): CartState => ({
    ...state,
    [field]: requestAt(status, { error }),
  });

export const purchaseHandlers: Handlers<CartState> = {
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

  [types.GET_PURCHASING_ORDER_STATUS.REQUEST]: mark('purchasingOrderRequest', REQUEST),
  [types.GET_PURCHASING_ORDER_STATUS.SUCCESS]: state => ({
    ...state,
    purchasingOrderRequest: requestAt(SUCCESS),
    purchaseRequest: { ...state.purchaseRequest, data: null },
  }),
  [types.GET_PURCHASING_ORDER_STATUS.FAILURE]: mark('purchasingOrderRequest', FAILURE),
  [types.CANCEL_PURCHASE_RECONNECTING]: state => ({
    ...state,
    purchaseRequest: { ...state.purchaseRequest, status: IDLE },
    purchaseReconnection: requestAt(IDLE),
    purchasingOrderRequest: requestAt(IDLE),
  }),

  [types.REFRESH_PURCHASING_ORDER.REQUEST]: mark('refreshPurchasingRequest', REQUEST),
  [types.REFRESH_PURCHASING_ORDER.SUCCESS]: mark('refreshPurchasingRequest', SUCCESS),
  [types.REFRESH_PURCHASING_ORDER.FAILURE]: mark('refreshPurchasingRequest', FAILURE),
  [types.CANCEL_PURCHASING_ORDER.REQUEST]: mark('cancelPurchasingRequest', REQUEST),
  [types.CANCEL_PURCHASING_ORDER.SUCCESS]: mark('cancelPurchasingRequest', SUCCESS),
  [types.CANCEL_PURCHASING_ORDER.FAILURE]: mark('cancelPurchasingRequest', FAILURE),
};
