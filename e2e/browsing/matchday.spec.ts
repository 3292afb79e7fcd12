/*
 * Plays through a match from its event page: guessing the opening goal, lineups and player cards.
 * Tests drive the wheels and cards by touch, mouse and keys, then read the result from the
 * sliders' ARIA values. What was saved is read from the requests the server received, and failures
 * are ordered from it through `control`. Pages lie on top of each other, so the routes expected
 * after each step back also hold how many pages were opened.
 */
import {
  expect,
  expectRoute,
  failing,
  press,
  pullDown,
  requests,
  said,
  signIn,
  swipe,
  test,
  webPage,
  type Control,
  type Page,
} from '../support';

const slider = (page: Page, name: string) => page.getByRole('slider', { name });
const saves = (control: Control) => requests(control, '/events/{id}/goalmaker');

/**
 * Of the opponents used here, 'korpit' is the one whose page opens with a pop-up, which has to be
 * closed before anything beneath it can be pressed.
 */
async function openGameAgainst(page: Page, opponent = 'korpit') {
  await page.goto(`/#event/revontulet-${opponent}`);
  if (opponent === 'korpit') await press(page, 'Selvä!');
}

test('a guest guesses the opening goal with a finger', async ({ page, control }) => {
  await signIn(control);
  await openGameAgainst(page);
  await press(page, /Arvaa avausmaali/);
  await expectRoute(page, 'OpeningGoal');
  await expect(page.getByRole('checkbox')).toHaveCount(43);
  // Saving with nothing chosen has to end in a message. The list of saves further down has a
  // single entry, so this press may not send anything either.
  await press(page, 'Tallenna');
  await said(page, 'Ole hyvä ja valitse ensin maalintekoaika ja maalintekijä.');
  await press(page, 'OK');

  // How far a wheel spins on is the browser's choice. It ends on a whole row, and the page stays.
  const minutes = slider(page, 'min');
  const box = (await minutes.boundingBox())!;
  await swipe(page, { x: box.x + 40, y: box.y + 200 }, [0, -100]);
  // Retried until the wheel has come to rest. The middle of the chosen row may then be less than a
  // pixel from the middle of the wheel: a row at y 190, 20 high, fits a wheel at 100 that is 200
  // high, as both middles are at 200.
  await expect(async () => {
    const chosen = (await minutes.getAttribute('aria-valuetext'))!;
    const row = (await minutes.getByText(chosen, { exact: true }).boundingBox())!;
    expect(chosen).not.toBe('0 min');
    expect(Math.abs(row.y + row.height / 2 - (box.y + box.height / 2))).toBeLessThan(1);
  }).toPass();
  // The same box as before the swipe shows that the finger turned the wheel and didn't scroll the
  // page.
  expect(await minutes.boundingBox()).toEqual(box);

  // The event is sent straight to the row, with no pointer and no scrolling, so it works for a row
  // outside the visible part of the wheel too.
  await minutes.getByText('12 min').dispatchEvent('click');
  await page.getByText('2 sec', { exact: true }).tap();
  // Starts from the 2 seconds just tapped and presses 28 times, for 2 up to 29, which ends at 30.
  for (let second = 2; second < 30; second++) await slider(page, 'sec').press('ArrowDown');
  await press(page, /, 188 cm, 87 kg, C/);
  // A double click has to save once: the comparison below takes the whole list of requests, so a
  // second save would fail it.
  await page.getByRole('button', { name: 'Tallenna' }).dblclick();
  await said(page, 'Arvauksesi tallennettu. Onnea kisaan!');
  await expectRoute(page, 'OpeningGoalPreview');
  for (const text of ['Kiitos osallistumisestasi', '12:30', 'Veikka Harjupuro']) await said(page, text);
  expect((await saves(control)).map(({ body }) => body)).toEqual([
    { teamId: 'revontulet', playerId: 'revontulet-9', minutes: 12, seconds: 30 },
  ]);

  const sponsor = await webPage(page);
  await expect(sponsor.getByRole('heading', { name: 'Leipomo Ohrapelto' })).toBeInViewport();
  // The part of the sponsor's page that doesn't fit its frame. Content 700 high in a frame of 600
  // would give 100; 0 means nothing is cut off. It is polled because the frame may get its height
  // after the page has loaded.
  const unseen = () => sponsor.locator('html').evaluate(html => html.scrollHeight - html.clientHeight);
  await expect.poll(unseen).toBe(0);
  await page.goBack();
  await expectRoute(page, 'MainPage');
});

