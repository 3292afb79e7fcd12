/*
 * Takes orders in the bill format and answers what is asked before one is placed: fees, preparing
 * time, time slots and the place of an address. `orderBill` rewrites the bill into the body that
 * `processOrder` takes and hands over a callback that prices the lines with their options.
 * Verifying uses the same fee function as ordering, so the two agree on the fee. Orders that can't
 * be accepted end in a thrown `Refusal`.
 */
import { billPrice, compensationsOf, feeOf, findOption } from '../state/billPrice';
import type { ApiRequest, Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import {
  anything,
  flag,
  listOf,
  nullable,
  number,
  object,
  oneOf,
  optional,
  record,
  text,
  wholeNumber,
} from '../wire/shape';
import { processOrder } from './orders';

const maybeText = optional(text);
const byId = optional(object({ id: text }));
/**
 * Without an id, an option is looked up by its name.
 */
const option = object({ id: maybeText, name: text, price: optional(number), defaultOption: optional(flag) });

/**
 * Ordering, verifying and time slots share this shape, so a field that becomes required here is
 * required by all three. An empty or home delivery type passes it, but `deliveryOfOrder` refuses
 * both when the order is placed.
 */
const bill = object({
  creationTime: number,
  trackingCode: number,
  promoCode: nullable(text),
  deliveryTimeId: nullable(text),
  deliveryTimeValue: anything,
  delivery: object({
    type: oneOf('SEAT', 'PICKUP', 'VIRTUAL', 'HOMEDELIVERY', ''),
    price: number,
    pickupPoint: text,
    seat: object({ levelNames: listOf(text), levelValues: listOf(anything), name: text }),
    pickupType: maybeText,
    deliveryAddress: optional(record),
  }),
  discounts: listOf(object({ type: text, couponId: text, available: flag, amount: number })),
  items: listOf(
    object({
      productId: text,
      price: number,
      productName: text,
      selectedOptions: listOf(object({ optionName: text, optionItems: listOf(option) })),
      count: wholeNumber,
      deliveryCategory: text,
      productCategoryId: text,
      productDate: maybeText,
      productTime: maybeText,
      purchaseDetails: maybeText,
    }),
  ),
  additional: object({ notes: text }),
  event: byId,
  venue: byId,
  paymentMethod: optional(object({ id: text, transactionId: maybeText })),
  coupon: optional(object({ id: text, discountPrice: optional(number), discountPercent: optional(number) })),
});
/**
 * Derived from the shape, so the type and the check can't drift apart.
 */
type Bill = NonNullable<(typeof bill)['holds']>;

const orderTypes = { SEAT: 'seat', PICKUP: 'pickup', VIRTUAL: 'virtual' } as const;

/** An order's delivery type in its two spellings. No shop of the demo delivers to homes. */
export function deliveryOfOrder(deliveryCategory: string | undefined, itemCount: number) {
  // Checked first, so an empty cart gets this message whatever its delivery type is.
  if (itemCount === 0) throw new Refusal(400, 'Ostoskori on tyhjä', 'Lisää tuotteita ennen tilaamista.');
  // Narrows the text to the keys of `orderTypes`, so the lookup below can't give undefined:
  // 'PICKUP' becomes 'pickup'.
  if (deliveryCategory !== 'SEAT' && deliveryCategory !== 'PICKUP' && deliveryCategory !== 'VIRTUAL')
    throw new Refusal(400, 'Toimitustapa ei ole käytössä');
  return { deliveryCategory, type: orderTypes[deliveryCategory] } as const;
}

function orderBill(request: ApiRequest<Bill>) {
  // `coupon` and `discounts` are kept out of the new body and affect only the price, through
  // `couponIds`. A bill without a payment method gets one with an empty id.
  const { delivery, items, paymentMethod = { id: '' }, coupon, discounts, ...rest } = request.body;
  const { deliveryCategory, type } = deliveryOfOrder(delivery.type, items.length);
  // The delivery type of the bill replaces the category of each item, and the chosen options are
  // reduced to their names.
  const body = {
    ...rest,
    paymentMethod,
    transactionId: paymentMethod.transactionId,
    delivery: { ...delivery, type },
    items: items.map(item => ({
      ...item,
      deliveryCategory,
      selectedOptions: item.selectedOptions.map(({ optionName, optionItems }) => ({
        optionName,
        optionValues: optionItems.map(({ name }) => name),
      })),
    })),
  };
  // The shape lets seat values be anything, such as numbers, whereas the seat is passed on as
  // texts.
  const seat = delivery.seat.levelValues.map(String);
  return processOrder({ ...request, body, seat }, ({ guest, source, lines, promo }) => {
    // Options are matched to lines by index, so `lines` must have the order of `items`.
    const withOptions = lines.map((line, index) => {
      // The added prices are those of the options found on the demo's own product, not the ones
      // sent in the bill. An option that the product doesn't have isn't skipped but goes through
      // `found`.
      const chosen = (items[index]?.selectedOptions ?? []).flatMap(({ optionName, optionItems }) =>
        optionItems.map(({ id, name }) => found(findOption(line, optionName, id ?? name), 'option')),
      );
      // A line at 10 with one option at 1.5 and another without a price comes to 11.5.
      return { ...line, price: chosen.reduce((sum, { price = 0 }) => sum + price, line.price) };
    });
    // The first entry is undefined when the bill has no coupon, and the same id can come from both
    // fields.
    const couponIds = [coupon?.id, ...discounts.map(({ couponId }) => couponId)];
    return billPrice(guest, { lines: withOptions, fee: feeOf(source, deliveryCategory), promo, couponIds });
  });
}

const QUARTER = 15 * 60_000;

/** The newer workers order by the same address as the cart page, with a body of their own. */
export const newerEndpoints: Endpoints = { 'POST /orders/process': withBody(bill, orderBill) };

export const billEndpoints: Endpoints = {
  'POST /orders/verify': withBody(bill, ({ demo: { world }, guest, body }) => {
    // A bill that names both an event and a venue is handled as the event's.
    const source = body.event
      ? withId(world.events, body.event.id, 'event')
      : withId(world.venues, body.venue?.id, 'venue');
    // Counts pieces, not rows. Up to 5 pieces stay at the minimum of 10, and 7 pieces give 14.
    const units = body.items.reduce((sum, { count }) => sum + count, 0);
    return {
      deliveryFee: feeOf(source, body.delivery.type),
      timeEstimates: { preparingTime: Math.max(10, 2 * units), defaultPreparingTime: 10 },
      discounts: compensationsOf(guest),
    };
  }),

  'POST /orders/timeslots': withBody(bill, () =>
    [1, 2, 3, 4].map(later => {
      // Rounds up to a full quarter of an hour and then adds one to four more: at 12:05 the slots
      // start at 12:30, 12:45, 13:00 and 13:15. The id is made from the start, so a slot keeps its
      // id when the list is asked for again.
      const startTime = (Math.ceil(Date.now() / QUARTER) + later) * QUARTER;
      return { id: `aika-${startTime}`, startTime, endTime: startTime + QUARTER };
    }),
  ),

  'POST /orders/resolve/deliveryaddress': withBody(
    object({
      streetAddress: maybeText,
      addressDetails: maybeText,
      leaveAtDoor: optional(flag),
      notes: maybeText,
      contactPhone: maybeText,
      postalCode: maybeText,
      city: maybeText,
    }),
    ({ demo, body: { streetAddress, postalCode, city } }) => {
      // An address of nothing but spaces counts as missing.
      if (!streetAddress?.trim()) throw new Refusal(400, 'Osoitetta ei löytynyt', 'Anna katuosoite.');
      // The demo has no map of streets: everybody lives next to its first venue.
      const { geoLatitude, geoLongitude } = found(
        demo.world.venues.find(venue => venue.geoLatitude),
        'place',
      );
      // Empty parts are filtered out so that they leave no stray space or comma: 'Katu 1' with
      // only the city 'Oulu' gives 'Katu 1, Oulu'.
      const town = [postalCode, city].filter(Boolean).join(' ');
      return {
        geoLatitude,
        geoLongitude,
        formattedAddress: [streetAddress, town].filter(Boolean).join(', '),
      };
    },
  ),

  // The log of requests is all the record that these need.
  'POST /orders/trackingcode/clientresult': withBody(
    object({
      id: anything,
      errorReason: maybeText,
      message: maybeText,
      clientTrackingCode: anything,
      success: flag,
    }),
    () => ({}),
  ),
};
