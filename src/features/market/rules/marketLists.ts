import type { FeatureRecord } from '@/api/records';
import { uppercaseDelivery } from '@/features/dataSource/rules/deliveryTypes';

/** "filter_town=a,b&filter_kind=c", for the filters that have a choice. */
export const getParams = (filters: { id?: string }[], selection: Record<string, string[] | undefined>) =>
  filters
    .flatMap(({ id }) => (id && selection[id]?.length ? `filter_${id}=${selection[id].join(',')}` : []))
    .join('&');

export const getFeatureDelivery = (feature?: Pick<FeatureRecord, 'options'> | null) =>
  uppercaseDelivery(feature?.options?.deliveryType);

/** By title; what has none comes first. */
export function sortProductsByCategory(
  { title: one }: { title?: string },
  { title: other }: { title?: string },
) {
  if (!one) return -1;
  if (!other) return 1;
  return Number(one > other) - Number(one < other);
}
