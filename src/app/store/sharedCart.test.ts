import type { ShopRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { manageTokens, setAppState } from '@/core/session/appActions';
import type { AppStore } from '@/core/state/hooks';
import { getUserId } from '@/features/account/state/profileSelectors';
import { addToCart } from '@/features/cart/state/cartActions';
import { selectCartLines } from '@/features/cart/state/cartSelectors';
import { selectFeatureToProducts, selectProducts } from '@/features/dataSource/state/featureSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { setSelectedItem, submitSeat } from '@/features/seats/state/seatActions';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import { startTestDatabase } from '@/platform/realServices/database/testDatabaseServer';
import { loadStartData, startTestApp, until } from '../testApp';

const mockOptions = { databaseURL: '' };
jest.mock('@react-native-firebase/app', () => ({ getApp: () => ({ options: mockOptions }) }));
jest.mock('@/platform/realServices/linkedServices', () => ({
  linkedServices: {
    database: () =>
      require('@/platform/realServices/database/firebaseDatabase').createFirebaseDatabase(
        require('@/platform/realServices/firebaseApp').firebaseApp(),
      ),
  },
}));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const MATCH = 'revontulet-korpit';
const SEAT = ['A', '12', 3];

let app: Awaited<ReturnType<typeof startTestApp>>;
let database: Awaited<ReturnType<typeof startTestDatabase>>;
const switchOff: (() => unknown)[] = [];

beforeEach(async () => {
  [app, database] = await Promise.all([startTestApp(), startTestDatabase()]);
  mockOptions.databaseURL = database.databaseURL;
});
afterEach(async () => {
  for (const end of switchOff.splice(0)) await end();
  await Promise.all([app.close(), database.close()]);
});

/** One of the regular customer's devices. It has modules of its own, and so its own connection to the database. */
async function switchOn(device: string) {
  await app.world.control('POST', '/login', { email: 'vakio@esimerkki.test', client: device });
  const { fetch } = global;
  jest.resetModules();
  require('../start/startupOverrides').startupOverrides({ SERVER_URL: config.apiUrl });
  const store: AppStore = require('./createAppStore').createAppStore();
  const { deleteApp, getApp } = require('firebase/app');
  const { fillStore } = require('../start/fillStore');
  const { fakeAppState } = require('@/platform/appState/appState.fake');
  switchOff.push(require('@/features/cart/cartCopy/keepCartCopy').keepCartCopy(store), () =>
    deleteApp(getApp()),
  );
  switchOff.push(() => store.dispatch(setAppState('background', 'active')));
  // Expo has put its own in place again.
  global.fetch = fetch;
  store.dispatch(manageTokens(device, null));
  await fillStore(store.dispatch, await loadStartData(store));
  return Object.assign(store, { bringToFront: () => fakeAppState.set('active') });
}

function openMatch(store: AppStore) {
  const match = selectEvents(store.getState()).find(({ id }) => id === MATCH)!;
  store.dispatch(openDataSource(match, 'EVENT'));
  return until(store, state => selectProducts(state).length && state.seatReducer.get('values').size);
}

function addSausage({ dispatch, getState }: AppStore) {
  const shops: ShopRecord[] = Object.values(selectFeatureToProducts(getState())).flat();
  const sausage = selectProducts(getState()).find(({ id }) => id === 'makkara')!;
  const shop = shops.find(({ id }) => id === 'katsomotarjoilu')!;
  dispatch(addToCart({ ...sausage, imageUrl: undefined, selectedOption: ['Sinappi'] }, shop));
}

const lines = (store: AppStore) => selectCartLines(store.getState()).length;
const untilLines = (store: AppStore, count: number) => until(store, () => lines(store) === count);
const untilVersion = (store: AppStore, before = store.getState().cartReducer.get('syncVersion')) =>
  until(store, ({ cartReducer }) => cartReducer.get('syncVersion') !== before);

it('shares a cart and its seat between devices, also when the database was away in between', async () => {
  const phone = await switchOn('phone');
  await openMatch(phone);
  SEAT.forEach((label, level) => phone.dispatch(setSelectedItem(level, label)));
  phone.dispatch(submitSeat());
  addSausage(phone);

  const tablet = await switchOn('tablet');
  await openMatch(tablet);
  await untilLines(tablet, 1);
  expect(selectSubmittedRoute(tablet.getState())).toEqual(SEAT);

  database.goAway();
  for (const _ of ['second', 'third']) {
    addSausage(tablet);
    await untilVersion(tablet);
  }
  expect([lines(phone), lines(tablet)]).toEqual([1, 3]);
  database.comeBack();
  [phone, tablet].forEach(device => device.bringToFront());
  await untilLines(phone, 3);

  // A device that has never reached the database sells all the same, and its cart is then the newest.
  database.goAway();
  const spare = await switchOn('spare');
  const opened = Date.now();
  await openMatch(spare);
  expect(Date.now() - opened).toBeGreaterThanOrEqual(2990);
  addSausage(spare);
  await untilVersion(spare);
  database.comeBack();
  [phone, spare].forEach(device => device.bringToFront());
  await untilLines(phone, 1);
  expect([lines(spare), selectSubmittedRoute(spare.getState())]).toEqual([1, SEAT]);
  expect(database.valueAt(`user/${getUserId(phone.getState())}/cart/${MATCH}`)).toMatchObject({
    totalItemsCount: 1,
    seatsSubmittedRoute: { ...SEAT },
  });
}, 120_000);

it('keeps what one device adds while another waits for the answer to its last version', async () => {
  const [phone, tablet] = [await switchOn('phone'), await switchOn('tablet')];
  await Promise.all([openMatch(phone), openMatch(tablet)]);
  const isCut = database.cutNextWrite('before its answer');
  addSausage(phone);
  await isCut;
  await untilLines(tablet, 1);
  addSausage(tablet);
  addSausage(tablet);
  await untilVersion(tablet);

  database.comeBack();
  phone.bringToFront();
  await untilLines(phone, 3);
  expect(lines(tablet)).toBe(3);
}, 120_000);
