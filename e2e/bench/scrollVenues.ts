import type { Page } from '@playwright/test';
import type { PagedListResponse } from '../../src/api/records';
import { runRounds, watchFrames } from './frames';

/**
 * How smoothly 1,000 venues scroll on a screen of a phone's size. It needs a built app (`npm start`):
 *
 *     npx tsx e2e/bench/scrollVenues.ts      # at this machine's speed
 *     npx tsx e2e/bench/scrollVenues.ts 4    # with a processor that is four times slower
 *
 * No frame should take more than 50 ms. Other work on the machine shows in single rounds: compare their medians.
 */
const PAGES = 100;
/** Pixels a second: a brisk flick. */
const SPEED = 8000;

/** The demo world has some pages of venues. They come again and again, as other venues each time. */
async function serveManyVenues(page: Page) {
  let served = 0;
  await page.route(/\/user\/(initialdata|venues)\b/, async route => {
    const url = new URL(route.request().url());
    const number = Number(url.searchParams.get('page'));
    url.searchParams.set('page', String(number % 2));
    const response = await route.fetch({ url: url.href });
    const reply = await response.json();
    const list: PagedListResponse<{ id: string }> = reply.venues ?? reply;
    list.pageCount = PAGES;
    list.items.forEach(venue => (venue.id += `-${number}`));
    served = number + 1;
    await route.fulfill({ response, json: reply });
  });
  return () => served;
}

void runRounds(async page => {
  const pagesServed = await serveManyVenues(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ravintolat' }).click();
  await page.getByText('Ulkoilmalava järven rannassa').click({ trial: true });

  const client = await page.context().newCDPSession(page);
  const seen = await watchFrames(page);
  while (pagesServed() < PAGES) {
    const flick = { x: 195, y: 700, yDistance: -20_000, speed: SPEED, gestureSourceType: 'mouse' } as const;
    await client.send('Input.synthesizeScrollGesture', flick);
  }
  return seen();
});
