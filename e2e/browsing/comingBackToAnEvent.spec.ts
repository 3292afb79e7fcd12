/*
 * Opens an event by its link and reads the app's store through `storeOf(page).read`, so these
 * tests check what the app holds rather than what it draws. Reads are polled because the store
 * fills after navigation. The first test follows the source of the products from event to venue
 * and back. The second fills cart and seat, waits for their copy in the database, reloads, and
 * expects the same order again.
 */
import { expect, openMatch, press, storeOf, test, webPage, type Page } from '../support';

/** Where the guest is shopping, and whether there is anything for sale. */
const shopping = (page: Page) =>
  storeOf(page).read(({ mainReducer, featureReducer }) => [
    mainReducer.get('dataSourceInstanceType'),
    mainReducer.get('dataSourceInstance')?.id,
    !featureReducer.get('products').isEmpty(),
  ]);

test('an event sells its products again after a look at its venue, which has none', async ({ page }) => {
  await page.goto('/#event/suvi-illan-konsertti');
  await expect.poll(() => shopping(page)).toEqual(['EVENT', 'suvi-illan-konsertti', true]);

  await press(page, 'SUVILAVA');
  await expect(page.getByText('Rantapuisto 3').first()).toBeVisible();
  await expect.poll(() => shopping(page)).toEqual(['VENUE', 'suvilava', false]);

  await press(page, 'Takaisin');
  await expect(page.getByText('SUVILAVA')).toBeVisible();
  await expect.poll(() => shopping(page)).toEqual(['EVENT', 'suvi-illan-konsertti', true]);
});

test('a verified guest finds cart and seat again after a reload', async ({ page, control }) => {
  await control('POST', '/login', { email: 'vakio@esimerkki.test' });
  await openMatch(page);
  const isLoaded = () =>
    storeOf(page).read(
      ({ featureReducer, seatReducer }) =>
        !featureReducer.get('products').isEmpty() && !seatReducer.get('levelNames').isEmpty(),
    );
  // Products and seat levels both have to be there before the offer is opened and a seat
  // dispatched. The same wait follows the reload.
  await expect.poll(isLoaded).toBe(true);
  await press(page, /Ottelun ennakko/);
  const offer = await webPage(page);
  await offer.getByRole('button', { name: 'Lisää ostoskoriin' }).click();

  const order = () =>
    storeOf(page).read(({ cartReducer, seatReducer }) => [
      cartReducer
        .get('userCartProducts')
        .toArray()
        .map(({ id }) => id),
      seatReducer.get('submittedRoute').toArray(),
    ]);
  const filled = [['paivantarjous'], ['B', '7', 12]];
  // The index becomes the level: 'B' is chosen at level 0, '7' at level 1 and 12 at level 2.
  // `SUBMIT_SEAT` goes last, since it submits what the three before it chose.
  const seat = ['B', '7', 12].map((item, level) => ({ type: 'SET_SELECTED_ITEM' as const, level, item }));
  await storeOf(page).dispatch(...seat, { type: 'SUBMIT_SEAT' });
  await expect.poll(order).toEqual(filled);
  // The copy follows the last change after a second.
  const copies = () => page.evaluate(`realtimeDatabase.read('/').then(JSON.stringify)`);
  await expect.poll(copies).toContain('seatsSubmittedRoute');
  // The seat isn't in `localStorage`, so finding it after the reload can't be owed to this
  // browser's own storage.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('seatsSubmittedRoute');

  await page.reload();
  await openMatch(page);
  await expect.poll(isLoaded).toBe(true);
  await expect.poll(order).toEqual(filled);
});
