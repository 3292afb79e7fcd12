import type { ShopRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import type { RootState } from '@/core/state/RootState';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import {
  selectFeatureToProducts,
  selectProducts,
  selectSeatOffer,
} from '@/features/dataSource/state/featureSelectors';
import { getProductsSourceEntity } from '@/features/dataSource/state/productsSource';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { removeFromCart, setCartRestrictions, takePrices } from './cartActions';
import type { CartRestrictions } from './CartFields';
import { selectCartLines, selectCartRestrictions } from './cartSelectors';

const isToSeat = (state: RootState) =>
  sameDeliveryType(selectCartRestrictions(state).deliveryCategory, DELIVERY_TYPES.SEAT);

/** Not everything is carried to every seat. As long as nobody knows what is carried to this one, nothing is sold there. */
export function selectIsSeatUnknown(state: RootState) {
  const seat = selectSubmittedRoute(state);
  return isToSeat(state) && seat.length > 0 && selectSeatOffer(state)?.seat.join() !== seat.join();
}

const { coreRestaurants, coreMerchandise } = constants.eventFeatureTypes;

/** The lists of restaurants and of merchandise sell whatever isn't sold out; those of other shops only what is published. */
function sellsUnpublished(state: RootState, shopId: string | null) {
  const shops = selectFeatureToProducts(state);
  const features = getProductsSourceEntity(state)?.record.features ?? [];
  return features.some(
    ({ id, type }) =>
      (type === coreRestaurants || type === coreMerchandise) && shops[id]?.some(shop => shop.id === shopId),
  );
}

const hasOtherTerms = (shop: ShopRecord, bound: CartRestrictions) =>
  !sameDeliveryType(shop.deliveryType, bound.deliveryCategory) ||
  (shop.minimumOrderSum ?? null) !== bound.minOrderSum ||
  (shop.pickupPoint ?? null) !== bound.pickupPoint ||
  String(shop.disabledPaymentMethods ?? []) !== String(bound.disabledPaymentMethods);

/**
 * What makes the cart what its shop sells now: at today's prices and terms, without what can't be had any more. `told`
 * says to the guest what has gone.
 */
export function correctionsOf(state: RootState) {
  const products = selectProducts(state);
  const offer = selectSeatOffer(state);
  if (!offer || selectIsSeatUnknown(state)) return { steps: [takePrices(products)], told: [] };

  const bound = selectCartRestrictions(state);
  const lines = selectCartLines(state);
  // A shop can stand under several features, each time with other products.
  const shops = offer.shops.filter(({ id }) => id === bound.shopId);
  const isUnpublishedSold = sellsUnpublished(state, bound.shopId);
  const isOnSale = (id: string) =>
    products.some(
      ({ id: productId, stockCount, published }) =>
        productId === id && stockCount !== 0 && (published !== false || isUnpublishedSold),
    );
  // What isn't said may be sold all the same, but isn't carried to a seat.
  const isUnsaid =
    !isToSeat(state) && (shops.length > 0 ? shops.some(shop => !shop.products) : offer.lacksShops);
  const isBrought = (id: string) => isUnsaid || shops.some(shop => shop.products?.includes(id));

  const gone = lines.filter(({ id }) => !isOnSale(id) || !isBrought(id));
  const soldOut = isToSeat(state) ? gone.filter(({ id }) => !isOnSale(id)) : gone;
  const names = new Set(soldOut.map(({ name }) => name));
  // It can also deliver in two ways, and the guest has chosen one.
  const shop =
    shops.find(({ deliveryType }) => sameDeliveryType(deliveryType, bound.deliveryCategory)) ?? shops[0];
  return {
    steps: [
      takePrices(products),
      ...(shop && lines.length > 0 && hasOtherTerms(shop, bound) ? [setCartRestrictions(shop)] : []),
      ...gone.flatMap(line => Array.from({ length: line.count }, () => removeFromCart(line))),
    ],
    told: [
      ...(names.size > 0 ? [`${texts.soldOutText}${[...names].join(', ')}.`] : []),
      ...(gone.length > soldOut.length ? [texts.productInSeatMistakeText] : []),
    ],
  };
}
