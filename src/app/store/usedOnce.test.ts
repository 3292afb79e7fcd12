import { config } from '@/core/config/config';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { consumeCoupon, setCoupons } from '@/features/coupons/state/couponActions';
import { selectCanConsumeCoupon, selectCoupons } from '@/features/coupons/state/couponsSelectors';
import { consumeTicket, setTickets } from '@/features/tickets/state/ticketActions';
import { selectCanConsumeTicket, selectTickets } from '@/features/tickets/state/ticketsSelectors';
import { shownToasts } from '@/platform/toast/toast.fake';
import { startupOverrides } from '../start/startupOverrides';
import { createAppStore } from './createAppStore';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

const unused = { id: 'a', name: 'A', ticketCode: 'A', consumable: true };
const used = { ...unused, consumed: true, consumeTime: 1234 };
const other = { ...used, id: 'b' };

type Answer = () => Promise<unknown>;
const never: Answer = () => new Promise(() => {});
const dropped: Answer = () => Promise.reject(new TypeError('Network request failed'));
const reply =
  (body: unknown, status = 200): Answer =>
  async () => ({ status, json: async () => body });
const withBody =
  (json: Answer): Answer =>
  async () => ({ status: 200, json });

let store: AppStore;
let sent: string[];

function serve(consume: Answer, list: Answer) {
  global.fetch = jest.fn((url: string) => {
    sent.push(url.includes('/consume') ? 'consume' : 'list');
    return url.includes('/consume') ? consume() : list();
  }) as never;
}

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  store = createAppStore();
  store.dispatch(setTickets([unused]));
  store.dispatch(setCoupons([unused]));
  sent = [];
  shownToasts.length = 0;
});
afterEach(() => jest.useRealTimers());

describe.each([
  {
    kind: 'ticket',
    consume: consumeTicket,
    can: selectCanConsumeTicket,
    list: selectTickets,
    thanks: [],
    sorry: 'loadDataError',
  },
  {
    kind: 'coupon',
    consume: consumeCoupon,
    can: selectCanConsumeCoupon,
    list: selectCoupons,
    thanks: ['couponConsumeSuccessText'],
    sorry: 'couponConsumeFailText',
  },
] as const)('a $kind', ({ consume, can, list, thanks, sorry }) => {
  const toasts = () => shownToasts.map(({ text }) => text);
  const consumeTime = () => list(store.getState()).find(({ id }) => id === 'a')?.consumeTime;

  describe.each([
    ['is dropped', dropped],
    ['is a 500', reply({}, 500)],
    ['is not JSON', withBody(dropped)],
    ['is null', reply(null)],
    ['never comes', never],
    ['never ends', withBody(never)],
  ])('whose answer %s', (_, answer) => {
    it.each([
      ['is used when the list says so', [other, used], 1234, thanks],
      ['can be tried again when it was not used', [other, unused], undefined, [sorry]],
    ])('%s', async (_, listed, time, told) => {
      serve(answer, reply(listed));
      store.dispatch(consume('a'));
      await jest.advanceTimersByTimeAsync(config.fetchTimeout + 10_000);
      expect([consumeTime(), can(store.getState(), 'a')]).toEqual([time, !time]);
      expect(toasts()).toEqual(told.map(key => texts[key]));
      expect(sent).toEqual(['consume', 'list']);
    });
  });

  it('counts as running for the five seconds that the question may take', async () => {
    serve(dropped, never);
    store.dispatch(consume('a'));
    await jest.advanceTimersByTimeAsync(4999);
    expect([can(store.getState(), 'a'), toasts()]).toEqual([false, []]);
    await jest.advanceTimersByTimeAsync(1);
    expect([can(store.getState(), 'a'), toasts()]).toEqual([true, [texts[sorry]]]);
  });

  it.each([
    ['with a body', reply({ status: 400 }, 400)],
    ['with none', async () => ({ status: 409, json: dropped })],
  ])('that another device has used is refused %s, and then shown as used', async (_, refusal) => {
    serve(refusal, reply([used]));
    store.dispatch(consume('a'));
    await jest.advanceTimersByTimeAsync(10);
    expect([consumeTime(), toasts()]).toEqual([1234, [texts[sorry]]]);
  });

  it('is nothing to the next guest', async () => {
    serve(dropped, () => {
      store.dispatch(signOutSuccess());
      return reply([used])();
    });
    store.dispatch(consume('a'));
    await jest.advanceTimersByTimeAsync(10);
    expect([consumeTime(), toasts()]).toEqual([undefined, []]);
  });
});
