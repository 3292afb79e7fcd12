import { fieldsOf } from '@/core/state/fieldsOf';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('orderReducer');

/** Newest first, as the history is. */
export const selectActiveOrders = field('activeOrders');
export const selectOrderHistory = field('allOrders');
export const selectSubmitOrderError = field('submitOrderError');
export const selectResultPageReady = field('resultPageReady');
export const selectPurchaseResult = field('purchaseResult');
export const selectSubmittedOrder = field('submittedOrder');
export const selectStatusesToUpdate = field('statusesToUpdate');
export const selectMiniOrderStatusOpened = field('miniOrderStatusOpened');
export const selectOrderRatingVisible = field('ratingVisible');

/** An order, open or done. */
export const selectOrder = (state: RootState, orderId: string) =>
  [...selectActiveOrders(state), ...selectOrderHistory(state)].find(order => order.id === orderId);
