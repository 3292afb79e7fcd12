/** @jest-environment node */
import type { Notice, OrderItem, OrderRecord, SubmitOrderPayload } from '../src/api/records';
import { startDemoServer } from './server';
import { exchange, TestClient } from './testClient';
import type { WorldProducts } from './world/World';

const MATCH = 'revontulet-korpit';
const CARD = 'kortti-visa';

let server: Awaited<ReturnType<typeof startDemoServer>>;
let guest: TestClient;
let data: WorldProducts;
/**
 * It keeps rising across the tests and isn't set back by the reset, so each order built here gets
 * a new code unless a test names its own.
 */
let lastTrackingCode = 0;

beforeAll(async () => {
  server = await startDemoServer();
});
afterAll(() => server.close());
// The order of these calls matters. The reset empties the server's state, the login sets an
// account aside for the next new device, and only then does the guest start and receive it. The
// product data is read last, so that its prices include the change just made.
beforeEach(async () => {
  guest = new TestClient(server.url);
  await guest.control('POST', '/reset');
  await guest.control('POST', '/login', { email: 'vakio@esimerkki.test' });
  await guest.start();
  await guest.control('PATCH', '/products/makkara', { price: 10, allowMembershipDiscounts: true });
  data = (await guest.ask('GET', `/events/${MATCH}/productdata`)).body;
});

/** As the app pays: the platform opens a transaction, the terminal authorises it. */
async function pay(cents: number, { card = CARD, outcome = 'redirectSuccess' } = {}): Promise<string> {
  // The amount is in whole cents, while the prices in an order are in euros: 8.50 € is paid as
  // 850.
  const payment = { paymentMethodId: card, amount: cents };
  const { body } = await guest.newer('POST', '/paymentmethods/netaxept/init/payment', payment);
  // The answer holds one address for each outcome. A name that it doesn't hold, such as "none",
  // skips the terminal, and the transaction stays opened.
  if (outcome in body) await exchange('POST', body[outcome]);
  return body.transactionId;
}

/** Two pieces of one product of the counter "Tiski 1". */
function orderOf(name: string, own: Partial<SubmitOrderPayload> & { transactionId?: string } = {}) {
  // An unknown name doesn't fail here: it gives an item with an empty id and the price 0.
  const product = data.products.find(other => other.name === name);
  const item: OrderItem = {
    productId: product?.id ?? '',
    productName: name,
    price: product?.price ?? 0,
    count: 2,
    selectedOptions: [],
    deliveryCategory: 'PICKUP',
    productCategoryId: 'tiski1',
  };
  const seat = { levelNames: [], levelValues: [], name: '' };
  // What a test passes replaces the defaults, except for the payment method, which is merged
  // afterwards: a test can add a transaction id and still keep the usual card. Without a
  // transaction id the last spread adds nothing.
  return {
    trackingCode: ++lastTrackingCode,
    creationTime: 1,
    items: [item],
    delivery: { type: 'pickup', price: 0, pickupPoint: 'Tiski 1', seat },
    promoCode: null,
    deliveryTimeId: null,
    event: { id: MATCH },
    ...own,
    paymentMethod: {
      id: CARD,
      ...own.paymentMethod,
      ...(own.transactionId && { transactionId: own.transactionId }),
    },
  };
}

const send = (order: object) => guest.ask('POST', '/orders/process', order);

