import type { OrderRecord } from '@/api/records';

/**
 * From when on to ask for news: the newest status of each order, and of these the oldest. Nothing when
 * there are no orders.
 */
export function getMaxStatusTimestamp(orders: Pick<OrderRecord, 'statuses' | 'creationTime'>[]) {
  if (!orders.length) return undefined;
  const newest = orders.map(({ statuses, creationTime }) =>
    statuses.length ? Math.max(...statuses.map(status => status.timestamp)) : creationTime,
  );
  return Math.min(...newest);
}
