/*
 * Covers how the app starts and recovers: a normal launch, a platform that is down, a lost
 * connection, a locked platform and a demanded update. Most tests put the platform into a state
 * through control, load or reload the page, and then lift the trouble. Four tabs are the sign that
 * a start has succeeded. Requests counted on the platform's side show how often the app really
 * asked.
 */
import type { Route } from '@playwright/test';
import {
  backTo,
  button,
  comeHome,
  expect,
  expectRoute,
  fromMenu,
  heading,
  openHome,
  press,
  requests,
  signIn,
  storeOf,
  test,
  type Control,
  type Page,
} from '../support';

const startData = '**/user/initialdata*';

/** Presses the button of a page that ends a start, and waits until the next start has got somewhere. */
async function tryAgain(page: Page, control: Control) {
  const starts = () => requests(control, '/initialdata').then(({ length }) => length);
  // Counted before the press. A count taken afterwards could already include the new request, and
  // the poll would then wait for one more that need not come.
  const before = await starts();
  await press(page, 'Yritä uudelleen');
  await expect.poll(starts).toBeGreaterThan(before);
}

test.describe('at the pace that guests see', () => {
  // Switches the quick launch off for this group, so the launch picture can be seen.
  test.use({ build: { quickLaunch: false } });

  test('a guest gets from the launch picture to the home page, with one request for the start data', async ({
    page,
    control,
  }) => {
    await signIn(control);
    // Keeps the start request waiting until the launch picture is visible, so a fast answer cannot
    // replace the picture before it is checked.
    await page.route(startData, async route => {
      await expect(page.getByLabel('Feldraven')).toBeVisible();
      await route.continue();
    });
    // The platform's counts add up over both loads: the second round expects 2 start requests and
    // 4 order lists, 2 of them with the client path N.
    for (const starts of [1, 2]) {
      await page.goto('/');
      await expect(heading(page, 'Moi Vilja')).toBeInViewport();
      await expect.poll(() => requests(control, '/initialdata')).toHaveLength(starts);
      // One sent by a worker, one by a request action: the platform knows the signature of both.
      const orderLists = () => requests(control, '/orders');
      await expect.poll(orderLists).toHaveLength(2 * starts);
      expect((await orderLists()).filter(({ clientPath }) => clientPath === 'N')).toHaveLength(starts);
    }
  });

  test('a guest starts the app again once the platform is back', async ({ page, control }) => {
    await control('POST', '/down', { on: true });
    // Leaves a profile cut off in the middle of its JSON before the app's scripts run, so the app
    // has to start although its stored profile cannot be parsed.
    await page.addInitScript(() => localStorage.setItem('profile', '{"firstName":"Vil'));
    await page.goto('/');
    await expect(heading(page, 'Ongelmia yhteydessä')).toBeInViewport();
    await expect(page.getByText('Valitettavasti juuri nyt ei saada yhteyttä palveluun.')).toBeInViewport();

    await control('POST', '/down', { on: false });
    // Keeps the real address of the first picture, because the next line overwrites it and the
    // last attempt needs it back.
    const [picture] = await control<{ url: string }[]>('GET', '/preload');
    // The platform answers again, but a mandatory picture is missing, which must end the start on
    // the same error page.
    await control('PATCH', '/preload/0', { url: '/img/missing.png', mandatory: true });
    await tryAgain(page, control);
    await expect(heading(page, 'Ongelmia yhteydessä')).toBeInViewport();

    await control('PATCH', '/preload/0', { url: picture!.url });
    await tryAgain(page, control);
    await expect(page.getByRole('tab')).toHaveCount(4);
  });

  test('the app starts by itself when the phone comes online', async ({ page, context }) => {
    const goOffline = async (route: Route) => {
      // Cuts the connection when the start request is already on its way. The route applies once,
      // so the next attempt passes untouched.
      await context.setOffline(true);
      await route.continue();
    };
    await page.route(startData, goOffline, { times: 1 });
    await page.goto('/');
    await expect(button(page, 'Yritä uudelleen')).toBeInViewport();
    // Nobody presses the button here; the return of the connection alone must set off the new
    // start.
    await context.setOffline(false);
    await expect(page.getByRole('tab')).toHaveCount(4);
  });

  test('a ticket stays open when the signal comes back, and the app starts once the guest leaves it', async ({
    page,
    control,
    context,
  }) => {
    await comeHome(page, control);
    await control('POST', '/down', { on: true });
    // The first visit went well, so the app can still show tickets from the menu after this
    // reload, although the platform no longer answers.
    await page.reload();
    await expectRoute(page, 'NetworkError');
    await fromMenu(page, /Liput$/);
    await expectRoute(page, 'TicketsPage');
    await button(page, /Suvi-illan konsertti/).click();
    await expectRoute(page, 'TicketView');

    await control('POST', '/down', { on: false });
    // The browser has been online all the time and only the platform was down. Going offline and
    // back gives the app the signal that it is connected again.
    await context.setOffline(true);
    await context.setOffline(false);
    // What the start lacked comes behind the ticket. The app has given the platform some time after each failure.
    const guest = () => storeOf(page).read(state => state.app.startDataRequest.data?.user.id);
    // Reads the app's store, since the open ticket hides whether the start data has come. The
    // route check after it shows that the guest was not moved.
    await expect.poll(guest, { timeout: 30_000 }).toBeTruthy();
    await expectRoute(page, 'TicketView');
    await backTo(page, 'TicketsPage');
    await page.goBack();
    await expect(page.getByRole('tab')).toHaveCount(4);
  });
});

