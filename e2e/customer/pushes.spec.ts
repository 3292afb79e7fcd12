/*
 * Pushes are sent through the server's `/push` and through order status changes, and the tests
 * follow them to the banner, the notification tray, the store and the page that a tap opens. The
 * app must be listening on its push stream before anything is sent, so the tests that start from
 * the home page share `listenAtHome`. Failures are prepared with `/next` or by intercepting
 * routes, which also lets a test hold an answer back and push in the meantime. Most checks poll,
 * as pushes and the requests they cause arrive in their own time.
 */
import type { Route } from '@playwright/test';
import type { OrderRecord, PushPayload } from '../../src/api/records';
import type { DeveloperGlobals } from '../../src/app/developers/developerTools';
import { fi } from '../../texts/fi';
import {
  banner,
  button,
  buttons,
  expect,
  expectRoute,
  openHome,
  openPage,
  press,
  pullDown,
  readQrCode,
  requests,
  setHidden,
  signIn,
  storeOf,
  tapBanner,
  test,
  text,
  toast,
  webPage,
  type Control,
  type Page,
} from '../support';

test.use({ build: { banners: true } });

const retry = (page: Page) => press(page, fi.tryAgainButton);
const notifications = (page: Page) =>
  page.evaluate<ReturnType<DeveloperGlobals['notificationTray']['list']>>('notificationTray.list()');
/**
 * `more` is sent beside the payload, not in it. It carries delivery settings such as `pnId` and
 * `silentInBackground`.
 */
const push = (control: Control, payload: Partial<PushPayload>, more = {}) =>
  control('POST', '/push', { payload, ...more });
const RECEIPTS = '/pushnotifications/{id}/received';

const messagePush = (id: string): Partial<PushPayload> => ({
  type: 'marketingmessage',
  popupTitle: 'Uusi viesti',
  message: 'Lue, mitä hallilla tapahtuu tänään ja huomenna',
  marketingMessage: { id, campaignId: id, validityEnd: 0 },
});

async function listenAtHome(page: Page, control: Control) {
  await signIn(control);
  // The wait for the stream starts together with the navigation. Begun afterwards, it could miss
  // the response and hang; left out, a push could be sent before the app listens.
  await Promise.all([page.waitForResponse(/push\/stream/), openHome(page)]);
  await expectRoute(page, 'ZefStartPage');
}

test('a guest hears at once that an order is ready, and a tap opens it', async ({ page, control }) => {
  await listenAtHome(page, control);
  const { verificationCode } = await control<OrderRecord>('GET', '/orders/tilaus-nouto');
  const title = `Tilaus ${verificationCode}`;
  // Another order is open on purpose, so the tap has to change the details page from one order to
  // the other.
  await openPage(page, 'OrderDetailsPage', { orderId: 'tilaus-katsomo' });

  await control('POST', '/orders/tilaus-nouto/status', { code: 'ready' });
  await expect(banner(page)).toContainText(`${title}Tilaus käsitelty`);
  await expect.poll(() => requests(control, RECEIPTS)).toHaveLength(1);
  // The app bar's buttons stay in reach.
  for (const name of [fi.backButton, fi.refreshButton])
    await buttons(page, name).first().click({ trial: true, timeout: 3000 });
  await tapBanner(page);
  await expect(text(page, 'Tilauksesi on nyt noudettavissa.')).toBeVisible();
  await expect(text(page, title)).toHaveCount(1);

  await control('POST', '/orders/tilaus-nouto/status', { code: 'completed' });
  await press(page, 'Sulje ilmoitus');
  await expect(banner(page)).toHaveCount(0);
  // Closing the banner leaves the notification in the tray, and the single expected entry rules
  // out one left over from the earlier status.
  expect(await notifications(page)).toMatchObject([{ title, message: fi.orderStatus_completed }]);
  await expectRoute(page, 'OrderDetailsPage');
  await page.goBack();
  // One step back reaches the start page, so the tapped order did not pile up on top of the order
  // that was open before it.
  await expectRoute(page, 'ZefStartPage');

  // None of these may leave a trace, nor stop the pushes after them.
  await control('POST', '/next', { path: RECEIPTS, status: 500 });
  for (const type of ['discountaccount', 'orderstatus', 'neworders'] as const) await push(control, { type });
  await push(control, { type: 'updatetickets' }, { pnId: 'twice' });
  await push(control, { type: 'updatetickets' }, { pnId: 'twice' });
  // Two status changes gave 2 receipts, the three pushes with a bare type add 3, and the two
  // pushes sharing a `pnId` add only 1, which makes 6. The receipt that failed counts as well,
  // since the server recorded it.
  await expect.poll(() => requests(control, RECEIPTS)).toHaveLength(6);

  await setHidden(page, true);
  await push(control, { type: 'updatecoupons' }, { silentInBackground: true });
  await push(control, { type: 'updatestamps', stampCardId: 'leimat-kahvi', popupTitle: 'Uusi leima' });
  // The completed order and the new stamp make two. The silent coupon push must add no
  // notification, yet it still has to make the app fetch the coupons.
  await expect.poll(() => notifications(page)).toHaveLength(2);
  // The next push may have overtaken the first answer.
  await expect.poll(() => requests(control, '/coupons')).not.toHaveLength(0);
  await expect(banner(page)).toHaveCount(0);
  // One request for two pushes with the same `pnId`: the repeated one must not load the tickets
  // again.
  expect(await requests(control, '/tickets')).toHaveLength(1);
  expect(await storeOf(page).read(state => state.user.profile.discountAccount)).toMatchObject([
    { balance: 5 },
  ]);
  // The banner was held back while the page was hidden and has to appear once it is visible again,
  // so that it can be tapped.
  await setHidden(page, false);
  await tapBanner(page);
  await expectRoute(page, 'StampCardDetailsPage');
  expect(await storeOf(page).read(state => state.routerReducer.get('route'))).toMatchObject({
    stampCardId: 'leimat-kahvi',
  });
});

