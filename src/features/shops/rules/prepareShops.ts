import type { FeatureRecord, ShopRecord } from '@/api/records';
import { sortByAlphabet } from '@/core/helpers/helpers';
import { sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { deliveryTypeOf } from '@/features/dataSource/rules/featureTarget';

/** The shops of a feature's delivery type, by name; false as long as they aren't known. A new list each time. */
export function prepareShops(
  feature: Pick<FeatureRecord, 'id' | 'target'>,
  featureToProducts: Record<string, ShopRecord[] | undefined>,
): ShopRecord[] | false {
  const known = featureToProducts[feature.id];
  if (!Array.isArray(known)) return false;
  return known
    .filter(({ deliveryType }) => sameDeliveryType(deliveryType, deliveryTypeOf(feature)))
    .sort((one, other) => sortByAlphabet(one.name ?? '', other.name ?? ''));
}
