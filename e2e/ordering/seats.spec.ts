/*
 * Playwright tests of choosing a seat by hand or by camera, and of what the seat then decides:
 * which shops and products the guest is shown. Each test enters through a feature's button,
 * reaches the seat fields, saves, and checks the page it lands on. Failures are queued on the demo
 * server through `control` or made in the browser with `page.route`. The camera's picture is set
 * by `holdBeforeCamera` before the scanner opens.
 */
import type { LoggedRequest } from '../../demo/state/Demo';
import type { VenueRecord } from '../../src/api/records';
import {
  addProduct,
  button,
  buttons,
  chooseSeat,
  expect,
  expectRoute,
  openMatch,
  openPage,
  press,
  productsLoaded,
  test,
  type Page,
} from '../support';
import { holdBeforeCamera, withCamera } from '../support/cameraFilm';

test.use(withCamera);

const level = (page: Page, name: string) => page.getByRole('combobox', { name });
/**
 * The chosen options of all the seat fields together, in page order, so one check covers section,
 * row and seat.
 */
const shownSeat = (page: Page) => page.getByRole('combobox').locator('option:checked');

/** A feature whose shops are still on their way only says so. */
async function pressFeature(page: Page, name: string) {
  await productsLoaded(page);
  await press(page, new RegExp(name));
}

async function openFeature(page: Page, name: string) {
  await openMatch(page);
  await pressFeature(page, name);
}

test('a guest gets to a seat and its shop, through a bad connection', async ({ page, control }) => {
  const failures = [{ status: 500 }, { raw: '<html>' }];
  // Both are queued before the page opens, because its first load of the seat map already uses one
  // up.
  for (const failure of failures)
    await control('POST', '/next', { path: '/events/{id}/seatmap', ...failure });
  await openFeature(page, 'Tilaa paikallesi');
  const failed = page.getByText('Valitettavasti istuinpaikkakartan lataaminen epäonnistui.');
  // Returns only when the new request has ended, so the next check can't be met by the message of
  // the try before. For an aborted request `response()` gives null instead of throwing.
  const retry = async () => {
    await expect(failed).toBeVisible();
    await expect(button(page, 'Tallenna')).toBeDisabled();
    const asked = page.waitForRequest('**/seatmap');
    await press(page, 'Yritä uudelleen');
    await (await asked).response();
  };
  // Four loads in all: the page's own gets the 500, the first retry gets the HTML, the second is
  // cut off in the browser and never reaches the server, and the third succeeds.
  await retry();
  await page.route('**/seatmap', request => request.abort(), { times: 1 });
  await retry();
  await retry();

  await expect(level(page, 'Rivi')).toBeDisabled();
  await chooseSeat(page, 'A', '12', '7');
  await control('POST', '/next', { path: '/events/{id}/productdata', status: 500 });
  // Listening starts before the press, and the second press waits for the refusal. Otherwise both
  // presses could fall on the same failing request.
  const refused = page.waitForResponse('**/productdata');
  await press(page, 'Tallenna');
  await refused;
  await press(page, 'Tallenna');
  await expectRoute(page, 'ProductsContainer');
  await expect(page.getByRole('group', { name: 'Hampurilainen' })).toBeVisible();
  const requests = await control<LoggedRequest[]>('GET', '/requests?path=/events/{id}/productdata');
  // The last request is the one that succeeded. The seat travels in a header, its three parts
  // joined by colons.
  expect(requests.at(-1)?.headers['tavlero-user-seat']).toBe('A:12:7');

  // The family stand has another assortment.
  await page.getByRole('button', { name: /^Katsomotarjoilu/i }).click();
  // The seat saved for the first shop is already filled in when another feature asks for one.
  await expect(shownSeat(page)).toHaveText(['A', '12', '7']);
  await chooseSeat(page, 'D', '1', '21A');
  await press(page, 'Tallenna');
  await expectRoute(page, 'ProductsContainer');
  await expect(page.getByRole('group', { name: 'Makkara' })).toBeVisible();
  await expect(page.getByRole('group', { name: 'Hampurilainen' })).toHaveCount(0);
});

