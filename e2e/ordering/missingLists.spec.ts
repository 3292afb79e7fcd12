/*
 * Checks that a guest can still order and pay when the server sends null for nearly every list,
 * and that no uncaught error is thrown on the page along the way.
 */
import type { ShopRecord } from '../../src/api/records';
import { expect, fillCart, openApp, openMatch, orderAndPay, said, signIn, test, THANKS } from '../support';

/** Without these there is nothing to buy. */
const SELLING = /^(\d*|items|products|features|categories|paymentMethods)$/;

test('a guest orders from a server that leaves out what it can', async ({ page, control }) => {
  const thrown: Error[] = [];
  page.on('pageerror', error => thrown.push(error));
  await page.route(/\/user\/(initialdata|events|venues)\b/, async route => {
    const response = await route.fetch();
    // The reviver sees inner values first and gets the key as `name`; array items come with their
    // index, the root with an empty name, hence `\d*` in `SELLING`. Categories survive only where
    // one of them is tiski2.
    const reply = JSON.parse(await response.text(), (name, value) => {
      const isOtherShops = name === 'categories' && !value.some(({ id }: ShopRecord) => id === 'tiski2');
      return Array.isArray(value) && (isOtherShops || !SELLING.test(name)) ? null : value;
    });
    await route.fulfill({ response, json: reply });
  });

  await signIn(control);
  await control('PATCH', '/users/asiakas-vakio', { discountAccount: [] });
  await openApp(page);
  await expect(page.getByText('Revontulet – Korpit').first()).toBeVisible();
  await openMatch(page);
  await fillCart(page, 'tiski2', 'grillilautanen', 'grillilautanen');
  await orderAndPay(page);
  await said(page, THANKS);
  expect(thrown).toEqual([]);
});