test('a tap opens an order that only the server knows of', async ({ page, control }) => {
  await listenAtHome(page, control);
  // Emptying the active orders leaves the app without this order, so the tap must ask the server
  // for it, and the first request meets the 500.
  await storeOf(page).dispatch({ type: 'GET_USER_ACTIVE_ORDERS', orders: [] });
  await control('POST', '/next', { path: '/orders/{id}', status: 500 });
  await control('POST', '/orders/tilaus-nouto/status', { code: 'ready' });
  await tapBanner(page);
  await expect(text(page, fi.loadDataError)).toBeVisible();
  await retry(page);
  await expect(text(page, 'Tilauksesi on nyt noudettavissa.')).toBeVisible();
  const { verificationCode } = await control<OrderRecord>('GET', '/orders/tilaus-nouto');
  await expect.poll(() => readQrCode(page)).toBe(verificationCode);
});

test('a tap opens its order while the home page is refreshed, and after that has failed', async ({
  page,
  control,
}) => {
  await listenAtHome(page, control);
  // The promise yields the route of the next start data request and leaves it unanswered, so the
  // refresh hangs until the test aborts it. With `times: 1`, later requests pass. It is set after
  // the home page has loaded, so the first load is not caught.
  const asked = new Promise<Route>(resolve => void page.route(/\/initialdata/, resolve, { times: 1 }));
  await buttons(page, fi.refreshButton).first().press('Enter');
  const refresh = await asked;
  await control('POST', '/orders/tilaus-nouto/status', { code: 'ready' });
  await tapBanner(page);
  await expectRoute(page, 'OrderDetailsPage');
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');

  await refresh.abort();
  // The aborted refresh has to reach the store before the next push, or the second half would
  // repeat the case of a running refresh.
  await expect.poll(() => storeOf(page).read(state => state.app.startDataRequest.status)).toBe(3);
  await control('POST', '/orders/tilaus-katsomo/status', { code: 'ready' });
  await tapBanner(page);
  await expectRoute(page, 'OrderDetailsPage');
});

test('a guest reads messages from their notifications and from the list', async ({ page, control }) => {
  await listenAtHome(page, control);
  await buttons(page, /Revontulet – Korpit/)
    .first()
    .click();
  await expectRoute(page, 'MainPage');
  const user_id = await storeOf(page).read(state => state.app.userToken);
  const params = { scene_title: 'MainPage', user_id };
  // Opening the page must log the same event for both services, in this order, as the last two
  // entries.
  expect(await page.evaluate('loggedEvents.slice(-2)')).toMatchObject(
    ['facebook', 'firebase'].map(service => ({ service, name: 'view_opened', params })),
  );

  await press(page, 'Selvä!');
  await openPage(page, 'MarketingMessagesList');
  await expect(text(page, 'Ei viestejä')).toBeVisible();
  await control('POST', '/next', { path: '/campaigns/messages', status: 500 });
  await retry(page);
  await expect(text(page, fi.loadDataError)).toBeVisible();
  await retry(page);
  const rows = buttons(page, /\d\d\.\d\d\.\d{4}/);
  await rows.first().hover();
  // The count is read without waiting, and `toPass` repeats the scroll until the further rows have
  // been loaded and all 11 are there.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await rows.count()).toBe(11);
  }).toPass();
  // This is checked only after the whole list has loaded, since before that a missing message
  // would prove nothing.
  await expect(text(page, 'Viime viikon tarjous')).toHaveCount(0);
  await press(page, /Tervetuloa peliin!/);
  await expectRoute(page, 'MarketingMessageDetails');
  await expect(text(page, /^\d\d\.\d\d\.\d{4} \d\d:\d\d$/)).toBeVisible();
  await expect(text(page, /^Ovet aukeavat/)).toBeVisible();

  await push(control, messagePush('viesti-ruokalista'));
  await tapBanner(page);
  await expect(text(page, 'Uusi ruokalista')).toBeVisible();
  await expect((await webPage(page)).getByText('Tiski 2 uudistui')).toBeVisible();
  await push(control, messagePush('viesti-tasot'));
  await tapBanner(page);
  await expect(page.locator('iframe[src$="/tasot"]')).toBeVisible();

  await push(control, messagePush('viesti-tuntematon'));
  await tapBanner(page);
  await expect(text(page, fi.loadDataError)).toBeVisible();
  // Four messages were opened one after another, the last of them unknown, yet one step back
  // returns to the list. A tapped message takes the place of the one on show.
  await page.goBack();
  await expectRoute(page, 'MarketingMessagesList');
  await press(page, /Tervetuloa peliin!/);
  await expect(page.getByRole('heading', { name: 'Tervetuloa peliin!' }).last()).toBeVisible();

  await page.goBack();
  await expectRoute(page, 'MarketingMessagesList');
  await control('POST', '/next', { path: '/campaigns/messages', status: 500 });
  // The banner is left untapped: the push alone makes the open list load again. When that fails,
  // the error appears but the rows stay.
  await push(control, messagePush('viesti-tasot'));
  await expect(text(page, fi.loadDataError)).toBeVisible();
  await expect(button(page, /Tervetuloa peliin!/)).toBeVisible();
});

