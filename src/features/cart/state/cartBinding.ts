import { List, Map } from 'immutable';
import type { ShopRecord } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import { setFields } from '@/core/state/maps/setFields';
import type { Handlers } from '@/core/state/slice';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { acceptCard } from './cartCards';
import { restrictionsOf, type Cart, type CartRestrictions } from './CartFields';

type Place = Partial<Pick<CartRestrictions, 'featureId' | 'eventId'>>;

/** Binds the cart to a shop: that of its first product, or another pickup shop that the guest moves it to. */
function bind(cart: Cart, shop: ShopRecord, { featureId, eventId }: Place): Cart {
  const before = cart.get('restrictions');
  const disabledPaymentMethods = shop.disabledPaymentMethods ?? [];
  const restrictions = restrictionsOf({
    deliveryCategory: shop.deliveryType ?? null,
    shopId: shop.id,
    eventId: eventId ?? before.get('eventId'),
    featureId: featureId ?? before.get('featureId'),
    minOrderSum: shop.minimumOrderSum ?? null,
    pickupPoint: shop.pickupPoint ?? null,
    disabledPaymentMethods,
  });
  const bound = acceptCard(cart.set('restrictions', restrictions), disabledPaymentMethods);
  if (shop.id === before.get('shopId')) return bound;

  const counts = cart.get('productsCounter').get(before.get('shopId') ?? '', Map<string, number>());
  return bound.set(
    'productsCounter',
    Map([[shop.id, Map((shop.products ?? []).map(id => [id, counts.get(id, 0)]))]]),
  );
}

/** The shops that the cart could be picked up from instead: those that sell every product in it. */
function pickupShops(cart: Cart, features: Record<string, ShopRecord[]>): List<ShopRecord> {
  const category = cart.get('restrictions').get('deliveryCategory');
  const canMove = [DELIVERY_TYPES.PICKUP, DELIVERY_TYPES.VIRTUAL].some(type =>
    sameDeliveryType(type, category),
  );
  if (!canMove) return List();

  const lines = cart.get('userCartProducts');
  // A shop can stand under several features, each time with other products.
  return List(Object.values(features).flat())
    .filter(shop => sameDeliveryType(shop.deliveryType, category))
    .groupBy(shop => shop.id)
    .toList()
    .map(entries => ({
      ...entries.first()!,
      products: entries.toArray().flatMap(shop => shop.products ?? []),
    }))
    .filter(shop => lines.every(line => shop.products.includes(line.id)));
}

export const bindingHandlers: Handlers<Cart> = {
  [actionTypes.SET_CART_RESTRICTIONS]: (cart, { shop, featureId, eventId }) =>
    bind(cart, shop, { featureId, eventId }),
  [actionTypes.CLEAR_CART_RESTRICTIONS]: cart =>
    setFields(cart, { restrictions: restrictionsOf(), availableDeliveryShops: List() }),
  [actionTypes.SET_CART_RESTRICTIONS_ERROR]: cart => cart.set('restrictionsError', true),
  [actionTypes.UNSET_ADD_PRODUCT_ERROR]: cart => cart.set('restrictionsError', false),
  [actionTypes.SET_PICKUP_POINTS_LIST]: (cart, { features }) =>
    cart.set('availableDeliveryShops', pickupShops(cart, features)),
  [actionTypes.SET_DELIVERY_TIME]: (cart, { id }) => cart.set('deliveryTimeId', id ?? null),
};
