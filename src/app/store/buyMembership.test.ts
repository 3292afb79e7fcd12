import { manageTokens } from '@/core/session/appActions';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { getUserProfileData } from '@/features/account/state/userActions';
import { selectDiscountWaits } from '@/features/cart/state/cartSelectors';
import { sendCode } from '@/features/codes/state/codesActions';
import {
  cancelMembership,
  getMembershipItems,
  sendPromoCode,
} from '@/features/membership/state/membershipActions';
import { selectIsBuying, selectMemberships } from '@/features/membership/state/membershipSelectors';
import { purchaseMembership } from '@/features/membership/state/purchaseMembership';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import type { Fault } from '../../../demo/state/Demo';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { createAppStore } from './createAppStore';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

const START = '/membership/start';
const THANKS = expect.stringMatching(/^Kiitos/);
const SORRY = expect.stringMatching(/^Valitettavasti/);

let app: Awaited<ReturnType<typeof startTestApp>>;
beforeAll(async () => void (app = await startTestApp()));
afterAll(() => app.close());

const spoil = (path: string, fault: Fault) => app.world.control('POST', '/next', { path, ...fault });
const purchases = async () => (await app.world.control('GET', `/requests?path=${START}`)).length;
const told = () => shownToasts.splice(0).map(({ text }) => text);

async function guest(email = 'vakio@esimerkki.test') {
  fakeStorage.reset();
  await app.world.control('POST', '/reset', {});
  await app.world.control('POST', '/login', { email, client: 'phone' });
  return openApp();
}

/** The device keeps its storage; the app begins anew. */
async function openApp() {
  const store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await fillStore(store.dispatch, await loadStartData(store));
  store.dispatch(getMembershipItems());
  await until(store, state => selectMemberships(state).length);
  told();
  const press = () => purchaseMembership(store, 'jasenyys-6kk');
  const settled = () => until(store, state => !selectIsBuying(state));
  return {
    store,
    press,
    settled,
    held: () => selectUserProfile(store.getState()).membership?.id,
    async buy() {
      await Promise.all([press(), press()]);
      fakeAlert.press('Kyllä');
      await press();
      expect(fakeAlert.shown).toBeNull();
      await settled();
    },
  };
}

it.each<[Fault, boolean]>([
  [{ delayMs: 20 }, true],
  [{ drop: 'after' }, true],
  [{ drop: 'before' }, false],
  [{ status: 400 }, false],
  [{ status: 500 }, false],
  [{ raw: '<html>' }, false],
  [{ body: {} }, false],
])('sends one purchase and tells the truth after %j', async (fault, isBought) => {
  const { buy, held } = await guest();
  const before = held();
  await spoil(START, fault);
  await buy();
  expect([told(), held() !== before, await purchases()]).toEqual([[isBought ? THANKS : SORRY], isBought, 1]);
});

it('recognises a renewal that keeps the id of the membership', async () => {
  const { buy, held } = await guest();
  await spoil(START, { drop: 'before' });
  await app.world.control('PATCH', `/memberships/${held()}`, { endDateString: '2099-12-31' });
  await buy();
  expect(told()).toEqual([THANKS]);
});

it('offers nothing while a purchase is in doubt, and thanks once it shows', async () => {
  const { buy, press, settled } = await guest();
  await spoil(START, { drop: 'after' });
  await spoil('/profile', { status: 500, times: 2 });
  await buy();
  for (let presses = 0; presses < 2; presses++) {
    await press();
    await settled();
  }
  expect([told(), fakeAlert.shown, await purchases()]).toEqual([[SORRY, SORRY, THANKS], null, 1]);
});

it('offers to buy again once the purchase is ruled out', async () => {
  const { buy, press, settled } = await guest();
  await spoil(START, { drop: 'before' });
  await buy();
  await press();
  await settled();
  fakeAlert.press('Kyllä');
  await settled();
  expect([told(), await purchases()]).toEqual([[SORRY, THANKS], 2]);
  // Had the server only been slow, it would know the second by its code.
  const [first, second] = await app.world.control('GET', `/requests?path=${START}`);
  expect(second.body.trackingCode).toBe(first.body.trackingCode);
});

