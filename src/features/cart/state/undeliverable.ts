import type { RootState } from '@/core/state/RootState';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { selectSeatOffer } from '@/features/dataSource/state/featureSelectors';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { selectCartLines, selectCartRestrictions } from './cartSelectors';

/**
 * The lines that the cart's shop doesn't bring to the guest's seat: not everything is carried to every seat.
 * Undefined as long as the products of that seat aren't known.
 */
export function selectUndeliverable(state: RootState) {
  const { shopId, deliveryCategory } = selectCartRestrictions(state);
  const seat = selectSubmittedRoute(state);
  if (!sameDeliveryType(deliveryCategory, DELIVERY_TYPES.SEAT) || seat.length === 0) return [];

  const offer = selectSeatOffer(state);
  if (!offer?.shops.length || offer.seat.join() !== seat.join()) return undefined;
  // A shop can stand under several features, each time with other products.
  const brought = offer.shops.flatMap(shop => (shop.id === shopId ? shop.products : []));
  return selectCartLines(state).filter(({ id }) => !brought.includes(id));
}
