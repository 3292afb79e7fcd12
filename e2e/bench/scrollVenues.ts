import { chromium, type Page } from '@playwright/test';
import { startDemoServer } from '../../demo/server';
import type { PagedListResponse } from '../../src/api/records';

/**
 * How smoothly 1,000 venues scroll on a screen of a phone's size. It needs a built app (`npm start`):
 *
 *     npx tsx e2e/bench/scrollVenues.ts      # at this machine's speed
 *     npx tsx e2e/bench/scrollVenues.ts 4    # with a processor that is four times slower
 *
 * No frame should take more than 50 ms. Other work on the machine shows in single rounds: compare their medians.
 */
const ROUNDS = 5;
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

/** The milliseconds from each frame to the next, and in how many there was no row yet in the screen's middle. */
async function watchFrames(page: Page) {
  const watch = await page.evaluateHandle(() => {
    const watched = {
      times: [] as number[],
      withoutRow: 0,
      last: performance.now(),
      next(now: number) {
        watched.times.push(now - watched.last);
        watched.last = now;
        const seen = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
        if (!seen?.closest('[role=button]')) watched.withoutRow++;
        requestAnimationFrame(watched.next);
      },
    };
    requestAnimationFrame(watched.next);
    return watched;
  });
  return () => watch.evaluate(({ times, withoutRow }) => ({ times, withoutRow }));
}

async function scrollThrough(url: string, slowdown: number) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'fi-FI' });
  const pagesServed = await serveManyVenues(page);
  await page.goto(url);
  await page.getByRole('tab', { name: 'Ravintolat' }).click();
  await page.getByText('Ulkoilmalava järven rannassa').click({ trial: true });

  const client = await page.context().newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const seen = await watchFrames(page);
  while (pagesServed() < PAGES) {
    const flick = { x: 195, y: 700, yDistance: -20_000, speed: SPEED, gestureSourceType: 'mouse' } as const;
    await client.send('Input.synthesizeScrollGesture', flick);
  }
  const { times, withoutRow } = await seen();
  await browser.close();

  times.sort((a, b) => a - b);
  return {
    frames: times.length,
    'longest (ms)': Math.round(times.at(-1)!),
    'over 50 ms': times.filter(time => time > 50.5).length,
    'without a row': withoutRow,
  };
}

async function main() {
  const server = await startDemoServer({ webRoot: process.env.WEB_ROOT });
  const rounds = [];
  while (rounds.length < ROUNDS) rounds.push(await scrollThrough(server.url, Number(process.argv[2] ?? 1)));
  console.table(rounds);
  await server.close();
}

void main();
