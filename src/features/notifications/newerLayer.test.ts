import { settle, startOfflineApp } from '@/app/testOfflineApp';
import { init, setAppState } from '@/core/session/appActions';
import { getFcmToken } from '@/core/session/selectors';
import { fakePush } from '@/platform/pushService/pushService.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { PushNotificationService } from './service/PushNotificationService';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/appState/appState', () => ({
  appState: { get: () => 'active', onChange: () => () => {} },
}));
jest.mock('@/platform/pushService/pushService', () => require('@/platform/pushService/pushService.fake'));

const RECEIPT = 'PUT /pushnotifications/n1/received';
const status = (code: string, orderId = '7') => ({ type: 'orderstatus', orderStatus: { orderId, code } });
const send = (payload: object, silentInForeground = 'false') =>
  fakePush.send({
    data: {
      tavlero: JSON.stringify({ pnId: 'n1', ...payload }),
      silentInForeground,
      silentInBackground: 'false',
    },
  });

async function start() {
  const app = startOfflineApp();
  await app.signIn();
  app.store.dispatch(init({ noDataLoading: true }));
  await settle();
  return app;
}

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  fakePush.reset();
  fakeStorage.reset();
});
afterEach(() => jest.clearAllTimers());

it('keeps the token fresh, asks an undecided guest, and listens once however often it starts', async () => {
  fakePush.permission = 'undecided';
  const { store, takeLines } = await start();
  expect([getFcmToken(store.getState()), fakePush.asked]).toEqual([fakePush.token, 1]);
  store.dispatch(init({ noDataLoading: true }));
  await settle();
  fakePush.refreshToken('new');
  send({ type: 'neworders' });
  await settle();
  expect([getFcmToken(store.getState()), takeLines()]).toEqual(['new', [RECEIPT]]);
});

it.each([
  [status('ready'), 'false', ['GET /orders/7', RECEIPT], 1],
  [status('ready'), 'true', ['GET /orders/7', RECEIPT], 0],
  [status('ready'), '{', [], 0],
  [{ type: 'orderstatus' }, 'false', [RECEIPT], 0],
  [
    { type: 'marketingmessage', marketingMessage: { id: 'a/b' } },
    'false',
    ['GET /campaigns/messages/a%2Fb', RECEIPT],
    1,
  ],
  [{ type: 'profileupdated' }, 'false', ['GET /profile', RECEIPT], 0],
  [{ type: 'updatecoupons' }, 'false', ['GET /coupons', RECEIPT], 0],
  [{ type: 'updateticketedcoupons' }, 'false', ['GET /coupons/ticketed', RECEIPT], 0],
])('%j, silent %s, asks for %j and shows %i', async (payload, silent, lines, shown) => {
  const { takeLines } = await start();
  send(payload, silent);
  await settle();
  expect([takeLines().sort(), fakePush.shown.size]).toEqual([lines, shown]);
});

it('shows each status of an order in the place of its first, whatever else comes in that moment', async () => {
  await start();
  send(status('ready'));
  send({ type: 'updatecoupons' });
  await settle();
  expect([...fakePush.shown.values()]).toMatchObject([{ id: 'n1', autoCancel: false, channelId: 'default' }]);
  send({ ...status('refunded'), pnId: 'n2' });
  await settle();
  expect([...fakePush.shown.values()]).toMatchObject([{ id: 'n1', autoCancel: true }]);
});

it.each(['front behind front', 'behind front behind'])(
  'keeps one notification for an order, whichever layer shows it: %s',
  async places => {
    await start();
    new PushNotificationService();
    for (const [index, place] of places.split(' ').entries()) {
      const pnId = `n${index + 1}`;
      const tavlero = { ...status(['preparing', 'completed', 'refunded'][index]!), pnId };
      if (place === 'front') send(tavlero);
      else void fakePush.notify({ id: pnId, data: { tavlero } });
      await settle();
      expect([...fakePush.shown.keys()]).toEqual(['n1']);
    }
  },
);

it('polls while the app is in front, for the span since its last answer', async () => {
  const { store, replies, takeLines } = await start();
  const after = async (ms: number) => (await jest.advanceTimersByTimeAsync(ms), takeLines());
  const since = (time: number) => `GET /pushnotifications?fromTimestamp=${time}`;

  expect(await after(29_999)).toEqual([]);
  expect(await after(1)).toEqual([since(0)]);
  const payloads = [status('preparing'), status('ready'), { type: 'updatecoupons' }, status('ready', '8')];
  replies['GET /pushnotifications'] = [null, ...payloads.map(tavlero => ({ data: { tavlero } }))];
  expect(await after(30_000)).toEqual([since(0), 'GET /orders/7', 'GET /orders/8']);

  replies['GET /pushnotifications'] = [];
  store.dispatch(setAppState('background', 'active'));
  expect(await after(100_000)).toEqual([]);
  store.dispatch(setAppState('active', 'background'));
  expect(await after(29_999)).toEqual([since(60_000)]);
  expect(await after(1)).toEqual([since(160_000)]);
});
