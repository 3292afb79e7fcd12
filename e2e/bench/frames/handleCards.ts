/*
 * Measures the frames while two coupons are dragged, one after the other in the same list. Each
 * drag opens its coupon and presses before the measuring begins, then lets go and returns, so that
 * the second finds the list in front again.
 */
import { signIn } from '../phone';
import { framesOf } from './frames';

const DURATION = 3000;

export const handleCards = framesOf(async (page, measure) => {
  async function drag(doing: string, coupon: RegExp) {
    await page.getByRole('button', { name: coupon }).last().click();
    // The page slides in, and the card appears.
    await page.waitForTimeout(1500);
    await page.mouse.move(195, 420);
    await page.mouse.down();
    await measure(doing, async () => {
      for (let step = 0, end = Date.now() + DURATION; Date.now() < end; step++) {
        // The sines keep the pointer between 65 and 325 across and 240 and 600 down.
        await page.mouse.move(195 + 130 * Math.sin(step / 5), 420 + 180 * Math.sin(step / 23));
      }
    });
    await page.mouse.up();
    await page.goBack();
  }

  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Edut' }).click();
  await drag('tilting a card over a moving background', /Kahvi kaverille.*\d{4}/);
  await drag('rubbing a cover', /Raaputuskuponki/);
});
