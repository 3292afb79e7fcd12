import AsyncStorage from '@react-native-async-storage/async-storage';
import type { EventRecord, OrderRecord, ShopRecord, SubmitOrderPayload } from '@/api/records';
import { config } from '@/core/config/config';
import { selectPageBlockerShadowVisible } from '@/core/navigation/uiReducer';
import { noteChange } from '@/core/requests/askLatest';
import { manageTokens } from '@/core/session/appActions';
import type { AppStore } from '@/core/state/hooks';
import { setDiscountAccount } from '@/features/account/state/userActions';
import { keepCartCopy } from '@/features/cart/cartCopy/keepCartCopy';
import { purchaseCart, recheckOrders } from '@/features/cart/purchase/purchaseCart';
import type { PriceInput } from '@/features/cart/rules/priceOf';
import * as cart from '@/features/cart/state/cartActions';
import * as cartOf from '@/features/cart/state/cartSelectors';
import { sendCode } from '@/features/codes/state/codesActions';
import { selectFeatureToProducts, selectProducts } from '@/features/dataSource/state/featureSelectors';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { reloadProducts } from '@/features/dataSource/state/productsSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { createPnProcessor } from '@/features/notifications/service/createPnProcessor';
import type { QueuedPush } from '@/features/notifications/state/pushNotificationReducer';
import { selectActiveOrders } from '@/features/orders/state/orderSelectors';
import { removeCreditCard, selectCreditCard } from '@/features/payments/state/creditCardActions';
import { selectPaymentMethod } from '@/features/payments/state/paymentMethodActions';
import { setSelectedItem, submitSeat } from '@/features/seats/state/seatActions';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { loggedEvents } from '@/platform/analyticsServices/analyticsServices';
import { cancelRun, confirmRun, openRun, type CardRun } from '@/platform/cardPayment/cardPayment';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import { storage } from '@/platform/storage/storage';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import type { Fault, LoggedRequest } from '../../../demo/state/Demo';
import type { Transaction } from '../../../demo/state/transactions';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { createAppStore } from './createAppStore';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

const MATCH = 'revontulet-korpit';
const ORDER = '/orders/process';
const LOOK_UP = '/orders/trackingcode/{code}';

// What a guest sees in the course of a press.
const CONFIRM = 'Baaritiskin vahvistus';
const CONFIRM_SEAT = 'Istumapaikan vahvistus';
const AGAIN = 'Edelliseen maksuusi ei liity vahvistettua tilausta. Maksetaanko uudelleen?';
const ORDERED = 'Tämä ostoskori on juuri tilattu. Tilataanko sama uudelleen?';
const TERMINAL = 'terminal 13.5';
const THANKS = 'ordered';
const FAILED = 'Tilaus epäonnistui';
const UNCONFIRMED = 'Tilausta ei voitu vahvistaa';
const EARLIER = 'Aiempi tilauksesi on vastaanotettu';
const CLOSED = { status: 400, title: 'Keittiö kiinni', description: 'Avaamme erätauolla.' };

let app: Awaited<ReturnType<typeof startTestApp>>;
let switchOff: (() => void)[] = [];
let fetchTimeout: number;

beforeAll(async () => {
  app = await startTestApp();
  fetchTimeout = config.fetchTimeout;
});
afterAll(() => app.close());

beforeEach(async () => {
  fakeStorage.reset();
  await AsyncStorage.clear();
  await app.world.control('POST', '/reset', {});
});
afterEach(async () => {
  config.fetchTimeout = fetchTimeout;
  switchOff.forEach(end => end());
  switchOff = [];
  expect(await app.world.violations()).toEqual([]);
});

const spoil = (path: string, fault: Fault) => app.world.control('POST', '/next', { path, ...fault });
const sent = (): Promise<(LoggedRequest & { body: SubmitOrderPayload })[]> =>
  app.world.control('GET', `/requests?path=${ORDER}`);
const codesSent = async () => new Set((await sent()).map(({ body }) => body.trackingCode)).size;
const isNew = ({ id }: { id: string }) => /^tilaus-\d{4}$/.test(id);

/** New orders on the server, and payments that have taken the guest's money. */
async function books() {
  const orders: { id: string }[] = await app.world.control('GET', '/orders');
  const transactions: Transaction[] = await app.world.control('GET', '/transactions');
  const charges = transactions.filter(({ state }) => state === 'authorised' || state === 'used');
  return { orders: orders.filter(isNew).length, charges: charges.length };
}

async function eventually(reached: () => unknown) {
  while (!(await reached())) await new Promise(resolve => setTimeout(resolve, 5));
}

async function goTo(store: AppStore, eventId: string, known?: EventRecord) {
  const event = known ?? selectEvents(store.getState()).find(({ id }) => id === eventId)!;
  store.dispatch(openDataSource(event, 'EVENT'));
  await until(store, state => state.featureReducer.get('productsSourceEntity').get('id') === eventId);
}

async function openApp(device = 'phone', email = 'vakio@esimerkki.test') {
  await app.world.control('POST', '/login', { email, client: device });
  const store = createAppStore();
  switchOff.push(keepCartCopy(store));
  store.dispatch(manageTokens(device, null));
  await fillStore(store.dispatch, await loadStartData(store));
  // Start data without the cards are followed by a question for them.
  await until(store, state => !state.cartReducer.get('getCreditCardsLoading'));
  return store;
}

async function openMatch(device?: string, email?: string, match?: EventRecord) {
  const store = await openApp(device, email);
  await goTo(store, MATCH, match);
  return store;
}

/** The device keeps its storage; the app begins anew. */
function reload() {
  switchOff.splice(0).forEach(end => end());
  return openMatch();
}

const shopOf = ({ getState }: AppStore, shopId: string) =>
  Object.values(selectFeatureToProducts(getState()))
    .flat()
    .find(({ id }) => id === shopId);

function add(store: AppStore, shopId: string, ...productIds: string[]) {
  const { getState, dispatch } = store;
  for (const productId of productIds)
    dispatch(
      cart.addToCart(
        selectProducts(getState()).find(({ id }) => id === productId)!,
        shopOf(store, shopId),
      ),
    );
}

const PLATES = ['grillilautanen', 'grillilautanen'];
const pieces = (store: AppStore) => cartOf.selectCartItemsCount(store.getState());
const listed = (store: AppStore) => selectActiveOrders(store.getState()).filter(isNew).length;
const copy = async () =>
  (await realtimeDatabase.read(`/user/asiakas-vakio/cart/${MATCH}`)) as { totalItemsCount?: number } | null;

