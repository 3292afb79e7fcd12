import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('orderReducer');

/** Newest first, as the history is. */
export const selectActiveOrders = field('activeOrders');
export const selectOrderHistory = field('allOrders');
export const selectSubmitOrderError = field('submitOrderError');
export const selectPurchaseResult = field('purchaseResult');
export const selectSubmittedOrder = field('submittedOrder');
export const selectStatusesToUpdate = field('statusesToUpdate');
export const selectCancelOrderRequest = field('cancelOrderRequest');
export const selectCancelOrderSuccess = field('cancelOrderSuccess');
export const selectCancelOrderError = field('cancelOrderError');
export const selectMiniOrderStatusOpened = field('miniOrderStatusOpened');
export const selectOrderRatingVisible = field('ratingVisible');

/** An order, open or done. */
export const selectOrder = (state: RootState, orderId: string) =>
  selectOrderHistory(state).find(({ id }) => id === orderId) ??
  selectActiveOrders(state).find(({ id }) => id === orderId);
