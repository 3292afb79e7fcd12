/*
 * Checks the home page in three steps of a guest's way: what a signed-in member sees, where the
 * highlights lead, and what a guest without a membership is asked for. `comeHome` prepares the
 * member through the server's `control`, while `openHome` does without it. The tests find things
 * by role and name, and compare routes when they come back.
 */
import { buttons, comeHome, expect, expectRoute, heading, openHome, press, test } from '../support';

test('greets a member, and shows favourites and what is on', async ({ page, control }) => {
  await comeHome(page, control);
  await expect(page.getByRole('tab')).toHaveText(['Etusivu', 'Ravintolat', 'Edut', 'Tapahtumat']);
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Etusivu');

  await expect(heading(page, 'Moi Vilja')).toBeInViewport();
  for (const text of ['Nova', 'Jäsenyys voimassa'])
    await expect(page.getByText(text, { exact: true })).toBeInViewport();
  for (const venue of ['Ravintola Halla', 'Grilli Yökyöpeli'])
    await expect(page.getByRole('button', { name: venue, exact: true })).toBeVisible();
  // The `s` flag lets `.*` run over line breaks between the title and the line with place and
  // time.
  await expect(
    buttons(page, /^Revontulet – Korpit.*Revontulihalli - \d+\.\d+\.\d{4} \d\d\.\d\d/s).first(),
  ).toBeVisible();

  // What the server knows by now arrives when the page is refreshed.
  await control('PATCH', '/users/asiakas-vakio', { firstName: 'Ville' });
  // The button is pressed by key, so this also holds that it works without a pointer. The new name
  // can't show before this, as it was changed on the server after the page had loaded.
  await buttons(page, 'Päivitä').first().press('Enter');
  await expect(heading(page, 'Moi Ville')).toBeVisible();
});

test('leads from each highlight to its page and back', async ({ page, control }) => {
  await comeHome(page, control);
  // The third item is left out where no pop-up opens. `popUp` is then undefined and the steps for
  // the dialog are skipped.
  for (const [highlight, title, popUp] of [
    ['Revontulet – Korpit', 'Revontulet – Korpit', 'Arvaa avausmaali!'],
    ['Uusi jää, vanhat riidat', 'Uusi jää, vanhat riidat'],
    ['Ravintola Halla Järvikalaa', 'Ravintola Halla', 'Lohikeittotorstai'],
    ['Kahvi kaverille', 'Etu'],
  ] as const) {
    await buttons(page, new RegExp(highlight)).first().click();
    if (popUp) {
      // The first Back is the pop-up's.
      await expect(page.getByRole('dialog')).toContainText(popUp);
      await page.goBack();
      await expect(page.getByRole('dialog')).toBeHidden();
    }
    await expect(heading(page, title).first()).toBeInViewport();
    await page.goBack();
    await expectRoute(page, 'ZefStartPage');
    // The click scrolled the highlight into view, and it has to be in view still after the return.
    // A home page that starts again from its top would fail for highlights further down.
    await expect(buttons(page, new RegExp(highlight)).first()).toBeInViewport();
  }
});

test('invites a new guest to become a member, and asks for a sign-in before a coupon', async ({ page }) => {
  await openHome(page);
  await press(page, 'Aktivoi jäsenyytesi');
  await expect(heading(page, 'Kirjaudu sisään')).toBeVisible();
  await press(page, 'Takaisin');
  await buttons(page, /Kahvi kaverille/)
    .first()
    .click();
  await expect(heading(page, 'Kirjaudu sisään')).toBeVisible();
});
