import { config } from '@/core/config/config';
import { init } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import { isSuccess } from '@/core/state/outcomes/requestStatus';
import { getAllEvents } from '@/features/events/state/eventsActions';
import { fakeAppState } from '@/platform/appState/appState.fake';
import { imagePreload } from '@/platform/imagePreload/imagePreload';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { createAppStore } from '../store/createAppStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { cacheImages, cacheMandatoryImages } from './cacheImages';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/uuid/uuid', () => require('@/platform/uuid/uuid.web'));
jest.mock('@/platform/imagePreload/imagePreload', () => ({
  imagePreload: { queryCache: jest.fn(async () => []), prefetch: jest.fn(async () => {}) },
}));

let app: Awaited<ReturnType<typeof startTestApp>>;

beforeAll(async () => {
  app = await startTestApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  fakeStorage.reset();
  jest.spyOn(console, 'error').mockImplementation();
  await app.world.control('POST', '/reset', {});
});

/** Opens the app up to its client token. */
async function open() {
  const store = createAppStore();
  store.dispatch(init());
  await until(store, state => state.app.clientToken);
  return store;
}

it('gives an installation one client token, kept before anyone hears of it', async () => {
  const store = createAppStore();
  const keptWhenTold = new Promise(resolve =>
    store.subscribe(() => store.getState().app.clientToken && resolve(fakeStorage.values().clientToken)),
  );
  store.dispatch(init());
  const token = await keptWhenTold;
  expect(token).toMatch(/^[\da-f-]{36}$/);
  expect(store.getState().app).toMatchObject({ clientToken: token, userToken: null });
  expect(store.getState().userReducer.get('clientToken')).toBe(token);

  await loadStartData(store);
  const again = await open();
  expect(again.getState().app).toMatchObject({
    clientToken: token,
    userToken: store.getState().user.profile.id,
  });
  expect(await app.world.violations()).toEqual([]);
});

it('starts with the last good settings and profile when the server is away', async () => {
  const store = await open();
  await loadStartData(store);
  const { configuration, startDataRequest } = store.getState().app;
  const { user, systemSettings } = startDataRequest.data!;
  expect(configuration).toMatchObject({ ...systemSettings, apiUrl: `${app.world.url}/user` });
  expect(JSON.parse(fakeStorage.values().profile!)).toEqual(user);

  await app.world.control('POST', '/down', { on: true });
  const offline = await open();
  expect(offline.getState().app.configuration.network).toBeUndefined();
  await expect(loadStartData(offline)).rejects.toBeUndefined();
  await until(offline, state => state.app.configuration.network);
  expect(offline.getState().app.configuration).toEqual(configuration);
});

const noGuest = { systemSettings: { network: { secret: 'x' } } };

// As often as the app may ask: it does so again when its own change of the language overtakes the start data.
const everyTime = { path: '/initialdata', times: 3 };

it.each([
  ['a closed platform', '/lock', { key: 'avain' }, { response: { status: 423 } }],
  ['an old app', '/update', { on: true }, { response: { status: 426 } }],
  ['no body', '/next', { ...everyTime, raw: 'null' }, { response: { status: 200 } }],
  ['no guest', '/next', { ...everyTime, body: noGuest }, { response: { status: 200 } }],
])('%s: fails, and keeps what it had', async (_, call, change, error) => {
  const store = await open();
  await loadStartData(store);
  const { app: session, user } = store.getState();
  await app.world.control('POST', call, change);
  await expect(loadStartData(store)).rejects.toEqual(error);
  expect(store.getState().app).toMatchObject({
    startDataRequest: { status: 3, data: session.startDataRequest.data },
    userToken: session.userToken,
  });
  expect(store.getState().user.profile).toEqual(user.profile);
});

it.each([
  ['closed', '/lock', { key: 'avain' }, 'appUnlockRequired'],
  ['renewed', '/update', { on: true }, 'appUpdateRequired'],
] as const)('tells when the platform is %s while the app runs', async (_, call, change, flag) => {
  const store = await open();
  await loadStartData(store);
  await app.world.control('POST', call, change);
  await store.dispatch(getAllEvents());
  expect(store.getState().errorReducer.get(flag)).toBe(true);
});

it('forgets the start data that were on their way to a guest who has signed out', async () => {
  const store = await open();
  await app.world.control('POST', '/next', { path: '/initialdata', delayMs: 50 });
  const load = loadStartData(store);
  store.dispatch(signOutSuccess());
  const outcome = await Promise.race([load, new Promise(resolve => setTimeout(resolve, 200, 'nothing'))]);
  expect([outcome, store.getState().app.userToken]).toEqual(['nothing', null]);
});

it('gives a guest whose language the app lacks one that it has, on the server too', async () => {
  const store = await open();
  const { user } = await loadStartData(store);
  await app.world.control('PATCH', `/users/${user.id}`, { language: 'sv' });
  await loadStartData(store);
  await until(store, state => isSuccess(state.user.languageRequest.status));
  expect(await app.world.control('GET', `/users/${user.id}`)).toMatchObject({ language: 'en' });
});

it('opens a closed platform with the key that the device keeps', async () => {
  await app.world.control('POST', '/lock', { key: 'avain' });
  fakeStorage.reset({ appUnlockKey: 'avain' });
  await loadStartData(await open());
});

it('tells when the guest leaves the app and comes back', async () => {
  const store = await open();
  fakeAppState.set('background');
  expect(store.getState().app.appState).toBe('background');
  fakeAppState.set('active');
  expect(store.getState().app.appState).toBe('active');
});

it('has the pictures ready, and fails only for want of a mandatory one', async () => {
  jest.mocked(imagePreload.queryCache).mockResolvedValue(['held']);
  jest.mocked(imagePreload.prefetch).mockImplementation(async url => {
    if (url === 'gone') throw new Error('404');
    if (url === 'slow') await new Promise(() => {});
  });
  expect(await cacheImages(undefined)).toBeUndefined();
  expect(
    await cacheImages({ images: [{ url: 'held', mandatory: true }, { url: 'gone' }, { url: 'new' }] }),
  ).toEqual({
    held: true,
    gone: false,
    new: true,
  });
  await expect(cacheImages({ images: [{ url: 'slow' }, { url: 'gone', mandatory: true }] })).rejects.toThrow(
    'Mandatory image: gone was not loaded.',
  );

  // The first page waits for some of the pictures that the start asks for at the same time.
  jest.mocked(imagePreload.prefetch).mockClear();
  const preload = { images: [{ url: 'new', mandatory: true }, { url: 'later' }] };
  await Promise.all([cacheImages(preload), cacheMandatoryImages(preload)]);
  expect(jest.mocked(imagePreload.prefetch).mock.calls).toEqual([['new'], ['later']]);

  jest.replaceProperty(config, 'fetchTimeout', 20);
  expect(await cacheImages({ images: [{ url: 'slow' }] })).toEqual({ slow: false });
  await expect(cacheImages({ images: [{ url: 'slow', mandatory: true }] })).rejects.toThrow(
    'Mandatory image: slow was not loaded.',
  );
});
