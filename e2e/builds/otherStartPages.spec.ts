/*
 * Walks a customer through the start pages of two brands, Moravel with its highlights and Tavlero
 * with its tabs, as far as a paid order. The brand is set per describe block, and the sign-in runs
 * before each test, ahead of the first openApp. showCards and buy hold the journeys that both
 * brands share, and both expect the page to stand at the right place already. Whether a drag was
 * taken by a row or reached the pager is read from the selected tab.
 */
import type { Locator } from '@playwright/test';
import type { RouteTitle } from '../../src/core/navigation/_navPages';
import {
  addProduct,
  backTo,
  button,
  expect,
  expectRoute,
  fromMenu,
  inFront,
  openApp,
  orderAndPay,
  press,
  pressTwice,
  readQrCode,
  requests,
  said,
  signIn,
  test,
  THANKS,
  type Control,
  type Page,
} from '../support';

const markedTab = (page: Page) => page.getByRole('tab', { selected: true });

/** Drags sideways over it, most of the window's width: to the left for -1. */
async function drag(over: Locator, direction: -1 | 1, by: 'mouse' | 'finger') {
  const page = over.page();
  const box = (await over.boundingBox())!;
  const y = box.y + box.height / 2;
  // The path is fixed in pixels around x = 180: for -1 it runs from 300 to 60, for 1 from 60 to
  // 300. Only the height comes from the element, so the element has to lie under the starting x
  // for the drag to begin on it.
  const [from, to] = [180 - 120 * direction, 180 + 120 * direction];
  if (by === 'mouse') {
    await page.mouse.move(from, y);
    await page.mouse.down();
    // The moves in between matter: a single jump would give whatever follows the pointer no path
    // to judge the direction by.
    await page.mouse.move(to, y, { steps: 6 });
    return page.mouse.up();
  }
  // Playwright's own touchscreen can tap but not drag, so the finger goes through the DevTools
  // protocol. That ties this branch to Chromium.
  const client = await page.context().newCDPSession(page);
  // A touchEnd must list no points, which is what leaving out x gives.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y }] });
  await touch('touchStart', from);
  // From 300 to 60 the six steps land on 260, 220, 180, 140, 100 and 60, so the last one is
  // exactly the end of the path.
  for (let step = 1; step <= 6; step++) await touch('touchMove', from + ((to - from) * step) / 6);
  await touch('touchEnd');
}

/**
 * Must start on startPage and ends there again, so a caller can check afterwards what the visits
 * did to that page.
 */
async function showCards(page: Page, startPage: RouteTitle) {
  for (const [entry, list, row, code] of [
    ['Liput', 'TicketsPage', /Suvi-illan konsertti/, 'SUVI-3308'],
    ['Edut', 'CouponsPage', /^Kahvi kaverille/, 'ETU-KAHVI-2041'],
  ] as const) {
    await fromMenu(page, entry);
    await expectRoute(page, list);
    await press(page, row);
    // The code is drawn some time after the press, hence the poll instead of a single reading.
    await expect.poll(() => readQrCode(page)).toBe(code);
    // Two ways back are needed, because the card lies above its list and the list above the start
    // page.
    await backTo(page, list);
    await backTo(page, startPage);
  }
  await fromMenu(page, 'Jäsenkortti');
  await expect.poll(() => readQrCode(page)).toBe('JASEN-30-0142');
  await backTo(page, startPage);
}

/** From an open shop to the paid order, which it returns. */
async function buy(page: Page, control: Control, product: string) {
  await addProduct(page, product);
  await press(page, /Kassalle/);
  await orderAndPay(page);
  await said(page, THANKS);
  const orders = await requests(control, '/orders/process');
  // Matching against an array of one also fixes the length: a second order, or a first one that
  // was refused, fails here. That is what lets the next line take orders[0] without a check.
  expect(orders).toMatchObject([{ status: 200 }]);
  return orders[0]!;
}

test.beforeEach(({ control }) => signIn(control));