test('a guess is changed from its board, and one team has no lineup yet', async ({ page, control }) => {
  await signIn(control);
  await openGameAgainst(page, 'hauet');
  await press(page, /Arvaa avausmaali/);
  // The earlier guess is itself the button that leads back to the wheels, which then start from 7
  // min and 42 sec.
  await press(page, '07:42');
  await expectRoute(page, 'OpeningGoal');
  await expect(slider(page, 'min')).toHaveAttribute('aria-valuetext', '7 min');
  await expect(page.getByText('42 sec')).toBeInViewport();
  // One step down is one minute more, so 07:42 becomes 08:42 while the seconds stay.
  await slider(page, 'min').press('ArrowDown');
  await press(page, 'Tallenna');
  await expectRoute(page, 'OpeningGoalPreview');
  await said(page, '08:42');
  await page.goBack();
  await expectRoute(page, 'MainPage');

  await press(page, /Kokoonpanot/);
  await expectRoute(page, 'PlayersLineUp');
  await said(page, '1. kenttä');
  // The lineups are on the page already when this load fails. The message has to come beside them,
  // so a player is looked for again after it.
  await control('POST', '/next', { path: '/events/{id}/lineups', status: 500 });
  await pullDown(page, 200, 300);
  await said(page, 'Valitettavasti tietojen lataus epäonnistui.');
  await expect(page.getByText('Otso Lehtovirta')).toBeInViewport();
  await page.getByRole('tab', { name: 'Hauet' }).click();
  await press(page, 'Yritä uudelleen');
  await expect(page.getByText('Kokoonpanoa ei ole vielä julkaistu.')).toBeInViewport();
});

test('a new guest may not guess, but goes through lineups and cards', async ({ page }) => {
  // A set, so a portrait that is asked for twice counts once. The match has 43 players, and three
  // portraits show that cards far from the current one aren't loaded yet.
  const portraits = new Set<string>();
  page.on('request', request => request.url().includes('/img/players/') && portraits.add(request.url()));
  await openGameAgainst(page);
  await press(page, /Pelaajakortit/);
  await expectRoute(page, 'PlayersSlider');
  await expect.poll(() => portraits.size).toBe(3);
  await expect(page.getByText('Pelipaikka:')).toHaveCount(3);
  await page.goBack();

  await press(page, /Kokoonpanot/);
  await page.getByRole('tab', { name: 'Korpit' }).click();
  await expect(page.getByRole('tab', { name: 'Korpit' })).toHaveAttribute('aria-selected', 'true');
  // Signs before the number are let through, and `\b` keeps 13 from matching the start of a longer
  // number such as 130.
  await press(page, /^\W*13\b/);
  await expectRoute(page, 'PlayersSlider');
  const sizes = page.getByText('186cm / 82kg').first();
  await expect(sizes).toBeInViewport({ ratio: 0.9 });

  // One card a swipe, however brisk; the keys go on working after the card that was clicked has gone.
  const cards = slider(page, 'Pelaajat');
  for (const distance of [-60, -280, -280, 280])
    await swipe(page, { x: 195 - distance / 2, y: 300 }, [distance, 0]);
  await expect(cards).toHaveAttribute('aria-valuetext', '8 Arttu Sulkanen');
  // The click gives this card the focus. Five steps on, it is no longer among those drawn, and the
  // keys must not stop with it.
  await page.getByText('Arttu Sulkanen').last().click();
  for (let card = 0; card < 5; card++) await page.keyboard.press('ArrowRight');
  await expect(cards).toHaveAttribute('aria-valuetext', '15 Iivari Pesähonka');
  await expect(page.getByText('Iivari Pesähonka').last()).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await page.goBack();

  await press(page, /Arvaa avausmaali/);
  await expect(page.getByRole('alertdialog', { name: 'Kirjautuminen vaaditaan' })).toBeVisible();
});

