/*
 * Describes the cart that the app sends, and makes it anew from the server's own records. A sent
 * cart must first belong to the guest who asks; then its venue, feature and outlet are looked up,
 * its items become priced lines, and the guest's choices are marked among what is offered now. The
 * rebuilt cart, not the sent one, then goes through pricing, because the fee and the discounts
 * depend on those fresh marks. Prices are in euros in the cart, while the bill gives cents.
 */
import type { ApiRequest } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import { flag, listOf, number, object, optional, record, text, wholeNumber } from '../wire/shape';
import { billPrice, compensationsOf, discountCouponsOf, feeOf, findOption } from './billPrice';
import { centsOfLines } from './orderPrice';

const choice = { id: text, name: text, selected: flag };

export const cartKeys = { merchantId: text, venueId: text, featureId: text, userId: text, outletId: text };
export const deliveryFields = {
  deliveryTypes: listOf(object({ ...choice, type: text })),
  timeOptions: listOf(object(choice)),
  timeSlotId: optional(text),
  pickupTypes: listOf(object(choice)),
  seat: object({ levelValues: listOf(text) }),
  price: number,
};
export const cartFields = {
  id: text,
  ...cartKeys,
  items: listOf(
    object({
      id: text,
      productId: text,
      productName: text,
      price: number,
      count: wholeNumber,
      productOptionsIds: record,
      optionsItemCountById: record,
    }),
  ),
  coupons: listOf(
    object({
      ...choice,
      couponType: text,
      available: flag,
      discountPrice: optional(number),
      discountPercent: optional(number),
    }),
  ),
  paymentMethods: listOf(record),
  delivery: object(deliveryFields),
  recommendedProductIds: listOf(text),
  totalPrice: number,
  totalPriceWithDiscounts: number,
};
export const shoppingCart = object({ ...cartFields, additional: optional(record) });
/**
 * Derived from the shape, so a field added to cartFields changes both the check and this type.
 */
export type Cart = NonNullable<(typeof shoppingCart)['holds']>;

/**
 * A delivery type without a name here is shown by its own id.
 */
const deliveryNames: Record<string, string> = { PICKUP: 'Nouto', SEAT: 'Paikalle', VIRTUAL: 'Sovellukseen' };
const pickupTypes = [
  { id: 'mukaan', name: 'Otan mukaan' },
  { id: 'paikalla', name: 'Syön paikan päällä' },
];

/**
 * The first marked choice wins when several are marked; undefined when none is.
 */
export const selectedOf = <Choice extends { selected?: unknown }>(choices: Choice[]) =>
  choices.find(({ selected }) => selected);
/**
 * Copies the choices and overwrites their old marks. An undefined id, or one that isn't among the
 * choices, leaves them all unselected.
 */
const marking = <Choice extends { id: string }>(choices: Choice[], id: unknown) =>
  choices.map(one => ({ ...one, selected: one.id === id }));

/** Our own records of what a cart names. */
export function placeOf({ demo: { world } }: ApiRequest, cart: Cart) {
  // The venue comes first because its id is the key to the products and features; the categories
  // of the cart's feature then serve as the outlets.
  const venue = withId(world.venues, cart.venueId, 'venue');
  const { products, features } = found(world.productData[venue.id], 'products');
  const outlets = found(
    features.find(({ featureId }) => featureId === cart.featureId),
    'feature',
  ).categories;
  // An empty outletId means that no outlet is chosen. The outlet is then undefined, and linesOf
  // accepts a product of the venue without asking which outlet sells it.
  const outlet = cart.outletId ? withId(outlets, cart.outletId, 'outlet') : undefined;
  return { venue, products, outlets, outlet };
}

/** A cart's items as products, each at its price with the options. */
function linesOf(request: ApiRequest, cart: Cart) {
  const { products, outlet } = placeOf(request, cart);
  return cart.items.map(item => {
    const product = withId(products, item.productId, 'product');
    if (outlet && !outlet.products.includes(product.id))
      throw new Refusal(400, 'Tuote ei ole myynnissä', `${outlet.name} ei myy tuotetta ${product.name}.`);
    // A group holds one option id or a list of them, and flat() makes both a list. An option
    // without a count counts once.
    const extras = Object.entries(item.productOptionsIds).flatMap(([group, ids]) =>
      [ids]
        .flat()
        .map(String)
        .map(
          id =>
            (found(findOption(product, group, id), 'option').price ?? 0) *
            Number(item.optionsItemCountById[id] ?? 1),
        ),
    );
    // The price is for one piece: a product of 8 euros with two extras of 0.50 costs 9, and
    // centsOfLines multiplies by the count later. It must stand after the spread to replace the
    // product's bare price.
    return {
      ...product,
      item,
      count: item.count,
      price: extras.reduce((sum, extra) => sum + extra, product.price),
    };
  });
}

