/*
 * Measures the frames while a catalogue list is flicked through until its last page has been
 * served. A route handler makes many pages out of two, and the function it leaves behind tells the
 * scrolling loop when to stop. It has to be in place before the app loads, since the first page
 * comes with the initial data.
 */
import type { Page } from '@playwright/test';
import type { PagedListResponse } from '../../../src/api/records';
import { flick, framesOf } from './frames';

type List = 'venues' | 'events';

const PAGE_SIZE = 10;

/** The demo world has some pages of each list. They come again and again, as other rows each time. */
async function serveMany(page: Page, name: List, pageCount: number) {
  let served = 0;
  await page.route(new RegExp(`/user/(initialdata|${name})\\b`), async route => {
    const url = new URL(route.request().url());
    const number = Number(url.searchParams.get('page'));
    // Page 7 is answered with page 1, and page 8 with page 0. A request without the parameter
    // counts as page 0.
    url.searchParams.set('page', String(number % 2));
    const response = await route.fetch({ url: url.href });
    const reply = await response.json();
    const list: PagedListResponse<{ id: string }> = reply[name] ?? reply;
    list.pageCount = pageCount;
    // Pages 1 and 3 hold the same rows, so the page's number keeps their ids apart.
    list.items?.forEach(item => (item.id += `-${number}`));
    served = number + 1;
    await route.fulfill({ response, json: reply });
  });
  return () => served < pageCount;
}

const scrollCatalogue = (name: List, tab: string, rows: number) =>
  framesOf(async (page, measure) => {
    const hasMore = await serveMany(page, name, rows / PAGE_SIZE);
    await page.goto('/');
    await page.getByRole('tab', { name: tab }).click();
    await page.waitForTimeout(1000);
    await measure(`scrolling ${rows} ${name}`, async () => {
      while (hasMore()) await flick(page, { yDistance: -8000, speed: 8000 });
    });
  });

export const scrollVenues = scrollCatalogue('venues', 'Ravintolat', 1000);
/** The same list with other cards: a shorter way is enough. */
export const scrollEvents = scrollCatalogue('events', 'Tapahtumat', 100);
