/*
 * Measures a single long flick through a restaurant's page, once its first product can be bought
 * and the page has had time to settle.
 */
import { walkFromMatch } from '../phone';
import { serveManyProducts } from '../serveManyProducts';
import { flick, framesOf } from './frames';

const PRODUCTS = 100;

export const scrollRestaurant = framesOf(async (page, measure) => {
  await serveManyProducts(page, PRODUCTS, ['lehteribaari']);
  await walkFromMatch(page, /Hallin ravintolat/);
  await page.getByText('Lisää ostoskoriin').first().waitFor();
  await page.waitForTimeout(700);
  // The way grows with the list: 120 pixels a product make 12,000 for 100.
  await measure(`scrolling a restaurant of ${PRODUCTS} products`, () =>
    flick(page, { yDistance: -120 * PRODUCTS, speed: 5000 }),
  );
});
