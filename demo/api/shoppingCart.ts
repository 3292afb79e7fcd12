/*
 * Runs the shopping cart as a series of requests that each bring the whole cart along. An
 * operation edits that cart and hands it to `checkedCart`, whose result is the answer and comes
 * back with the next request. Ordering checks the cart once more, rewrites it as an ordinary order
 * body and passes it to `processOrder`, with the cart's own pricing in place of the usual one.
 */
import { newId } from '../state/Demo';
import {
  cartFields,
  cartKeys,
  checkedCart,
  deliveryFields,
  placeOf,
  priceOfCart,
  selectedOf,
  shoppingCart,
  type Cart,
} from '../state/shoppingCarts';
import type { ApiRequest, Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, withId } from '../wire/Refusal';
import { listOf, object, oneOf, optional, record, text, wholeNumber, type Shape } from '../wire/shape';
import { deliveryOfOrder } from './bill';
import { processOrder } from './orders';

/** An operation changes the cart that came with it, and answers with that cart checked and priced. */
const changing = <Body extends { shoppingCart: Cart }>(
  shape: Shape<Body>,
  change: (cart: Cart, body: Body, request: ApiRequest) => unknown,
) =>
  withBody(shape, request => {
    // The change works on the cart in place, and what it returns is ignored. It must come before
    // the check, which would otherwise answer for the old cart.
    change(request.body.shoppingCart, request.body, request);
    return checkedCart(request, request.body.shoppingCart);
  });

/**
 * Selects one choice and deselects the others in the same list. An unknown id is refused before
 * the loop, so it can't leave the list with nothing selected.
 */
function choose(choices: { id?: unknown; selected?: unknown }[], id: unknown) {
  found(
    choices.find(choice => choice.id === id),
    'choice',
  );
  for (const choice of choices) choice.selected = choice.id === id;
}

/**
 * The fields of a cart plus what is only known when ordering: the delivery details and the
 * tracking code, which arrives as text here and is made a number below.
 */
const orderedCart = object({
  ...cartFields,
  delivery: object({ ...deliveryFields, deliveryFreeText: text, homeDeliveryAddress: optional(record) }),
  trackingCode: text,
});

function orderCart(request: ApiRequest<Cart & { trackingCode: string }>) {
  // Checked again, so that items and delivery are ordered as they stand now and not as an earlier
  // answer had them.
  const cart = checkedCart(request, request.body);
  const { outlet } = placeOf(request, cart);
  // Takes the number of cart lines, not of pieces: one line with a count of 3 is 1.
  const { deliveryCategory, type } = deliveryOfOrder(
    selectedOf(cart.delivery.deliveryTypes)?.type,
    cart.items.length,
  );
  // Read from the cart as it was sent, whereas items and delivery below come from the checked one.
  const { id, transactionId } = selectedOf(request.body.paymentMethods) ?? {};
  const { levelValues } = cart.delivery.seat;
  // A venue without a seat map gives no level names; the seat's values are sent all the same.
  const levelNames = request.demo.world.seatMaps[cart.venueId]?.levelNames ?? [];
  // Has the form of `OrderBody`, so `placeOrder` needn't know about carts. Option ids may be
  // single or a list and always become a list of text: 5 gives ["5"], and [5, 6] gives ["5", "6"].
  const body = {
    trackingCode: Number(request.body.trackingCode),
    creationTime: Date.now(),
    paymentMethod: { id: id ? String(id) : null },
    transactionId: transactionId ? String(transactionId) : undefined,
    items: cart.items.map(({ productId, productName, price, count, productOptionsIds }) => ({
      productId,
      productName,
      price,
      count,
      selectedOptions: Object.entries(productOptionsIds).map(([optionName, ids]) => ({
        optionName,
        optionValues: [ids].flat().map(String),
      })),
      deliveryCategory,
      productCategoryId: cart.outletId,
    })),
    delivery: {
      type,
      price: cart.delivery.price,
      pickupPoint: outlet?.pickupPoint,
      seat: { levelNames, levelValues, name: levelValues.join('/') },
    },
    promoCode: null,
    deliveryTimeId: selectedOf(cart.delivery.timeOptions)?.id ?? null,
    venue: { id: cart.venueId },
  };
  // `placeOrder` compares the seat in the body with that of the request, so the cart's seat is put
  // in both. The pricing is a function because it is called only when an order is really placed; a
  // repeated tracking code skips it.
  return processOrder({ ...request, body, seat: levelValues }, () => priceOfCart(request, cart));
}