test.describe('on a small screen, with cards to choose from', () => {
  test.use({ build: { enablePlayersView: true }, viewport: { width: 360, height: 640 } });

  test('a choice outlives failed saves, and the start closes the contest with its cards', async ({
    page,
    control,
  }) => {
    await signIn(control);
    await openGameAgainst(page);
    // The page's clock is taken over before the contest opens, so that `fastForward` can later
    // carry that page past the start of the match.
    await page.clock.install();
    await press(page, /Arvaa avausmaali/);
    await expectRoute(page, 'OpeningGoal');
    const minutes = slider(page, 'min');
    await minutes.hover();
    await page.mouse.wheel(0, 430);
    await expect(minutes).toHaveAttribute('aria-valuetext', '12 min');
    const { x, y } = (await minutes.boundingBox())!;
    // The mouse is still where `hover` put it, on the wheel. Dragging down turns back to smaller
    // numbers, from 12 to 10.
    await page.mouse.down();
    await page.mouse.move(x + 40, y + 126 + 75, { steps: 5 });
    await page.mouse.up();
    await expect(minutes).toHaveAttribute('aria-valuetext', '10 min');

    await press(page, /, 188 cm, 87 kg, C/);
    await expectRoute(page, 'PlayersSlider');
    // A swipe chooses nobody.
    await swipe(page, { x: 280, y: 250 }, [-150, 0]);
    await expect(slider(page, 'Pelaajat')).toHaveAttribute('aria-valuetext', /^21 /);
    await page.mouse.move(180, 250);
    await page.mouse.wheel(0, -100);
    await expect(slider(page, 'Pelaajat')).toHaveAttribute('aria-valuetext', /^9 /);
    // Swipe and wheel moved between cards and left the page open. A tap on the card is what
    // chooses the player and returns to the guess.
    await page.getByText('188cm / 87kg').tap();
    await expectRoute(page, 'OpeningGoal');
    await expect(page.getByRole('checkbox', { name: 'Veikka Harjupuro' })).toBeChecked();
    // Saves fail for as long as the callback runs, so the message has to be seen and closed within
    // it.
    await failing(control, 'PUT /events/revontulet-korpit/goalmaker', async () => {
      await press(page, 'Tallenna');
      await expect(page.getByText('Tallennus epäonnistui')).toBeVisible();
      await press(page, 'OK');
    });
    await expect(page.getByText('Arvauksesi tallennettu')).toBeHidden();
    // The failed save left the guest on the same page with the minutes as they were, ready for
    // another try.
    await expect(minutes).toHaveAttribute('aria-valuetext', '10 min');
    await minutes.scrollIntoViewIfNeeded();

    await press(page, /, 188 cm, 87 kg, C/);
    await expectRoute(page, 'PlayersSlider');
    // The cards are opened on top of the guess before time jumps. Both have to go when the contest
    // closes: a single step back from the board then leads to the event and not to either of them.
    await page.clock.fastForward('03:00:00');
    await expectRoute(page, 'OpeningGoalPreview');
    await expect(page.getByText('Avausmaalintekijäkilpailu on sulkeutunut')).toBeVisible();
    await page.goBack();
    await expectRoute(page, 'MainPage');
  });
});

test('failed loads recover by their icon', async ({ page, control }) => {
  await signIn(control);
  await openGameAgainst(page);
  // Fails one coming GET of this event. The retry after it gets a normal answer, which is how the
  // icon can bring the page back.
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
});