test.describe('Moravel', () => {
  test.use({ build: { brand: 'Moravel' } });
  const HOME = 'MoravelStartPage';
  // Without exact, a name would also match any group that merely contains it.
  const block = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

  test('the front page leads to each highlight, and shows what became of it', async ({ page, control }) => {
    await openApp(page);
    await expect(page.getByRole('tab')).toHaveText(['Etusivu', 'Myyntipisteet']);
    await expect(block(page, 'Leimakortit').getByRole('button')).toHaveText([
      /^3 \/10/,
      /^8 \/8/,
      'NÄYTÄ KAIKKI',
    ]);

    // The row moves, the page stays, and nothing opens.
    const fullCard = button(page, /^8 \/8/);
    // The first drag brings the full card wholly into view and the second, with a finger, brings
    // back the first card. The tab checked after both shows that neither reached the pager.
    await drag(fullCard, -1, 'mouse');
    await expect(fullCard).toBeInViewport({ ratio: 1 });
    await drag(fullCard, 1, 'finger');
    await expect(button(page, /^3 \/10/)).toBeInViewport({ ratio: 1 });
    await expect(markedTab(page)).toHaveText('Etusivu');

    await pressTwice(button(page, /^3 \/10/));
    await expectRoute(page, 'StampCardDetailsPage');
    // The count changes on the server behind the app's back, so the open page learns of it through
    // the refresh. The front page must then show 4 as well, without a refresh of its own.
    await control('PATCH', '/stampcards/leimat-kahvi', { stampCount: 4 });
    await press(page, 'Päivitä');
    await expect(page.getByTestId('stamp')).toHaveCount(4);
    await backTo(page, HOME);
    await expect(button(page, /^4 \/10/)).toBeVisible();

    await block(page, 'Edut').getByText('Kahvi kaverille').click();
    await press(page, 'Käytä etu');
    await press(page, 'Kyllä');
    // The time to show a used coupon is two minutes, so just after the start it reads 01m and some
    // seconds.
    await expect(button(page, /^01m \d\ds$/)).toBeVisible();
    await backTo(page, HOME);
    await expect(block(page, 'Edut')).toContainText(/Kahvi kaverille\s*Käytetty:/);

    for (const [label, item, route] of [
      ['Leimakortit', 'NÄYTÄ KAIKKI', 'StampCardsPage'],
      ['Edut', 'NÄYTÄ KAIKKI', 'CouponsPage'],
      ['Ajankohtaista', 'Uusi jää, vanhat riidat', 'ZefNewsDetailsPage'],
    ] as const) {
      await block(page, label).getByText(item).click();
      await expectRoute(page, route);
      await backTo(page, HOME);
    }

    // A row that has nowhere to go leaves the drag to the pager.
    await block(page, 'Edut').scrollIntoViewIfNeeded();
    await drag(button(page, /^Kahvi kaverille/), -1, 'mouse');
    await expect(markedTab(page)).toHaveText('Myyntipisteet');
  });

  test('without highlights a customer still shows the cards and orders at a venue', async ({
    page,
    control,
  }) => {
    // The real answer is passed on without its highlights: a key set to undefined disappears when
    // the object is turned into JSON. The route has to be in place before openApp, which loads
    // this data.
    await page.route('**/initialdata*', async route => {
      const response = await route.fetch();
      await route.fulfill({ response, json: { ...(await response.json()), highlights: undefined } });
    });
    await openApp(page);
    await expect(markedTab(page)).toHaveText('Etusivu');
    await expect(page.getByRole('heading').and(inFront(page))).toHaveCount(0);
    await showCards(page, HOME);

    await page.getByRole('tab', { name: 'Myyntipisteet' }).click();
    await press(page, /^Ravintola Halla/);
    await expectRoute(page, 'ZefVenueMainPage');
    await press(page, 'Selvä!');
    // The picture has room for all that stands on it.
    await expect(button(page, 'Instagram')).toBeInViewport({ ratio: 1 });
    await press(page, /Tilaa/);
    await press(page, /^Hallan keittiö/);
    await buy(page, control, 'Lohikeitto');
  });
});

test.describe('Tavlero', () => {
  test.use({ build: { brand: 'Tavlero' } });
  const match = /^Revontulet – Korpit/;
  const halla = /^Ravintola Halla/;

  test('a customer turns the tabs, shows the cards and orders at a match', async ({ page, control }) => {
    await openApp(page);
    await expect(page.getByRole('tab')).toHaveText(['Tapahtumat', 'Ravintolat']);
    await expect(markedTab(page)).toHaveText('Tapahtumat');
    // A tilted row would reach past the window.
    expect(await button(page, match).boundingBox()).toMatchObject({
      x: 0,
      width: page.viewportSize()!.width,
    });

    // Until the other page is drawn too, the browser may hear of no swipe.
    await expect(page.getByText(halla).first()).toBeAttached();
    await drag(button(page, match), -1, 'finger');
    await expect(markedTab(page)).toHaveText('Ravintolat');

    // "Edut" stores a tab that this page lacks.
    await showCards(page, 'StartPage');
    // The swipe chose this tab, and the visits to the tickets, the coupons and the membership card
    // must leave it chosen.
    await expect(markedTab(page)).toHaveText('Ravintolat');
    await expect(button(page, halla)).toBeInViewport();

    await page.getByRole('tab', { name: 'Tapahtumat' }).click();
    await expect(markedTab(page)).toHaveText('Tapahtumat');
    await press(page, match);
    await expectRoute(page, 'MainPage');
    await press(page, 'Selvä!');
    await press(page, /Nouda tiskiltä/);
    await press(page, /^Tiski 2/);
    const { headers } = await buy(page, control, 'Grillilautanen');
    // buy returns the request as the server recorded it, so this checks the header that really
    // arrived, not the one that the app meant to send.
    expect(headers['tavlero-application-id']).toBe('tavlero');
  });

  test.describe('without tabs', () => {
    // An inner test.use replaces the outer build value and doesn't merge with it, so the brand has
    // to be named again.
    test.use({ build: { brand: 'Tavlero', startPageTabsEnabled: false } });

    test('the events stand alone, with a menu button', async ({ page }) => {
      await openApp(page);
      await expect(button(page, match)).toBeInViewport();
      await expect(page.getByRole('tab')).toHaveCount(0);
      await expect(page.getByRole('button', { name: halla })).toHaveCount(0);
      await fromMenu(page, 'Edut');
      await expectRoute(page, 'CouponsPage');
      await backTo(page, 'StartPage');
      await expect(button(page, match)).toBeInViewport();
    });
  });
});
