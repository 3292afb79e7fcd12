/*
 * Follows coupons and typed codes through a guest's hands: using, scratching, waiting, sharing,
 * paging, and a discount that ends up in the cart. openOffers, openCoupon and backToOffers make
 * the round from the list to a coupon and back. Where time matters, the tests set the browser's
 * clock or run it forward instead of waiting. Results are read from the card, its QR code, the
 * store and the server's record of requests.
 */
import {
  backTo,
  button,
  cardSays,
  dragOverCard,
  expect,
  expectRoute,
  fromMenu,
  openHome,
  press,
  pressTwice,
  readQrCode,
  requests,
  signIn,
  storeOf,
  swipeOverCard,
  test,
  toast,
  type Page,
} from '../support';

async function openOffers(page: Page) {
  await openHome(page);
  // The tabs out of sight are drawn after the first, and only a list that is there asks anew when its tab is chosen.
  await expect(page.getByText('Munkki erätauolle')).toBeAttached();
  // Left without await on purpose: the wait has to be set up before the click, or a quick answer
  // could slip by unnoticed.
  const reloaded = page.waitForResponse('**/coupons?*');
  await page.getByRole('tab', { name: 'Edut' }).click();
  await reloaded;
}

async function openCoupon(page: Page, name: RegExp) {
  await press(page, name);
  await expectRoute(page, 'CouponPage');
}

async function backToOffers(page: Page) {
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');
}

test('a used coupon can be shown for two minutes by the clock', async ({ page, control }) => {
  await signIn(control);
  await openOffers(page);
  await openCoupon(page, /Kahvi kaverille.*\d{4}/);
  await expect.poll(() => readQrCode(page)).toBe('ETU-KAHVI-2041');
  // Two quick clicks must lead to one use of the coupon, which the count of requests at the end of
  // the test confirms.
  await button(page, 'Käytä etu').dblclick();
  await press(page, 'Kyllä');
  await expect(toast(page, 'Etu käytetty.')).toBeVisible();
  // Anything from 01m 40s to 01m 59s passes, so the steps since the use may take up to twenty
  // seconds.
  await expect(button(page, /^01m [45]\ds$/)).toBeVisible();

  const { consumeTime } = await control<{ consumeTime: number }>('GET', '/coupons/etu-kahvi');
  // The server's own time of use is the base, so the result is exact: 120 seconds less 30 leaves
  // 01m 30s.
  await page.clock.setFixedTime(consumeTime + 30_000);
  await openOffers(page);
  await openCoupon(page, /Kahvi kaverille Käytetty:/);
  await expect(button(page, '01m 30s')).toBeVisible();
  // Now 180 seconds have passed, more than the two minutes. A fixed time leaves timers running, so
  // the open page has to notice the end by itself.
  await page.clock.setFixedTime(consumeTime + 180_000);
  await expect(page.getByText('Käytetty:', { exact: true })).toBeVisible();
  expect(await requests(control, '/coupons/{id}/consume')).toHaveLength(1);
});

test('a guest scratches a coupon open, waits for another, shares a third and pages through all', async ({
  page,
  control,
}) => {
  // Gives the paths in the order of the requests, so comparing the whole list also catches an
  // extra activation or a wrong order.
  const activations = async () => (await requests(control, '/coupons/{id}/activate')).map(({ path }) => path);
  // Runs before the app's own scripts on each load, and keeps what would be shared in a global
  // that the test reads further down.
  await page.addInitScript(() => {
    navigator.share = async shared => void Object.assign(globalThis, { shared });
  });
  // Has to come before the app is loaded, so that its timers run on this clock and can be moved
  // forward.
  await page.clock.install();
  await signIn(control);
  await openOffers(page);

  await openCoupon(page, /Raaputuskuponki/);
  expect(await cardSays(page)).not.toMatch(/Voitit|QR/);
  expect(await readQrCode(page)).toBeUndefined();
  await dragOverCard(page, [-120, -170], [120, -150], [-100, 40], [80, 60]);
  await expect(page.getByText('Raaputa ja katso')).toHaveCount(0);
  // Scratching alone activates nothing yet. The request goes out, and the prize and the code
  // appear, after the clock has moved on by 15 seconds.
  expect(await activations()).toEqual([]);
  await page.clock.fastForward(15_000);
  await expect.poll(() => cardSays(page)).toContain('Voitit grillilautasen!');
  await expect.poll(() => readQrCode(page)).toBe('RAAPUTA-7714');
  await expect(button(page, 'Käytä etu')).toBeVisible();
  await backToOffers(page);

  // The countdown may show one or two minutes, depending on how much time the steps above took.
  await button(page, /00d 00h 0[12]m \d\ds/).scrollIntoViewIfNeeded();
  await page.clock.fastForward(120_000);
  await openCoupon(page, /Avattavissa nyt!/);
  await expect.poll(activations).toEqual(['/coupons/etu-raaputus/activate', '/coupons/etu-kohta/activate']);
  await backToOffers(page);

  await openCoupon(page, /Tuo kaveri peliin/);
  await press(page, 'Jaa');
  expect(await page.evaluate('shared.text')).toMatch(
    /^Tule kaveriksi peliin, lippu on jo maksettu!, http.*\/tarjous$/,
  );
  await backToOffers(page);
  await openCoupon(page, /Munkki erätauolle/);
  await backToOffers(page);

  await page.mouse.move(195, 400);
  // The inner timeout of 300 ms is the pause between two turns of the wheel, so the retries need
  // no interval of their own.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(button(page, /Torvi kaulaliinan ostajalle/)).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
  // The list begins with ten, as the next test shows, and is complete at 23.
  expect(await storeOf(page).read(state => state.couponsReducer.get('coupons').size)).toBe(23);
});

