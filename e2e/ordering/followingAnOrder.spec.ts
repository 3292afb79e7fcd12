/*
 * Playwright tests that walk a guest through open and past orders, the status page with its QR
 * code, ratings, the mailed receipt and written feedback. Two hands move the story: `page` acts as
 * the guest, while `control` changes the demo server's state or queues a reply that will fail. A
 * status moved on the server shows on the page only after a poll or a pull-down. The tests that
 * wait for a poll therefore install a fake clock before the app opens and jump it forward instead
 * of waiting.
 */
import type { OrderRecord } from '../../src/api/records';
import { fi } from '../../texts/fi';
import {
  button,
  comeHome,
  expect,
  expectRoute,
  openPage,
  press,
  pullDown,
  readQrCode,
  signIn,
  test,
  text,
  type Control,
  type Page,
} from '../support';

const PICKUP = '/orders/tilaus-nouto';
/**
 * Changes the order on the server only. The page learns of it from a following `nextPoll` or
 * `pullDown`, so one of these has to come before the new status is expected.
 */
const moveTo = (control: Control, code: string, order = PICKUP) =>
  control('POST', `${order}/status`, { code });
/**
 * Needs `page.clock.install()` first. `fastForward` fires a due timer at most once, however many
 * of its intervals fit into the jump, so one call stands for one poll.
 */
const nextPoll = (page: Page) => page.clock.fastForward(30_000);

// No push gets through here: statuses come by the poll.
test.beforeEach(({ page }) => page.route(/push\/stream/, route => route.fulfill({ status: 404 })));

test('a guest follows an order to the counter, rates it and writes about it', async ({ page, control }) => {
  await page.clock.install();
  await comeHome(page, control);
  await button(page, /Tilaustasi toimitetaan/).dblclick();
  await expectRoute(page, 'OrdersListPage');
  await expect(text(page, 'Avoimet tilaukset (2)')).toBeVisible();
  await press(page, 'NÄYTÄ AIEMMAT TILAUKSET');
  await expect(text(page, 'Aiemmat tilaukset (5)')).toBeVisible();
  await button(
    page,
    /^Nouto .* Tiski 1, A-katsomon aula \(Revontulet – Korpit\) 14.09 € Tilausta käsitellään ~10 minuuttia$/,
  ).click();
  await expectRoute(page, 'OrderDetailsPage');
  await expect(page.getByRole('img', { name: fi.waitQrCode })).toBeVisible();
  // While the order is being prepared the waiting picture stands in the code's place, and nothing
  // on the page may decode as a QR code.
  expect(await readQrCode(page)).toBeUndefined();

  // The poll that fails is made up for by the next.
  await moveTo(control, 'ready');
  // The failure is queued after the status has moved, so the poll that fails is one that had news
  // to bring.
  await control('POST', '/next', { path: '/pushnotifications', status: 500, times: 2 });
  // The wait has to be set up before the clock jumps, or the failed reply could pass unseen. Once
  // it has arrived, the next jump is a new poll.
  await Promise.all([page.waitForResponse(reply => reply.status() === 500), nextPoll(page)]);
  await nextPoll(page);
  await expect(text(page, 'Tilauksesi on nyt noudettavissa.')).toBeVisible();
  // The expected code comes from the server's own record, so the picture is compared with what the
  // counter would hold and not with something else on the page.
  const { verificationCode } = await control<OrderRecord>('GET', PICKUP);
  await expect.poll(() => readQrCode(page)).toBe(verificationCode);

  await moveTo(control, 'completed');
  await nextPoll(page);
  await expect(text(page, 'Tämä tilaus on noudettu.')).toBeVisible();
  await press(page, 'Tyytyväinen');
  await expect(text(page, 'Kiitos palautteesta!')).toHaveCount(1);
  await expect(button(page, 'Tyytyväinen')).toHaveCount(0);
  await page.goBack();
  await expect(text(page, 'Avoimet tilaukset (1)')).toBeVisible();

  // The reload drops what the page held in memory, so the counts and the rating below must come
  // from stored data. The collected order has changed lists: open orders went from 2 to 1, past
  // ones go from 5 to 6.
  await page.reload();
  await openPage(page, 'OrdersListPage');
  await press(page, 'NÄYTÄ AIEMMAT TILAUKSET');
  await expect(text(page, 'Aiemmat tilaukset (6)')).toBeVisible();
  await press(page, /Yhteensä:14\.09 €/);
  await expect(button(page, 'Arvioi tilauksesi: Tyytyväinen')).toBeVisible();
  await press(page, 'LÄHETÄ KUITTI SÄHKÖPOSTIIN');
  await expect.poll(() => control('GET', '/mails')).toHaveLength(1);

  await press(page, 'ANNA PALAUTETTA TILAUKSESTA');
  await page.getByRole('textbox').fill('Hyvää makkaraa');
  // Fails just the first sending. The guest sees one error and presses again, and that second
  // request is the one caught below. It carries the rating given earlier along with the text, and
  // the field is emptied once it succeeds.
  await control('POST', '/next', { path: '/rating/purchaseorder', status: 500 });
  await press(page, 'Lähetä palaute');
  await expect(text(page, fi.givefeedbackFailure)).toHaveCount(1);
  const [request] = await Promise.all([page.waitForRequest(/rating/), press(page, 'Lähetä palaute')]);
  expect(request.postDataJSON()).toMatchObject({ rating: 3, freeText: 'Hyvää makkaraa' });
  await expect(page.getByRole('textbox')).toHaveValue('');
});

