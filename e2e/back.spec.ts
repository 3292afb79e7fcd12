/*
 * Goes forward through a tab, an event and the drawer, then undoes it with the browser's Back. The
 * steps share one history, so each check relies on those before it.
 */
import { expect, openHome, test, type Page } from './support';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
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
  await expect(title(page, 'Suvi-illan konsertti').first()).toBeInViewport();

  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Tapahtumat');
  await page.getByRole('button', { name: 'Valikko' }).first().click();
  const drawerLink = page.getByRole('button', { name: 'Tietoa palvelusta' });
  await expect(drawerLink).toBeInViewport();
  await page.goBack();
  await expect(drawerLink).toBeHidden();
  // Closing the drawer must use up one step only: the tab behind it stays.
  await expect(selectedTab(page)).toHaveText('Tapahtumat');

  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Etusivu');
  // The blank page came before the app, so arriving there proves that no extra steps were left in
  // the history.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
