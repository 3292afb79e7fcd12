/*
 * Tries what the app does with the browser itself, on one gallery page: alerts, toasts, a pager,
 * pull to refresh, embedded pages, kept values, push messages and the Back button. Tests press a
 * control by its text and mostly read the outcome from the first status element. The hook before
 * each test opens the page and waits for "Nothing yet", so the outcomes read later come from that
 * test's own actions.
 */
import { expect, letSpeak, pullDown, test, type Page } from '../support';

/** What came back last. */
const said = (page: Page) => page.getByRole('status').first();
const press = (page: Page, name: string) => page.getByText(name, { exact: true }).click();

test.beforeEach(async ({ page }) => {
  await page.goto('/#gallery/platform');
  await expect(said(page)).toHaveText('Nothing yet');
});

test('alerts wait for each other, and Escape answers only those that may be closed', async ({ page }) => {
  await press(page, 'Two alerts');
  await expect(page.getByRole('alertdialog', { name: 'Empty the cart?' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(said(page)).toHaveText('Empty the cart? No');

  const second = page.getByRole('alertdialog', { name: 'Leave?' });
  await expect(second).toBeVisible();
  // One refused Escape would prove little: Chromium may close a native dialog on a repeated Escape
  // even when the page refused the first.
  for (const key of ['Escape', 'Escape', 'Escape']) await page.keyboard.press(key);
  await expect(second).toBeVisible();
  await second.getByRole('button', { name: 'Yes' }).click();
  await expect(second).toBeHidden();
  await expect(said(page)).toHaveText('Leave? Yes');
});

test('alerts and toasts lie above an open window, and closing the alert leaves it open', async ({ page }) => {
  await press(page, 'Window');
  await press(page, 'Toast above the window');
  const toast = page.getByText('Seen above the window');
  await expect(toast).toBeVisible();
  const box = (await toast.boundingBox())!;
  const drawnThere = await page.evaluate(
    // Toasts let touches through, so the browser is asked for all that is drawn there.
    ([x, y]) => {
      // elementFromPoint skips whatever has pointer-events none. The layer is therefore made
      // touchable for this one question, or the window beneath would be found even with the toast
      // drawn over it.
      const layer = document.querySelector<HTMLElement>('[popover]:popover-open')!;
      layer.style.pointerEvents = 'auto';
      const isOnTop = layer.contains(document.elementFromPoint(x!, y!));
      // Lets touches through again; otherwise the layer could catch the presses that follow.
      layer.style.pointerEvents = 'none';
      return isOnTop;
    },
    [box.x + box.width / 2, box.y + box.height / 2],
  );
  expect(drawnThere).toBe(true);

  await press(page, 'Alert above the window');
  // A trial click makes the checks of a real one, also that nothing covers the button, but doesn't
  // press. So it is Escape that closes the alert.
  await page.getByRole('button', { name: 'OK' }).click({ trial: true });
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(page.getByText('Close the window')).toBeVisible();
});

test('the pager follows a call, a mouse and the arrow keys', async ({ page }) => {
  await press(page, 'Last page');
  await expect(said(page)).toHaveText('Third page selected');

  const third = (await page.getByText('Third page', { exact: true }).boundingBox())!;
  await page.mouse.move(third.x, third.y);
  await page.mouse.down();
  // Drags 150 pixels to the right, back towards the second page. The steps give the pager movement
  // to follow between press and release, not a single jump.
  await page.mouse.move(third.x + 150, third.y, { steps: 5 });
  await page.mouse.up();
  await expect(said(page)).toHaveText('Second page selected');
  // The arrow key goes to whatever has the focus, so the page is clicked first.
  await page.getByText('Second page', { exact: true }).click();
  await page.keyboard.press('ArrowLeft');
  await expect(said(page)).toHaveText('First page selected');
});

test('the list is refreshed by pulling it down, by the wheel and by a button', async ({ page }) => {
  const top = (await page.getByText('Above everything').boundingBox())!.y;
  const button = page.getByRole('button', { name: 'Päivitä' });

  // A pull of 40 must leave the list idle and one of 220 must start a refresh, so the threshold
  // lies somewhere between, without the test naming it.
  await pullDown(page, top, 40);
  await expect(button).toHaveAttribute('aria-busy', 'false');
  await pullDown(page, top, 220);
  await expect(button).toHaveAttribute('aria-busy', 'true');
  await expect(said(page)).toHaveText('Refreshed');

  const refreshes = [
    async () => {
      await page.getByText('Above everything').hover();
      await page.mouse.wheel(0, -300);
    },
    async () => {
      await button.focus();
      await page.keyboard.press('Enter');
    },
  ];
  for (const refresh of refreshes) {
    // Puts another text in the status first. The "Refreshed" of the round before would otherwise
    // satisfy the check at once, even if this way of refreshing did nothing.
    await press(page, 'Read what is kept');
    await expect(said(page)).toHaveText(/^Kept/);
    await refresh();
    await expect(said(page)).toHaveText('Refreshed');
  }
});

test('a page of ours takes the script, a page from a text talks to the app without our rights', async ({
  page,
}) => {
  await press(page, 'Page of ours');
  await expect(said(page)).toHaveText(/^DEFINE_WEB_VIEW_HEIGHT\/\d+$/);

  await press(page, 'Page from a text');
  const frame = page.frameLocator('iframe[title="Page from a text"]');
  await frame.getByRole('button').click();
  await expect(said(page)).toHaveText('ADD_TO_CART/kiosk/sausage');
  // Merely touching localStorage throws in a frame with an opaque origin, such as a sandboxed one.
  // "refused" thus shows that the page from a text can't reach the app's storage.
  const rights = await frame.locator('body').evaluate(() => {
    try {
      return typeof localStorage;
    } catch {
      return 'refused';
    }
  });
  expect(rights).toBe('refused');

  // Not by the way that the text was given: so would speak a page to which it leads.
  await letSpeak(page, 'forged', () =>
    frame.locator('body').evaluate(() => window.parent.postMessage('ADD_TO_CART/kiosk/forged', '*')),
  );
  // The same words, sent by the window to itself. The status must still name the sausage, so the
  // wording of a message isn't enough to have it obeyed.
  await page.evaluate(() => window.postMessage('ADD_TO_CART/kiosk/forged', '*'));
  await expect(said(page)).toHaveText('ADD_TO_CART/kiosk/sausage');
});

test('secrets are unreadable in the browser, and both they and the shared cart outlive a reload', async ({
  page,
}) => {
  // Reads the storage directly, past the app, to see the form in which the secret lies there and
  // not the value that the app gives back.
  const held = () => page.evaluate(() => localStorage.getItem('appUnlockKey'));
  await press(page, 'Keep a secret');
  await expect(said(page)).toHaveText('Kept: open sesame');
  expect(await held()).toMatch(/^sealed:/);
  await press(page, 'Share the cart');
  await expect(said(page)).toHaveText('In the shared cart: 2');

  const before = await held();
  await page.reload();
  await press(page, 'Read what is kept');
  await expect(said(page)).toHaveText('Kept: open sesame, 2 sausages');
  // The sealed text is the same as before the reload, so neither starting again nor reading the
  // secret has sealed it anew.
  expect(await held()).toBe(before);
});

test.describe(() => {
  test.use({ build: { banners: true } });

  test('a push message of the demo server shows a notification that can be tapped', async ({
    page,
    control,
  }) => {
    // A random name keeps this page's messages apart from those of other clients. It is stored
    // before the stream is asked for.
    const client = `gallery-${Math.random()}`;
    await page.evaluate(token => localStorage.setItem('clientToken', token), client);
    // The wait begins before the press, as a quick response could be missed otherwise. The push is
    // sent only after the stream has answered, so that somebody is there to hear it.
    const listening = page.waitForResponse(/push\/stream/);
    await press(page, 'Hear push messages');
    await listening;
    const payload = { type: 'orderstatus', message: 'Your sausages are ready' };
    await control('POST', '/push', { client, payload });
    await page.getByText('Push message', { exact: true }).click();
    await expect(said(page)).toHaveText('Tapped: Your sausages are ready');
  });
});

test('Back asks the app first, and leaves the page when nobody answers', async ({ page }) => {
  await press(page, 'Watch the back button');
  await page.goBack();
  await expect(said(page)).toHaveText('Back was pressed');
  // The first Back was answered by the app and the page stayed. This one finds nobody to answer
  // and goes to about:blank, where the tab began.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
