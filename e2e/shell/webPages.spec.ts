/*
 * Checks which embedded web pages may put products into the cart by posting a message, and what is
 * said when a page cannot be reached. Each test opens a page inside the app, lets it or a stranger
 * speak, and reads the product ids from the app's store. Refusals are checked only after there is
 * a sign that the message or answer has arrived, because an unchanged cart proves nothing before
 * that.
 */
import { expect, letSpeak, openMatch, openPage, storeOf, test, webPage, type Page } from '../support';

/**
 * Hands back plain ids, as the values have to travel from the browser to the test and the store's
 * own collections would not survive that.
 */
const cartOf = (page: Page) =>
  storeOf(page).read(({ cartReducer }) =>
    cartReducer
      .get('userCartProducts')
      .toArray()
      .map(({ id }) => id),
  );

test('a web page of the platform fills the cart, another one in the same window does not', async ({
  page,
}) => {
  const cart = () => cartOf(page);
  await openMatch(page);
  await page.getByRole('button', { name: /Ottelun ennakko/ }).click();
  const offer = await webPage(page);
  await expect(offer.getByRole('button', { name: 'Lisää ostoskoriin' })).toBeVisible();

  // What it says has arrived when its own frame tells so.
  await page.evaluate(
    () =>
      new Promise(resolve => {
        // The listener is in place before the iframe is added, so its message cannot be missed.
        // The promise settles on the first message that reaches this window.
        window.addEventListener('message', resolve, { once: true });
        const stranger = document.createElement('iframe');
        stranger.srcdoc = `<script>parent.postMessage('ADD_TO_CART/tiski1/makkara', '*')</script>`;
        document.body.append(stranger);
      }),
  );
  expect(await cart()).toEqual([]);
  // Takes the stranger away again, so the steps that follow deal with the platform's page alone.
  await page.evaluate(() => document.querySelector('body > iframe')!.remove());

  await offer.getByRole('button', { name: 'Lisää ostoskoriin' }).click();
  await expect.poll(cart).toEqual(['paivantarjous']);

  // The script that the app gives the page: a way to speak that phones have as well.
  await offer.locator('body').evaluate(() => window.postMessage('ADD_TO_CART/tiski2/makkara'));
  // The alert is the sign that the message got through to the app. Only then does the unchanged
  // cart mean that the product was not added.
  await expect(page.getByRole('alertdialog')).toBeVisible();
  expect(await cart()).toEqual(['paivantarjous']);
});

test('a partner’s pages fill the cart, the sites to which they lead do not', async ({ page }) => {
  const links = '<a href="https://kumppani.test/lisaa">Lisää</a> <a href="https://vieras.test/">Muualle</a>';
  const offer = (id: string) => `<script>parent.postMessage('ADD_TO_CART/tiski1/${id}', '*')</script>`;
  // The partner's second page carries the links again as well as its offer, so the test can go on
  // from there to the other site.
  for (const [address, body] of [
    ['https://kumppani.test/', links],
    ['https://kumppani.test/lisaa', links + offer('makkara')],
    ['https://vieras.test/', offer('kahvi')],
  ] as const) {
    await page.route(address, route => route.fulfill({ contentType: 'text/html; charset=utf-8', body }));
  }
  await openMatch(page);
  await openPage(page, 'EventInfoPage', { eventInformationUrl: 'https://kumppani.test/' });
  const partner = await webPage(page);
  await partner.getByRole('link', { name: 'Lisää' }).click();
  await expect.poll(() => cartOf(page)).toEqual(['makkara']);
  await letSpeak(page, 'kahvi', () => partner.getByRole('link', { name: 'Muualle' }).click());
  // Coffee was offered by the site that the partner links to, and the cart still holds just the
  // sausage from the partner's own page.
  expect(await cartOf(page)).toEqual(['makkara']);
});

test('a page of another site says so when it cannot be reached, and only then', async ({ page }) => {
  await page.route('https://paikalla.test/**', route =>
    route.fulfill({ contentType: 'text/html', body: 'Ohjelma' }),
  );
  // Starts waiting before the page is opened, since an answer that came sooner would be missed.
  // The app's HEAD request must be answered before the missing alert says anything.
  const asked = page.waitForResponse(reply => reply.request().method() === 'HEAD');
  await openPage(page, 'EventInfoPage', { eventInformationUrl: 'https://paikalla.test/ohjelma' });
  await asked;
  await webPage(page);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  // An aborted request looks to the app like a site that cannot be reached.
  await page.route('https://poissa.test/**', route => route.abort());
  await openPage(page, 'EventInfoPage', { eventInformationUrl: 'https://poissa.test/ohjelma' });
  await expect(page.getByRole('alertdialog', { name: 'Sivu ei auennut' })).toBeVisible();
});
