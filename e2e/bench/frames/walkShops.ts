/*
 * Measures three things in one visit to shops with many products: scrolling the first to its end,
 * swiping to its neighbours and back, and buying there. The order matters, since the buying needs
 * the first shop in front and fully drawn.
 */
import { walkFromMatch } from '../phone';
import { serveManyProducts } from '../serveManyProducts';
import { flick, framesOf, swipe } from './frames';

const PRODUCTS = 300;

/** That a purchase draws one row only is held by `shopPages.test.tsx`. */
export const walkShops = framesOf(async (page, measure) => {
  await serveManyProducts(page, PRODUCTS, ['grillikide', 'tiski1', 'tiski2']);
  await walkFromMatch(page, /Nouda tiskiltä/, /^Grilli Kide/);
  await page.waitForTimeout(1000);

  // A progress bar outside the inert parts means that the page in front still has rows to add.
  const isGrowing = () => page.evaluate(() => !!document.querySelector('[role=progressbar]:not([inert] *)'));
  await measure(`scrolling a shop of ${PRODUCTS} products`, async () => {
    while (await isGrowing()) await flick(page, { yDistance: -3000, speed: 5000 });
  });
  // Two turns forward and two back end at the shop where they began.
  await measure('swiping between three such shops', () => swipe(page, 1, 1, -1, -1));

  const button = page.locator('[role=group] [role=button]:not([inert] *)').nth(-3);
  // Clear of the bar that the first piece brings.
  await button.evaluate(element => element.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(500);
  // The place is read once, so that the presses below need no search that would take frames.
  const box = (await button.boundingBox())!;
  await measure('buying in it', async () => {
    for (let piece = 0; piece < 10; piece++) {
      await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
      await page.waitForTimeout(150);
    }
  });
  // Ten pieces in the cart show that no press was lost.
  await page.getByRole('group', { name: 'Ostoskori' }).getByText('10', { exact: true }).waitFor();
});