/** Without the second that a copy waits for further changes. */
async function copyNow(store: AppStore) {
  store.dispatch(cart.setSyncVersion(`cart_${Math.random()}`));
  await eventually(async () => (await copy())?.totalItemsCount === pieces(store));
}

/** Two plates from "Tiski 2", for 13.50 €. */
async function withPlates() {
  const store = await openMatch();
  add(store, 'tiski2', ...PLATES);
  await copyNow(store);
  return store;
}

async function sitAt(store: AppStore, ...seat: (string | number)[]) {
  await until(store, ({ seatReducer }) => seatReducer.get('values').size);
  seat.forEach((item, level) => store.dispatch(setSelectedItem(level, item)));
  store.dispatch(submitSeat());
  await reloadProducts(store);
}

type Guest = { refuses?: string; atTerminal?: (run: CardRun) => unknown };
const pay = (run: CardRun) => confirmRun(run, { declined: false });

/** What the last press that failed said below its title. */
let words = '';

/** Presses the cart's button, agrees and pays. Gives all that the guest saw, and how it ended. */
async function press(store: AppStore, { refuses, atTerminal = pay }: Guest = {}) {
  const seen: string[] = [];
  let isOver = false;
  const purchase = purchaseCart(store).finally(() => (isOver = true));
  await eventually(async () => {
    const [alert, run] = [fakeAlert.shown, openRun.get()];
    if (alert) {
      seen.push(alert.title);
      alert.answer(alert.buttons.at(alert.title === refuses ? 0 : -1));
    } else if (run) {
      seen.push(`terminal ${run.order?.amount}`);
      await atTerminal(run);
    }
    return isOver;
  });
  const outcome = await purchase;
  expect(selectPageBlockerShadowVisible(store.getState())).toBe(false);
  seen.push(...shownToasts.splice(0).map(({ text }) => text));
  if (outcome.type === 'failed') words = outcome.description;
  if (outcome.type !== 'stopped') seen.push(outcome.type === 'failed' ? outcome.title : outcome.type);
  return seen;
}

describe('a payment that fails', () => {
  const MERCHANT = '/paymentmethods/netaxept/merchantforpayment';
  const INIT = '/paymentmethods/netaxept/init/payment';
  const NOT_PAID = 'Maksu ei onnistunut. Tarkista maksutapasi ja yritä uudelleen.';
  const UNREACHED = expect.stringContaining('Maksupalveluun ei saatu yhteyttä');
  const decline = (run: CardRun) => confirmRun(run, { declined: true });

  it.each<[string, [string, Fault] | null, Guest, unknown[]]>([
    ['a cut merchant request', [MERCHANT, { drop: 'before' }], {}, [UNREACHED]],
    ['no merchant', [MERCHANT, { body: null }], {}, [NOT_PAID]],
    ['a refused init', [INIT, { status: 500 }], {}, [TERMINAL, UNREACHED]],
    ['an init without a transaction', [INIT, { body: {} }], {}, [TERMINAL, UNREACHED]],
    ['a declined card', null, { atTerminal: decline }, [TERMINAL, expect.stringContaining('hylkäsi')]],
    ['giving up', null, { atTerminal: cancelRun }, [TERMINAL, 'Keskeytit korttimaksun.']],
    ['not confirming', null, { refuses: CONFIRM }, []],
  ])('keeps the cart and costs nothing: %s', async (_, fault, guest, seen) => {
    const store = await withPlates();
    if (fault) await spoil(...fault);
    expect(await press(store, guest)).toEqual([CONFIRM, ...seen]);
    expect([pieces(store), await books()]).toEqual([2, { orders: 0, charges: 0 }]);

    expect(await press(store)).toEqual([CONFIRM, TERMINAL, THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
  });

  it.each([
    [['kortti-visa'], [CONFIRM, TERMINAL, THANKS], ['kortti-mastercard']],
    [['kortti-visa', 'kortti-mastercard'], ['Lisää maksutapa'], []],
  ])('is told once of cards that another device has removed: %j', async (removed, next, paidWith) => {
    const store = await withPlates();
    const tablet = await openApp('tablet');
    for (const id of removed) await tablet.dispatch(removeCreditCard(id));
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, NOT_PAID]);
    expect(await press(store)).toEqual(next);
    expect((await sent()).map(({ body }) => body.paymentMethod?.id)).toEqual(paidWith);
  });

  it('leaves no transaction for a free order', async () => {
    const store = await withPlates();
    await press(store, { atTerminal: decline });
    store.dispatch(cart.clearCart());
    add(store, 'tiski2', 'kahvi');
    expect(await press(store)).toEqual([CONFIRM, THANKS]);
    expect(JSON.stringify((await sent())[0]!.body)).not.toContain('transactionId');
  });
});

describe('a payment whose report gets no answer', () => {
  /** The payment service takes each report. So many of its answers end as `instead` does. */
  function loseAnswers(times: number, instead = () => Promise.reject<Response>(new Error('Cut'))) {
    const send = fetch;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
      const response = await send(address, request);
      return String(address).endsWith('/success') && times-- > 0 ? instead() : response;
    });
  }
  afterEach(() => jest.restoreAllMocks());

  it('becomes an order when the second report is answered', async () => {
    const store = await withPlates();
    loseAnswers(1);
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
  });

  it('is not called a failure, and is made again only when the guest says so', async () => {
    const store = await withPlates();
    loseAnswers(2);
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, 'Maksua ei voitu vahvistaa']);
    expect(await press(store, { refuses: AGAIN })).toEqual([CONFIRM, AGAIN]);
    expect([await sent(), await books()]).toEqual([[], { orders: 0, charges: 1 }]);

    expect(await press(store)).toEqual([CONFIRM, AGAIN, TERMINAL, THANKS]);
    add(store, 'tiski2', ...PLATES);
    expect(await press(store)).toEqual([CONFIRM, 'terminal 18.5', THANKS]);
  });

  it('is known to an app that begins anew meanwhile', async () => {
    const store = await withPlates();
    let seenAfterReload: string[] = [];
    loseAnswers(1, async () => {
      const run = openRun.get();
      openRun.set(null);
      seenAfterReload = await press(await reload(), { refuses: AGAIN });
      openRun.set(run);
      return new Response('{}');
    });
    await press(store);
    expect(seenAfterReload).toEqual([CONFIRM, AGAIN]);
  });
});