/**
 * An empty cart has no fee. Otherwise the fee follows the delivery type marked as selected, so the
 * marks must be right before this is called.
 */
export const priceOfCart = (request: ApiRequest, cart: Cart) =>
  billPrice(request.guest, {
    lines: linesOf(request, cart),
    fee: cart.items.length
      ? feeOf(placeOf(request, cart).venue, selectedOf(cart.delivery.deliveryTypes)?.type ?? '')
      : 0,
    couponIds: cart.coupons.filter(({ selected }) => selected).map(({ id }) => id),
  });

/** Of a cart that comes only the guest's choices count: what is offered, and every price, are made anew. */
export function checkedCart(request: ApiRequest, sent: Cart): Cart {
  const { guest, violation } = request;
  // Stands before the lookups, so another guest's cart is refused whatever else it names.
  if (sent.userId !== guest.profile.id) {
    violation(`the cart ${sent.id} is of another guest`);
    throw new Refusal(403, 'Ostoskori ei ole sinun');
  }
  const { venue, products, outlets, outlet } = placeOf(request, sent);
  const types = [...new Set(outlets.map(({ deliveryType }) => deliveryType))];
  // A chosen outlet decides the delivery type, even against the guest's own mark; without one the
  // mark counts, then the venue's first type.
  const type = outlet?.deliveryType ?? selectedOf(sent.delivery.deliveryTypes)?.id ?? types[0] ?? '';
  // A time that names no accepted delivery types suits them all.
  const times = (venue.deliveryTimeOptions ?? []).filter(
    time => time.acceptedDeliveryTypes?.includes(type) ?? true,
  );
  // Built from what the guest holds now, so a coupon that the sent cart still marks but the guest
  // no longer has drops out.
  const offered = [
    ...discountCouponsOf(guest).map(({ id, name, discountPrice, discountPercent }) => ({
      id,
      name,
      discountPrice,
      discountPercent,
      couponType: 'NORMAL_COUPON',
    })),
    ...compensationsOf(guest).map(({ couponId, amount }) => ({
      id: couponId,
      name: 'Hyvitys',
      discountPrice: amount,
      couponType: 'COMPENSATION_COUPON',
    })),
  ];
  const lines = linesOf(request, sent);
  const cart: Cart = {
    ...sent,
    items: lines.map(({ item, name, price }) => ({ ...item, productName: name, price })),
    coupons: offered.map(coupon => ({
      ...coupon,
      available: true,
      selected: sent.coupons.some(({ id, selected }) => selected && id === coupon.id),
    })),
    paymentMethods: marking(guest.paymentMethods, selectedOf(sent.paymentMethods)?.id),
    delivery: {
      ...sent.delivery,
      deliveryTypes: marking(
        types.map(id => ({ id, type: id, name: deliveryNames[id] ?? id })),
        type,
      ),
      timeOptions: marking(
        times.map(({ id, name }) => ({ id, name })),
        (selectedOf(sent.delivery.timeOptions) ?? times[0])?.id,
      ),
      pickupTypes: marking(type === 'PICKUP' ? pickupTypes : [], selectedOf(sent.delivery.pickupTypes)?.id),
    },
    // From the whole venue, whatever the outlet sells.
    recommendedProductIds: products
      .map(({ id }) => id)
      .filter((id, index) => index % 4 === 0 && !lines.some(line => line.id === id)),
    totalPrice: centsOfLines(lines) / 100,
    additional: { checkedAt: Date.now() },
  };
  // Needs the finished cart, as its marks decide fee and discounts. Until here delivery.price is
  // still the sent one; the fee replaces it.
  const { fee, toPay } = priceOfCart(request, cart);
  return { ...cart, delivery: { ...cart.delivery, price: fee }, totalPriceWithDiscounts: toPay / 100 };
}
