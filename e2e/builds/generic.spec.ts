/*
 * Runs a build of another brand, in which a signed-in customer starts from the list of events and
 * gets about by a drawer. `fromMenu` opens an entry and `backTo` returns to a named page. The
 * tests go through the drawer's entries, the codes a customer shows, and an order up to its
 * payment.
 */
import {
  addProduct,
  backTo,
  button,
  expect,
  expectRoute,
  fromMenu,
  openApp,
  orderAndPay,
  press,
  readQrCode,
  requests,
  said,
  signIn,
  test,
  THANKS,
} from '../support';

test.use({ build: { brand: 'Generic' } });

test.beforeEach(async ({ page, control }) => {
  await signIn(control);
  await openApp(page);
  await expectRoute(page, 'EventsPage');
});

test('every entry of the drawer opens its page over the events', async ({ page }) => {
  const menu = (await button(page, 'Valikko').boundingBox())!;
  // The filter starts at or beyond the right edge of the menu button: with the button at x 10 and
  // 40 wide, at 50 or more. Anything less would mean that they overlap.
  expect((await button(page, 'Kaupunki').boundingBox())!.x).toBeGreaterThanOrEqual(menu.x + menu.width);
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
    // Each entry is opened from the events again, so a page that fails to close would break the
    // next turn.
    await backTo(page, 'EventsPage');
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
    // The code is read from the picture itself, and polled because it may be drawn after its page
    // has opened.
    await expect.poll(() => readQrCode(page)).toBe(code);
    await backTo(page, list);
    await backTo(page, 'EventsPage');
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
  await backTo(page, 'MainPage');
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 2/);
  await addProduct(page, 'Grillilautanen');
  await press(page, /Kassalle/);
  await orderAndPay(page);
  await said(page, THANKS);
  // The list has to match in length too, so a second order would fail here. The header is checked
  // as the server received it.
  expect(await requests(control, '/orders/process')).toMatchObject([
    { status: 200, headers: { 'tavlero-application-id': 'feldraven' } },
  ]);
});
