/*
 * Playwright tests of the way from a feature to its shops, of paging between them and of filling a
 * cart from one. The pager keeps neighbouring shops on the page, so the tests ask what is in the
 * viewport and not merely what exists. Replies are held back, failed or changed through `control`
 * to see what the guest meets while data is late, missing or different. The small helpers at the
 * top are shared by the tests and rest on that same distinction.
 */
import {
  addProduct,
  button,
  buttons,
  expect,
  expectRoute,
  openMatch,
  openPage,
  press,
  productRow,
  pullDown,
  storeOf,
  test,
  webPage,
  type Page,
} from '../support';

const bar = (page: Page) => productRow(page, 'Ostoskori');

async function expectShop(page: Page, name: string) {
  // The ratio of 1 wants the whole name in view. A shop beside the current one is on the page too,
  // and halfway through a swipe it may show in part.
  await expect(button(page, name)).toBeInViewport({ ratio: 1 });
}

async function openFeature(page: Page, name: string) {
  await openMatch(page);
  await press(page, new RegExp(name));
}

async function swipeLeft(page: Page) {
  // Touch events with their own times go through Chromium's devtools protocol, so these swipes
  // work in that browser only.
  const client = await page.context().newCDPSession(page);
  // The finger rests before it lifts. How far a fling carries depends on how busy the machine is.
  let timestamp = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) => {
    // Times are in seconds. Moves come 10 ms apart, and the finger lifts 200 ms after the last
    // one, so there is no speed left to carry the page further.
    timestamp += type === 'touchEnd' ? 0.2 : 0.01;
    return client.send('Input.dispatchTouchEvent', {
      type,
      timestamp,
      touchPoints: x === undefined ? [] : [{ x, y: 500 }],
    });
  };
  await touch('touchStart', 350);
  // Ten moves, from 320 down to 50; with the start at 350 the finger travels 300 pixels.
  for (let x = 320; x >= 50; x -= 30) await touch('touchMove', x);
  await touch('touchEnd');
}

/** The list grows at its end. */
async function scrollTo(page: Page, name: string) {
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 500);
  // Each round scrolls on and gives the row 300 ms to appear, until it exists. Only then can it be
  // brought to the middle of the screen.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(productRow(page, name)).toBeAttached({ timeout: 300 });
  }).toPass({ intervals: [0] });
  await productRow(page, name).evaluate(element => element.scrollIntoView({ block: 'center' }));
}

