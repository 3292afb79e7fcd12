/*
 * Checks that the browser's Back undoes one step at a time within the app, be it an open drawer, a
 * page or a change of tab, and leaves the app only after the last. Both tests tell where they are
 * by the selected tab, the route or a heading in view.
 */
import { expect, expectRoute, heading, openHome, test, type Page } from '../support';

const selectedTab = (page: Page) => page.getByRole('tab', { selected: true });

test("the browser's Back closes the drawer, leaves a page, returns to the first tab and then leaves", async ({
  page,
}) => {
  await openHome(page);
  await page.getByRole('tab', { name: 'Tapahtumat' }).click();
  await expect(selectedTab(page)).toHaveText('Tapahtumat');
  await page
    .getByRole('button', { name: /^Suvi-illan konsertti/ })
    .last()
    .click();
  await expect(heading(page, 'Suvi-illan konsertti').first()).toBeInViewport();

  // Leaving the page has to show the tab it was opened from, not the first one.
  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Tapahtumat');
  await page.getByRole('button', { name: 'Valikko' }).first().click();
  const drawerLink = page.getByRole('button', { name: 'Tietoa palvelusta' });
  await expect(drawerLink).toBeInViewport();
  // This Back is spent on the drawer alone: the tab checked after it must be the same as before.
  await page.goBack();
  await expect(drawerLink).toBeHidden();
  await expect(selectedTab(page)).toHaveText('Tapahtumat');

  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Etusivu');
  await page.goBack();
  // The blank page is what the browser showed before the app was opened, so the app has left no
  // history entry of its own behind.
  await expect(page).toHaveURL('about:blank');
});

test('a home page whose tab was changed while it was covered shows that tab', async ({ page }) => {
  await openHome(page);
  await page.getByRole('tab', { name: 'Tapahtumat' }).click();
  // The first one is the front page's highlight.
  await page
    .getByRole('button', { name: /^Revontulet – Korpit/ })
    .nth(1)
    .click();
  await page.getByRole('button', { name: 'Selvä!' }).click();
  await page.getByRole('button', { name: /Illan edut/ }).click();
  await expectRoute(page, 'ZefStartPage');
  // Two steps lead from the second home page to the match. The third uncovers the first home page,
  // which was left on Tapahtumat but has to show Etusivu now.
  await page.goBack();
  await page.goBack();
  await expectRoute(page, 'MainPage');
  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Etusivu');
  await expect(heading(page, 'Ajankohtaista')).toBeInViewport();
});
