/** @jest-environment node */
import type { CouponRecord, PaymentMethod, TicketRecord } from '../src/api/records';
import { startDemoServer } from './server';
import { exchange, TestClient } from './testClient';
import type { WorldProducts } from './world/World';

const MATCH = 'revontulet-korpit';

let server: Awaited<ReturnType<typeof startDemoServer>>;
let guest: TestClient;

// One server runs for all tests here; the reset before each test keeps them apart.
beforeAll(async () => {
  server = await startDemoServer({ signedIn: true });
});
afterAll(() => server.close());
beforeEach(async () => {
  guest = new TestClient(server.url);
  await guest.control('POST', '/reset');
  // Starts after the reset, so that the client belongs to the new evening.
  await guest.start();
});
// A test whose own checks pass still fails when the server has noted a violation.
afterEach(async () => expect(await guest.violations()).toEqual([]));

/**
 * Drops the status, so calls that should be refused go through statusOf instead.
 */
const get = async (path: string) => (await guest.ask('GET', path)).body;
const statusOf = async (method: string, path: string, body?: unknown) =>
  (await guest.ask(method, path, body)).status;

it('registers, renames and removes cards, and always has a default one', async () => {
  const { body: terminal } = await guest.newer(
    'POST',
    '/paymentmethods/netaxept/init/addcard?applicationId=zef',
  );
  const card = { methodCode: 'nets-visa', last4: '1881', expiryMonth: 5, expiryYear: 2031 };
  // Plays the terminal's part: it reports the card to the address that the start of the
  // registration gave.
  await exchange('POST', terminal.redirectSuccess, {}, JSON.stringify(card));
  const complete = `/paymentmethods/netaxept/complete/${terminal.transactionId}`;
  const { body: cards } = await guest.newer('POST', complete);
  expect(cards.map(({ title, selected }: PaymentMethod) => [title, selected])).toEqual([
    ['Visa •••• 4242', undefined],
    ['Mastercard •••• 4444', undefined],
    ['Visa •••• 1881', true],
  ]);
  const [first, second, added] = cards;
  // Completing the same transaction again gives the same list, without a fourth card.
  expect((await guest.newer('POST', complete)).body).toEqual(cards);
  // The mark "selected" comes with the completing reply only; the plain list doesn't carry it.
  expect((await get('/paymentmethods'))[2]).not.toHaveProperty('selected');

  await guest.ask('PUT', `/paymentmethods/${added.id}`, { ...added, cardName: 'Kesäkortti' });
  // Once the first card is gone, the second is the default and the added one is not.
  const { body: left } = await guest.ask('DELETE', `/paymentmethods/${first.id}`);
  expect(left).toMatchObject([
    { id: second.id, default: true },
    { cardName: 'Kesäkortti', default: false },
  ]);
});

it('uses a coupon and a ticket once', async () => {
  const coupons: CouponRecord[] = await get('/coupons');
  // Pages count from 0 and hold ten coupons: pages 0 and 1 take the first 20, so page 2 is the
  // last of three and has the rest.
  expect(await get('/coupons?paginationId=events&page=2')).toMatchObject({
    pageCount: 3,
    items: coupons.slice(20),
  });
  const scratched = coupons.find(({ scratchable }) => scratchable)?.id;
  expect(await get(`/coupons/${scratched}/activate`)).toEqual({ couponId: scratched });
  // Consuming returns the coupon as it is afterwards, no longer scratchable; the second try below
  // is refused.
  expect(await get(`/coupons/${scratched}/consume?couponVisibleTimeout=120000`)).toMatchObject({
    couponId: scratched,
    consumeTime: expect.any(Number),
    coupon: { id: scratched, scratchable: false },
  });
  expect(await statusOf('GET', `/coupons/${scratched}/consume`)).toBe(400);

  const tickets: TicketRecord[] = await get('/tickets');
  // The guest's tickets may include used ones or ones that can't be consumed, so a fitting one is
  // picked by its flags.
  const ticket = tickets.find(({ consumable, consumed }) => consumable && !consumed);
  expect(await get(`/tickets/${ticket?.id}/consume`)).toMatchObject({ id: ticket?.id, consumed: true });
  expect(await statusOf('GET', `/tickets/${ticket?.id}/consume`)).toBe(400);
  // Renaming finds the ticket by its code, not its id, and still works after it has been consumed.
  const named = { ticketCode: ticket?.ticketCode, seasonTicket: false, name: 'Isän lippu' };
  expect((await guest.ask('PUT', '/tickets', named)).body).toContainEqual(
    expect.objectContaining({ name: 'Isän lippu' }),
  );
  expect((await guest.plain('DELETE', `/tickets/${ticket?.id}`)).body).toHaveLength(tickets.length - 1);
});

