import type { SubmitOrderReply } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

export const refreshSiirtoPurchasingStatus = (orderId: string) => ({
  type: actionTypes.REFRESH_SIIRTO_PURCHASING_STATUS,
  url: serverUrl(path`/orders/submitted/${orderId}`),
  isRSAA: true,
});
export const cancelSiirtoPurchasing = (orderId: string) => ({
  type: actionTypes.CANCEL_SIIRTO_PURCHASING,
  url: serverUrl(path`/orders/${orderId}/cancel`),
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Requested<typeof refreshSiirtoPurchasingStatus, SubmitOrderReply>,
      Requested<typeof cancelSiirtoPurchasing> {}
}
