/*
 * Measures the frames while a pager of player cards is swiped from the first card to the last.
 */
import { walkFromMatch } from '../phone';
import { framesOf } from './frames';

const CARDS = 43;

export const swipeCards = framesOf(async (page, measure) => {
  await walkFromMatch(page, /Pelaajakortit/);
  const cards = page.getByRole('slider', { name: 'Pelaajat' });
  await cards.waitFor();
  await page.waitForTimeout(500);

  await measure(`swiping through ${CARDS} player cards`, async () => {
    // 43 cards take 42 swipes, so the count starts at 1.
    for (let card = 1; card < CARDS; card++) {
      await page.mouse.move(320, 400);
      await page.mouse.down();
      await page.mouse.move(70, 400, { steps: 5 });
      await page.mouse.up();
      await page.waitForTimeout(50);
    }
  });
  // The slider counts from 0: 42 is the last card, and a lost swipe fails the round here.
  await cards.and(page.locator(`[aria-valuenow="${CARDS - 1}"]`)).waitFor();
});