test('the messages go on after a page that failed, at the next scroll or pull', async ({ page, control }) => {
  await signIn(control);
  await openPage(page, 'MarketingMessagesList');
  const rows = buttons(page, /\d\d\.\d\d\.\d{4}/);
  // Each pair is a starting height and a distance: the first drags upwards from 600 to 300 as a
  // scroll does, the second pulls down from 150 to 450.
  for (const [from, distance] of [
    [600, -300],
    [150, 300],
  ] as const) {
    await page.route(/messages\?.*page=1/, route => route.abort(), { times: 1 });
    // Waiting for the failure has to begin before the retry, which loads the list and with it the
    // page that is aborted.
    await Promise.all([page.waitForEvent('requestfailed'), retry(page)]);
    await expect(toast(page, fi.loadDataError)).toBeVisible();
    await pullDown(page, from, distance);
    await expect(rows).toHaveCount(11);
    // Emptying the list brings back the state of the first round, so the second gesture starts
    // from the same place.
    await storeOf(page).dispatch({ type: 'SET_MARKETING_MESSAGES', messages: [] });
  }
});

test('a tap before the start data opens its message once, and a failed one can be tried again', async ({
  page,
  control,
}) => {
  await page.clock.install();
  await signIn(control);
  let letStart = () => {};
  const tapped = new Promise<void>(resolve => (letStart = resolve));
  await page.route(/\/initialdata/, async route => {
    // The server is asked at once and only the answer is held back. The test can therefore see the
    // request on the server while the app still lacks its start data.
    const response = await route.fetch();
    await tapped;
    await route.fulfill({ response });
  });
  await Promise.all([page.waitForResponse(/push\/stream/), page.goto('/')]);
  await expect.poll(() => requests(control, '/initialdata')).toHaveLength(1);
  await push(control, messagePush('viesti-tervetuloa'));
  await tapBanner(page);

  const path = '/campaigns/messages/viesti-tervetuloa';
  // The failure has to be prepared before `letStart`, because the app asks for the tapped message
  // as soon as it can start.
  await control('POST', '/next', { path, status: 500 });
  letStart();
  await expect(text(page, fi.loadDataError)).toBeVisible();

  // The message fails in three ways in turn: an error status, an aborted connection and, further
  // down, no answer at all.
  await page.route(`**${path}`, route => route.abort(), { times: 1 });
  await Promise.all([
    page.waitForEvent('requestfailed', request => request.url().endsWith(path)),
    retry(page),
  ]);
  await expect(text(page, fi.loadDataError)).toBeVisible();
  await page.route(`**${path}`, () => {}, { times: 1 });
  await retry(page);
  // The old error must be gone before the clock moves; otherwise it could pass for the one that
  // the timeout is to bring.
  await expect(text(page, fi.loadDataError)).toHaveCount(0);
  await page.clock.fastForward(26_000);
  await expect(text(page, fi.loadDataError)).toBeVisible();

  await retry(page);
  await expect(text(page, /^Ovet aukeavat/)).toBeVisible();
  await page.goBack();
  // A single step back to the start page shows that the message was opened only once, despite the
  // tap before the start and the retries.
  await expectRoute(page, 'ZefStartPage');
});

test.describe('in a brand that starts on the events', () => {
  // This value replaces the outer `build` as a whole, so `banners` has to be repeated.
  test.use({ build: { brand: 'Generic', banners: true } });

  test('a tap before the start data opens its message', async ({ page, control }) => {
    await signIn(control);
    const asked = new Promise<Route>(resolve => void page.route(/\/initialdata/, resolve, { times: 1 }));
    await Promise.all([page.waitForResponse(/push\/stream/), page.goto('/')]);
    const start = await asked;
    const response = await start.fetch();
    await push(control, messagePush('viesti-tervetuloa'));
    await tapBanner(page);
    // The start data is released only after the tap, so the app has to remember the message until
    // it has started.
    await start.fulfill({ response });
    await expect(text(page, /^Ovet aukeavat/)).toBeVisible();
    await page.goBack();
    await expectRoute(page, 'EventsPage');
  });
});
