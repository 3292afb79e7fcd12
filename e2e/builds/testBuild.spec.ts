/*
 * Checks the tools that other specs rely on: that changed options reach nested settings of the
 * build, and that openPage hands a page its parameters.
 */
import { expect, expectRoute, openHome, openPage, storeOf, test } from '../support';

// Just one nested key is given. Its neighbours must survive, so the options have to be merged at
// each depth.
test.use({
  build: { enableDrawerAboutApp: false, UI_CONFIG: { EventsPage: { MainPageKey: 'ZefEventMainPage' } } },
});

test('a test changes the build at any depth, and opens a page with its parameters', async ({ page }) => {
  await openHome(page);
  await page.getByRole('button', { name: 'Valikko' }).click();
  // Seeing this entry proves that the menu is open, so the missing one below isn't merely late.
  await expect(page.getByRole('button', { name: 'Anna palautetta' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Tietoa palvelusta' })).toHaveCount(0);

  await openPage(page, 'TicketsPage', { navTitle: 'Illan liput' });
  expect(await storeOf(page).read(state => state.routerReducer.get('route')?.navTitle)).toBe('Illan liput');
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');

  // The changed value holds, and so does the one beside it.
  await page.goto('/#event/revontulet-hauet');
  await expectRoute(page, 'ZefEventMainPage');
  await page.goto('/#event/pikkukaupungin-revyy');
  await expectRoute(page, 'GroupedEvent');
});
