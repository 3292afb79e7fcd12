import { List, Map, type MapOf } from 'immutable';
import type { OrderRecord, OrderStatus } from '@/api/records';
import type { FirstGenerationSlice } from '@/core/state/slice';

type SubmittedOrder = { id: string | null };

export type OrderFields = {
  activeOrders: List<OrderRecord>;
  allOrders: List<OrderRecord>;
  submitOrderError: unknown;
  resultPageReady: boolean;
  statusesToUpdate: List<OrderStatus & { orderId: string }>;
  cancelOrderRequest: boolean;
  cancelOrderSuccess: unknown;
  cancelOrderError: unknown;
  miniOrderStatusOpened: boolean;
  ratingVisible: unknown;
  submittedOrder: MapOf<SubmittedOrder>;
  purchaseResult: unknown;
};

declare module '@/core/state/RootState' {
  interface RootState {
    orderReducer: MapOf<OrderFields>;
  }
}

export const orderReducer: FirstGenerationSlice<OrderFields> = {
  initial: () =>
    Map<OrderFields>({
      activeOrders: List(),
      allOrders: List(),
      submitOrderError: null,
      resultPageReady: false,
      statusesToUpdate: List(),
      cancelOrderRequest: false,
      cancelOrderSuccess: null,
      cancelOrderError: null,
      miniOrderStatusOpened: false,
      ratingVisible: null,
      submittedOrder: Map<SubmittedOrder>({ id: null }),
      purchaseResult: null,
    }),
  handlers: {},
};
