import type { InfoParams } from '../components/InfoLayer';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OrdersListPage: InfoParams & { topInfoHint?: boolean; bottomInfoHint?: boolean };
    OrderDetailsPage: InfoParams & { orderId: string; isActiveOrder?: boolean };
  }
}