test.describe(() => {
  test.use({ hasTouch: true });

  test('a refresh and a late poll leave the code open, whatever else the list holds', async ({
    page,
    control,
  }) => {
    await page.clock.install();
    await signIn(control);
    // Lets the real reply through with two odd orders added: one with no statuses at all, one with
    // a status code the app doesn't know. With the guest's own two this makes the 4 open orders
    // expected below, and no gap may surface as null, undefined or NaN.
    await page.route(/\/initialdata/, async route => {
      const json = await (await route.fetch()).json();
      const odd = [{ id: 'bare' }, { id: 'odd', statuses: [{ code: 'unheard-of', timestamp: 2 }] }];
      json.activeOrders.push(...odd.map(order => ({ ...order, creationTime: 1 })));
      await route.fulfill({ json });
    });
    await openPage(page, 'OrdersListPage', { showInfo: true, topInfoHint: true, bottomInfoHint: true });
    await page.goBack();
    await press(page, 'Selvä!');
    await expect(text(page, 'Avoimet tilaukset (4)')).toBeVisible();
    await expect(text(page, /null|undefined|NaN/)).toHaveCount(0);
    await moveTo(control, 'refunded', '/orders/tilaus-katsomo');
    await nextPoll(page);
    // Anchored at both ends, so an order's own row can't match: its name holds the same words
    // among others.
    await expect(button(page, /^Tilausta käsitellään$/)).toBeVisible();

    await press(page, /Tiski 1/);
    await expectRoute(page, 'OrderDetailsPage');
    // Two statuses pass between two looks at the server. The pull-down fetches both, then the poll
    // reports on the same stretch of time.
    await moveTo(control, 'prepared');
    await moveTo(control, 'ready');
    await pullDown(page, 350, 250);
    await expect(text(page, 'Tilaustiedot päivitetty.')).toHaveCount(1);
    await Promise.all([page.waitForResponse(/pushnotifications\?from/), nextPoll(page)]);
    // An array in `toHaveText` fixes both number and order. A status added a second time by the
    // late poll would make three lines and fail here.
    await expect(text(page, /^Tilaus (käsitelty|valmisteltu)$/)).toHaveText([
      'Tilaus käsitelty',
      'Tilaus valmisteltu',
    ]);
    await expect(page.getByRole('img', { name: fi.qrCode, exact: true })).toBeVisible();

    // Now the order's own address fails. The code stays open, the guest is told, and no element
    // may be left marked as busy.
    await control('POST', '/next', { path: PICKUP, status: 500 });
    await pullDown(page, 350, 250);
    await expect(text(page, fi.orderStatusRefreshError)).toBeVisible();
    await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  });
});

test.describe('where the system asks for less motion', () => {
  test.use({ contextOptions: { reducedMotion: 'reduce' } });

  test('a rating goes to its own order, and general feedback closes its page', async ({ page, control }) => {
    await signIn(control);
    await openPage(page, 'FeedBackContainer');
    await expect(button(page, /Pubivisa Hallassa/)).toBeVisible();
    await press(page, /Tilaustasi toimitetaan/);
    await press(page, 'NÄYTÄ AIEMMAT TILAUKSET');
    await press(page, /Ravintola Halla/);
    await press(page, 'Arvioi tilauksesi: Erittäin tyytyväinen');
    // The rating already given is itself a button that opens the choice again, so the guest can
    // replace it. The new one shows on the same order.
    await press(page, 'Tyytymätön');
    await expect(button(page, 'Arvioi tilauksesi: Tyytymätön')).toBeVisible();
    await expect(text(page, 'Kiitos palautteesta!')).toHaveCount(1);
    await page.goBack();
    await expectRoute(page, 'OrdersListPage');
    await page.goBack();
    await expectRoute(page, 'FeedBackContainer');
    // Rating an order on the way must not change what the feedback page was about.
    await expect(button(page, /Pubivisa Hallassa/)).toBeVisible();

    await page.getByRole('textbox').fill('Kiva ilta');
    // A reply that isn't JSON must count as a failure, and what the guest wrote has to stay for
    // another try.
    await control('POST', '/next', { path: '/feedback', raw: '<html>' });
    await press(page, 'Lähetä palaute');
    await expect(text(page, fi.givefeedbackFailure)).toBeVisible();
    await expect(page.getByRole('textbox')).toHaveValue('Kiva ilta');
    await press(page, 'Lähetä palaute');
    await expectRoute(page, 'ZefStartPage');
  });
});

test('a new guest has no orders and no bar', async ({ page }) => {
  await openPage(page, 'OrdersListPage');
  await expect(text(page, 'Sinulla ei ole avoimia tilauksia.')).toBeVisible();
  // The pattern is anchored at the start, so the button for past orders, which has the word
  // further on, isn't counted.
  await expect(button(page, /^Tilaus/)).toHaveCount(0);
  await press(page, 'NÄYTÄ AIEMMAT TILAUKSET');
  await expect(text(page, 'Sinulla ei ole aiempia tilauksia.')).toBeVisible();
});
