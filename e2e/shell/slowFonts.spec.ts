/*
 * Holds back every request for the icon font, lets 20 seconds pass on a faked clock and then
 * releases them; the button must still hold its icon's private-use character.
 */
import type { Route } from '@playwright/test';
import { expect, openPage, test } from '../support';

test('icons appear however long their font takes', async ({ page }) => {
  const held: Route[] = [];
  await page.route('**/MaterialIcons.*.ttf', route => void held.push(route));
  await page.clock.install();
  await openPage(page, 'CodesInputPage');
  await expect.poll(() => held.length).toBeGreaterThan(0);
  await page.clock.fastForward(20_000);

  await Promise.all(held.map(route => route.continue()));
  await expect(page.getByRole('button', { name: 'Takaisin' })).toHaveText(/\p{Private_Use}/u);
});
