/*
 * Tests the tabs of venues and events: loading by page, refreshing, filters, stars and opening an
 * event. The tabs are drawn side by side, so lookups go through `shown`, which leaves out whatever
 * is inside an inert part. `openTab` waits until the tab has slid in before a test goes on. Both
 * lists share one set of loading tests, run from a table.
 */
import { expect, openHome, pullDown, test, type Page } from '../support';

type Role = 'button' | 'checkbox';

/** On the tab that is shown: the others are drawn beside it. */
const shown = (page: Page, role: Role, name: string | RegExp) =>
  page.getByRole(role, { name }).and(page.locator(':not([inert] *)'));
/**
 * The name goes into a pattern as it is and need only start the button's name, which goes on with
 * the card's other texts. A name with signs such as `(` or `?` would have to be escaped first.
 */
const card = (page: Page, name: string) => shown(page, 'button', new RegExp(`^${name}`));
const choose = (page: Page, name: string) =>
  page.getByRole('dialog').getByText(name, { exact: true }).click();

async function openTab(page: Page, name: 'Ravintolat' | 'Tapahtumat') {
  await page.getByRole('tab', { name }).click();
  // The filter has to be in view as a whole: while the tab is still sliding in, part of it may be
  // visible already.
  await expect(shown(page, 'button', 'Kaupunki')).toBeInViewport({ ratio: 1 });
}

// Each row gives the tab, its first card, that card's path on the server and the card at the very
// end, which stays away until the later pages have loaded.
for (const [list, first, path, last] of [
  ['Ravintolat', 'Revontulihalli', '/venues/revontulihalli', 'Kiertävä kirppis'],
  ['Tapahtumat', 'Revontulet – Korpit', '/events/revontulet-korpit', 'Pubivisa Hallassa'],
] as const)
  test.describe(list, () => {
    test('come page by page, and anew when they are pulled down', async ({ page, control }) => {
      await openHome(page);
      await openTab(page, list);
      await page.mouse.move(200, 500);
      // One scroll reaches no further than what has loaded so far, so scrolling is repeated until
      // the last card comes. The short timeout of 500 ms ends a fruitless look early and makes
      // room for the next scroll.
      await expect(async () => {
        await page.mouse.wheel(0, 2000);
        await expect(card(page, last)).toBeInViewport({ timeout: 500 });
      }).toPass();
      await page.mouse.wheel(0, -20_000);
      await expect(card(page, first)).toBeInViewport();

      // Changed after the list was loaded, so the new name proves a fresh load and not merely a
      // redrawn list.
      await control('PATCH', path, { name: 'Uusi nimi' });
      await pullDown(page, 200, 300);
      await expect(card(page, 'Uusi nimi')).toBeInViewport();
    });

    test('go on after a page that failed, at the next scroll', async ({ page, control }) => {
      await openHome(page);
      await openTab(page, list);
      // Cuts the id and then the slash: '/venues/revontulihalli' becomes '/venues/' and then
      // '/venues', the path that the list itself is loaded from.
      const endpoint = path.replace(/[^/]+$/, '').slice(0, -1);
      await control('POST', '/next', { path: endpoint, status: 500 });
      await page.mouse.move(200, 500);
      // The wait starts together with the scroll, as the failed reply could otherwise pass before
      // anyone listens for it.
      await Promise.all([page.waitForResponse(reply => reply.status() === 500), page.mouse.wheel(0, 20_000)]);
      await expect(async () => {
        await page.mouse.wheel(0, 2000);
        await expect(card(page, last)).toBeInViewport({ timeout: 500 });
      }).toPass();
    });

    test.describe('with a mouse', () => {
      test.use({ hasTouch: false });

      test('come anew by the wheel', async ({ page, control }) => {
        await openHome(page);
        await openTab(page, list);
        await control('PATCH', path, { name: 'Uusi nimi' });
        await page.mouse.move(200, 500);
        // The list is at its top already, so a wheel turned upwards has nothing left to scroll and
        // asks for a refresh.
        await page.mouse.wheel(0, -300);
        await expect(card(page, 'Uusi nimi')).toBeInViewport();
      });
    });
  });

