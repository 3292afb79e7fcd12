import { Platform } from 'react-native';
import type { EventRecord, UserProfile, VenueRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { config } from '@/core/config/config';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { testRoute } from '@/core/navigation/testRoute';
import { drawerLinks, type DrawerGuest } from './drawerLinks';

jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

const event = {
  id: 'match',
  name: 'Match',
  startTime: 0,
  eventInformationUrl: 'https://venue.test',
} as EventRecord;
const nobody: DrawerGuest = { profile: {}, event: null, venue: null, orders: [], seat: [] };
const unverified = 'Omat tiedot, Jäsenkortti, Edut, Maksutavat, Liput, Tilaukseni (0)';
const verified: Partial<UserProfile> = { emailVerifiedByUser: true, termsAccepted: true };

/** The drawer on a page, with what pressing its entries does. */
function drawerOf(guest: Partial<DrawerGuest> = {}, page: RouteTitle = 'EventsPage', fields = {}) {
  const done: string[] = [];
  const note = (what: string) => (route?: { title: string }) =>
    void done.push(`${what} ${route?.title ?? ''}`.trim());
  const navigator = { push: note('push'), resetTo: note('reset to') } as unknown as Navigator;
  const route = testRoute(page, fields);
  const links = drawerLinks(
    { ...nobody, ...guest },
    { route, navigator, closeDrawer: note('close') },
    action => {
      done.push(action.type);
      return action;
    },
  );
  const press = (title: string) => {
    links.find(link => link.title.startsWith(title))!.onPress();
    return done;
  };
  return { titles: links.map(({ title }) => title).join(', '), press };
}

beforeEach(() => startupOverrides({ SERVER_URL: 'https://server.test/user' }));

it.each<[string, Partial<DrawerGuest>, string]>([
  ['an unverified guest', {}, `${unverified}, Anna palautetta, Tietoa palvelusta`],
  [
    'a guest of an event with a seat',
    { event, seat: ['A', 12, 3] },
    `${unverified}, Pöytä (A / 12 / 3), Anna palautetta, Tietoa palvelusta`,
  ],
  [
    'a verified manager at a venue',
    { venue: {} as VenueRecord, profile: { ...verified, allowManagementView: true } },
    `${unverified}, Pöytä, Anna palautetta, Tietoa palvelusta, Analytiikka, Syötä koodi, Kirjaudu ulos`,
  ],
  [
    'a verified guest before accepting the terms',
    { profile: { emailVerifiedByUser: true } },
    'Liput, Kirjaudu ulos',
  ],
])('shows %s what concerns them', (_, guest, titles) => expect(drawerOf(guest).titles).toBe(titles));

it('shows the entries that a build switches on', () => {
  Object.assign(config, {
    enableDrawerEventInfo: true,
    enableDrawerMessages: true,
    enableRecommendation: true,
  });
  expect(drawerOf({ event }).titles).toContain('Suosittelut, Pöytä, Lisätietoja, Viestit');
  expect(drawerOf().titles).not.toContain('Lisätietoja');
});

it('opens a page, but only closes where the guest is already', () => {
  expect(drawerOf().press('Tilaukseni')).toEqual(['push OrdersListPage']);
  expect(drawerOf({}, 'OrdersListPage').press('Tilaukseni')).toEqual(['close']);
  expect(drawerOf({}, 'SelectCreditCard', { listType: 'SELECT' }).press('Maksutavat')).toEqual([
    'push SelectCreditCard',
  ]);
  expect(drawerOf({}, 'SignInPage').press('Omat tiedot')).toEqual(['close']);
  expect(drawerOf().press('Jäsenkortti')).toEqual(['push UserProfileContainer']);
  expect(drawerOf({ profile: verified }).press('Jäsenkortti')).toEqual(['push MemberCardPage']);
});

it('leads to the offers of the start page', () => {
  expect(drawerOf().press('Edut')).toEqual(['SET_START_PAGE_TAB', 'reset to ZefStartPage']);
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(drawerOf().press('Edut')).toEqual(['SET_START_PAGE_TAB', 'push ZefStartPage']);
  expect(drawerOf({}, 'ZefStartPage').press('Edut')).toEqual(['close', 'SET_START_PAGE_TAB']);
});
