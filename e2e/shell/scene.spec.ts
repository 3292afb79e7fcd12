/*
 * Checks the geometry of pages and windows on a 360 by 640 screen when the system's buttons or a
 * keyboard take part of it. The insets come from the browser's debugging protocol, the keyboard
 * from a faked visualViewport. Positions are read as lower edges in pixels and polled, since the
 * layout follows after a moment. Two tests also follow Back and the focus through windows and
 * forms.
 */
import type { Locator } from '@playwright/test';
import { expect, openHome, test, type Page } from '../support';

const KEYBOARD = 300;

/** As a phone's browser does it: the visible part shrinks, the page keeps its size. */
const setKeyboard = (page: Page, height: number) =>
  page.evaluate(covered => {
    // An own property hides the browser's getter. With 300 covered, the height reads 640 - 300 =
    // 340, while innerHeight stays 640. It is configurable so that a further call can define it
    // again.
    Object.defineProperty(visualViewport, 'height', { value: innerHeight - covered, configurable: true });
    // Redefining a property fires no event, so the resize that listeners wait for has to be sent
    // by hand.
    visualViewport!.dispatchEvent(new Event('resize'));
  }, height);

/**
 * Looks only at boxes that scroll, stand at the left edge and are not inert, which leaves out a
 * page that is still sliding in. With no such box, Math.max gives -Infinity, and the poll goes on.
 */
const lowestScrollEdge = (page: Page) =>
  page.evaluate(() =>
    Math.max(
      ...[...document.querySelectorAll('#root div:not([inert] *)')]
        .filter(box => getComputedStyle(box).overflowY === 'auto' && box.getBoundingClientRect().left === 0)
        .map(box => box.getBoundingClientRect().bottom),
    ),
  );

const foot = (part: Locator) => part.boundingBox().then(box => box!.y + box!.height);

test.use({ viewport: { width: 360, height: 640 } });

test("a page ends above the system's buttons, and Back closes a window before it leaves the page", async ({
  page,
}) => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 24, bottom: 48 } });
  await openHome(page);
  await page.getByRole('tab', { name: 'Tapahtumat' }).click();
  // The bottom inset of 48 leaves 592 of the 640 pixels.
  await expect.poll(() => lowestScrollEdge(page)).toBe(640 - 48);

  // A button of the same name may also stand in an inert part, so the second locator keeps only
  // one that can be used.
  await page.getByRole('button', { name: 'Kaupunki' }).and(page.locator(':not([inert] *)')).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Tapahtumat');
  await page.goBack();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Etusivu');
});

test("a window's field, button and close icon move above the keyboard", async ({ page }) => {
  await page.goto('/#gallery/kit/Zef');
  await page.getByRole('button', { name: 'Discount code' }).click();
  const window = page.getByRole('dialog');
  const save = window.getByRole('button', { name: 'Tallenna' });
  const close = window.getByRole('button', { name: 'Peruuta' });
  // Measured before the keyboard comes. The same distance afterwards, to within half a pixel,
  // shows that both buttons moved together.
  const distance = (await foot(save)) - (await foot(close));

  await setKeyboard(page, KEYBOARD);
  await expect.poll(() => foot(save)).toBeLessThanOrEqual(640 - KEYBOARD);
  expect((await foot(save)) - (await foot(close))).toBeCloseTo(distance, 0);
  await expect(close).toBeInViewport({ ratio: 1 });
});

test('the card form has the focus as soon as it has come in, and keeps it where the guest taps', async ({
  page,
}) => {
  await page.goto('/#gallery/platform');
  // A focus that came later would take the guest's own place from them.
  await page.evaluate(() =>
    addEventListener('animationend', () => (document.title = document.activeElement!.ariaLabel ?? 'none')),
  );
  await page.getByRole('button', { name: 'Card terminal' }).click();
  await expect(page).toHaveTitle('Kortin numero');
  await page.getByLabel('Turvakoodi').click();
  await expect(page.getByLabel('Turvakoodi')).toBeFocused();
});

test('the card form keeps its last field and its button above the keyboard', async ({ page }) => {
  await page.goto('/#gallery/platform');
  await page.getByRole('button', { name: 'Card terminal' }).click();
  const code = page.getByLabel('Turvakoodi');
  await code.click();
  await setKeyboard(page, KEYBOARD);
  await expect
    .poll(() => foot(page.getByRole('button', { name: /^Maksa/ })))
    .toBeLessThanOrEqual(640 - KEYBOARD);
  await expect(code).toBeInViewport({ ratio: 0.9 });
});
