/*
 * Measures the drawer and then four lists of a signed-in customer, each filled up to the same
 * number of rows. The route handler stretches what the demo server sends and gives every last row
 * a name of its own. That name is what a round waits for after scrolling, so the names in the
 * handler and those in the table of lists have to agree.
 */
import type { Page } from '@playwright/test';
import { button, signIn } from '../phone';
import { flick, framesOf } from './frames';

const ROWS = 50;

const lists = {
  TicketsPage: 'tickets',
  CouponsPage: 'coupons',
  StampCardsPage: 'stamp cards',
  MarketingMessagesList: 'messages',
};

/** The rows come again and again. The last one is known by its name. */
const many = (rows: object[], last: string) =>
  Array.from({ length: ROWS }, (_, number) =>
    number < ROWS - 1
      ? { ...rows[number % rows.length], id: `row-${number}` }
      : { ...rows[0], id: 'last', name: last, title: last },
  );

async function serveMany(page: Page) {
  // This has to be set before the app loads, because most of the lists come with the initial data.
  await page.route(/\/user\/(initialdata|campaigns\/messages)\b/, async route => {
    const response = await route.fetch();
    const reply = await response.json();
    const onePage = (list: { items: object[] }, last: string) =>
      Object.assign(list, { items: many(list.items, last), pageCount: 1 });
    // A reply with `items` at its top is the messages. The other one carries three lists, of which
    // the tickets are a bare array without pages.
    if (reply.items) onePage(reply, 'Last of the messages');
    else {
      reply.tickets = many(reply.tickets, 'Last of the tickets');
      onePage(reply.coupons, 'Last of the coupons');
      onePage(reply.stampcards, 'Last of the stamp cards');
    }
    await route.fulfill({ response, json: reply });
  });
}

/** What a customer keeps in the app, and the drawer that leads to it. */
export const scrollOwnLists = framesOf(async (page, measure) => {
  await serveMany(page);
  await signIn(page);
  await page.goto('/');
  // The press in the measured part lands wherever this leaves the mouse.
  await button(page, 'Valikko').hover();
  await page.waitForTimeout(1000);
  await measure('opening and closing the drawer', async () => {
    await page.mouse.down();
    await page.mouse.up();
    await page.waitForTimeout(600);
    await page.keyboard.press('Escape');
    await page.waitForTimeout(600);
  });

  for (const [title, rows] of Object.entries(lists)) {
    await page.evaluate(`globalThis.openPage('${title}')`);
    // The drawer's link would have asked for them.
    if (rows === 'messages') await button(page, 'Yritä uudelleen').click();
    await page.waitForTimeout(700);
    await measure(`scrolling ${ROWS} ${rows}`, async () => {
      // Three flicks make 18,000 pixels, or 360 for each of the 50 rows.
      for (let count = 0; count < 3; count++) await flick(page, { yDistance: -6000, speed: 8000 });
    });
    // A list that hasn't drawn its last row within five seconds fails the round, so a scroll that
    // stopped short doesn't pass as a smooth one.
    await page.getByText(`Last of the ${rows}`).first().waitFor({ state: 'attached', timeout: 5000 });
  }
});