test('a list that ends above the window’s foot goes on by itself, and a longer one waits for a scroll', async ({
  page,
  control,
}) => {
  await signIn(control);
  await openOffers(page);
  const coupons = () => storeOf(page).read(state => state.couponsReducer.get('coupons').size);
  expect(await coupons()).toBe(10);
  // In a window this tall ten rows end above the foot, so there is nothing to scroll and the list
  // has to ask for more unprompted.
  await page.setViewportSize({ width: 390, height: 3000 });
  await expect(button(page, /Torvi kaulaliinan ostajalle/)).toBeVisible();
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a guest rubs the code of a coupon free, and turns the card once it is open', async ({
    page,
    control,
  }) => {
    await page.clock.install();
    await signIn(control);
    await openOffers(page);
    await pressTwice(button(page, /Raaputuskuponki/));
    await expectRoute(page, 'CouponPage');
    // The coupon was pressed twice, yet one card may be there.
    await expect(page.getByTestId('turntable')).toHaveCount(1);
    // Fourteen strokes, 20 apart from -130 to 130, cover the card closely enough for the code
    // beneath to become readable.
    for (let y = -130; y <= 130; y += 20) await swipeOverCard(page, [-130, y], [260, 0]);
    await expect.poll(() => readQrCode(page)).toBe('RAAPUTA-7714');

    await page.clock.fastForward(15_000);
    await expect.poll(() => cardSays(page)).toContain('Voitit grillilautasen!');
    await swipeOverCard(page, [80, 0], [-160, 20]);
    await expect.poll(() => cardSays(page)).not.toContain('Voitit grillilautasen!');
    // The other side carries no code, so an unreadable one confirms that the card has turned.
    expect(await readQrCode(page)).toBeUndefined();
  });
});

test('a new guest is asked to sign in first', async ({ page }) => {
  // No sign-in comes before this. The list opens for a new guest too, and the question comes when
  // a coupon is pressed.
  await openOffers(page);
  await press(page, /Munkki erätauolle/);
  await expectRoute(page, 'SignInPage');
});

test('codes are carried out, also when the guest has left their page', async ({ page, control }) => {
  const openCodes = async () => {
    await fromMenu(page, /Syötä koodi$/);
    await expect(page.getByRole('textbox', { name: 'Syötä koodi' })).toBeFocused();
  };
  const send = async (code: string) => {
    await page.getByRole('textbox', { name: 'Syötä koodi' }).fill(code);
    await press(page, 'Tallenna');
  };
  await signIn(control);
  // The discount isn't for a place that the guest has only looked at.
  await page.goto('/#event/revontulet-hauet');
  await expectRoute(page, 'MainPage');
  await backTo(page, 'ZefStartPage');
  await openCodes();
  await send('SUOSITUS');
  await expect(toast(page, 'Kiitos! Suosittelukoodi rekisteröity.')).toBeVisible();
  // The page of codes stays open after an accepted one, so the next can be sent straight away.
  await send('JASEN');
  await expect(toast(page, 'Tervetuloa jäseneksi!')).toBeVisible();
  // The delay keeps the answer away until the guest has gone back, so the message must appear on a
  // page other than the one that asked.
  await control('POST', '/next', { path: '/actioncode', delayMs: 1500 });
  await send('ETU');
  await page.goBack();
  await expect(toast(page, 'Seuraavasta tilauksestasi lähtee 3 €.')).toBeVisible();
  await expect(page.getByText(/Vega/).first()).toBeVisible();

  await openCodes();
  // The same code again: it works once, and the second try must be refused.
  await send('ETU');
  await expect(toast(page, 'Antamasi koodi on virheellinen tai se on jo käytetty.')).toBeVisible();

  await page.goto('/#event/revontulet-korpit');
  await expectRoute(page, 'MainPage');
  await press(page, 'Selvä!');
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 2/);
  await page.getByRole('group', { name: 'Grillilautanen', exact: true }).last().getByRole('button').click();
  await press(page, /Kassalle/);
  await expectRoute(page, 'CartPage');
  // The refused second try must not have added to the discount, which stays at 3.00 € and doesn't
  // become 6.00 €.
  await expect(page.getByText('3.00 €', { exact: true }).last()).toBeVisible();
  // 10.50 € with the fee, less 0.50 € for a member, 5.00 € from the account and the code's 3.00 €.
  await expect(button(page, /^Tilaa:\s?2\.00 €/)).toBeVisible();
});
