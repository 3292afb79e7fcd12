import type { OrderRecord } from '@/api/records';
import { config } from '@/core/config/config';

/** The orders for which it matters where the guest is. */
export const filterActiveOrders = (orders: readonly OrderRecord[]) =>
  orders.filter(({ statuses }) => ['preparing', 'ready'].includes(statuses[0]?.code ?? ''));

/** Whether to look for beacons: always while the app is open, or only for an order on its way. */
export const shouldComponentBeaconsRender = (activeOrders: readonly OrderRecord[], appState: string | null) =>
  config.beaconsEnabled &&
  Boolean(appState) &&
  (config.foregroundBeaconsEnabled || filterActiveOrders(activeOrders).length > 0);