test('a field without a seat map says so, and no seat can be saved', async ({ page, control }) => {
  // The venue's record is taken from the server and handed to the page directly, so the test
  // needn't find its match among the others.
  const nextVenue = await control<VenueRecord>('GET', '/venues/urheilupuisto');
  await openPage(page, 'ZefVenueMainPage', { nextVenue });
  await pressFeature(page, 'Tilaa penkille');
  await expect(page.getByText('istuinpaikkakarttaa odotellaan vielä')).toBeVisible();
  await expect(button(page, 'Tallenna')).toBeDisabled();
});

test('the camera reads the code on a seat, once it is allowed to', async ({ page, context, baseURL }) => {
  const elsewhere: string[] = [];
  page.on('request', request => {
    // The test on `http` leaves out data and blob addresses, which never go over the network.
    if (request.url().startsWith('http') && !request.url().startsWith(baseURL!))
      elsewhere.push(request.url());
  });
  await holdBeforeCamera();
  await openFeature(page, 'Tilaa paikallesi');
  await expectRoute(page, 'SeatSelectPage');
  const [barIcon, scanButton] = [buttons(page, /Skannaa/).first(), button(page, /Skannaa/)];
  // Without permission both ways into the scanner must explain themselves and let the guest back
  // out.
  for (const opener of [barIcon, scanButton]) {
    await opener.click();
    await expect(page.getByText('Kamera tarvitaan')).toBeVisible();
    await press(page, /peru/i);
  }

  await context.grantPermissions(['camera']);
  await barIcon.click();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  // The handle is taken while the video is still on the page. After going back the element may be
  // gone, but the stream can still be asked whether it is active; it turns false once all its
  // tracks have ended, which lets go of the camera.
  const stream = await page.locator('video').evaluateHandle((video: HTMLVideoElement) => video.srcObject);
  await press(page, 'Kytke valo');
  await page.goBack();
  await expectRoute(page, 'SeatSelectPage');
  await expect.poll(() => stream.evaluate(film => film instanceof MediaStream && film.active)).toBe(false);

  // A readable code that names no seat is reported, and the guest comes back to the seat page.
  await holdBeforeCamera('Hyvää joulua');
  await scanButton.click();
  await expect(page.getByText('Tuntematon koodi')).toBeVisible();
  await press(page, 'OK');
  await expectRoute(page, 'SeatSelectPage');

  // The last three parts of the path fill the three fields: A, 12 and 7.
  await holdBeforeCamera('feldraven://seat/revontulet-korpit/A/12/7');
  await scanButton.click();
  await expect(shownSeat(page)).toHaveText(['A', '12', '7']);
  await press(page, 'Tallenna');
  await expectRoute(page, 'ProductsContainer');
  expect(elsewhere).toEqual([]);
});

test('restaurants ask for a seat only to deliver, and a shirt for its size', async ({ page }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  await openFeature(page, 'Hallin ravintolat');
  await expect(tab('NOUTO')).toHaveAttribute('aria-selected', 'true');
  await press(page, 'Info: Lehteribaari');
  await expect(page.getByText('Ikkunat kentälle')).toBeVisible();
  await press(page, 'OK');

  await tab('TOIMITUS').click();
  await chooseSeat(page, 'B', '2', '3');
  await press(page, 'Tallenna');
  await expect(tab('Aitiotarjoilu')).toBeVisible();
  await expectRoute(page, 'FeaturePage');
  // One step back leads to the main page, so the seat page has left no entry of its own in
  // between.
  await page.goBack();
  await expectRoute(page, 'MainPage');

  await press(page, /Fanituotteet/);
  await addProduct(page, 'Fanipaita');
  await expect(page.getByText('Valitse koko')).toBeVisible();
  // Going back from the sizes leaves the shirt out of the cart. The scarf is added next, without
  // such a question.
  await page.goBack();
  await addProduct(page, 'Kaulaliina');
  // No seat is asked for this time, since the one saved above still holds.
  await tab('TOIMITUS').click();
  await expect(tab('Fanikärry')).toBeVisible();
  await expect(tab('Fanikauppa')).toHaveCount(0);
  // The scarf put in before the switch to delivery keeps the cart tied to its shop, so the socks
  // are refused.
  await addProduct(page, 'Villasukat');
  await expect(page.getByText('Lisäys estetty')).toBeVisible();
});
