/*
 * Rewrites the demo server's product data so that each chosen shop sells `count` products and the
 * reply holds no others. It has to be set before the page asks for that data.
 */
import type { Page } from '@playwright/test';
import type { WorldProducts } from '../../demo/world/World';

/** The demo world's products come again and again, as other products each time, and none asks for options. */
export function serveManyProducts(page: Page, count: number, shopIds: string[]) {
  return page.route(/\/productdata$/, async route => {
    const response = await route.fetch();
    const data: WorldProducts = await response.json();
    // Samples are in stock, published and free of opening hours, so the time of day makes no
    // difference.
    const samples = data.products.filter(
      product => product.stockCount && product.published && !product.openingHours,
    );
    const shops = data.features.flatMap(({ categories }) => categories);
    data.products = [];
    for (const shop of shops.filter(({ id }) => shopIds.includes(id))) {
      // With 3 samples, number 4 is a copy of the second. The shop's id in front keeps the same
      // number apart between shops, as in `tiski1-4` and `tiski2-4`.
      const products = Array.from({ length: count }, (_, number) => ({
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
