/*
 * Times the opening of a long order history and the scrolling through it as two separate results
 * of each round. Every order is made up here and served in place of the demo server's reply. A
 * fresh watch starts right before each part and is read right after it, so the frames of the one
 * don't count for the other.
 */
import type { OrderRecord } from '../../src/api/records';
import { runRounds, watchFrames } from './frames';

/**
 * How smoothly a history of 500 orders opens and scrolls. Run it like `scrollVenues.ts`:
 *
 *     npx tsx e2e/bench/scrollOrders.ts
 *
 * No frame should take more than 50 ms.
 */
const ORDERS = 500;

const orders = Array.from({ length: ORDERS }, (_, number): OrderRecord => {
  // Going back a day at a time, order 0 is from now and order 499 from 499 days ago.
  const creationTime = Date.now() - number * 86_400_000;
  return {
    id: String(number),
    creationTime,
    originalTotalPrice: 12.5,
    deliveryPrice: 0,
    items: [],
    delivery: { type: 'pickup', price: 0 },
    venue: { id: 'halli', name: `Halli ${number + 1}` },
    statuses: [{ code: 'completed', timestamp: creationTime }],
  };
});

void runRounds(async page => {
  await page.route(/\/user\/orders$/, route => route.fulfill({ json: orders }));
  await page.goto('/');
  // Nothing is clicked: this waits until the app is up, as `openPage` is called from outside.
  await page.getByRole('tab').first().click({ trial: true });
  await page.evaluate(`globalThis.openPage('OrdersListPage')`);
  await page.waitForTimeout(1500);
  // By place: Playwright's searches would take frames of their own.
  const link = (await page.getByText('NÄYTÄ AIEMMAT TILAUKSET').boundingBox())!;
  // Opened ahead of the first watch, so that setting it up falls outside the measured time.
  const client = await page.context().newCDPSession(page);

  let seen = await watchFrames(page);
  await page.mouse.click(link.x + link.width / 2, link.y + link.height / 2);
  await page.waitForTimeout(1500);
  const opening = { doing: 'opening', ...(await seen()) };

  seen = await watchFrames(page);
  const flick = { x: 195, y: 700, yDistance: -10_000, speed: 8000, gestureSourceType: 'mouse' } as const;
  // Goes on until the last order's name is in the document, however many flicks that takes.
  while (!(await page.evaluate(last => document.body.textContent?.includes(last), `Halli ${ORDERS}`))) {
    await client.send('Input.synthesizeScrollGesture', flick);
  }
  return [opening, { doing: 'scrolling', ...(await seen()) }];
});
