/*
 * Measures an orders page that is fed with made-up orders: first the press that opens the older
 * ones, then the way down to the last. The scrolling relies on the list that the press has opened.
 */
import type { OrderRecord } from '../../../src/api/records';
import { flick, framesOf } from './frames';

const ORDERS = 500;

const orders = Array.from({ length: ORDERS }, (_, number): OrderRecord => {
  // A day in milliseconds: each order is one day older than the one before it.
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

export const scrollOrders = framesOf(async (page, measure) => {
  await page.route(/\/user\/orders$/, route => route.fulfill({ json: orders }));
  await page.goto('/');
  // A trial click only waits until the tab could be clicked, so the app is up before `openPage` is
  // called.
  await page.getByRole('tab').first().click({ trial: true });
  await page.evaluate(`globalThis.openPage('OrdersListPage')`);
  // This leaves the mouse on the link, and the measured part needs no search to press it.
  await page.getByText('NÄYTÄ AIEMMAT TILAUKSET').hover();
  await page.waitForTimeout(700);

  await measure(`opening ${ORDERS} orders`, async () => {
    await page.mouse.down();
    await page.mouse.up();
    await page.waitForTimeout(1000);
  });
  await measure(`scrolling ${ORDERS} orders`, async () => {
    while (!(await page.evaluate(last => document.body.textContent?.includes(last), `Halli ${ORDERS}`)))
      await flick(page, { yDistance: -8000, speed: 8000 });
  });
});
