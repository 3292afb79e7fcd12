import { Linking } from 'react-native';
import { siteOf } from './address';
import { links as phone } from './links';
import { fakeLinks, links as fake } from './links.fake';
import { links as browser } from './links.web';

jest.mock('expo-constants', () => ({ expoConfig: { scheme: 'feldraven' } }));

/** What the phone calls when a link comes. */
const comeToPhone = jest.mocked(Linking.addEventListener).mock.lastCall![1];

const hashListeners = new Set<() => void>();
const location = { hash: '', assign: jest.fn() };
const page = {
  location,
  history: { replaceState: () => void (location.hash = '') },
  open: jest.fn(),
  addEventListener: (_: string, listener: () => void) => hashListeners.add(listener),
  removeEventListener: (_: string, listener: () => void) => hashListeners.delete(listener),
};

beforeEach(() => {
  jest.restoreAllMocks();
  // The browser version looks up `window` at each call, so it is enough to set it after the
  // import.
  Object.assign(globalThis, { window: page });
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
});

const versions = [
  ['phone', phone, () => jest.mocked(Linking.openURL).mock.lastCall?.[0]],
  ['browser', browser, () => page.location.assign.mock.lastCall?.[0]],
  ['fake', fake, () => fakeLinks.opened.at(-1)],
] as const;

describe.each(versions)('links on the %s', (_, links, lastOpened) => {
  it('dials, and never opens code', async () => {
    await links.dial('040 123 4567');
    expect(lastOpened()).toBe('tel:0401234567');
    for (const code of [
      'javascript:alert(1)',
      ' JavaScript:alert(1)',
      'java\nscript:alert(1)',
      'data:text/html,hi',
    ]) {
      await expect(links.open(code)).rejects.toThrow();
      await expect(links.openApp(code)).rejects.toThrow();
    }
    expect(lastOpened()).toBe('tel:0401234567');
  });
});

it('tells the first page on iOS of the link that opened it, also when a push had started the script', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('feldraven://event/launch');
  comeToPhone({ url: 'feldraven://event/first' });
  // The kept link comes first and leaves the launch untold, the second call asks `getInitialURL`,
  // and the third gives null without asking iOS again.
  const told = [await phone.getInitialUrl(), await phone.getInitialUrl(), await phone.getInitialUrl()];
  expect(told).toEqual(['feldraven://event/first', 'feldraven://event/launch', null]);

  const heard: string[] = [];
  const stop = phone.onUrl(url => heard.push(url));
  comeToPhone({ url: 'feldraven://event/second' });
  stop();
  expect([heard, await phone.getInitialUrl()]).toEqual([['feldraven://event/second'], null]);
});

it('reads a link from the page address once, and takes nothing else for one', async () => {
  const links: string[] = [];
  const stop = browser.onUrl(url => links.push(url));
  for (const [hash, link] of [
    ['', null],
    ['#gallery/platform', null],
    ['#event/revontulet-1', 'feldraven://event/revontulet-1'],
    ['#referrer/FRIEND', 'feldraven://referrer/FRIEND'],
  ] as const) {
    page.location.hash = hash;
    // The listener takes the link out of the address, so the next call finds none. Below, the hash
    // is set anew but no listener is told: then `getInitialUrl` takes it, once.
    hashListeners.forEach(listener => listener());
    expect(await browser.getInitialUrl()).toBeNull();
    page.location.hash = hash;
    expect([await browser.getInitialUrl(), await browser.getInitialUrl()]).toEqual([link, null]);
  }
  stop();
  page.location.hash = '#event/revontulet-2';
  hashListeners.forEach(listener => listener());
  expect(links).toEqual(['feldraven://event/revontulet-1', 'feldraven://referrer/FRIEND']);
});

it.each([
  ['https://Venue.test/info?x=1', 'https://venue.test'],
  ['https://venue.test@evil.test/', 'https://evil.test'],
  ['http://venue.test:8080/', 'http://venue.test:8080'],
  ['https://', undefined],
  ['about:blank', undefined],
])('takes %s for a page of %s', (url, site) => expect(siteOf(url)).toBe(site));