it('keeps a membership, whoever gives it', async () => {
  const [card, other] = await get('/paymentmethods');
  const [product] = await get('/membershipproducts');
  const time = { trackingCode: 1, creationTime: 1 };
  const buy = () =>
    guest.ask('POST', '/membership/start', { ...time, paymentMethod: card, membership: product });
  // The id is set apart to compare it with that of a second purchase, which must keep the same
  // membership.
  const { id, ...bought } = (await buy()).body.profile.membership;
  expect((await buy()).body.profile.membership.id).toBe(id);
  expect(bought).toMatchObject({ memberLevel: 30, recurringActive: true, paymentMethod: { id: card.id } });
  await guest.ask('PUT', `/membership/${id}/update`, { ...time, paymentMethod: other });
  await guest.ask('DELETE', `/membership/${id}`);
  // The DELETE ends only the renewal: the membership stays, with its id and the card changed just
  // before.
  const kept = { id, recurringActive: false, paymentMethod: { id: other.id } };
  expect(await get('/activemembership')).toMatchObject(kept);

  // The code raises the level from the bought 30 to 40.
  await guest.ask('PUT', '/membership/promocode?promoCode=taso40');
  expect((await get('/profile')).membership.memberLevel).toBe(40);
  expect(await statusOf('PUT', '/membership/promocode?promoCode=ei')).toBe(400);
  // An end date in the past is enough for the membership to count as no longer active.
  await guest.control('PATCH', `/memberships/${(await get('/activemembership')).id}`, {
    endDateString: '2020-01-31',
  });
  expect(await get('/activemembership')).toBeNull();
});

it('takes an action code once, and its discount for one order', async () => {
  expect((await guest.ask('PUT', '/actioncode?code=etu')).body).toMatchObject({
    type: 'discount',
    discount: { code: 'ETU' },
  });
  // Taken as "etu" and tried again as "ETU": case makes no difference, so this is the second use
  // and is refused.
  expect(await statusOf('PUT', '/actioncode?code=ETU')).toBe(400);
  expect(await get(`/promocode?promoCode=ETU&eventId=${MATCH}`)).toEqual({});
  expect(await get('/promocode?promoCode=KAYTETTY')).toEqual({});
  // The control call puts a new record in place of the one with this code, so the reply holds just
  // the code and the percentage.
  await guest.control('PUT', '/promocodes/KAYTETTY', { itemDiscountPercent: 5 });
  expect(await get('/promocode?promoCode=KAYTETTY')).toEqual({ code: 'KAYTETTY', itemDiscountPercent: 5 });

  expect(await statusOf('GET', '/recommendation/submit/arvaus/1')).toBe(400);
  expect(await statusOf('GET', '/recommendation/submit/SUOSITUS')).toBe(200);
  expect(await get('/profile')).toMatchObject({ referrerRegistered: true });
});

it('takes guesses until the match begins', async () => {
  const { players, guess } = await get(`/events/${MATCH}/openinggoal`);
  expect(guess).toBeNull();
  // Without the team, which is sent along below but is not part of the stored guess.
  const mine = { playerId: players[0].id, minutes: 7, seconds: 30 };
  expect(
    (await guest.ask('PUT', `/events/${MATCH}/goalmaker`, { teamId: players[0].teamId, ...mine })).body,
  ).toEqual(mine);
  expect(await get(`/events/${MATCH}/openinggoal`)).toMatchObject({ guess: mine });
  // With the start moved to now, the match has begun by the time the next guess arrives, and it is
  // refused.
  await guest.control('PATCH', `/events/${MATCH}`, { startTime: Date.now() });
  expect(await statusOf('PUT', `/events/${MATCH}/goalmaker`, mine)).toBe(400);
});

it('offers a seat only what is carried there', async () => {
  const productsFor = async (...seat: string[]) => {
    // The seat is set on the client before asking, as the same address gives different products by
    // seat.
    guest.seat = seat;
    const { features }: WorldProducts = await get(`/events/${MATCH}/productdata`);
    return features.flatMap(({ categories }) => categories).find(({ id }) => id === 'katsomotarjoilu')
      ?.products;
  };
  expect(await productsFor('A', '12', '3')).toContain('hampurilainen');
  // The category itself must still be offered here: without it the list would be undefined, and
  // toContain fails on that even when negated.
  expect(await productsFor('D', '12', '3')).not.toContain('hampurilainen');
});
