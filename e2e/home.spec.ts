/*
 * Checks the start page for a signed-in member and for a new guest: what it shows, where its
 * highlights lead and what it asks before a coupon opens. Members are signed in on the demo server
 * before openHome, so the page meets them as known from its first load.
 */
import { expect, expectRoute, openHome, signIn, test, type Page } from './support';

/**
 * A plain string matches part of a name here, so 'Kahvi kaverille' also finds a button whose name
 * goes on after it.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('greets a member, and shows favourites and what is on', async ({ page, control }) => {
  await signIn(control);
  await openHome(page);
  // With a list, both the number of tabs and their order have to match.
  await expect(page.getByRole('tab')).toHaveText(['Etusivu', 'Ravintolat', 'Edut', 'Tapahtumat']);
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Etusivu');

  await expect(title(page, 'Moi Vilja')).toBeInViewport();
  for (const text of ['Nova', 'Jäsenyys voimassa'])
    await expect(page.getByText(text, { exact: true })).toBeInViewport();
  for (const venue of ['Ravintola Halla', 'Grilli Yökyöpeli'])
    await expect(page.getByRole('button', { name: venue, exact: true })).toBeVisible();
  // The s flag lets the dot cross line breaks between the title and the place in the button's
  // name.
  await expect(
    button(page, /^Revontulet – Korpit.*Revontulihalli - \d+\.\d+\.\d{4} \d\d\.\d\d/s),
  ).toBeVisible();

  // What the server knows by now arrives when the page is refreshed.
  await control('PATCH', '/users/asiakas-vakio', { firstName: 'Ville' });
  await button(page, 'Päivitä').press('Enter');
  await expect(title(page, 'Moi Ville')).toBeVisible();
});

test('leads from each highlight to its page and back', async ({ page, control }) => {
  await signIn(control);
  await openHome(page);
  for (const [highlight, heading, popUp] of [
    ['Revontulet – Korpit', 'Revontulet – Korpit', 'Arvaa avausmaali!'],
    ['Uusi jää, vanhat riidat', 'Uusi jää, vanhat riidat'],
    ['Ravintola Halla Järvikalaa', 'Ravintola Halla', 'Lohikeittotorstai'],
    ['Kahvi kaverille', 'Etu'],
  ] as const) {
    await button(page, highlight).click();
    // Rows without a third value expect no pop-up, so their single Back below already leads home.
    if (popUp) {
      // The first Back is the pop-up's.
      await expect(page.getByRole('dialog')).toContainText(popUp);
      await page.goBack();
      await expect(page.getByRole('dialog')).toBeHidden();
    }
    await expect(title(page, heading).first()).toBeInViewport();
    await page.goBack();
    await expectRoute(page, 'ZefStartPage');
    // The start page has to return to where it was scrolled, not to its top.
    await expect(button(page, highlight)).toBeInViewport();
  }
});

test('invites a new guest to become a member, and asks for a sign-in before a coupon', async ({ page }) => {
  await openHome(page);
  await button(page, 'Aktivoi jäsenyytesi').click();
  await expect(title(page, 'Kirjaudu sisään')).toBeVisible();
  await button(page, 'Takaisin').click();
  await button(page, 'Kahvi kaverille').click();
  await expect(title(page, 'Kirjaudu sisään')).toBeVisible();
});