it('takes a paid order once, and follows it to its end', async () => {
  // 2 × 10 €, the fee of 0.50 €, a tenth off for the member, 5 € off by code, 5 € from the discount account.
  const transactionId = await pay(850);
  const order = orderOf('Makkara', { transactionId, promoCode: 'viitonen' });
  const { status, body } = await send(order);
  expect({ status, ...body }).toMatchObject({
    status: 200,
    redirectView: 'default',
    submittedOrder: {
      originalTotalPrice: 8.5,
      deliveryPrice: 0.5,
      items: order.items,
      paymentMethod: { methodName: 'Visa' },
      event: { id: MATCH, name: 'Revontulet – Korpit' },
      statuses: [{ code: 'submitted' }],
      discountAccount: [{ currencyCode: 'EUR', balance: 0 }],
    },
  });
  const { id } = body.submittedOrder;
  // An order can come twice in two ways: unchanged, or under a new tracking code with the same
  // transaction. Both must lead to the first order instead of making a second one.
  for (const again of [order, { ...order, trackingCode: ++lastTrackingCode }])
    expect((await send(again)).body.submittedOrder.id).toBe(id);

  // Taken before the status changes, so that the notice of the change falls within the time asked
  // for.
  const before = Date.now();
  await guest.control('POST', `/orders/${id}/status`, { code: 'ready' });
  const [notice] = (await guest.ask('GET', `/pushnotifications?fromTimestamp=${before}`)).body as Notice[];
  const refreshed: OrderRecord = (await guest.plain('GET', `/orders/${id}`)).body;
  // The newest status stands first, so the notice must agree with the entry at index 0.
  expect(notice?.data.tavlero.orderStatus).toMatchObject({ orderId: id, ...refreshed.statuses[0] });
  await guest.control('POST', `/orders/${id}/status`);
  const rating = { type: 'rating', stars: null, rating: 4, purchaseOrderId: id, freeText: '' };
  expect((await guest.ask('POST', '/rating/purchaseorder', rating)).body).toEqual({ rating: 4 });
  expect((await guest.newer('GET', '/orders')).body[0]).toMatchObject({ id, userRating: 4 });
  expect((await guest.start()).activeOrders).toHaveLength(2);
  expect(await guest.violations()).toEqual([]);
});

it('completes a payment before or after its order, and knows only the tracking codes of orders', async () => {
  const complete = async (id: string) =>
    (await guest.newer('POST', `/paymentmethods/netaxept/complete/${id}`)).status;
  const track = (code: number) => guest.newer('GET', `/orders/trackingcode/${code}`);
  // Without the promo code the price is 2000 + 50 - 200 - 500 = 1350 cents.
  const transactionId = await pay(1350);

  expect(await complete(transactionId)).toBe(200);
  // A completed payment alone doesn't make a tracking code known; that takes the order itself.
  expect((await track(7)).status).toBe(404);
  const { body } = await send(orderOf('Makkara', { transactionId, trackingCode: 7 }));
  expect(await complete(transactionId)).toBe(200);
  expect((await track(7)).body.submittedOrder).toEqual(body.submittedOrder);
  expect((await track(8)).status).toBe(404);
  expect(await guest.violations()).toEqual([]);

  expect(await complete(await pay(500, { outcome: 'redirectError' }))).toBe(400);
});

it('needs no payment when the discount account pays everything', async () => {
  const [{ id }] = await guest.control('GET', '/users');
  // The order costs 20 + 0.50 - 2 = 18.50 €, so a balance of 50 € covers it and leaves 31.50 €.
  await guest.control('PATCH', `/users/${id}`, { discountAccount: [{ currencyCode: 'EUR', balance: 50 }] });
  await guest.control('POST', '/order-reply', { bare: true });
  const order = orderOf('Makkara');
  const { body } = await send(order);
  expect(body).toMatchObject({
    originalTotalPrice: 0,
    discountAccount: [{ balance: 31.5, runningNumber: 1 }],
  });
  // Sending the order again must give the same answer, with the balance still at 31.50 €: it isn't
  // charged a second time.
  expect((await send(order)).body).toEqual(body);
  expect((await guest.ask('GET', '/pushnotifications?fromTimestamp=0')).body).toContainEqual({
    data: {
      tavlero: { type: 'discountaccount', pnId: expect.any(String), discountAccount: body.discountAccount },
    },
  });
  expect(await guest.violations()).toEqual([]);
});