export const shoppingCartEndpoints: Endpoints = {
  'POST /shoppingcart/new': withBody(
    object({ ...cartKeys, preselectedPaymentMethodId: optional(text) }),
    request => {
      const { preselectedPaymentMethodId, ...keys } = request.body;
      // An empty cart takes the same way through `checkedCart` as a changed one, so the first
      // answer has the form of the later ones.
      return checkedCart(request, {
        id: newId(request.demo, 'kori'),
        ...keys,
        items: [],
        coupons: [],
        paymentMethods: [{ id: preselectedPaymentMethodId, selected: true }],
        delivery: {
          deliveryTypes: [],
          timeOptions: [],
          pickupTypes: [],
          seat: { levelValues: [] },
          price: 0,
        },
        recommendedProductIds: [],
        totalPrice: 0,
        totalPriceWithDiscounts: 0,
      });
    },
  ),
  'POST /shoppingcart/validate': withBody(shoppingCart, request => checkedCart(request, request.body)),

  'POST /shoppingcart/add_item': changing(
    object({
      shoppingCart,
      productId: text,
      productOptionsIds: record,
      optionsItemCountById: record,
      count: wholeNumber,
    }),
    (cart, { shoppingCart: _cart, ...item }, { demo }) =>
      cart.items.push({ id: newId(demo, 'rivi'), productName: '', price: 0, ...item }),
  ),
  'POST /shoppingcart/update_item': changing(
    object({ shoppingCart, itemId: text, selectedProductOptionsByIds: record, optionsItemCountById: record }),
    (cart, { itemId, selectedProductOptionsByIds: productOptionsIds, optionsItemCountById }) =>
      Object.assign(withId(cart.items, itemId, 'item'), { productOptionsIds, optionsItemCountById }),
  ),
  'POST /shoppingcart/remove_item': changing(
    object({ shoppingCart, itemId: text }),
    ({ items }, { itemId }) => items.splice(items.indexOf(withId(items, itemId, 'item')), 1),
  ),

  'POST /shoppingcart/select_coupon': changing(
    object({ shoppingCart, couponId: text, couponType: oneOf('NORMAL_COUPON', 'COMPENSATION_COUPON') }),
    (cart, body) =>
      choose(
        cart.coupons.filter(({ couponType }) => couponType === body.couponType),
        body.couponId,
      ),
  ),
  'POST /shoppingcart/select_delivery_time_option': changing(
    object({ shoppingCart, deliveryTimeOptionId: text, deliveryTimeSlotId: optional(text) }),
    ({ delivery }, body) => {
      // Goes first, so an unknown option is refused before the slot changes. A request without a
      // slot clears the one chosen earlier.
      choose(delivery.timeOptions, body.deliveryTimeOptionId);
      delivery.timeSlotId = body.deliveryTimeSlotId;
    },
  ),
  'POST /shoppingcart/select_delivery_type_option': changing(
    object({ shoppingCart, deliveryTypeOptionId: text }),
    (cart, { deliveryTypeOptionId: type }, request) => {
      // The option's id is the delivery type itself, which is why it can be compared with the
      // outlet's type below.
      choose(cart.delivery.deliveryTypes, type);
      // An outlet delivers in one way only.
      if (placeOf(request, cart).outlet?.deliveryType !== type) cart.outletId = '';
    },
  ),
  'POST /shoppingcart/select_pickup_type_option': changing(
    object({ shoppingCart, pickupTypeOptionId: text }),
    (cart, body) => choose(cart.delivery.pickupTypes, body.pickupTypeOptionId),
  ),
  'POST /shoppingcart/select_outlet': changing(
    object({ shoppingCart, outletId: text }),
    (cart, { outletId }) => (cart.outletId = outletId),
  ),
  'POST /shoppingcart/select_seat': changing(
    object({ shoppingCart, seat: object({ levelValues: listOf(text) }) }),
    (cart, { seat }) => (cart.delivery.seat = seat),
  ),
  'POST /shoppingcart/select_payment_method': changing(
    object({ shoppingCart, paymentMethod: record }),
    (cart, { paymentMethod }) => choose(cart.paymentMethods, paymentMethod.id),
  ),

  'POST /orders/shoppingcart/process': withBody(orderedCart, orderCart),
};
