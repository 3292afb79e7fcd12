import { expect, expectRoute, signIn, test, type Page } from './support';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

test.beforeEach(async ({ page, control }) => {
  await signIn(control);
  await page.goto('/#event/revontulet-korpit');
  await press(page, 'Selvä!');
});

test('a guest guesses the opening goal and changes the guess', async ({ page }) => {
  await press(page, /Arvaa avausmaali/);
  await expectRoute(page, 'OpeningGoal');
  await press(page, 'Tallenna');
  await expect(page.getByText('Valitse ensin', { exact: true })).toBeVisible();
  await press(page, 'OK');

  const minutes = page.getByRole('slider', { name: 'min' });
  await page.getByText('2 min', { exact: true }).click();
  await minutes.press('ArrowDown');
  await page.getByRole('slider', { name: 'sec' }).press('ArrowDown');
  await press(page, /, 188 cm, 87 kg, C/);
  await press(page, 'Tallenna');
  await expectRoute(page, 'OpeningGoalPreview');
  await press(page, '03:01');

  await expectRoute(page, 'OpeningGoal');
  await expect(minutes).toHaveAttribute('aria-valuetext', '3 min');
  await minutes.press('ArrowDown');
  await press(page, 'Tallenna');
  await expectRoute(page, 'OpeningGoalPreview');
  await expect(page.getByText('04:01')).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'MainPage');
});

test('a shirt of the lineups opens its card among those of the team', async ({ page }) => {
  await press(page, /Kokoonpanot/);
  await page.getByRole('tab', { name: 'Korpit' }).click();
  await expect(page.getByRole('tab', { name: 'Korpit' })).toHaveAttribute('aria-selected', 'true');
  await press(page, /^\W*13\b/);
  await expectRoute(page, 'PlayersSlider');
  const sizes = page.getByText('186cm / 82kg').first();
  await expect(sizes).toBeInViewport({ ratio: 0.9 });
  expect(await page.getByText('Pelipaikka:').count()).toBeLessThanOrEqual(5);
  await page.getByRole('group', { name: 'Pelaajat' }).press('ArrowRight');
  await expect(sizes).not.toBeInViewport({ ratio: 0.9 });
});
