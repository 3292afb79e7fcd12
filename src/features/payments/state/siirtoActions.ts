import { config } from '@/core/config/config';
import { actionTypes } from '@/core/state/actionTypes';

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
