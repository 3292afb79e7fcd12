/*
 * Puts the browser's Back and the fake through the same expectations, with a small model of tab
 * history in place of the real one. The model moves a place in a list and tells the `popstate`
 * listener, on which the browser version asks its handlers and steps up again. Tab, handlers and
 * heights last for the whole run, so the second test starts where the first has left the app.
 */
import { backButton as fake, pressBack } from './backButton.fake';
import { backButton as browser } from './backButton.web';

/** A browser tab whose history holds another site's page, then the app's. */
const tab = {
  entries: [{ state: null as unknown }, { state: null as unknown }],
  at: 1,
  listeners: new Map<string, (event: { state: unknown }) => void>(),
  // A step past either end does nothing. Entry 0 belongs to the other site, so reaching it tells
  // the app nothing.
  go(steps: number) {
    const next = tab.at + steps;
    if (!tab.entries[next]) return;
    tab.at = next;
    if (next > 0) tab.listeners.get('popstate')?.({ state: tab.entries[next].state });
  },
  /** The guest follows a link within the page. */
  followLink() {
    // `++tab.at` runs first, so the slice keeps everything up to the old place and drops what lay
    // ahead, as a browser does.
    tab.entries = [...tab.entries.slice(0, ++tab.at), { state: null }];
    tab.listeners.get('popstate')?.({ state: null });
  },
};

Object.assign(globalThis, {
  location: { href: '/', pathname: '/', search: '' },
  window: { addEventListener: (name: string, listener: () => void) => tab.listeners.set(name, listener) },
  history: {
    get state() {
      return tab.entries[tab.at]!.state;
    },
    replaceState: (state: unknown) => (tab.entries[tab.at] = { state }),
    pushState: (state: unknown) => (tab.entries = [...tab.entries.slice(0, ++tab.at), { state }]),
    go: tab.go,
  },
});

// The browser's press answers whether the tab is still within the app, the fake's whether a
// handler dealt with it.
describe.each([
  ['browser', browser, () => (tab.go(-1), tab.at > 0)],
  ['fake', fake, pressBack],
] as const)('Back in the %s', (name, backButton, press) => {
  it('asks the newest handler first, until one has dealt with it', () => {
    const asked: string[] = [];
    // `push` gives the new length, which is above 0, so the handler notes its name and answers
    // `deals`.
    const handler = (who: string, deals: boolean) => () => asked.push(who) > 0 && deals;
    const removePage = backButton.onPress(handler('page', true));
    const removeWindow = backButton.onPress(handler('window', false));

    expect(press()).toBe(true);
    expect(asked).toEqual(['window', 'page']);
    removeWindow();
    // The link's entry gets height 2; Back reaches 1, and the app steps up by 1 again.
    if (name === 'browser') tab.followLink();
    expect(press()).toBe(true);
    expect(press()).toBe(true);
    expect(asked).toEqual(['window', 'page', 'page', 'page']);

    removePage();
    expect(press()).toBe(false);
  });
});

it('finds the app again when the guest comes back to it', () => {
  const handler = jest.fn(() => true);
  browser.onPress(handler);
  // From the other site to the app's lower entry, height 0. The touch then steps up to height 1,
  // so the next Back reaches the handler.
  tab.go(1);
  tab.listeners.get('pointerdown')?.({ state: null });
  tab.go(-1);
  expect(handler).toHaveBeenCalledTimes(1);
  expect(tab.at).toBeGreaterThan(1);
});
