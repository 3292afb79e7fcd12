/*
 * Compares the order built by `submitOrderPayload` with the JSON that is sent, once for pickup and
 * once for a paid delivery to the seat. Both start from one order and replace the fields that
 * matter.
 */
import { submitOrderPayload, type OrderData } from './submitOrderPayload';

const order: OrderData = {
  creditCard: { id: 'card' },
  productsInCart: [
    { id: 'beer', name: 'Beer', price: 5, count: 2 },
    {
      id: 'pizza',
      name: 'Pizza',
      price: 10,
      count: 1,
      subId: 'pizza_1',
      selectedOption: ['L'],
      options: { name: 'Size', optionValues: ['S', 'L'] },
    },
  ],
  seatLevels: ['Sector', 'Row', 'Seat'],
  seatRoute: [],
  pickupPoint: 'Gate A',
  promoCode: null,
  deliveryTimeId: null,
  productsSourceEntityPayload: { event: { id: 'match' } },
  restrictions: { deliveryCategory: 'Pickup', shopId: 'bar' },
};
/**
 * The trip through JSON text drops fields without a value and keeps nulls, so the tests see what
 * travels.
 */
const body = (fields: Partial<OrderData> = {}) =>
  JSON.parse(JSON.stringify(submitOrderPayload({ ...order, ...fields })));

it('sends a pickup order', () => {
  // With no `trackingCode` from an earlier try, the clock supplies both that and `creationTime`.
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  expect(body()).toEqual({
    trackingCode: 1000,
    paymentMethod: { id: 'card' },
    items: [
      {
        productId: 'beer',
        price: 5,
        productName: 'Beer',
        selectedOptions: [],
        count: 2,
        deliveryCategory: 'PICKUP',
        productCategoryId: 'bar',
      },
      {
        productId: 'pizza',
        price: 10,
        productName: 'Pizza',
        selectedOptions: [{ optionValues: ['L'], optionName: 'Size' }],
        count: 1,
        deliveryCategory: 'PICKUP',
        productCategoryId: 'bar',
      },
    ],
    delivery: {
      type: 'pickup',
      pickupPoint: 'Gate A',
      price: 0,
      seat: { levelNames: ['Sector', 'Row', 'Seat'], levelValues: [], name: '' },
    },
    creationTime: 1000,
    promoCode: null,
    deliveryTimeId: null,
    event: { id: 'match' },
  });
});

// `restrictions` is replaced as a whole, so the shop is named again. The pickup point of the base
// order must not show up in the delivery, and seat values keep their type: 3 stays a number,
// though `name` joins it as text.
it('sends a paid order to the seat', () => {
  const { delivery, paymentMethod, transactionId } = body({
    transactionId: 'paid',
    seatRoute: ['A', '12', 3],
    restrictions: { deliveryCategory: 'SEAT', shopId: 'bar' },
  });
  expect(delivery).toEqual({
    type: 'seat',
    price: 0,
    seat: { levelNames: ['Sector', 'Row', 'Seat'], levelValues: ['A', '12', 3], name: 'A / 12 / 3' },
  });
  // The transaction id goes in twice, inside the payment method and beside it.
  expect([paymentMethod, transactionId]).toEqual([{ id: 'card', transactionId: 'paid' }, 'paid']);
});