describe('a paid order that fails', () => {
  it.each<[string, Fault, string, number]>([
    ['refused', CLOSED, CLOSED.title, 2],
    ['refused without words', { status: 400 }, FAILED, 2],
    ['a 500', { status: 500 }, FAILED, 1],
    ['not JSON', { raw: '<html>' }, FAILED, 1],
    ['an answer without an order', { body: {} }, FAILED, 1],
    ['an empty list', { body: [] }, FAILED, 1],
    ['cut before the server acts', { drop: 'before' }, FAILED, 1],
  ])('is sent again at the next press, without the terminal: %s', async (_, fault, told, codes) => {
    const store = await withPlates();
    await spoil(ORDER, fault);
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, told]);
    expect([pieces(store), (await sent()).length]).toEqual([2, 1]);

    const reloaded = await reload();
    expect(await recheckOrders(reloaded)).toEqual({ type: 'stopped' });
    expect(await press(reloaded)).toEqual([CONFIRM, THANKS]);
    expect([await books(), await codesSent()]).toEqual([{ orders: 1, charges: 1 }, codes]);
  });

  it.each<[string, (store: AppStore) => unknown]>([
    ['it was refused twice', store => spoil(ORDER, CLOSED).then(() => press(store))],
    ['the price has changed', store => add(store, 'tiski2', 'kahvi')],
    [
      'the card has changed',
      store => store.dispatch(selectCreditCard(cartOf.selectCreditCards(store.getState())[1]!)),
    ],
    [
      'the shop has changed',
      store => {
        store.dispatch(cart.clearCart());
        add(store, 'tiski1', ...PLATES);
      },
    ],
  ])('is paid again only when the guest says so: %s', async (_, change) => {
    const store = await withPlates();
    await spoil(ORDER, CLOSED);
    await press(store);
    await change(store);
    expect(await press(store, { refuses: AGAIN })).toEqual([CONFIRM, AGAIN]);
    expect(await press(store, { atTerminal: cancelRun })).toContain(AGAIN);
    expect(await books()).toEqual({ orders: 0, charges: 1 });

    expect(await press(store)).toEqual([CONFIRM, AGAIN, expect.stringContaining('terminal'), THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 2 });
    add(store, 'tiski2', ...PLATES);
    expect(await press(store)).toEqual([CONFIRM, 'terminal 18.5', THANKS]);
  });

  it('is not forgotten over a free order, nor on a device that is full', async () => {
    const store = await withPlates();
    jest.spyOn(console, 'error').mockImplementation(() => {});
    fakeStorage.refuse();
    await spoil(ORDER, CLOSED);
    await press(store);
    store.dispatch(cart.clearCart());
    add(store, 'tiski2', 'kahvi');
    expect(await press(store)).toEqual([CONFIRM, THANKS]);
    add(store, 'tiski2', ...PLATES);
    expect(await press(store, { refuses: AGAIN })).toEqual([CONFIRM, AGAIN]);
    jest.restoreAllMocks();
  });
});

