/*
 * Runs the session's start-up with real stores against a demo server, with fetch led to that
 * server and the device's storage, app state, uuid and image loading replaced. The server and the
 * storage are shared by the tests and reset before each one. A second store over the same storage
 * plays the next launch of the app, and control calls lock the server, take it down or make it
 * demand an update.
 */
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { fakeAppState } from '@/platform/appState/appState.fake';
import { imagePreload } from '@/platform/imagePreload/imagePreload';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { startDemoServer } from '../../../demo/server';
import { exchange, TestClient } from '../../../demo/testClient';
import { cacheImages } from './cacheImages';
import { getStartData, init } from './state/appActions';

// Jest lifts these calls above the imports, so the factories load their modules with require and
// use no imported name.
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/appState/appState', () => require('@/platform/appState/appState.fake'));
jest.mock('@/platform/uuid/uuid', () => require('@/platform/uuid/uuid.web'));
// By default no picture is held and each fetch succeeds; the last test sets other answers.
jest.mock('@/platform/imagePreload/imagePreload', () => ({
  imagePreload: { queryCache: jest.fn(async () => []), prefetch: jest.fn(async () => {}) },
}));

let server: Awaited<ReturnType<typeof startDemoServer>>;
let world: TestClient;
/** What the start data are instead of the server's. */
let startData: string | undefined;

beforeAll(async () => {
  server = await startDemoServer();
  world = new TestClient(server.url);
  startupOverrides({ SERVER_URL: `${server.url}/user` });
  // Only status and json are given back, so these are all the code under test can read of a
  // response.
  global.fetch = (async (url: string, { method = 'GET', headers = {}, body: sent }: RequestInit = {}) => {
    const { status, text } = await exchange(method, url, headers as Record<string, string>, sent as string);
    // The override counts only for the start data's address. 'null' is a non-empty string, so it
    // wins over the server's text and parses to null.
    return { status, json: async () => JSON.parse((url.includes('/initialdata') && startData) || text) };
  }) as never;
});
afterAll(() => server.close());

beforeEach(async () => {
  startData = undefined;
  fakeStorage.reset();
  // Silences the errors logged in the cases that are meant to fail.
  jest.spyOn(console, 'error').mockImplementation();
  await world.control('POST', '/reset', {});
});

/**
 * Looks at once as well as on each change, since the state may hold already. If it is never
 * reached, the promise stays pending and the test runs into its time limit.
 */
function until(store: AppStore, reached: (state: RootState) => unknown) {
  return new Promise<void>(resolve => {
    const look = () => reached(store.getState()) && resolve();
    store.subscribe(look);
    look();
  });
}

/** Opens the app up to its client token. */
async function open() {
  const store = createAppStore();
  store.dispatch(init());
  await until(store, state => state.app.clientToken);
  return store;
}

/**
 * Does not reject on failure: it resolves with whatever onFailure receives. A test can thus tell
 * 'loaded' from an error, and from undefined, a failure that carries none.
 */
const load = (store: AppStore) =>
  new Promise<unknown>(resolve => store.dispatch(getStartData({ onSuccess: () => resolve('loaded'), onFailure: resolve })));

it('gives an installation one client token, kept before anyone hears of it', async () => {
  const store = createAppStore();
  // Subscribed before init, and a promise keeps its first result, so storage is read at the moment
  // the token first shows in the state. A token saved only later would not match.
  const keptWhenTold = new Promise(resolve =>
    store.subscribe(() => store.getState().app.clientToken && resolve(fakeStorage.values().clientToken)),
  );
  store.dispatch(init());
  const token = await keptWhenTold;
  expect(token).toMatch(/^[\da-f-]{36}$/);
  expect(store.getState().app).toMatchObject({ clientToken: token, userToken: null });

  expect(await load(store)).toBe('loaded');
  // The same storage under a new store: the token is the same, and the user token is now the id of
  // the profile loaded before.
  const again = await open();
  expect(again.getState().app).toMatchObject({ clientToken: token, userToken: store.getState().user.profile.id });
  expect(await world.violations()).toEqual([]);
});

it('starts with the last good settings and profile when the server is away', async () => {
  const store = await open();
  await load(store);
  const { configuration, startDataRequest } = store.getState().app;
  const { user, systemSettings } = startDataRequest.data!;
  expect(configuration).toMatchObject({ ...systemSettings, apiUrl: `${server.url}/user` });
  expect(JSON.parse(fakeStorage.values().profile!)).toEqual(user);

  await world.control('POST', '/down', { on: true });
  const offline = await open();
  // Opening alone does not bring back the kept settings; they come after the load has failed.
  expect(offline.getState().app.configuration.network).toBeUndefined();
  expect(await load(offline)).toBeUndefined();
  // The settings are waited for, as the failure may be told before they are in the state.
  await until(offline, state => state.app.configuration.network);
  expect(offline.getState().app.configuration).toEqual(configuration);
});

// Each row holds a name, the change made after a good load, and what the failure must carry. The
// two refusals by the server carry its status; the two unusable answers carry nothing.
it.each([
  ['a closed platform', () => world.control('POST', '/lock', { key: 'avain' }), { response: { status: 423 } }],
  ['an old app', () => world.control('POST', '/update', { on: true }), { response: { status: 426 } }],
  ['no body', () => (startData = 'null'), undefined],
  ['no guest', () => (startData = '{"systemSettings":{"network":{"secret":"x"}}}'), undefined],
])('%s: fails, and keeps what it had', async (_, change, error) => {
  // A good load comes first, so that there are data, a token and a profile to keep.
  const store = await open();
  await load(store);
  const { app, user } = store.getState();
  await change();
  expect(await load(store)).toEqual(error);
  expect(store.getState().app.startDataRequest).toMatchObject({ status: 3, data: app.startDataRequest.data });
  expect(store.getState().app.userToken).toBe(app.userToken);
  expect(store.getState().user.profile).toEqual(user.profile);
});

it('opens a closed platform with the key that the device keeps', async () => {
  await world.control('POST', '/lock', { key: 'avain' });
  // Seeds the storage before the app opens, with the same key that the server was locked with.
  fakeStorage.reset({ appUnlockKey: 'avain' });
  expect(await load(await open())).toBe('loaded');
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
    // This fetch never ends, so the last expectation passes only if a mandatory failure rejects
    // without waiting for the other pictures.
    if (url === 'slow') await new Promise(() => {});
  });
  expect(await cacheImages(undefined)).toBeUndefined();
  // 'held' is in the cache and 'new' is fetched, so both are true. 'gone' fails but is not
  // mandatory, so it is only marked false.
  expect(await cacheImages({ images: [{ url: 'held', mandatory: true }, { url: 'gone' }, { url: 'new' }] })).toEqual({
    held: true,
    gone: false,
    new: true,
  });
  await expect(cacheImages({ images: [{ url: 'slow' }, { url: 'gone', mandatory: true }] })).rejects.toThrow(
    'Mandatory image: gone was not loaded.',
  );
});
