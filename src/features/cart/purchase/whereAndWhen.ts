import type { DeliveryTimeOption, SubmitOrderPayload } from '@/api/records';
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';

/** Where an order goes and when, in the words of the cart page. */
export function whereAndWhen({ delivery, deliveryTimeId }: SubmitOrderPayload, times: DeliveryTimeOption[]) {
  const place =
    delivery.type === 'seat' ? [texts.toimitus, delivery.seat?.name] : [texts.nouto, delivery.pickupPoint];
  const time = [texts.delivery, times.find(({ id }) => id === deliveryTimeId)?.name];
  return joined(' ', ...[place, time].map(([name, value]) => value && `${name}: ${value}.`));
}
