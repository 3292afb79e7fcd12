import { waitFor } from '@testing-library/react-native';
import { fillStore } from '@/app/start/fillStore';
import { createAppStore } from '@/app/store/createAppStore';
import { loadStartData, startTestApp, until } from '@/app/testApp';
import { manageTokens } from '@/core/session/appActions';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { fakeCardPayment } from '@/platform/cardPayment/cardPayment.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import { exchange } from '../../../../demo/testClient';
import { selectStoredCards } from '../state/cartCardSelectors';
import { getTransactionId, selectSelectedPaymentMethod } from '../state/paymentMethodSelectors';
import { registerCard } from './registerCard';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));
jest.mock('@/platform/cardPayment/cardPayment', () => require('@/platform/cardPayment/cardPayment.fake'));

const INIT = '/paymentmethods/netaxept/init/addcard';
const COMPLETE = '/paymentmethods/netaxept/complete/{id}';
const { calls } = fakeCardPayment;

let app: Awaited<ReturnType<typeof startTestApp>>;
let store: AppStore;

beforeAll(async () => {
  app = await startTestApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  fakeStorage.reset();
  calls.length = shownToasts.length = 0;
  await app.world.control('POST', '/reset', {});
  await app.world.control('POST', '/login', { email: 'vakio@esimerkki.test', client: 'phone' });
  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await fillStore(store.dispatch, await loadStartData(store));
});

const toasts = () => shownToasts.map(({ text }) => text);

async function askForTransaction() {
  fakeCardPayment.askForTransaction();
  await waitFor(() => expect(calls.at(-1)).toEqual(['unsubscribeStart']));
}

it.each([
  ['comes', null, 'ccAddedSuccessfully', 3],
  ['is lost after the card was stored', { drop: 'after' }, 'ccAddedSuccessfully', 3],
  ['is lost before that', { drop: 'before' }, 'ccAddingErrorText', 2],
  ['is a refusal', { status: 400 }, 'ccAddingErrorText', 2],
  ['is no list', { raw: 'null' }, 'ccAddingErrorText', 2],
] as const)("tells the truth when the server's answer %s", async (_, fault, text, count) => {
  if (fault) await app.world.control('POST', '/next', { path: COMPLETE, ...fault });
  const ended = registerCard(store);
  await askForTransaction();
  const [, , address] = calls.at(-2)!;
  const card = { methodCode: 'nets-visa', last4: '1881', expiryMonth: 1, expiryYear: 2039 };
  await exchange('POST', String(address), { 'Content-Type': 'application/json' }, JSON.stringify(card));
  fakeCardPayment.succeed();
  await ended;

  const cards = selectStoredCards(store.getState());
  expect(toasts()).toEqual([texts[text]]);
  expect(cards).toHaveLength(count);
  expect(selectSelectedPaymentMethod(store.getState())?.id).toBe(cards[count === 3 ? 2 : 0]?.id);
});

it.each([{ drop: 'before' }, { raw: 'null' }])(
  "tells the terminal that no transaction comes, and the guest nothing of the request's own words: %j",
  async fault => {
    await app.world.control('POST', '/next', { path: INIT, ...fault });
    const ended = registerCard(store);
    await askForTransaction();
    fakeCardPayment.fail({});
    await ended;

    expect(calls).toEqual([
      ['listen'],
      ['resetTransactionInfo'],
      ['buildMerchantInfo', expect.any(String), true, true, true],
      ['listenStart'],
      ['start'],
      ['buildTransactionInfo', '', '', ''],
      ['resetTransactionInfo'],
      ['unsubscribeStart'],
    ]);
    expect(toasts()).toEqual([texts.ccAddingErrorText]);
  },
);

it("keeps a given-up run's late transaction from the next run", async () => {
  void registerCard(store);
  fakeCardPayment.askForTransaction();
  fakeCardPayment.fail({ message: 'Keskeytetty' });
  void registerCard(store);
  await until(store, getTransactionId);

  expect(calls.at(-1)).toEqual(['start']);
  expect(toasts()).toEqual(['Keskeytetty']);
});
