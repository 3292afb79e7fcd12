/*
 * Checks windows at awkward moments: while they come in, when their text is longer than the
 * screen, and when a push opens another page over them. Taps at bare coordinates stand for a guest
 * who is quicker than the window. The push tests go through the platform, which changes an order's
 * status, and then through the banner that appears. No window of the page below may show on the
 * page that opens.
 */
import type { OrderStatusCode } from '../../src/api/records';
import {
  addProduct,
  backTo,
  button,
  expect,
  expectRoute,
  openMatch,
  openPage,
  press,
  signIn,
  tapBanner,
  test,
  type Page,
} from '../support';

async function askForSauce(page: Page) {
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 1/);
  await addProduct(page, 'Makkara');
}

/** Makes whatever fades or moves take ten times as long. */
async function slowDown(page: Page) {
  const client = await page.context().newCDPSession(page);
  await client.send('Animation.enable');
  // At a rate of 0.1, a movement of 300 ms takes 3 seconds, long enough to tap in the middle of
  // it.
  await client.send('Animation.setPlaybackRate', { playbackRate: 0.1 });
}

test('the second of two taps chooses nothing in the window that comes in', async ({ page }) => {
  await openMatch(page);
  // Waits until no window is left before slowing down; one still on its way out would otherwise
  // linger ten times as long.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await slowDown(page);
  await askForSauce(page);
  // Takes the place at once and taps by coordinates, since a click on the locator would wait until
  // the button had stopped moving.
  const sauce = (await button(page, 'Sinappi').boundingBox())!;
  await page.touchscreen.tap(sauce.x + 5, sauce.y + 5);

  // Once the window has come in, a press counts.
  await press(page, 'Sinappi');
  // Had the early tap chosen the sauce, the window would have gone and the press above would have
  // had nothing to press.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a long message of the server scrolls, and its button stays in sight', async ({ page, control }) => {
    await signIn(control);
    // 55 times 28 characters and the closing word make 1547, far more than fits on a screen 640
    // pixels high.
    const infoText = `${'Tilauksesi on kohta valmis. '.repeat(55)}Kiitos!`;
    await openPage(page, 'OrderDetailsPage', {
      orderId: 'tilaus-katsomo',
      showInfo: true,
      infoTitle: 'Hei',
      infoText,
    });
    await expect(button(page, 'Selvä!')).toBeInViewport({ ratio: 1 });
    // The wheel turns whatever lies under the pointer, so the pointer has to be on the message
    // first.
    await page.getByText(infoText).hover();
    await page.mouse.wheel(0, 3000);
    await press(page, 'Selvä!');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});

test.describe('when a push opens a page', () => {
  test.use({ build: { banners: true } });

  test('the window of the page below goes, and its greeting is there again on the way back', async ({
    page,
    control,
  }) => {
    await signIn(control);
    // The status changes below arrive as pushes, so the stream must be open before the first one
    // is sent.
    await Promise.all([page.waitForResponse(/push\/stream/), page.goto('/#event/revontulet-korpit')]);
    const greeting = button(page, 'Selvä!');
    await expect(greeting).toBeVisible();

    // Goes the whole way of a push: new status, banner, tap, order page. The last line checks that
    // the window of the page below has not come along.
    const openOrder = async (code: OrderStatusCode) => {
      await control('POST', '/orders/tilaus-nouto/status', { code });
      await tapBanner(page);
      await expectRoute(page, 'OrderDetailsPage');
      await expect(page.getByRole('dialog')).toHaveCount(0);
    };
    await openOrder('ready');
    await backTo(page, 'MainPage');
    // The greeting has to be closed before the next step, because it would cover the buttons of
    // the event page.
    await greeting.click();

    await askForSauce(page);
    await expect(button(page, 'Sinappi')).toBeVisible();
    // The same again with the sauce window open, one that the guest opened and not a greeting.
    await openOrder('completed');
  });
});