describe('a payment that no order has used', () => {
  const KEY = 'UNSETTLED_ORDERS';
  afterEach(() => jest.restoreAllMocks());

  /** Older versions kept all in one text. */
  function replaceRecord(inOne: (charge: unknown) => object) {
    const [key, charge] = Object.entries(fakeStorage.values()).find(([name]) => name.startsWith(KEY))!;
    const userId = key.split('/')[1];
    fakeStorage.reset({ [KEY]: JSON.stringify({ userId, ...inOne(JSON.parse(charge)) }) });
  }

  it('stays kept when the same cart then costs nothing', async () => {
    const store = await openMatch();
    add(store, 'tiski2', 'grillilautanen');
    await spoil(ORDER, { status: 500 });
    expect(await press(store)).toEqual([CONFIRM, 'terminal 4.5', FAILED]);
    store.dispatch(cart.getPromoCode('VIITONEN', MATCH));
    await until(store, state => cartOf.selectCartPrice(state).price === 0);
    expect(await press(store)).toEqual([CONFIRM, THANKS]);

    add(store, 'tiski2', ...PLATES);
    expect(await press(store, { refuses: AGAIN })).toEqual([CONFIRM, AGAIN]);
  });

  it.each<[string, (order: SubmitOrderPayload) => unknown, unknown[]]>([
    [
      "can't be opened at first",
      () => {
        jest.spyOn(console, 'error').mockImplementation();
        jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('The key is withheld'));
      },
      [TERMINAL, 'Keskeytit korttimaksun.'],
    ],
    [
      'is from an older version',
      () => replaceRecord(charge => ({ inDoubt: [], charges: [charge] })),
      [THANKS],
    ],
    [
      'is from the first version',
      payload => replaceRecord(charge => ({ orders: [{ payload, inDoubt: false, charge }] })),
      [THANKS],
    ],
  ])("is used after a reload, though the device's record %s", async (_, change, seen) => {
    await spoil(ORDER, CLOSED);
    await press(await withPlates());
    const store = await reload();
    await change((await sent())[0]!.body);
    expect(await press(store, { atTerminal: cancelRun })).toEqual([CONFIRM, ...seen]);
    if (pieces(store)) expect(await press(store)).toEqual([CONFIRM, THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
  });
});

describe('an order whose answer is lost', () => {
  const lose = async (lookUps = 0, lookUp: Fault = { status: 503 }) => {
    await spoil(ORDER, { drop: 'after' });
    if (lookUps) await spoil(LOOK_UP, { ...lookUp, times: lookUps });
  };

  it.each<[string, Fault]>([
    ['cut', { drop: 'after' }],
    ['too late', { delayMs: 2500 }],
  ])('is found without a press: %s', async (_, fault) => {
    const store = await withPlates();
    config.fetchTimeout = 1500;
    await spoil(ORDER, fault);
    loggedEvents.length = 0;
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, THANKS]);
    // One for each service, as for any order.
    const order_id = selectActiveOrders(store.getState()).find(isNew)?.id;
    const event = { name: 'submitting_purchase_order', params: { order_id } };
    expect(loggedEvents.filter(({ name }) => name === event.name)).toMatchObject([event, event]);
    expect([pieces(store), listed(store), await books()]).toEqual([0, 1, { orders: 1, charges: 1 }]);
    // The discount account has been spent.
    add(store, 'tiski2', ...PLATES);
    expect(cartOf.selectCartPrice(store.getState()).price).toBe(18.5);
  });

  it.each<[string, number, Fault, number]>([
    ['the look-up is cut', 1, { drop: 'before' }, 1],
    ['the look-up names no order', 1, { body: { message: 'ok' } }, 1],
    ['no look-up gets through', 9, { status: 503 }, 2],
  ])('ends at the next press: %s', async (_, times, lookUp, sendings) => {
    const store = await withPlates();
    await lose(times, lookUp);
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, UNCONFIRMED]);
    expect(await press(store)).toEqual([CONFIRM, THANKS]);
    expect([pieces(store), listed(store), await books()]).toEqual([0, 1, { orders: 1, charges: 1 }]);
    expect([(await sent()).length, await codesSent()]).toEqual([sendings, 1]);
  });

  it.each([
    [0, [THANKS]],
    [2, [UNCONFIRMED, UNCONFIRMED, THANKS]],
  ])('is not doubled when it is free, with %i look-ups lost', async (lookUps, ends) => {
    const store = await openMatch();
    add(store, 'tiski2', 'kahvi');
    await lose(lookUps);
    for (const end of ends) expect(await press(store)).toEqual([CONFIRM, end]);
    expect(await books()).toEqual({ orders: 1, charges: 0 });
  });

  it('is found although a second try of it is refused', async () => {
    const store = await withPlates();
    await lose(2);
    await spoil(ORDER, CLOSED);
    expect(await press(store)).toEqual([CONFIRM, TERMINAL, UNCONFIRMED]);
    expect(await press(store)).toEqual([CONFIRM, CLOSED.title]);
    expect(await press(store)).toEqual([CONFIRM, THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
  });

  it('is found by an app that was closed before the answer', async () => {
    const store = await withPlates();
    await spoil(ORDER, { held: true });
    const first = press(store);
    await eventually(async () => (await sent()).length > 0);
    expect(await recheckOrders(await reload())).toMatchObject({ type: THANKS });
    await app.world.control('POST', '/release');
    await first;
  });

  it('is found beside damaged records, which are then gone', async () => {
    const report = jest.spyOn(console, 'error').mockImplementation(() => {});
    const damaged = ['UNSETTLED_ORDERS', 'UNSETTLED_ORDERS/asiakas-vakio/1'];
    const store = await withPlates();
    await storage.multiSet(damaged.map(key => [key, '{"inDoubt":[']));
    await lose(1);
    await press(store);
    expect(await press(await reload())).toEqual([CONFIRM, THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
    expect(report).toHaveBeenCalledTimes(damaged.length);
    report.mockRestore();
  });

  it('is nothing to the next guest of the device', async () => {
    await lose(1);
    await press(await withPlates());
    await recheckOrders(await openMatch('phone', 'vanha@esimerkki.test'));
    expect(await app.world.control('GET', `/requests?path=${LOOK_UP}`)).toHaveLength(1);
  });

  it('is listed once after a reload, and empties the cart when that opens', async () => {
    const store = await withPlates();
    await lose(2);
    await press(store);

    // The order has spent the discount account, so its cart now has another price.
    const reloaded = await reload();
    expect([pieces(reloaded), listed(reloaded)]).toEqual([2, 1]);
    expect(await press(reloaded)).toEqual([CONFIRM, UNCONFIRMED]);
    const twoCarts = await Promise.all([recheckOrders(reloaded), recheckOrders(reloaded)]);
    expect(twoCarts.map(({ type }) => type).sort()).toEqual([THANKS, 'stopped']);
    expect([pieces(reloaded), listed(reloaded), await books()]).toEqual([0, 1, { orders: 1, charges: 1 }]);

    const again = await reload();
    expect([pieces(again), await recheckOrders(again)]).toEqual([0, { type: 'stopped' }]);
  });

  it.each<[string, (store: AppStore) => unknown, string]>([
    ['with another plate', store => add(store, 'tiski2', 'grillilautanen'), 'terminal 27.5'],
    [
      'at another event',
      async store => {
        await goTo(store, 'suvi-illan-konsertti');
        add(store, 'ruokakoju', 'makkara');
      },
      'terminal 4.78',
    ],
  ])('is no thanks for a later cart, which can then be ordered: %s', async (_, change, terminal) => {
    const store = await withPlates();
    await lose(1);
    await press(store);
    await change(store);
    const later = pieces(store);
    expect(await press(store)).toEqual([CONFIRM, EARLIER]);
    expect([pieces(store), listed(store), await books()]).toEqual([later, 1, { orders: 1, charges: 1 }]);

    expect(await press(store)).toEqual([CONFIRM, terminal, THANKS]);
    expect([pieces(store), listed(store), await books()]).toEqual([0, 2, { orders: 2, charges: 2 }]);
    await goTo(store, MATCH);
    expect(pieces(store)).toBe(0);
  });

  it.each<[string, (store: AppStore) => unknown, string]>([
    ['seat', store => sitAt(store, 'A', '12', 3), 'Toimitus: A / 12 / 7. Ajankohta: Heti.'],
    ['time', store => store.dispatch(cart.setDeliveryTime('eratauko-1')), 'Ajankohta: Heti.'],
  ])('is no thanks for the same cart at another %s, and says where it goes', async (_, change, told) => {
    const store = await openMatch();
    await sitAt(store, 'A', '12', 7);
    add(store, 'katsomotarjoilu', ...PLATES);
    await lose(2);
    await press(store);
    await change(store);
    expect(await press(store)).toEqual([CONFIRM_SEAT, UNCONFIRMED]);
    expect(await press(store)).toEqual([CONFIRM_SEAT, EARLIER]);
    expect(words).toContain(told);
    expect([pieces(store), listed(store), await books()]).toEqual([2, 1, { orders: 1, charges: 1 }]);

    expect(await press(store)).toEqual([CONFIRM_SEAT, expect.stringContaining('terminal'), THANKS]);
    expect([pieces(store), await books()]).toEqual([0, { orders: 2, charges: 2 }]);
  });

  it.each([
    [1, [THANKS]],
    [2, [UNCONFIRMED, THANKS]],
  ])('is not paid again when its time is over, with %i look-ups lost', async (lookUps, ends) => {
    const store = await withPlates();
    await lose(lookUps);
    await press(store);
    const { deliveryTimeOptions } = await app.world.control('GET', `/events/${MATCH}`);
    await app.world.control('PATCH', `/events/${MATCH}`, {
      deliveryTimeOptions: deliveryTimeOptions.slice(1),
    });

    const reloaded = await reload();
    for (const end of ends) expect(await press(reloaded)).toEqual([CONFIRM, end]);
    expect([pieces(reloaded), await books()]).toEqual([0, { orders: 1, charges: 1 }]);
  });

  it.each<[string, Fault, string, number]>([
    ['took them', { drop: 'after' }, THANKS, 0],
    ['came too late', { drop: 'before' }, 'Tuote ei ole enää myynnissä', 2],
  ])(
    'keeps its cart whole without the last pieces, until it is known that it %s',
    async (_, lost, end, left) => {
      const store = await openMatch();
      add(store, 'tiski2', 'kahvi', ...PLATES);
      await copyNow(store);
      await spoil(ORDER, lost);
      await spoil(LOOK_UP, { status: 503 });
      expect((await press(store)).at(-1)).toBe(UNCONFIRMED);
      await app.world.control('PATCH', '/products/kahvi', { stockCount: 0 });
      await reloadProducts(store, true);
      expect([pieces(store), fakeAlert.shown]).toEqual([3, null]);

      const reloaded = await reload();
      await reloadProducts(reloaded, true);
      expect([pieces(reloaded), fakeAlert.shown]).toEqual([3, null]);
      expect((await press(reloaded)).at(-1)).toBe(end);
      expect([pieces(reloaded), await books()]).toEqual([left, { orders: left ? 0 : 1, charges: 1 }]);
    },
  );

  it('is thanked for when the cart has been emptied since', async () => {
    const store = await withPlates();
    await lose(1);
    await press(store);
    store.dispatch(cart.clearCart());
    expect(await recheckOrders(store)).toMatchObject({ type: THANKS });
  });
});

describe('in two tabs of a browser', () => {
  /** Both have looked for lost orders before the first loses one. */
  async function openTabs() {
    const tabs = [await withPlates(), await openMatch()] as const;
    for (const tab of tabs) await recheckOrders(tab);
    return tabs;
  }
  async function buyElsewhere(store: AppStore) {
    await goTo(store, 'suvi-illan-konsertti');
    add(store, 'ruokakoju', 'makkara');
    return press(store);
  }

  it('a lost order outlives what the other one buys, and is not paid for again', async () => {
    const [first, second] = await openTabs();
    await spoil(ORDER, { drop: 'after' });
    await spoil(LOOK_UP, { status: 503, times: 3 });
    expect(await press(first)).toEqual([CONFIRM, TERMINAL, UNCONFIRMED]);
    // Its discount account has been spent by the lost order: the second press pays the new sum.
    await buyElsewhere(second);
    expect((await press(second)).at(-1)).toBe(THANKS);

    expect(await press(await reload())).toEqual([CONFIRM, THANKS]);
    expect(await books()).toEqual({ orders: 2, charges: 2 });
  });

  it('a payment without an order pays for it in the other one too, and only once', async () => {
    const [first, second] = await openTabs();
    await spoil(ORDER, CLOSED);
    await press(first);
    expect(await press(second)).toEqual([CONFIRM, THANKS]);
    add(first, 'tiski2', ...PLATES);
    // The order has spent the discount account.
    expect(await press(first)).toEqual([CONFIRM, 'Ostoskori päivitetty']);
    expect(await press(first)).toEqual([CONFIRM, 'terminal 18.5', THANKS]);
    expect(await books()).toEqual({ orders: 2, charges: 2 });
  });

  it('a discount of one outlives what the other one puts into its cart', async () => {
    const [home, second] = [await openApp(), await openMatch()];
    home.dispatch(sendCode('ETU'));
    await until(home, cartOf.selectDiscountWaits);
    add(second, 'tiski2', 'kahvi');
    await press(second);
    const store = await reload();
    add(store, 'tiski2', ...PLATES);
    expect(cartOf.selectPromoCode(store.getState())).toBe('ETU');
  });

  it('a lost order that one has found is not brought back by the other', async () => {
    const [first, second] = await openTabs();
    await spoil(ORDER, { drop: 'after' });
    await spoil(LOOK_UP, { status: 503, times: 2 });
    await press(first);
    await recheckOrders(second);
    expect(await recheckOrders(first)).toMatchObject({ type: THANKS });
    await buyElsewhere(second);
    expect((await press(second)).at(-1)).toBe(THANKS);
    expect(await recheckOrders(await reload())).toEqual({ type: 'stopped' });
    expect(await books()).toEqual({ orders: 2, charges: 2 });
  });
});

describe('an order without an answer, whose cart comes to another device', () => {
  async function openTablet() {
    const phone = await withPlates();
    await spoil(ORDER, { drop: 'after' });
    await spoil(LOOK_UP, { status: 503 });
    expect(await press(phone)).toEqual([CONFIRM, TERMINAL, UNCONFIRMED]);
    fakeStorage.reset();
    const tablet = await openMatch('tablet');
    expect(pieces(tablet)).toBe(2);
    return tablet;
  }

  it('is made again only when the guest says so', async () => {
    const tablet = await openTablet();
    expect(await press(tablet, { refuses: ORDERED })).toEqual([CONFIRM, ORDERED]);
    expect([pieces(tablet), await books()]).toEqual([2, { orders: 1, charges: 1 }]);
    expect(await press(tablet)).toEqual([CONFIRM, ORDERED, 'terminal 18.5', THANKS]);
  });

  it('asks nothing about the same cart when it has been filled anew, several times', async () => {
    const tablet = await openTablet();
    tablet.dispatch(cart.clearCart());
    for (const _ of ['second', 'third']) {
      add(tablet, 'tiski2', ...PLATES);
      expect(await press(tablet)).toEqual([CONFIRM, 'terminal 18.5', THANKS]);
    }
  });

  it.each<[string, (order: OrderRecord | undefined) => Fault]>([
    ['was made an hour ago', order => ({ body: [{ ...order, creationTime: Date.now() - 3_600_000 }] })],
    ['cannot be asked for', () => ({ status: 503 })],
  ])('asks nothing when it %s', async (_, answer) => {
    const tablet = await openTablet();
    await spoil('/activeorders', answer(selectActiveOrders(tablet.getState()).find(isNew)));
    expect(await press(tablet)).toEqual([CONFIRM, 'terminal 18.5', THANKS]);
  });
});

it('takes the code along that an order without an answer has used', async () => {
  const store = await withPlates();
  store.dispatch(sendCode('ETU'));
  await until(store, state => cartOf.selectCartPrice(state).price === 10.5);
  await spoil(ORDER, { drop: 'after' });
  await spoil(LOOK_UP, { status: 503 });
  await press(store);
  add(store, 'tiski2', 'grillilautanen');
  expect(await press(store)).toEqual([CONFIRM, EARLIER]);
  expect(await press(store)).toEqual([CONFIRM, 'terminal 27.5', THANKS]);
});

it('leaves a code alone that was entered after the order without an answer', async () => {
  const store = await withPlates();
  await spoil(ORDER, { drop: 'after' });
  await spoil(LOOK_UP, { status: 503 });
  await press(store);
  await store.dispatch(cart.getPromoCode('VIITONEN', MATCH));
  expect(await press(store)).toEqual([CONFIRM, THANKS]);
  expect(cartOf.selectPromoCode(store.getState())).toBe('VIITONEN');
});

it('keeps a discount from the menu over a restart, for the first cart and no other', async () => {
  const home = await openApp();
  home.dispatch(sendCode('ETU'));
  await until(home, cartOf.selectDiscountWaits);
  shownToasts.length = 0;
  const store = await reload();
  add(store, 'tiski2', ...PLATES);
  expect(await press(store)).toEqual([CONFIRM, 'terminal 10.5', THANKS]);
  expect(cartOf.selectPromoCode((await reload()).getState())).toBeNull();
});

it('charges no sum that an order without an answer may have changed', async () => {
  const store = await withPlates();
  await spoil(ORDER, { drop: 'after' });
  await spoil(LOOK_UP, { status: 503, times: 9 });
  await press(store);
  add(store, 'tiski2', 'grillilautanen');
  // The lost order has spent the discount account.
  expect(cartOf.selectCartPrice(store.getState()).price).toBe(22.5);
  expect(await press(store)).toEqual([CONFIRM, UNCONFIRMED]);
  expect(await press(store)).toEqual([CONFIRM, AGAIN, 'terminal 27.5', THANKS]);
  expect(await books()).toEqual({ orders: 2, charges: 2 });
});

describe('the cart under a purchase', () => {
  it('is bought once, however often the button is pressed', async () => {
    const store = await withPlates();
    const first = press(store, { atTerminal: run => purchaseCart(store).then(() => pay(run)) });
    expect(await purchaseCart(store)).toEqual({ type: 'stopped' });
    expect(await first).toEqual([CONFIRM, TERMINAL, THANKS]);
    expect([await books(), pieces(await reload())]).toEqual([{ orders: 1, charges: 1 }, 0]);
  });

  it.each([
    ['is ordered as it was confirmed', pay, 0],
    ['takes the copy over when nothing was paid', cancelRun, 3],
  ])("holds another device's copy back, and %s", async (_, finish, left) => {
    const phone = await withPlates();
    const tablet = await openMatch('tablet');
    await press(phone, {
      async atTerminal(run) {
        add(tablet, 'tiski2', 'kahvi');
        await copyNow(tablet);
        expect(pieces(phone)).toBe(2);
        await finish(run);
      },
    });
    expect([pieces(phone), pieces(tablet)]).toEqual([left, left]);
    expect((await sent()).map(({ body }) => body.items.length)).toEqual(left ? [] : [1]);
  });

  it('goes to the seat, with the card and at the time that were shown at the press', async () => {
    const store = await openMatch();
    await sitAt(store, 'A', '12', 7);
    add(store, 'katsomotarjoilu', ...PLATES);
    store.dispatch(cart.setDeliveryTime('eratauko-2'));
    const shown = cartOf.selectDeliveryTime(store.getState()).shown!.id;
    await press(store, {
      async atTerminal(run) {
        store.dispatch(selectPaymentMethod(cartOf.selectCreditCards(store.getState())[1]!));
        await sitAt(store, 'A', '12', 3);
        await pay(run);
      },
    });
    expect(shown).not.toBe('eratauko-2');
    expect(await sent()).toMatchObject([
      {
        headers: { 'tavlero-user-seat': 'A:12:7' },
        body: { deliveryTimeId: shown, paymentMethod: { id: 'kortti-visa' } },
      },
    ]);
  });

  it("is emptied at its own event, and leaves the next one's cart alone", async () => {
    const store = await withPlates();
    await press(store, {
      async atTerminal(run) {
        await goTo(store, 'suvi-illan-konsertti');
        add(store, 'ruokakoju', 'kahvi');
        await pay(run);
      },
    });
    expect([getSelectedEntityId(store.getState()), pieces(store)]).toEqual(['suvi-illan-konsertti', 1]);
    await goTo(store, MATCH);
    expect([pieces(store), await books()]).toEqual([0, { orders: 1, charges: 1 }]);
  });
});

it('pays nothing for a cart that cannot be ordered', async () => {
  const store = await openMatch();
  const pressWith = (shopId: string, ...products: string[]) => {
    store.dispatch(cart.clearCart());
    add(store, shopId, ...products);
    return press(store);
  };
  expect(await pressWith('tiski1', 'kahvi')).toEqual(['Minimitilaus']);
  expect(await pressWith('katsomotarjoilu', ...PLATES)).toEqual(['needsSeat']);

  await app.world.control('PATCH', '/shops/katsomotarjoilu', { deliveryType: 'DRONE' });
  await reloadProducts(store);
  expect(await press(store)).toEqual([FAILED]);
  store.dispatch(selectPaymentMethod({ id: 'kortti-visa', methodCode: 'nets-visa' }));
  expect(await press(store)).toEqual(['Lisää maksutapa']);
  expect(await books()).toEqual({ orders: 0, charges: 0 });
});

describe('prices that change', () => {
  const raise = () => app.world.control('PATCH', '/products/grillilautanen', { price: 11 });
  const price = (store: AppStore) => cartOf.selectCartPrice(store.getState()).price;

  it('are those of the cart at once, also of one that another device has filled', async () => {
    const store = await withPlates();
    await raise();
    const reloaded = await reload();
    expect(price(reloaded)).toBe(15.3);
    await reloadProducts(store, true);
    expect(price(store)).toBe(15.3);
    expect(await press(store)).toEqual([CONFIRM, 'terminal 15.3', THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
  });

  const change = (path: string, values: object) => () => app.world.control('PATCH', path, values);
  const SOLD_OUT = 'Ei enää saatavilla: Kahvi.';
  /** A change at the server, what the guest reads about it, and the sum after it. */
  type Change = [change: () => unknown, told: string, sum: number];
  /** All that a price is made of, and what else the server demands of an order. */
  const changes: Record<keyof PriceInput, Change> & Record<string, Change> = {
    cartTotal: [raise, 'Muuttunut: Grillilautanen.', 12.82],
    products: [
      change('/products/grillilautanen', { allowMembershipDiscounts: false }),
      'Muuttunut: Grillilautanen.',
      13.02,
    ],
    deliveryType: [change('/shops/tiski2', { deliveryType: 'VIRTUAL' }), 'Muuttunut: Toimitus.', 11.02],
    fees: [change(`/events/${MATCH}`, { pickupFee: 1.5 }), 'Muuttunut: Noudon lisämaksu.', 12.02],
    membershipPercent: [
      change('/memberships/jasenyys-vakio', { discountPercent: 0 }),
      'Muuttunut: Jäsenalennus.',
      13.3,
    ],
    discountAccount: [
      change('/users/asiakas-vakio', { discountAccount: [] }),
      'Muuttunut: Alennustililtä.',
      16.02,
    ],
    promoCodeDiscount: [
      change('/promocodes/VIITONEN', { refused: true }),
      'Alennuskoodi ei ole enää voimassa.',
      16.02,
    ],
    'a product is sold out': [change('/products/kahvi', { stockCount: 0 }), SOLD_OUT, 8.5],
    'a product is withdrawn': [change('/products/kahvi', { published: false }), SOLD_OUT, 8.5],
    'the shop sells other products': [
      change('/shops/tiski2', { products: ['grillilautanen'] }),
      SOLD_OUT,
      8.5,
    ],
    'the pickup point': [change('/shops/tiski2', { pickupPoint: 'Tiski 3' }), 'Muuttunut: Nouto.', 11.02],
    'the times of delivery': [
      change(`/events/${MATCH}`, { deliveryTimeOptions: [] }),
      'Muuttunut: Ajankohta.',
      11.02,
    ],
  };

  /** A coffee and two plates with a code, for 11.02 €. */
  async function withCode() {
    const store = await openMatch();
    add(store, 'tiski2', 'kahvi', ...PLATES);
    store.dispatch(cart.getPromoCode('VIITONEN', MATCH));
    await until(store, state => cartOf.selectCartPrice(state).price === 11.02);
    return store;
  }

  it.each(Object.entries(changes))('are shown before they are paid: %s', async (_, [happens, told, sum]) => {
    const store = await withCode();
    await happens();
    expect(await press(store)).toEqual([CONFIRM, 'Ostoskori päivitetty']);
    expect([words, price(store), await books()]).toEqual([
      `${told} Tarkista summa ja tilaa sitten uudelleen.`,
      sum,
      { orders: 0, charges: 0 },
    ]);
    expect((await press(store)).slice(1)).toEqual([`terminal ${sum}`, THANKS]);
    expect(await books()).toEqual({ orders: 1, charges: 1 });
  });

  it.each<[string, Fault]>([
    ['403', { status: 403 }],
    ['429', { status: 429 }],
    ['HTML', { raw: '<html>' }],
    ['an empty body', { raw: '' }],
  ])('leave a code alone whose question failed: %s', async (_, fault) => {
    const store = await withCode();
    await spoil('/promocode', fault);
    expect(await press(store)).toEqual([CONFIRM, 'terminal 11.02', THANKS]);
  });

  it.each([400, 404])('are told where a platform answers %i for a code that has ended', async status => {
    const store = await withCode();
    await change('/promocodes/VIITONEN', { refused: true })();
    await spoil('/promocode', { status });
    expect(await press(store)).toEqual([CONFIRM, 'Ostoskori päivitetty']);
    expect([price(store), await books()]).toEqual([16.02, { orders: 0, charges: 0 }]);
  });

  it('cost nothing while the cart is smaller than its shop now demands', async () => {
    const store = await withCode();
    await change('/shops/tiski2', { minimumOrderSum: 30 })();
    expect([await press(store), await press(store)]).toEqual([[CONFIRM, 'Minimitilaus'], ['Minimitilaus']]);
    expect(await books()).toEqual({ orders: 0, charges: 0 });
  });

  it('wait for the end of a purchase, and are known after its refusal', async () => {
    const store = await withPlates();
    await spoil(ORDER, CLOSED);
    await press(store, {
      async atTerminal(run) {
        await raise();
        await change('/users/asiakas-vakio', { discountAccount: [] })();
        await reloadProducts(store, true);
        expect(price(store)).toBe(13.5);
        await pay(run);
      },
    });
    expect(await press(store)).toEqual([CONFIRM, AGAIN, 'terminal 20.3', THANKS]);
  });

  it.each<[string, string, Fault]>([
    ['/profile', 'refused', { status: 503 }],
    ['/events/{id}', 'refused twice', { status: 503, times: 2 }],
    ['/events/{id}', 'late', { held: true }],
  ])('are not paid as they were before a push: the next answer of %s is %s', async (path, _, next) => {
    const store = await withCode();
    const wait = setTimeout;
    jest.spyOn(globalThis, 'setTimeout').mockImplementation((end, ms) => wait(end, ms === 5000 ? 1000 : ms));
    await change(`/events/${MATCH}`, { pickupFee: 1.5 })();
    await spoil(path, { held: true });
    const pressed = press(store);
    await eventually(async () => {
      const asked: LoggedRequest[] = await app.world.control('GET', `/requests?path=${path}`);
      return asked.some(({ fault }) => fault);
    });
    await change('/users/asiakas-vakio', { discountAccount: [] })();
    noteChange();
    store.dispatch(setDiscountAccount([]));
    await spoil(path, next);
    await app.world.control('POST', '/release');
    expect(await pressed).toEqual([CONFIRM, 'Ostoskori päivitetty']);
    expect(await press(store)).toEqual([CONFIRM, 'terminal 17.02', THANKS]);
    await app.world.control('POST', '/release');
    jest.restoreAllMocks();
  });

  it.each(['/profile', '/promocode', '/events/{id}', '/events/{id}/productdata'])(
    'keep nobody waiting without end: %s',
    async path => {
      const store = await withCode();
      const wait = setTimeout;
      jest.spyOn(globalThis, 'setTimeout').mockImplementation((end, ms) => wait(end, ms === 5000 ? 50 : ms));
      await spoil(path, { held: true });
      expect(await press(store)).toEqual([CONFIRM, 'terminal 11.02', THANKS]);
      await app.world.control('POST', '/release');
      jest.restoreAllMocks();
    },
  );
});

it('pays for nothing that is not brought to the seat, however late the products for it are', async () => {
  const PRODUCTS = '/events/{id}/productdata';
  const store = await openMatch();
  await sitAt(store, 'A', '12', 7);
  add(store, 'katsomotarjoilu', ...PLATES, 'popcorn');
  await spoil(PRODUCTS, { status: 500, times: 2 });
  await sitAt(store, 'D', '1', 1);
  expect(await press(store)).toEqual([CONFIRM_SEAT, 'Lataus epäonnistui']);
  expect(pieces(store)).toBe(3);
  expect(await press(store)).toEqual([CONFIRM_SEAT, 'Ostoskori päivitetty']);
  expect([pieces(store), await books()]).toEqual([1, { orders: 0, charges: 0 }]);
});

it('takes everything out of the cart at a seat to which nobody delivers', async () => {
  const store = await openMatch();
  await sitAt(store, 'A', '12', 7);
  add(store, 'katsomotarjoilu', ...PLATES);
  const body = { products: selectProducts(store.getState()), features: [] };
  await spoil('/events/{id}/productdata', { body });
  await sitAt(store, 'D', '1', 1);
  await eventually(() => fakeAlert.shown);
  expect([pieces(store), fakeAlert.shown?.title]).toEqual([0, 'Ostoskori päivitetty']);
  fakeAlert.goBack();
});

it.each<[string, (shop?: ShopRecord) => object]>([
  ['products', shop => ({ products: null, features: [{ featureId: 'food', categories: [shop] }] })],
  ['features', () => ({ features: null })],
  ['shops of a feature', () => ({ features: [{ featureId: 'food', categories: null }] })],
  [
    'products of its shop',
    shop => ({ features: [{ featureId: 'food', categories: [{ ...shop, products: null }] }] }),
  ],
])('keeps the cart when an answer does not say the %s', async (_, lists) => {
  const store = await withPlates();
  const body = { products: selectProducts(store.getState()), ...lists(shopOf(store, 'tiski2')) };
  await spoil('/events/{id}/productdata', { body });
  await reloadProducts(store, true);
  // The cart follows once the device has said what it keeps.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect([pieces(store), fakeAlert.shown]).toEqual([2, null]);
});

it('keeps the menu when a push says that its products have changed', async () => {
  const store = await openMatch();
  add(store, 'tiski2', 'kahvi', ...PLATES);
  await app.world.control('PATCH', '/products/kahvi', { stockCount: 0 });
  createPnProcessor(store)({ data: { tavlero: { type: 'updateproducts', pnId: 'x' } } } as QueuedPush);
  expect(shopOf(store, 'tiski2')).toBeDefined();
  await eventually(() => fakeAlert.shown);
  expect([pieces(store), !!shopOf(store, 'tiski2')]).toEqual([2, true]);
  fakeAlert.goBack();
});

it("keeps what a restaurant's list sells, published or not", async () => {
  const store = await openMatch();
  const { products = [] } = shopOf(store, 'lehteribaari')!;
  const productId = selectProducts(store.getState()).find(
    ({ id, price }) => products!.includes(id) && price,
  )!.id;
  add(store, 'lehteribaari', productId);
  await app.world.control('PATCH', `/products/${productId}`, { published: false });
  await reloadProducts(store, true);
  expect([pieces(store), fakeAlert.shown]).toEqual([1, null]);
  expect((await press(store)).at(-1)).toBe(THANKS);
});

it('goes on to be picked up at a shop that also delivers', async () => {
  const store = await withPlates();
  const counter = shopOf(store, 'tiski2');
  const categories = [{ ...counter, deliveryType: 'SEAT' }, counter];
  const body = { products: selectProducts(store.getState()), features: [{ featureId: 'food', categories }] };
  await spoil('/events/{id}/productdata', { body });
  await reloadProducts(store);
  expect(cartOf.selectCartRestrictions(store.getState()).deliveryCategory).toBe('PICKUP');
});

it('keeps what the shop still brings to another seat', async () => {
  const store = await openMatch();
  await sitAt(store, 'A', '12', 7);
  add(store, 'katsomotarjoilu', ...PLATES, 'popcorn');
  await sitAt(store, 'A', '12', 3);
  expect([pieces(store), fakeAlert.shown]).toEqual([3, null]);

  await sitAt(store, 'D', '1', 1);
  await eventually(() => fakeAlert.shown);
  expect([pieces(store), fakeAlert.shown?.title]).toEqual([1, 'Ostoskori päivitetty']);
  fakeAlert.goBack();
  expect(fakeAlert.shown).toBeNull();
});

describe.each([
  [
    '/initialdata',
    'acceptedDeliveryTypes activeOrders contacts deliveryTimeOptions discountAccount events exceptions features ' +
      'filters groupedEvents highlights images items levelNames levelValues options optionValues paymentMethods ' +
      'periods pictures productFilteringTagsArray selectedOptions starredVenues statuses tickets',
  ],
  [
    '/productdata',
    'categories disabledPaymentMethods exceptions features items optionsList optionValues periods products',
  ],
])('the lists of %s', (path, list) => {
  const names = list.split(' ');
  let answer: typeof fetch;
  beforeAll(() => (answer = global.fetch));
  afterEach(() => (global.fetch = answer));

  /** Has the answers' lists looked through by their names, and changed. */
  const changeLists = (change: (name: string, list: unknown[]) => unknown) => {
    global.fetch = async (url, options) => {
      const response = await answer(url, options);
      const json = async () =>
        JSON.parse(await response.text(), (name, value) =>
          Array.isArray(value) ? change(name, value) : value,
        );
      return String(url).includes(path) ? ({ ...response, json } as Response) : response;
    };
  };

  it('are all tried out here', async () => {
    const seen = new Set<string>();
    changeLists((name, list) => {
      seen.add(name);
      return list;
    });
    await openMatch();
    expect(names).toEqual(expect.arrayContaining([...seen]));
  });

  it.each(names.flatMap(name => [undefined, null].map(instead => [name, instead] as const)))(
    'keep nobody from an order: %s is %s',
    async (missing, instead) => {
      await app.world.control('PATCH', '/shops/tiski2', { disabledPaymentMethods: [] });
      // Nobody knows of a balance without its list.
      await app.world.control('PATCH', '/users/asiakas-vakio', { discountAccount: [] });
      const match = await app.world.control('GET', `/events/${MATCH}`);
      changeLists((name, list) => (name === missing ? instead : list));
      const store = await openMatch('phone', 'vakio@esimerkki.test', match);
      // What the shop can't do without comes with the next answer.
      if (!selectProducts(store.getState()).length || !shopOf(store, 'tiski2')) {
        global.fetch = answer;
        await reloadProducts(store);
      }
      add(store, 'tiski2', ...PLATES);
      store.dispatch(cart.setPickupPointsList(selectFeatureToProducts(store.getState())));
      expect((await press(store)).at(-1)).toBe(THANKS);
      expect(await books()).toEqual({ orders: 1, charges: 1 });
    },
  );
});
