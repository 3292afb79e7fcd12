/*
 * Measures one scroll down the signed-in customer's home page together with three swipes through
 * its tabs.
 */
import { signIn } from '../phone';
import { flick, framesOf, swipe } from './frames';

export const swipeHome = framesOf(async (page, measure) => {
  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab').first().click({ trial: true });
  await page.waitForTimeout(1000);
  await measure('scrolling the home page and swiping through its tabs', async () => {
    await flick(page, { yDistance: -1000, speed: 3000 });
    await swipe(page, 1, 1, 1);
  });
  // The three turns have to end on this tab, or the round fails.
  await page.getByRole('tab', { name: 'Tapahtumat', selected: true }).waitFor();
});