test('a page that is opened without a connection appears once there is one', async ({ page, context }) => {
  await openHome(page);
  await context.setOffline(true);
  await fromMenu(page, 'Tietoa palvelusta');
  await expect(heading(page, 'Tietoa palvelusta')).toBeInViewport();
  await context.setOffline(false);
  // The heading stands in an iframe, so its content must have loaded after the connection
  // returned, not just the page around it.
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Käyttöehdot' })).toBeVisible();
});

test('a closed platform opens with its key, which the device keeps', async ({ page, control }) => {
  const key = page.getByPlaceholder('Syötä avain');
  await control('POST', '/lock', { key: 'avain' });
  await page.goto('/');
  await expect(
    page.getByText('Valitettavasti juuri nyt ei saada yhteyttä Tavlero-palveluun.'),
  ).toBeInViewport();
  await key.fill('arvaus');
  await tryAgain(page, control);
  // After a wrong key the same page stays, with the guest's entry still in the field.
  await expect(key).toHaveValue('arvaus');
  await key.fill('avain');
  await tryAgain(page, control);
  await expect(page.getByRole('tab')).toHaveCount(4);

  // The platform forgets who has shown the key.
  await control('POST', '/lock', { key: 'avain' });
  // No key is typed after this reload, so the tabs can only come if the app shows the kept one by
  // itself.
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(4);

  // A new key while the app is running: the old one no longer fits, and the next request leads to
  // the key page. The fill below waits for its field.
  await control('POST', '/lock', { key: 'toinen' });
  await page.getByText('Revontulet – Korpit').first().click();
  await key.fill('toinen');
  await tryAgain(page, control);
  await expect(page.getByRole('tab')).toHaveCount(4);
});

test('an old app says so, at its start and later', async ({ page, control }) => {
  const demand = page.getByText('Palvelu on kehittynyt ja nykyinen versiosi vaatii päivitystä.');
  await openHome(page);
  await control('POST', '/update', { on: true });
  // The open app learns of the demand only when it next asks the platform, which this click makes
  // it do.
  await page.getByText('Revontulet – Korpit').first().click();
  await expect(demand).toBeInViewport();
  await page.reload();
  await expect(demand).toBeInViewport();
});