it('carries an order to the seat that its request names, and moves it on by itself', async () => {
  await guest.control('PATCH', '/shops/katsomotarjoilu', { minimumOrderSum: 0 });
  await guest.control('POST', '/orders/auto', { seconds: 0.1 });
  // The last level is the number 7 here and the text "7" in the guest's seat below; the two must
  // count as the same seat.
  const seat = { levelNames: ['Katsomo', 'Rivi', 'Paikka'], levelValues: ['A', '12', 7], name: 'A / 12 / 7' };
  const delivery = { type: 'seat' as const, price: 0, seat };
  guest.seat = ['A', '12', '7'];
  // The fee to the seats is 2 €.
  const { body } = await send(orderOf('Makkara', { transactionId: await pay(1500), delivery }));
  expect(body.submittedOrder).toMatchObject({ deliveryPrice: 2, delivery });
  expect(await guest.violations()).toEqual([]);

  guest.seat = ['B', '1', '1'];
  await send(orderOf('Makkara', { transactionId: await pay(2000), delivery }));
  expect((await guest.violations()).join()).toContain(
    `the order's seat isn't the one of its header, "B:1:1"`,
  );
  // The server looks for orders to move every 500 ms, however short the pace is, so 700 ms covers
  // at least one look.
  await new Promise(resolve => setTimeout(resolve, 700));
  const { statuses } = (await guest.plain('GET', `/orders/${body.submittedOrder.id}`)).body;
  expect(statuses.length).toBeGreaterThan(1);
  await guest.control('POST', '/reset');
  // The reset must also end the automatic pace. After another 700 ms the fresh world's one order
  // in preparation is still there, not moved on.
  await new Promise(resolve => setTimeout(resolve, 700));
  const orders: OrderRecord[] = await guest.control('GET', '/orders');
  expect(orders.filter(order => order.statuses[0]?.code === 'preparing')).toHaveLength(1);
});

it('refuses an order whose payment is not in order, and says why', async () => {
  // This first order spends the 5 € of the discount account, so two sausages cost 18.50 € in the
  // cases below. It also leaves a transaction that is already used.
  const paid = await pay(1350);
  await send(orderOf('Makkara', { transactionId: paid }));
  // The payments are made while this list is built, before the first order is sent. The sum must
  // fit to the cent: 1849 is refused as well as 2050.
  const cases: [string, object][] = [
    ['transaction maksu-x is unknown', orderOf('Makkara', { transactionId: 'maksu-x' })],
    ['is opened', orderOf('Makkara', { transactionId: await pay(500, { outcome: 'none' }) })],
    ['is failed', orderOf('Makkara', { transactionId: await pay(500, { outcome: 'redirectError' }) })],
    ['another card', orderOf('Makkara', { transactionId: await pay(500, { card: 'kortti-mastercard' }) })],
    ['has already paid another order', orderOf('Limonadi', { transactionId: paid })],
    ['paid 0 cents, but the price is', orderOf('Makkara')],
    ['paid 1849 cents, but the price is 18.50', orderOf('Makkara', { transactionId: await pay(1849) })],
    // Without the member's discount.
    ['paid 2050 cents, but the price is 18.50', orderOf('Makkara', { transactionId: await pay(2050) })],
    ['where the minimum is 9.90 €', orderOf('Limonadi')],
  ];
  for (const [text, order] of cases) {
    // The violations pile up over the whole test, so only those added since this count belong to
    // the current case.
    const before = (await guest.violations()).length;
    const { status, body } = await send(order);
    // An exact match: a refusal carries a title and a text for the guest, neither of them empty,
    // and no order. The precise reason goes to the violations only.
    expect({ status, ...body }).toEqual({
      status: 400,
      title: expect.stringMatching(/./),
      description: expect.stringMatching(/./),
    });
    expect((await guest.violations()).slice(before).join()).toContain(text);
  }
});
