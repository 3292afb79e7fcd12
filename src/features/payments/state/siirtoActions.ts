import { config } from '@/core/config/config';
import { actionTypes } from '@/core/state/actionTypes';
import { submitOrder } from '@/features/cart/state/cartActions';
import type { OrderData } from '@/features/cart/rules/submitOrderPayload';

/** An order that the guest pays in the bank's app. */
export const submitSiirtoOrder = (order: OrderData) => ({
  ...submitOrder(order),
  type: actionTypes.SUBMIT_SIIRTO_ORDER,
});
export const refreshSiirtoPurchasingStatus = (orderId: string) => ({
  type: actionTypes.REFRESH_SIIRTO_PURCHASING_STATUS,
  url: `${config.apiUrl}/orders/submitted/${orderId}`,
  isRSAA: true,
});
export const cancelSiirtoPurchasing = (orderId: string) => ({
  type: actionTypes.CANCEL_SIIRTO_PURCHASING,
  url: `${config.apiUrl}/orders/${orderId}/cancel`,
  isRSAA: true,
});
