/*
 * Checks when the API client's script is loaded, by sending actions straight to the app's store
 * and counting requests for the file. Validating a cart with none selected must fetch nothing,
 * while opening a server cart must.
 */
import { validateSelectedCart } from '../../src/features/payments/state/validateSelectedCart';
import { createOrSelectCart } from '../../src/features/serverCart/state/shoppingCartRoutines';
import { comeHome, expect, storeOf, test } from '../support';

const CLIENT_SCRIPT = /\/apiV1-[^/]*\.js/;
const place = { venueId: 'revontulihalli', featureId: 'revontulihalli-nouto', outletId: 'tiski2' };

test("the API client's script is fetched for a server's cart, and not before", async ({ page, control }) => {
  let fetches = 0;
  // The first try meets a lost connection.
  await page.route(CLIENT_SCRIPT, route => (++fetches === 1 ? route.abort() : route.continue()));
  await comeHome(page, control);
  const store = storeOf(page);
  const cart = () => store.read(({ appCore }) => appCore.shoppingCart.selectedCart);
  const errorTitle = () => store.read(({ appCore }) => appCore.error.errorDialog.title);

  // Each card registration asks for this.
  await store.dispatch(validateSelectedCart.action());
  expect([await errorTitle(), fetches]).toEqual(['', 0]);

  const open = createOrSelectCart.action({ merchantId: 'feldraven-demo', ...place });
  await store.dispatch(open);
  await expect.poll(errorTitle).toBe('Network error');
  // The lost connection leaves no half-made cart behind. Sending the same action again has to
  // fetch the script anew, so the count ends at 2; a remembered failure would keep it at 1.
  expect([await cart(), fetches]).toEqual([null, 1]);

  await store.dispatch(open);
  await expect.poll(cart).toMatchObject(place);
  expect(fetches).toBe(2);
});
