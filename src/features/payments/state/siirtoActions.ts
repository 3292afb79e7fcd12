import type { SubmitOrderReply } from '@/api/records';
import { config } from '@/core/config/config';
import { pathSegment } from '@/core/requests/pathSegment';
import type { Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

export const refreshSiirtoPurchasingStatus = (orderId: string) => ({
  type: actionTypes.REFRESH_SIIRTO_PURCHASING_STATUS,
  url: `${config.apiUrl}/orders/submitted/${pathSegment(orderId)}`,
  isRSAA: true,
});
export const cancelSiirtoPurchasing = (orderId: string) => ({
  type: actionTypes.CANCEL_SIIRTO_PURCHASING,
  url: `${config.apiUrl}/orders/${orderId}/cancel`,
  isRSAA: true,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Requested<typeof refreshSiirtoPurchasingStatus, SubmitOrderReply>,
      Requested<typeof cancelSiirtoPurchasing> {}
}
