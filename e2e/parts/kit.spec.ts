/*
 * Browser tests of the gallery of controls, opened for one brand through the address hash. One
 * test per brand checks that controls have names and fit a phone 360 pixels wide. Two more, on Zef
 * alone, check that windows work by tap, key and mouse, and that a window drawn late refuses an
 * early press. All of them start with open, which returns only once the Submit button heading
 * shows.
 */
import { expect, test, type Page } from '../support';

const open = async (page: Page, brand: string) => {
  await page.goto(`/#gallery/kit/${brand}`);
  await expect(page.getByRole('heading', { name: 'Submit button' })).toBeVisible();
};

for (const brand of ['Zef', 'Moravel', 'Tavlero', 'Generic']) {
  test(`on a small phone every control of ${brand} has a name and fits`, async ({ page }, testInfo) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await open(page, brand);
    // Matches a snapshot line that ends straight after the role, or after states such as
    // [checked]. So "- button" fails, while "- button "OK"" passes because the name stands in
    // between. The m flag lets $ match at the end of each line.
    const nameless = /- (button|checkbox|radio|switch|textbox)( \[.*\])?:?$/m;
    expect(await page.locator('body').ariaSnapshot()).not.toMatch(nameless);
    // Gives the markup of the offenders and not a count, so that a failed poll shows which control
    // sticks out. Only the sides matter: at a width of 360, a control from 300 to 370 is reported.
    const outside = () =>
      page.locator('button, input, [role=radio], [role=checkbox]').evaluateAll(controls =>
        controls
          .filter(control => {
            const { left, right } = control.getBoundingClientRect();
            return left < 0 || right > innerWidth;
          })
          .map(control => control.outerHTML),
      );
    // Rows slide in from the left.
    await expect.poll(outside).toEqual([]);

    // A picture of the whole kit, to look at.
    await page.setViewportSize({ width: 360, height: 3000 });
    await page.screenshot({ path: testInfo.outputPath(`${brand}.png`) });
  });
}

test('windows take a finger, keys and a mouse, and give the focus back', async ({ page }) => {
  await open(page, 'Zef');
  // How long a window takes no press is the browser's to say: the app's own clock would be late, or set back.
  await page.clock.setFixedTime(Date.now());
  await page.getByRole('button', { name: 'Pick sauces' }).tap();
  await page.getByText('Garlic sauce').tap();
  const garlic = page.getByRole('checkbox', { name: 'Garlic sauce' });
  await expect(garlic).toBeChecked();
  await garlic.press('Space');
  await expect(garlic).not.toBeChecked();
  await page.getByRole('button', { name: 'Tallenna' }).tap();
  await expect(page.getByRole('dialog')).toBeHidden();

  const opener = page.getByRole('button', { name: 'Discount code' });
  await opener.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Discount code' })).toBeFocused();
  // The window before may still be fading.
  await page.getByRole('button', { name: 'Peruuta' }).last().click();
  await expect(opener).toBeFocused();
});

test('a window that a slow phone draws late still takes no press before it can be read', async ({ page }) => {
  await open(page, 'Zef');
  // Not awaited yet: the page has to be listening before the click below, and the result is
  // collected after it.
  const takesPress = page.evaluate(async () => {
    await new Promise(pressed => addEventListener('click', pressed, { capture: true, once: true }));
    // Keeps the page's only thread busy for 700 ms after the press, so that nothing can be drawn
    // meanwhile.
    for (const end = performance.now() + 700; performance.now() < end;);
    const frame = () => new Promise(requestAnimationFrame);
    // A frame callback runs before its frame is drawn, so the second one is needed to know that
    // the first frame has been out.
    await frame();
    await frame();
    const { x, y, width, height } = document
      .querySelector('[aria-modal] [role=checkbox]')!
      .getBoundingClientRect();
    // Asks what a press at the middle of the checkbox would hit. Finding the checkbox there means
    // that the window already takes presses.
    return Boolean(document.elementFromPoint(x + width / 2, y + height / 2)!.closest('[role=checkbox]'));
  });
  await page.getByRole('button', { name: 'Pick sauces' }).click();
  expect(await takesPress).toBe(false);
});
