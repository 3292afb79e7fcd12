/*
 * Walks through event and venue pages as a guest who arrives by link, pressing what is shown and
 * checking texts, routes and positions. The first two tests run through one page after another, so
 * each step depends on where the last one ended. The last test opens a venue directly in another
 * brand and measures the layout.
 */
import { expect, expectRoute, openPage, press, test, type Page } from '../support';

/** As a link on a phone. */
const openEvent = (page: Page, id: string) => page.goto(`/#event/${id}`);

test('an event tells what, where and when it is, and each feature leads to its own page', async ({
  page,
}) => {
  await openEvent(page, 'revontulet-korpit');
  await expect(page.getByText('Veikkaa illan ensimmäisen maalin tekijä')).toBeVisible();
  await press(page, 'Selvä!');

  await expect(page.getByRole('heading', { name: 'Revontulet – Korpit' }).first()).toBeVisible();
  await expect(page.getByText('REVONTULIHALLI')).toBeVisible();
  // The pattern leaves the day open but holds the form: "2 t päästä - 5.3.2030 18.30" would match,
  // with dots in the time as well.
  await expect(page.getByText(/^2 t päästä - \d+\.\d+\.\d{4} \d\d\.\d\d$/)).toBeVisible();

  const features = [
    ['Tilaa paikallesi', 'SeatSelectPage'],
    ['Nouda tiskiltä', 'ShopsContainer'],
    ['Liput ja parkki', 'ProductsContainer'],
    ['Hallin ravintolat', 'FeaturePage'],
    ['Kokoonpanot', 'PlayersLineUp'],
    ['Omat liput', 'TicketsPage'],
    ['Hyvä tietää', 'EventInfoPage'],
  ] as const;
  for (const [name, route] of features) {
    // `.?` lets one character stand before the name, such as an icon's glyph, while the anchor
    // keeps out buttons that merely mention the name later on.
    await press(page, new RegExp(`^.?${name}`));
    await expectRoute(page, route);
    await page.goBack();
    // Without this wait the next press could come while the feature's page is still leaving.
    await expectRoute(page, 'MainPage');
  }
});

test('one of several performances leads to its venue, with address, hours, events, contacts, map and pictures', async ({
  page,
}) => {
  await openEvent(page, 'pikkukaupungin-revyy');
  await expect(page.getByRole('button', { name: /^\d\d\.\d\d\.\d{4} \d\d:\d\d/ })).toHaveCount(4);
  await press(page, /Päivänäytös ja kahvit/);
  // The time of the chosen performance shows that the page belongs to it and not to one of the
  // other three.
  await expect(page.getByText(/päästä - .* 14\.00$/)).toBeVisible();

  await press(page, 'RAVINTOLA HALLA');
  await press(page, 'Selvä!');
  await expect(page.getByText('Kauppakatu 14').first()).toBeVisible();
  await expect(page.getByText('79910 Kuuralahti').first()).toBeVisible();
  await expect(page.getByText(/^(AVOINNA|SULJETTU)$/)).toBeVisible();
  await expect(page.getByText('ma–to 11–22')).toBeVisible();
  await press(page, 'poydat@esimerkki.test');
  await expect(page.getByText('Sähköpostiosoite kopioitu')).toBeVisible();

  await press(page, /Pubivisa Hallassa/);
  await expect(page.getByText('Tapahtuma päättynyt')).toBeVisible();
  await press(page, /Hallan levyraati/);
  await expect(page.getByText('Paras saa soida vielä kerran')).toBeVisible();
  await press(page, 'Takaisin');

  await press(page, /Kuvagalleria/);
  // Being in the viewport is the point here, as a picture beside the current one may be drawn too.
  await expect(page.getByText('Ikkunapöydistä näkee satamaan')).toBeInViewport();
  await press(page, /Illan pöytä on katettu/);
  await expect(page.getByText('Illan pöytä on katettu')).toBeInViewport();
  await page.goBack();

  // The performance is still the current event, but the guest came from the venue.
  await page.getByRole('button', { name: 'Näytä kartalla' }).first().click();
  await expect(page.getByRole('button', { name: 'Ravintola Halla', exact: true })).toBeVisible();
});

test.describe('in a brand without tilted pictures', () => {
  test.use({ build: { brand: 'Tavlero' } });

  test('the blocks of a venue stand below each other', async ({ page }) => {
    await openPage(page, 'ZefVenueMainPage', { nextVenue: { id: 'ravintola-halla', name: 'Halla' } });
    const boxOf = async (text: string | RegExp) => (await page.getByText(text).last().boundingBox())!;
    const [lastHours, schedule] = [await boxOf(/yksityistilaisuus/), await boxOf(/^Ohjelma$/)];
    // The gap runs from the bottom of the last hours to the top of the heading. With hours at y
    // 500, 20 high, and the heading at 580, it is 60 and passes. Side by side, both at 500, it
    // would be -20.
    expect(schedule.y - lastHours.y - lastHours.height).toBeGreaterThan(40);
  });
});
