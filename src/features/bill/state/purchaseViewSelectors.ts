import { isLoading } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { REDIRECT_VIEW_TYPES } from '@/features/orders/rules/redirectViewTypes';

/* How a purchase goes, for its screen. The store doesn't import this file. */

export const selectPurchaseRequest = ({ cart }: RootState) => cart.purchaseRequest;

const reply = (state: RootState) => selectPurchaseRequest(state).data;
export const getPurchaseRedirectView = (state: RootState): string =>
  reply(state)?.redirectView || REDIRECT_VIEW_TYPES.DEFAULT;
export const getPurchaseResultTitle = (state: RootState) => reply(state)?.title || '';
export const getPurchaseResultDescription = (state: RootState) => reply(state)?.description || '';
export const selectSubmittedOrder = (state: RootState) => reply(state)?.submittedOrder;
export const getSubmittedOrderId = (state: RootState) => selectSubmittedOrder(state)?.id || '';
export const getPurchasePendingFlag = (state: RootState) =>
  selectSubmittedOrder(state)?.purchasePending || false;

export const getCancelPurchasingRequestStatus = ({ cart }: RootState) => cart.cancelPurchasingRequest.status;
export const getRefreshPurchasingRequestStatus = ({ cart }: RootState) =>
  cart.refreshPurchasingRequest.status;
export const selectRefreshPurchasingStatusLoading = (state: RootState) =>
  isLoading(getRefreshPurchasingRequestStatus(state));
export const selectReconnectionStatus = ({ cart }: RootState) => cart.purchaseReconnection.status;
export const selectPurchasingOrderStatus = ({ cart }: RootState) => cart.purchasingOrderRequest.status;
export const getPurchasePendingStatus = ({ cart }: RootState) => cart.purchasePendingStatus;
