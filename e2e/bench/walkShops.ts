import type { Page } from '@playwright/test';
import type { ProductDataResponse } from '../../src/api/records';
import { runRounds, watchFrames } from './frames';

/**
 * How smoothly a guest scrolls, swipes and buys in three shops of 300 products. Run it like `scrollVenues.ts`:
 *
 *     npx tsx e2e/bench/walkShops.ts
 *
 * No frame should take more than 50 ms. That a purchase draws one row only is held by `shopPages.test.tsx`.
 */
const PRODUCTS = 300;

/** The demo world's products come again and again, as other products each time, and none asks for options. */
function serveManyProducts(page: Page) {
  return page.route(/\/productdata$/, async route => {
    const response = await route.fetch();
    const data: ProductDataResponse = await response.json();
    const samples = data.products.filter(
      product => product.stockCount && product.published && !product.openingHours,
    );
    const shops = data.features.flatMap(({ categories }) => categories);
    data.products = [];
    for (const shop of shops.filter(({ id }) => ['grillikide', 'tiski1', 'tiski2'].includes(id))) {
      const products = Array.from({ length: PRODUCTS }, (_, number) => ({
        ...samples[number % samples.length]!,
        id: `${shop.id}-${number}`,
        options: null,
      }));
      shop.products = products.map(({ id }) => id);
      data.products.push(...products);
    }
    await route.fulfill({ response, json: data });
  });
}

void runRounds(async page => {
  await serveManyProducts(page);
  await page.goto('/#event/revontulet-korpit');
  for (const name of ['Selvä!', /Nouda tiskiltä/, /^Grilli Kide/])
    await page.getByRole('button', { name }).click();
  await page.waitForTimeout(1500);

  // By place and without Playwright's searches, which would take frames of their own.
  const client = await page.context().newCDPSession(page);
  const flick = (distance: { xDistance: number } | { yDistance: number }) =>
    client.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 600,
      speed: 5000,
      gestureSourceType: 'mouse',
      ...distance,
    });
  const isGrowing = () => page.evaluate(() => !!document.querySelector('[role=progressbar]:not([inert] *)'));
  const measure = async (doing: string, act: () => Promise<void>) => {
    const seen = await watchFrames(page);
    await act();
    return { doing, ...(await seen()) };
  };

  const scrolling = await measure('scrolling', async () => {
    while (await isGrowing()) await flick({ yDistance: -3000 });
  });
  const swiping = await measure('swiping', async () => {
    for (const xDistance of [-390, -390, 390, 390]) {
      await flick({ xDistance });
      await page.waitForTimeout(500);
    }
  });
  const button = page.locator('[role=group] [role=button]:not([inert] *)').nth(-3);
  // Clear of the bar that the first piece brings.
  await button.evaluate(element => element.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(1000);
  const box = (await button.boundingBox())!;
  const buying = await measure('buying', async () => {
    for (let piece = 0; piece < 10; piece++) {
      await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
      await page.waitForTimeout(200);
    }
  });
  await page.getByRole('group', { name: 'Ostoskori' }).getByText('10', { exact: true }).waitFor();
  return [scrolling, swiping, buying];
});
