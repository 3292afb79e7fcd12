import { runRounds, watchFrames } from './frames';

/**
 * How smoothly a guest swipes through the 43 player cards of a match. Run it like `scrollVenues.ts`:
 *
 *     npx tsx e2e/bench/swipeCards.ts
 *
 * No frame should take more than 50 ms.
 */
const CARDS = 43;

void runRounds(async page => {
  await page.goto('/#event/revontulet-korpit');
  await page.getByRole('button', { name: 'Selvä!' }).click();
  await page.getByRole('button', { name: /Pelaajakortit/ }).click();
  const cards = page.getByRole('slider', { name: 'Pelaajat' });
  await cards.waitFor();
  await page.waitForTimeout(500);

  const seen = await watchFrames(page);
  for (let card = 1; card < CARDS; card++) {
    await page.mouse.move(320, 400);
    await page.mouse.down();
    await page.mouse.move(70, 400, { steps: 5 });
    await page.mouse.up();
    await page.waitForTimeout(80);
  }
  return { ...(await seen()), 'last card': Number(await cards.getAttribute('aria-valuenow')) + 1 };
});
