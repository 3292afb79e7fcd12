/*
 * Tests the storage over the phone's store and over the browser's, and the fake beside them, which
 * has to answer alike. For the first two it also looks at what lies on the device, where secrets
 * must not be readable. The other tests try a lost key, a withheld key and a browser without room.
 * All the texts are cleared before each test, since the stores are shared.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SecretBox } from '../secretBox/contract';
import { secretBox as browserBox } from '../secretBox/secretBox.web';
import { fakeIndexedDB, fakeLocalStorage } from '../testBrowser';
import type { Storage } from './contract';
import { createStorage } from './createStorage';
import { deviceStore as phoneStore } from './deviceStore';
import { deviceStore as browserStore } from './deviceStore.web';
import { fakeStorage, storage as fake } from './storage.fake';

/**
 * Reversing twice gives the text back, so `open` undoes `seal`, and the sealed text still differs
 * from the plain one.
 */
const phoneBox: SecretBox = {
  seal: async text => [...text].reverse().join(''),
  open: async sealed => [...sealed].reverse().join(''),
};

const browser = fakeLocalStorage();

beforeEach(async () => {
  // `browserStore` looks up `localStorage` at each call, so it is early enough to set it here,
  // after the imports.
  Object.assign(globalThis, { localStorage: browser, indexedDB: fakeIndexedDB });
  browser.clear();
  // `clear` removes only the texts, so a quota lowered by a test has to be lifted here.
  browser.quota = Infinity;
  await AsyncStorage.clear();
  fakeStorage.reset();
});

/**
 * The function in third place reads the device directly, past the unsealing.
 */
const versions: [string, Storage, (key: string) => Promise<string | null> | string | null][] = [
  ['phone', createStorage(phoneStore, phoneBox), key => AsyncStorage.getItem(key)],
  ['browser', createStorage(browserStore, browserBox), key => browser.getItem(key)],
];

describe.each([...versions, ['fake', fake]] as [string, Storage][])('the %s store', (_, storage) => {
  it('keeps texts, several at a time, and lists them', async () => {
    await storage.multiSet([
      ['clientToken', 'abc'],
      ['CONFIGURATION', '{"network":{"secret":"ä€"}}'],
    ]);
    await storage.setItem('userId', '7');
    expect(await storage.multiGet(['CONFIGURATION', 'nothing', 'userId'])).toEqual([
      ['CONFIGURATION', '{"network":{"secret":"ä€"}}'],
      ['nothing', null],
      ['userId', '7'],
    ]);
    await storage.removeItem('userId');
    expect((await storage.getAllKeys()).sort()).toEqual(['CONFIGURATION', 'clientToken']);
  });
});

describe.each(versions)('secrets in the %s store', (_, storage, heldBy) => {
  // The last key is secret only by its beginning: a secret's name followed by "/".
  it.each(['appUnlockKey', 'UNSETTLED_ORDERS', 'UNSETTLED_MEMBERSHIP/asiakas-vakio/1'])(
    'are unreadable on the device, and a plain text from before is read too: %s',
    async key => {
      await storage.setItem(key, 'open sesame');
      expect(await heldBy(key)).not.toContain('open sesame');
      expect(await storage.getItem(key)).toBe('open sesame');

      // This text lacks the mark of a sealed one, so it has to come back unopened. Both stores get
      // it, as the test doesn't know which of them its storage reads.
      await AsyncStorage.setItem(key, 'from before');
      browser.setItem(key, 'from before');
      expect(await storage.getItem(key)).toBe('from before');
    },
  );
});

it('takes a secret whose key is lost for one that was never stored, and reports it', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  // `seal` still works here. That is how the storage tells a lost key from a withheld one: after
  // the failed `open` it seals an empty text, and when that succeeds the value counts as gone.
  const lost: SecretBox = { ...phoneBox, open: () => Promise.reject(new Error('Wrong key')) };
  await createStorage(phoneStore, phoneBox).setItem('appUnlockKey', 'open sesame');
  expect(await createStorage(phoneStore, lost).getItem('appUnlockKey')).toBeNull();
  expect(reported).toHaveBeenCalledWith(expect.stringContaining('appUnlockKey'), new Error('Wrong key'));
});

it('calls a secret neither missing nor lost while its key is withheld', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await createStorage(phoneStore, phoneBox).setItem('appUnlockKey', 'open sesame');
  // With `seal` failing as well, `getItem` passes the rejection on, while `multiGet` gives null
  // for this key alone.
  const withheld = () => Promise.reject(new Error('The phone is locked'));
  const storage = createStorage(phoneStore, { seal: withheld, open: withheld });
  await expect(storage.getItem('appUnlockKey')).rejects.toThrow('locked');
  expect(await storage.multiGet(['appUnlockKey'])).toEqual([['appUnlockKey', null]]);
});

it('writes nothing when the browser has no room for all of it', async () => {
  const storage = createStorage(browserStore, browserBox);
  await storage.setItem('profile', 'old');
  // 'new' fits into the 100 letters and is written first; the 200 letters of `tickets` are then
  // refused, so the old profile has to be put back.
  browser.quota = 100;
  const entries = [
    ['profile', 'new'],
    ['tickets', 'x'.repeat(200)],
  ] as const;
  await expect(storage.multiSet(entries)).rejects.toThrow('quota');
  expect(await storage.multiGet(['profile', 'tickets'])).toEqual([
    ['profile', 'old'],
    ['tickets', null],
  ]);
});
