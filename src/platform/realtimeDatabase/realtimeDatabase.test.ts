/*
 * Holds the in-app database and the Firebase client to one contract by running the same cases on
 * both, then checks what is particular to each. The Firebase client talks to a test server, where
 * a second client plays another device and can write while the first is cut off. The device's
 * store and the server's tree are emptied before each case.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteApp, initializeApp, type FirebaseApp } from 'firebase/app';
import { startTestDatabase } from '../realServices/database/testDatabaseServer';
import { storage } from '../storage/storage';
import type { DatabaseValue, RealtimeDatabase } from './contract';
import { realtimeDatabase } from './realtimeDatabase';

const loadAdapter = () => import('../realServices/database/firebaseDatabase');

let server: Awaited<ReturnType<typeof startTestDatabase>>;
let realClient: RealtimeDatabase;
let otherDevice: RealtimeDatabase;
const apps: FirebaseApp[] = [];

beforeAll(async () => {
  server = await startTestDatabase();
  const { createFirebaseDatabase } = await loadAdapter();
  const connect = (device: string) => {
    // A name of its own makes each a separate Firebase app. Under one name, both calls would give
    // the same app and so the same client.
    const app = initializeApp({ databaseURL: server.databaseURL }, device);
    apps.push(app);
    return createFirebaseDatabase(app)!;
  };
  [realClient, otherDevice] = [connect('phone'), connect('tablet')];
});
afterAll(async () => {
  await Promise.all(apps.map(deleteApp));
  await server.close();
});
beforeEach(() => Promise.all([AsyncStorage.clear(), realClient.write('/', null)]));

// The databases come as functions because this table is built before `beforeAll` has assigned
// `realClient`.
describe.each([
  ['the stand-in', () => realtimeDatabase],
  ['the real client', () => realClient],
])('%s', (_, database) => {
  it('tells listeners at once and of each change at, above and below their node', async () => {
    const heard: DatabaseValue[] = [];
    const stop = database().listen('/user/7/theme', value => heard.push(value));
    // The read takes its turn after the listener's first answer, so the null has been heard by the
    // next line.
    await database().read('/');
    expect(heard).toEqual([null]);

    await database().write('/user/7/theme/_version', 'v1');
    // This leaves the theme as it was, so the listener stays silent: three values are heard, not
    // four.
    await database().write('/user/7/cart/match', { products: [{ id: 'a' }] });
    await database().write('/user/7', null);
    stop();
    await database().write('/user/7/theme', 'unheard');
    expect(heard).toEqual([null, { _version: 'v1' }, null]);
  });

  it('keeps no empty values, and loses none of several writes at once', async () => {
    await Promise.all([
      database().write('cart/a', {
        products: [],
        promoCode: null,
        card: undefined,
        restrictions: {},
        summary: 0,
      }),
      database().write('cart/b', { summary: 2 }),
    ]);
    // Zero is a value and stays. Were the two writes not to take turns, both could load the same
    // old tree, and the later save would drop the other's cart.
    expect(await database().read('cart')).toStrictEqual({ a: { summary: 0 }, b: { summary: 2 } });
    // A plain lookup would find the `toString` that every object inherits; only a node's own keys
    // count.
    expect(await database().read('cart/toString')).toBeNull();
  });

  // A node comes back as a list when its highest key is less than twice the number of its values.
  // For `{ 1: 'a' }` that is 1 < 2, so a list; for `{ 1: 'a', 4: 'b' }` it is 4 < 4, so the keys
  // stay. "01" is not a whole number as a list would write it, and rules a list out.
  it.each<[DatabaseValue, DatabaseValue]>([
    [['A', null, null], ['A']],
    [
      ['A', null, 3],
      ['A', null, 3],
    ],
    [[null, null, 3], { 2: 3 }],
    [{ 1: 'a' }, [null, 'a']],
    [
      { 1: 'a', 4: 'b' },
      { 1: 'a', 4: 'b' },
    ],
    [
      { 0: 'a', '01': 'b' },
      { 0: 'a', '01': 'b' },
    ],
  ])('gives %j back as %j', async (written, read) => {
    await database().write('node', written);
    expect(await database().read('node')).toStrictEqual(read);
  });
});

describe('the real client alone', () => {
  it.each([
    ['stays where it had arrived', 'before its answer', null, 'own'],
    ['gives way to what another device has made of it', 'before its answer', 'other', 'other'],
    ['is repeated where it had not arrived', 'before it arrives', null, 'own'],
  ] as const)('a value whose answer was lost %s', async (_, moment, change, result) => {
    const heard: DatabaseValue[] = [];
    const stop = realClient.listen('node', value => heard.push(value));
    // Both clients have to be connected before the cut, or the other device's write could come too
    // late.
    await Promise.all([realClient.read('node'), otherDevice.read('node')]);

    const isCut = server.cutNextWrite(moment);
    const written = realClient.write('node', 'own');
    await isCut;
    if (change) await otherDevice.write('node', change);
    server.comeBack();
    await written;
    expect(await otherDevice.read('node')).toBe(result);
    // The writer's listener hears "own" once, even where the value has to be sent again.
    expect(heard).toEqual(change ? [null, 'own', change] : [null, 'own']);
    stop();
  });

  it('writes what was made without a connection over what another device has made since', async () => {
    const heard: DatabaseValue[] = [];
    const stop = realClient.listen('node', value => heard.push(value));
    await realClient.read('node');
    const isCut = server.cutNextWrite('before its answer');
    // Not awaited: its answer is cut off, so waiting here would never reach `comeBack`.
    void realClient.write('node', 'first');
    await isCut;
    // Unlike "first", this value is made while the connection is down. It is sent after the
    // return, lands on top of "other", and the listener never hears "other" at all.
    const written = realClient.write('node', 'second');
    await otherDevice.write('node', 'other');
    server.comeBack();
    await written;
    stop();
    expect([heard, await otherDevice.read('node')]).toEqual([[null, 'first', 'second'], 'second']);
  });

  it('is not made for a project without a database', async () => {
    const app = initializeApp({ projectId: 'project' }, 'without');
    expect((await loadAdapter()).createFirebaseDatabase(app)).toBeUndefined();
  });

  it('fails at a bad path without throwing, and makes up no value', async () => {
    const logged = jest.spyOn(console, 'error').mockImplementation();
    const listener = jest.fn();
    // Ended at once, which also shows that `listen` gives back a working function for a path it
    // cannot use.
    realClient.listen('user/a.b', listener)();
    await expect(realClient.read('user/a.b')).rejects.toThrow();
    await expect(realClient.write('user/a.b', 1)).rejects.toThrow();
    expect([listener.mock.calls.length, logged.mock.calls.length]).toEqual([0, 1]);
    logged.mockRestore();
  });
});

describe('the stand-in alone', () => {
  it('outlives the emptying of the app’s store, until it is told to leave', async () => {
    await realtimeDatabase.write('cart/a', 1);
    await storage.setItem('profile', '{}');
    await storage.multiRemove(await storage.getAllKeys());
    expect(await realtimeDatabase.read('cart/a')).toBe(1);

    // Not awaited, so that `leaveDevice` has to wait its turn. If it overtook this write, the tree
    // would be stored again after the removal.
    void realtimeDatabase.write('cart/b', 2);
    await realtimeDatabase.leaveDevice();
    expect(await AsyncStorage.getAllKeys()).toEqual([]);
  });

  it('leaves nothing of a guest readable on the device', async () => {
    await realtimeDatabase.write('user/aino-1/cart/match', { seat: 'Row 12', card: '**** 4242' });
    const held = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    // Makes sure that something is stored at all; the next check would pass on an empty store.
    expect(held).toHaveLength(1);
    expect(JSON.stringify(held)).not.toMatch(/aino-1|Row 12|4242/);
  });
});
