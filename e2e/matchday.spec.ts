/*
 * Follows a signed-in guest at one match through the opening goal contest and the lineups, also
 * when requests fail or the contest closes. Each test starts on the match page with its first
 * message dismissed. A guess is made on OpeningGoal, saved with 'Tallenna' and then shown on
 * OpeningGoalPreview, from where Back leads straight to the match.
 */
import { expect, expectRoute, failing, signIn, test, type Page } from './support';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

test.beforeEach(async ({ page, control }) => {
  await signIn(control);
  await page.goto('/#event/revontulet-korpit');
  await press(page, 'Selvä!');
});

test('a guest guesses the opening goal and changes the guess', async ({ page }) => {
  await press(page, /Arvaa avausmaali/);
  await expectRoute(page, 'OpeningGoal');
  // Saving without a player is refused, and the message has to be closed before the page can be
  // used again.
  await press(page, 'Tallenna');
  await expect(page.getByText('Valitse ensin', { exact: true })).toBeVisible();
  await press(page, 'OK');

  const minutes = page.getByRole('slider', { name: 'min' });
  // Clicking picks 2 min and ArrowDown moves one further to 3. The same key takes the seconds from
  // 0 to 1, which gives the 03:01 pressed below.
  await page.getByText('2 min', { exact: true }).click();
  await minutes.press('ArrowDown');
  await page.getByRole('slider', { name: 'sec' }).press('ArrowDown');
  await press(page, /, 188 cm, 87 kg, C/);
  await press(page, 'Tallenna');
  await expectRoute(page, 'OpeningGoalPreview');
  await press(page, '03:01');

  await expectRoute(page, 'OpeningGoal');
  await expect(minutes).toHaveAttribute('aria-valuetext', '3 min');
  // The page reopened with the saved 3 minutes, so one step more gives 04:01 and the seconds stay
  // as they were.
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
  // Only a name whose first number is 13 fits: 113 fails at its second digit, and 130 at the word
  // boundary.
  await press(page, /^\W*13\b/);
  await expectRoute(page, 'PlayersSlider');
  // At least nine tenths of the card must be in view, so a neighbour peeping in from the side
  // doesn't count as the chosen one.
  const sizes = page.getByText('186cm / 82kg').first();
  await expect(sizes).toBeInViewport({ ratio: 0.9 });
  // Counts the cards by their label: the slider may hold no more than five of them in the page at
  // once.
  expect(await page.getByText('Pelipaikka:').count()).toBeLessThanOrEqual(5);
  await page.getByRole('group', { name: 'Pelaajat' }).press('ArrowRight');
  await expect(sizes).not.toBeInViewport({ ratio: 0.9 });
});

test.describe('on a small screen, with cards to choose from', () => {
  // In this build a press on a player opens PlayersSlider, and the choice is made there instead of
  // at once.
  test.use({ build: { enablePlayersView: true }, viewport: { width: 360, height: 640 } });

  test('a choice outlives failed saves, and the start closes the contest with its cards', async ({
    page,
    control,
  }) => {
    await page.clock.install();
    await press(page, /Arvaa avausmaali/);
    await expectRoute(page, 'OpeningGoal');
    const minutes = page.getByRole('slider', { name: 'min' });
    // The wheel acts on what lies under the mouse, so the mouse has to be over the slider first.
    await minutes.hover();
    await page.mouse.wheel(0, 430);
    await expect(minutes).toHaveAttribute('aria-valuetext', '12 min');
    const { x, y } = (await minutes.boundingBox())!;
    // The drag starts from the middle of the slider, where hover left the mouse. Pulling downwards
    // brings back earlier minutes: 12 becomes 10.
    await page.mouse.down();
    await page.mouse.move(x + 40, y + 126 + 75, { steps: 5 });
    await page.mouse.up();
    await expect(minutes).toHaveAttribute('aria-valuetext', '10 min');

    await press(page, /, 188 cm, 87 kg, C/);
    await expectRoute(page, 'PlayersSlider');
    await press(page, /188cm \/ 87kg/);
    await expectRoute(page, 'OpeningGoal');
    await expect(page.getByRole('checkbox', { name: 'Veikka Harjupuro' })).toBeChecked();
    // The message is closed inside the callback, while saving still fails. Afterwards the page
    // must still hold the 10 minutes and claim no success.
    await failing(control, 'PUT /events/revontulet-korpit/goalmaker', async () => {
      await press(page, 'Tallenna');
      await expect(page.getByText('Tallennus epäonnistui')).toBeVisible();
      await press(page, 'OK');
    });
    await expect(page.getByText('Arvauksesi tallennettu')).toBeHidden();
    await expect(minutes).toHaveAttribute('aria-valuetext', '10 min');
    await minutes.scrollIntoViewIfNeeded();

    await press(page, /, 188 cm, 87 kg, C/);
    await expectRoute(page, 'PlayersSlider');
    // Three hours take the page's clock past the start while the cards are open. Both they and the
    // guess have to go, so the one Back below reaches the match.
    await page.clock.fastForward('03:00:00');
    await expectRoute(page, 'OpeningGoalPreview');
    await expect(page.getByText('Avausmaalintekijäkilpailu on sulkeutunut')).toBeVisible();
    await page.goBack();
    await expectRoute(page, 'MainPage');
  });
});

test('failed loads recover by their icon, and a double press saves once', async ({ page, control }) => {
  // Fails the next matching load only, so the press on 'Yritä uudelleen' gets a real answer.
  const failNext = (path: string) =>
    control('POST', '/next', { method: 'GET', path: `/events/revontulet-korpit/${path}`, status: 500 });
  await failNext('lineups');
  await press(page, /Kokoonpanot/);
  await expectRoute(page, 'PlayersLineUp');
  await press(page, 'Yritä uudelleen');
  await expect(page.getByRole('heading', { name: 'Maalivahdit' }).first()).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'MainPage');

  await failNext('openinggoal');
  await press(page, /Arvaa avausmaali/);
  await expect(page.getByText('Pahoittelut, mutta nyt ei tietojen lataus onnistunut.')).toBeVisible();
  await press(page, 'Yritä uudelleen');
  await expectRoute(page, 'OpeningGoal');

  // Collects the body of each save and has to listen before the double click. Two saves would make
  // two entries, and the comparison below allows one, with the untouched minutes as 0.
  const saved: unknown[] = [];
  page.on('request', request => request.url().endsWith('/goalmaker') && saved.push(request.postDataJSON()));
  await page.getByText('2 sec', { exact: true }).click();
  await press(page, /, 188 cm, 87 kg, C/);
  await page.getByRole('button', { name: 'Tallenna' }).dblclick();
  await expectRoute(page, 'OpeningGoalPreview');
  expect(saved).toEqual([{ teamId: 'revontulet', playerId: 'revontulet-9', minutes: 0, seconds: 2 }]);
});