it('is bought once by a guest who closes the app before the answer, and presses again', async () => {
  const { press } = await guest();
  await spoil(START, { held: true });
  await press();
  fakeAlert.press('Kyllä');
  while ((await purchases()) === 0);
  const reopened = await openApp();
  await reopened.press();
  await reopened.settled();
  expect([told(), fakeAlert.shown, await purchases()]).toEqual([[THANKS], null, 1]);
  await app.world.control('POST', '/release');
});

it('is bought once, at the price that was shown, when the repeat of an old try is closed before its answer', async () => {
  const { buy } = await guest();
  const today = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => today - 2 * 24 * 60 * 60 * 1000);
  await spoil(START, { drop: 'before' });
  await buy();
  jest.restoreAllMocks();
  await app.world.control('PATCH', '/membershipproducts/jasenyys-6kk', { price: 99 });

  const repeating = await openApp();
  await repeating.press();
  await repeating.settled();
  await spoil(START, { held: true });
  fakeAlert.press('Kyllä');
  while ((await purchases()) === 1);
  const reopened = await openApp();
  await reopened.press();
  await reopened.settled();
  expect([told(), fakeAlert.shown, await purchases()]).toEqual([[THANKS], null, 2]);
  expect((await app.world.control('GET', `/requests?path=${START}`))[1].body.membership.price).toBe(99);
  await app.world.control('POST', '/release');
});

it('is bought once by a guest who has a second tab open', async () => {
  const first = await guest();
  const second = await openApp();
  await second.press();
  fakeAlert.press('Peruuta');

  await spoil(START, { drop: 'after' });
  await spoil('/profile', { status: 500 });
  await first.buy();
  // A code that the second one sends meanwhile is no word about this purchase.
  second.store.dispatch(sendCode('ETU'));
  await until(second.store, selectDiscountWaits);
  const reopened = await openApp();
  await reopened.press();
  await reopened.settled();
  expect([told(), fakeAlert.shown, await purchases()]).toEqual([[THANKS], null, 1]);

  for (const tab of [first, second]) {
    await tab.press();
    fakeAlert.press('Peruuta');
  }
  expect(told()).toEqual([]);
});

it.each([
  ['a code of the menu', () => sendCode('JASEN')],
  ["the membership page's code", () => sendPromoCode('TASO40')],
])('takes no membership for the purchase that came by %s', async (_, code) => {
  const { store, buy, press, settled, held } = await guest();
  await spoil(START, { status: 500 });
  await buy();
  const before = held();
  store.dispatch(code());
  await until(store, () => held() !== before);
  await press();
  await settled();
  expect(told()).not.toContainEqual(THANKS);
  fakeAlert.press('Kyllä');
  await settled();
  expect([told(), await purchases()]).toEqual([[THANKS], 2]);
});

it('is bought anew by a guest who has ended what a purchase without an answer brought', async () => {
  const { store, buy, press, settled, held } = await guest();
  const before = held();
  await spoil(START, { drop: 'after' });
  await spoil('/profile', { status: 500 });
  await buy();
  store.dispatch(getUserProfileData());
  await until(store, () => held() !== before);
  const first = held()!;
  store.dispatch(cancelMembership(first));
  await until(store, state => selectUserProfile(state).membership?.recurringActive === false);
  await press();
  await settled();
  fakeAlert.press('Kyllä');
  await settled();
  expect([told().at(-1), held() !== first]).toEqual([THANKS, true]);
});

it('sends nothing without a card', async () => {
  await (await guest('uusi@esimerkki.test')).press();
  expect(fakeAlert.shown?.title).toBe('Lisää maksutapa');
  fakeAlert.press('OK');
  expect(await purchases()).toBe(0);
});
