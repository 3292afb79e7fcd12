/*
 * Drives the 'Generic' build from its events page through the menu entries, the codes a customer
 * shows, and one order up to its payment. Each test begins signed in on EventsPage, because the
 * sign-in reaches the demo server before the app opens. Presses go to the page in front, and the
 * route is checked after each move so that the next press meets the right page.
 */
import type { LoggedRequest } from '../demo/state/Demo';
import { expect, expectRoute, openApp, readQrCode, signIn, test, type Page } from './support';

test.use({ build: { brand: 'Generic' } });

/**
 * Drops elements that are inert or sit inside an inert one, so a button of the same name there
 * can't be chosen.
 */
const inFront = (page: Page) => page.locator(':not([inert], [inert] *)');
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(inFront(page)).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();

async function fromMenu(page: Page, entry: string) {
  await press(page, 'Valikko');
  await press(page, entry);
}

async function back(page: Page, to: Parameters<typeof expectRoute>[1] = 'EventsPage') {
  await page.goBack();
  await expectRoute(page, to);
}

test.beforeEach(async ({ page, control }) => {
  await signIn(control);
  await openApp(page);
  await expectRoute(page, 'EventsPage');
});

test('every entry of the drawer opens its page over the events', async ({ page }) => {
  // The two buttons must not overlap: if the menu button starts at 0 and is 48 wide, the other has
  // to start at 48 or later.
  const menu = (await button(page, 'Valikko').boundingBox())!;
  expect((await button(page, 'Kaupunki').boundingBox())!.x).toBeGreaterThanOrEqual(menu.x + menu.width);
  // Names are matched exactly, so 'Tilaukseni (2)' also checks the number of orders.
  for (const [entry, route] of [
    ['Omat tiedot', 'UserProfilePage'],
    ['Maksutavat', 'SelectCreditCard'],
    ['Tilaukseni (2)', 'OrdersListPage'],
    ['Anna palautetta', 'FeedBackContainer'],
    ['Tietoa palvelusta', 'AboutTavleroPage'],
    ['Analytiikka', 'AnalyticsPage'],
    ['Syötä koodi', 'CodesInputPage'],
  ] as const) {
    await fromMenu(page, entry);
    await expectRoute(page, route);
    await back(page);
  }
});

test('a customer shows a ticket, a coupon and the member card', async ({ page }) => {
  for (const [entry, list, row, code] of [
    ['Liput', 'TicketsPage', /Suvi-illan konsertti/, 'SUVI-3308'],
    ['Edut', 'CouponsPage', /Kahvi kaverille/, 'ETU-KAHVI-2041'],
  ] as const) {
    await fromMenu(page, entry);
    await expectRoute(page, list);
    await press(page, row);
    await expect.poll(() => readQrCode(page)).toBe(code);
    await back(page, list);
    await back(page);
  }
  await fromMenu(page, 'Jäsenkortti');
  await expect.poll(() => readQrCode(page)).toBe('JASEN-30-0142');
});

test('a customer gets from the events to a paid order', async ({ page, control }) => {
  await press(page, /^Revontulet – Korpit/);
  await expectRoute(page, 'MainPage');
  await press(page, 'Selvä!');
  await fromMenu(page, 'Pöytä');
  await expectRoute(page, 'SeatSelectPage');
  await back(page, 'MainPage');
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 2/);
  const plate = page.getByRole('group', { name: 'Grillilautanen', exact: true }).and(inFront(page));
  await plate.getByRole('button').click();
  await press(page, /Kassalle/);
  await press(page, /^Tilaa:/);
  await press(page, 'Kyllä');
  await page.getByLabel('Turvakoodi').fill('123');
  await press(page, /^Maksa /);
  await expect(page.getByText('Kiitos tilauksesta!')).toBeVisible();
  // An array must match in length too, so this also shows that the order was sent just once.
  expect(await control<LoggedRequest[]>('GET', '/requests?path=/orders/process')).toMatchObject([
    { status: 200, headers: { 'tavlero-application-id': 'feldraven' } },
  ]);
});