test('a guest walks through the shops, fills the cart in one of them and is refused in another', async ({
  page,
}) => {
  await openFeature(page, 'Nouda tiskiltä');
  await expect(buttons(page, /^(Grilli Kide|Tiski)/)).toHaveText([
    /^Grilli Kide ja kumppanit/,
    /^Tiski 1/,
    /^Tiski 2/,
  ]);
  await press(page, /^Grilli Kide/);
  await expectRoute(page, 'ProductsContainer');
  await expect(button(page, 'Edellinen myyntipiste')).toBeDisabled();

  await press(page, 'Tietoa myyntipisteestä');
  await expect(page.getByText('Kiteen perhe on paistanut')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Myyntipisteen paikka kartalla' })).toBeVisible();
  await page.getByRole('link', { name: 'Lue lisää' }).click();
  await expect((await webPage(page)).getByText('Grilli Kide').first()).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expectRoute(page, 'ProductsContainer');

  await swipeLeft(page);
  await expectShop(page, 'TISKI 1');
  await press(page, 'Seuraava myyntipiste');
  await expectShop(page, 'TISKI 2');
  await expect(button(page, 'Seuraava myyntipiste')).toBeDisabled();

  await addProduct(page, 'Makkara');
  await expect(page.getByText('Valitse kastike')).toBeVisible();
  // Closing the sauces without a choice puts nothing in the cart, so its bar stays away.
  await page.goBack();
  await expect(page.getByText('Valitse kastike')).toBeHidden();
  await expect(bar(page)).toBeHidden();
  await addProduct(page, 'Makkara');
  await press(page, 'Sinappi');
  await scrollTo(page, 'Kahvi');
  // Two quick clicks must count as two coffees. The button's text and its counter run together in
  // the check below.
  await productRow(page, 'Kahvi').getByRole('button').dblclick();
  await expect(productRow(page, 'Kahvi').getByRole('button')).toHaveText('Lisää ostoskoriin2');
  // The bar's number of items runs into its total: 3 and then 10.35 €, for one sausage and two
  // coffees.
  await expect(bar(page)).toHaveText(/^310\.35 €Kassalle/);

  await press(page, /Kassalle/);
  await expectRoute(page, 'CartPage');
  await page.goBack();
  await expectShop(page, 'TISKI 2');
  // Coming back from the cart restores the place in the list as well as the shop.
  await expect(productRow(page, 'Kahvi')).toBeInViewport();

  await press(page, 'Edellinen myyntipiste');
  await expectShop(page, 'TISKI 1');
  await addProduct(page, 'Päivän tarjous');
  await expect(page.getByText('Lisäys estetty')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Lisäys estetty')).toBeHidden();
  // The refused product has changed neither the count nor the total.
  await expect(bar(page)).toHaveText(/^310\.35 €/);

  // The shop is remembered until the guest asks for the list.
  await press(page, 'Takaisin');
  await expect(bar(page)).toBeVisible();
  await press(page, /Nouda tiskiltä/);
  await expectShop(page, 'TISKI 1');
  await press(page, 'VALITSE MYYNTIPISTE');
  await expectRoute(page, 'ShopsContainer');
  await page.goBack();

  await press(page, /Liput ja parkki/);
  await expectShop(page, 'LIPPUKAUPPA');
  // Where a feature has a single shop there is nothing to choose. The pattern covers the previous
  // and next buttons as well as the link to the list.
  await expect(buttons(page, /myyntipiste$/i)).toHaveCount(0);
});

test.describe('before its shops are known, a feature leads to its own and to no other’s', () => {
  const path = '/events/{id}/productdata';
  // The pattern also matches shops that belong elsewhere, such as Lehteribaari. Were one of them
  // listed, the count of three would be wrong and the check would fail.
  const expectCounters = (page: Page) =>
    expect(buttons(page, /^(Grilli|Tiski|Lehteribaari|Aitio)/)).toHaveText([
      /^Grilli/,
      /^Tiski 1/,
      /^Tiski 2/,
    ]);

  test('as soon as they come', async ({ page, control }) => {
    // The reply is held until the release, so the feature is pressed while its shops are still
    // unknown.
    await control('POST', '/next', { path, held: true });
    await openFeature(page, 'Nouda tiskiltä');
    await control('POST', '/release');
    await expectRoute(page, 'ShopsContainer');
    await expectCounters(page);
  });

  test('when they have failed', async ({ page, control }) => {
    await control('POST', '/next', { path, status: 500 });
    await openFeature(page, 'Hallin ravintolat');
    // The products are fetched from within one feature after the failure. The other feature,
    // opened next, must still show its own counters and not the shops just loaded here.
    await press(page, 'Päivitä tuotteet');
    await expect(page.getByRole('tab')).toHaveText(['NOUTO', 'TOIMITUS', 'Lehteribaari']);
    await page.goBack();
    await press(page, /Nouda tiskiltä/);
    await expectCounters(page);
  });
});

test.describe('while the shops change', () => {
  // With so short an interval the app soon asks for its data again, so a change on the server
  // shows without a reload.
  test.use({ build: { updateDataInterval: 1000 } });

  test('the guest keeps shop and place, sees new prices, and is led to the others when the shop goes', async ({
    page,
    control,
  }) => {
    await openFeature(page, 'Nouda tiskiltä');
    await press(page, /^Tiski 2/);
    await expectShop(page, 'TISKI 2');
    await scrollTo(page, 'Kahvi');
    // This link doubles as a mark for the scroll position: as long as it is out of view, an update
    // hasn't thrown the guest back to the top.
    const link = button(page, 'VALITSE MYYNTIPISTE');
    await expect(link).not.toBeInViewport();

    await control('PATCH', '/products/kahvi', { price: 3.1 });
    await expect(productRow(page, 'Kahvi')).toContainText('3.10');
    await expect(link).not.toBeInViewport();

    // Taking away and giving back a shop that isn't on show changes the pager's pages. The guest
    // must stay with Tiski 2 both times, and at the same place in its list.
    await control('PATCH', '/shops/grillikide', { deliveryType: 'SEAT' });
    await expect(page.getByText('GRILLI KIDE JA KUMPPANIT', { exact: true })).toHaveCount(0);
    await expectShop(page, 'TISKI 2');
    await control('PATCH', '/shops/grillikide', { deliveryType: 'pickup' });
    await expect(page.getByText('GRILLI KIDE JA KUMPPANIT', { exact: true })).toHaveCount(1);
    await expectShop(page, 'TISKI 2');
    await expect(productRow(page, 'Kahvi')).toBeInViewport();
    await press(page, 'Edellinen myyntipiste');
    await expectShop(page, 'TISKI 1');
    await expect(button(page, 'Seuraava myyntipiste')).toBeEnabled();

    // Under the cart's page, too, the pager follows its shop.
    await press(page, /^Ostoskori$/);
    await expectRoute(page, 'CartPage');
    await control('PATCH', '/shops/grillikide', { name: 'Ulkogrilli' });
    // The new name is looked for while the cart's page is open, so the pager beneath it is still
    // there and being updated.
    await expect(page.getByText('ULKOGRILLI', { exact: true })).toHaveCount(1);
    await page.goBack();
    await expectShop(page, 'TISKI 1');

    await control('PATCH', '/shops/tiski1', { deliveryType: 'SEAT' });
    // The shop on show no longer belongs to the feature, so the page gives way to the list of
    // those that do.
    await expectRoute(page, 'ShopsContainer');
    // The renamed shop now comes after Tiski 2, where under its old name it came first.
    await expect(buttons(page, /^(Ulkogrilli|Tiski)/)).toHaveText([/^Tiski 2/, /^Ulkogrilli/]);
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('missing shops, a failed refresh and records with gaps break no page', async ({ page, control }) => {
    // One shop gets no picture, no products and map coordinates that aren't numbers; the product
    // below loses its picture and description.
    await control('PATCH', '/shops/tiski1', { imageUrl: null, products: [], mapImageCoordinates: 'a/b' });
    await control('PATCH', '/products/makkara', { imageUrl: null, shortDescription: null });
    await openFeature(page, 'Jatkopaikka');
    // Held and failing at once: the progress bar can be seen for as long as the test likes, and
    // the failure comes with the release.
    await control('POST', '/next', { path: '/events/{id}/productdata', status: 500, held: true });
    await press(page, 'Päivitä tuotteet');
    await expect(page.getByRole('progressbar')).toBeVisible();
    await control('POST', '/release');
    await expect(button(page, 'Päivitä tuotteet')).toBeVisible();
    await press(page, 'Takaisin');

    await press(page, /Nouda tiskiltä/);
    await expectRoute(page, 'ShopsContainer');
    await control('POST', '/next', { path: '/events/{id}/productdata', status: 500, held: true });
    await pullDown(page, 200, 250);
    await expect(button(page, 'Päivitä')).toHaveAttribute('aria-busy', 'true');
    await control('POST', '/release');
    // A failed refresh must end the busy state too, or the button would go on showing work that is
    // over.
    await expect(button(page, 'Päivitä')).toHaveAttribute('aria-busy', 'false');
    expect(await storeOf(page).read(state => state.featureReducer.get('productsLoadingError'))).toBe(true);

    await press(page, /^Tiski 1/);
    await expect(button(page, 'Päivitä tuotteet')).toBeInViewport();
    await press(page, /^TISKI 1$/);
    await expectRoute(page, 'ShopInfoPage');
    // Coordinates that can't be read give no map picture at all, while the page itself still
    // opens.
    await expect(page.getByRole('img', { name: 'Myyntipisteen paikka kartalla' })).toHaveCount(0);
    await page.goBack();
    await press(page, 'Edellinen myyntipiste');
    await expectShop(page, 'GRILLI KIDE JA KUMPPANIT');
    // The row's whole text is compared: name, price and button, with nothing in place of the
    // missing description.
    await expect(productRow(page, 'Makkara')).toHaveText('Makkara4.75Lisää ostoskoriin');

    await openPage(page, 'SingleShopPage');
    await expectShop(page, 'MALLIKIOSKI');
    await expect(button(page, 'Päivitä tuotteet')).toBeInViewport();
  });
});
