import type { Page } from '@playwright/test';
import { runRounds, watchFrames } from './frames';

/**
 * How smoothly a cover is rubbed, and a card over a moving background tilted. It needs a built app (`npm start`):
 *
 *     npx tsx e2e/bench/handleCards.ts      # with a 4 behind it: a processor that is four times slower
 *
 * No frame should take more than 50 ms.
 */
const DURATION = 10_000;

async function drag(page: Page, what: string, coupon: RegExp) {
  await page.getByRole('button', { name: coupon }).last().click();
  // The page slides in, and the card appears.
  await page.waitForTimeout(2000);
  await page.mouse.move(195, 420);
  await page.mouse.down();
  const seen = await watchFrames(page);
  for (let step = 0, end = Date.now() + DURATION; Date.now() < end; step++) {
    await page.mouse.move(195 + 130 * Math.sin(step / 5), 420 + 180 * Math.sin(step / 47));
  }
  const { 'without a row': _, ...frames } = await seen();
  await page.mouse.up();
  await page.goBack();
  return { what, ...frames };
}

void runRounds(async page => {
  await page.request.post('/__test/login', { data: { email: 'vakio@esimerkki.test' } });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Edut' }).click();
  return [
    await drag(page, 'tilting', /Kahvi kaverille.*\d{4}/),
    await drag(page, 'rubbing', /Raaputuskuponki/),
  ];
});
