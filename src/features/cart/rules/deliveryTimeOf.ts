import type { DeliveryTimeOption } from '@/api/records';
import { sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';

const defaultOf = (options: DeliveryTimeOption[]) => options.find(option => option.defaultItem) ?? options[0];

/** The times on offer for a way of delivery, and the one that the row shows and the order sends. */
export function deliveryTimeOf(
  all: DeliveryTimeOption[],
  deliveryType: string | null,
  storedId: string | null,
) {
  const options = all.filter(({ acceptedDeliveryTypes }) =>
    acceptedDeliveryTypes?.some(type => sameDeliveryType(type, deliveryType)),
  );
  // The stored one may be left from a cart that was delivered in another way.
  const shown = storedId ? (options.find(({ id }) => id === storedId) ?? options[0]) : defaultOf(options);
  return { options, shown, id: shown?.id ?? storedId ?? defaultOf(all)?.id ?? null };
}