test('filters leave what a guest chooses, and an empty list leads back to all', async ({ page }) => {
  await openHome(page);
  await openTab(page, 'Tapahtumat');

  await shown(page, 'button', 'Kaupunki').click();
  await choose(page, 'Kaislaranta');
  await choose(page, 'Ahosuvanto');
  // Several choices take effect with this button. Both towns then stand in the filter's name, in
  // the order they were chosen.
  await choose(page, 'Käytä');
  await expect(shown(page, 'button', 'Kaupunki: Kaislaranta, Ahosuvanto').first()).toBeVisible();
  await expect(card(page, 'Valojen yö')).toBeInViewport();
  await expect(card(page, 'Revontulet – Korpit')).toHaveCount(0);

  // The only choice counts as soon as it is pressed.
  await shown(page, 'button', 'Laji').click();
  await choose(page, 'Urheilu');
  await expect(page.getByText('Näillä suodattimilla ei löytynyt mitään.')).toBeInViewport();
  await page.getByRole('button', { name: 'Poista suodatin', exact: true }).click();
  await expect(card(page, 'Revontulet – Korpit')).toBeInViewport();
});

/** Rows come in one after another: a star can be pressed once its row is there. */
async function pressStar(page: Page, name: string) {
  const star = shown(page, 'checkbox', `Suosikki: ${name}`);
  // Waiting for the whole star keeps the click from landing while rows are still moving into
  // place.
  await expect(star).toBeInViewport({ ratio: 1 });
  await star.click();
}

test('stars are kept, and lead to the favourites of the home page', async ({ page }) => {
  await openHome(page);
  await openTab(page, 'Ravintolat');
  await pressStar(page, 'Suvilava');
  await expect(page.getByText('Ravintola merkattu suosikkeihin')).toBeVisible();
  await openTab(page, 'Tapahtumat');
  await pressStar(page, 'Revontulet – Korpit');
  await expect(page.getByText('Tapahtuma merkattu suosikkeihin')).toBeVisible();

  await page.reload();
  // The whole name has to match here, whereas `card` would also take a button whose name goes on
  // after "Suvilava".
  await expect(shown(page, 'button', /^Suvilava$/)).toBeInViewport();
  await openTab(page, 'Tapahtumat');
  await expect(shown(page, 'checkbox', 'Suosikki: Revontulet – Korpit')).toBeChecked();
  await openTab(page, 'Ravintolat');
  // The same press that set the star takes it away, so this relies on the star having outlived the
  // reload.
  await pressStar(page, 'Suvilava');
  await expect(page.getByText('Ravintola poistettu suosikeista')).toBeVisible();
  await expect(shown(page, 'checkbox', 'Suosikki: Suvilava')).not.toBeChecked();
});

test('an event opens after the others have left, unless it is over', async ({ page, control }) => {
  // The event ends now, before the list is loaded, so the app learns of it with its first load.
  await control('PATCH', '/events/revontulet-korpit', { endTime: Date.now() });
  await openHome(page);
  await openTab(page, 'Tapahtumat');
  await card(page, 'Revontulet – Korpit').click();
  const alert = page.getByRole('alertdialog', { name: 'Tapahtuma päättynyt' });
  await alert.getByRole('button', { name: 'Peruuta' }).click();

  await card(page, 'Suvi-illan konsertti').click();
  // The cancelled alert left the list as it was. This time the other cards have to leave the view,
  // and the step back below has to bring them in again.
  await expect(card(page, 'Revontulet – Korpit')).not.toBeInViewport();
  await expect(page.getByRole('heading', { name: 'Suvi-illan konsertti' }).last()).toBeInViewport();
  await page.goBack();
  await expect(card(page, 'Revontulet – Korpit')).toBeInViewport();
});
