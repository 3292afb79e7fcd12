/*
 * Signing in is followed from the terms through the address and its confirmation to the welcome,
 * along with the account's data and terms that have changed. The confirmation is made on the
 * server through `control`, and the app has to notice it by itself. `failing` wraps steps that
 * must survive a failed request, after which the same step is expected to work. How the terms
 * count as read is tested for long, short, broken and foreign pages, with the accept button's
 * colour and the unread notice as the signs.
 */
import { addToCart } from '../../src/features/cart/state/cartActions';
import {
  button,
  expect,
  expectRoute,
  failing,
  fromMenu,
  openHome,
  openPage,
  press,
  requests,
  storeOf,
  test,
  webPage,
  type Page,
} from '../support';

test.use({ build: { searchVerifyPnInterval: 300 } });

const byEmail = (page: Page) => button(page, /^Sähköpostilla/);
const address = (page: Page) => page.getByRole('textbox', { name: 'Sähköpostiosoite' });
const unread = 'Luethan käyttöehdot loppuun ennen hyväksymistä.';
/**
 * For checks that may take longer than the default wait of `expect`.
 */
const slowly = { timeout: 15_000 };

test('a new guest reads the terms, confirms an address and is welcomed', async ({ page, control }) => {
  // This triples the time limit, as the test holds several waits of up to 15 seconds.
  test.slow();
  await openHome(page);
  await fromMenu(page, 'Omat tiedot');
  await byEmail(page).click();
  await expect(page.getByText('Ole hyvä ja hyväksy käyttöehdot jatkaaksesi.')).toBeVisible();
  await page.getByRole('checkbox').click();
  const terms = await webPage(page);
  // The button can be pressed before the terms are read; it then gives the notice instead of
  // accepting.
  await press(page, 'Hyväksyn');
  await expect(page.getByText(unread)).toBeVisible();
  await terms.getByText('Kiitos, että luit loppuun asti').scrollIntoViewIfNeeded();
  // The button leaves its grey colour once the terms count as read. Pressing right after the
  // scroll could come too early and bring the notice again.
  await expect(button(page, 'Hyväksyn')).not.toHaveCSS('background-color', 'rgb(155, 160, 165)');
  await press(page, 'Hyväksyn');
  await expect(page.getByRole('checkbox')).toBeChecked();

  await byEmail(page).click();
  // An address whose domain has no dot keeps the button disabled; adding `.test` is enough to
  // enable it.
  await address(page).fill('vieras@esimerkki');
  await expect(button(page, 'Kirjaudu')).toBeDisabled();
  await address(page).fill('vieras@esimerkki.test');
  await failing(control, 'PUT /checkemail', async () => {
    await press(page, 'Kirjaudu');
    await expect(button(page, 'Kirjaudu')).toBeEnabled();
    await expect(address(page)).toHaveValue('vieras@esimerkki.test');
  });
  await failing(control, 'GET /pushnotifications', async () => {});
  await press(page, 'Kirjaudu');
  await expect(page.getByText('Vahvistusviesti lähetetty osoitteeseen:')).toBeInViewport();
  await failing(control, 'GET /resendverification', () => press(page, 'LÄHETÄ UUDELLEEN'));
  await expect(page.getByText('Toimintoa ei voitu suorittaa.').first()).toBeVisible();
  // Both failed sends have to be counted before the next press, so that this press is the one that
  // succeeds.
  await expect.poll(() => storeOf(page).read(state => state.signUpReducer.get('failedReSends'))).toBe(2);
  await press(page, 'LÄHETÄ UUDELLEEN');
  await expect(page.getByText('Sähköposti lähetetty')).toBeVisible(slowly);
  // One mail came from signing in and one from the resend that worked; the failed attempts sent
  // none.
  expect(await control('GET', '/mails')).toHaveLength(2);

  await failing(control, 'GET /initialdata', async () => {});
  // Nothing is pressed in the app here: the address is confirmed on the server, and the welcome
  // must follow from that alone.
  await control('POST', '/email/confirm', { email: 'vieras@esimerkki.test' });
  await expect(page.getByText('Kiitos ja tervetuloa!')).toBeVisible();
  await expect(page.getByText('Valitettavasti tietojen lataus epäonnistui.')).toBeVisible(slowly);
  await press(page, 'Yritä uudelleen');
  await press(page, 'Yritä uudelleen');
  await expect(button(page, 'Tarkista tiedot')).toBeVisible();
  await press(page, 'Tarkista tiedot');
  await expect(page.getByRole('heading', { name: 'Käyttäjätiedot' })).toBeVisible();
  await openHome(page);
  expect(await storeOf(page).read(state => state.user.profile.emailVerifiedByUser)).toBe(true);
});

test('terms that failed to load are not read, and short ones are', async ({ page }) => {
  // Of several routes that match, Playwright runs the one added last, so a second call of `serve`
  // overrides the first without removing it.
  const serve = (status: number) =>
    page.route('**/ehdot', route =>
      route.fulfill({ status, contentType: 'text/html', body: '<p>Lyhyt</p>' }),
    );
  await serve(500);
  await openPage(page, 'SignInPage');
  await page.getByRole('checkbox').click();
  // Accepting has to wait until the failed page is there, or the notice might only mean that
  // nothing had loaded yet.
  await webPage(page);
  await press(page, 'Hyväksyn');
  await expect(page.getByText(unread)).toBeVisible();
  await page.goBack();
  await serve(200);
  await page.getByRole('checkbox').click();
  // The short text is never scrolled: one that loaded properly counts as read as it stands.
  await expect(button(page, 'Hyväksyn')).not.toHaveCSS('background-color', 'rgb(155, 160, 165)');
  await press(page, 'Hyväksyn');
  await expect(page.getByRole('checkbox')).toBeChecked();
});

test.describe('with the terms on another site', () => {
  const aboutTavleroUrl = 'https://ehdot.esimerkki.test/';
  test.use({ build: { aboutTavleroUrl } });

  test('they count as read once they are there, and not when the site can’t be reached', async ({ page }) => {
    await page.route(aboutTavleroUrl, route => route.abort());
    await openPage(page, 'SignInPage');
    await page.getByRole('checkbox').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await button(page, 'Hyväksyn').click();
    await expect(page.getByText(unread)).toBeVisible();
    await page.goBack();

    const body = '<p style="height: 5000px">Ehdot</p>';
    await page.route(aboutTavleroUrl, route => route.fulfill({ contentType: 'text/html', body }));
    await page.getByRole('checkbox').click();
    await expect((await webPage(page)).getByText('Ehdot')).toBeVisible();
    // The page is 5000 pixels high and is accepted without scrolling, as arriving is enough for
    // terms from another site.
    await button(page, 'Hyväksyn').click();
    await expect(page.getByRole('checkbox')).toBeChecked();
  });
});

test.describe('without a box for the terms', () => {
  // The inner `build` replaces the outer one as a whole, so the interval is given again.
  test.use({ build: { searchVerifyPnInterval: 300, acceptTermsCheckbox: false } });

  test('a customer who leaves the welcome early has the account’s things, and the cart', async ({
    page,
    control,
  }) => {
    const store = storeOf(page);
    await openPage(page, 'AboutTavleroPage');
    // The types come from the action itself, the product being its first argument and the shop its
    // second, so they follow any change to `addToCart`.
    type Added = Parameters<typeof addToCart>;
    const shops = await control<Added[1][]>('GET', '/shops');
    const products = await control<Added[0][]>('GET', '/products');
    await store.dispatch(addToCart(products[0]!, shops[0]!));
    // This calls the `openPage` that lives in the page, not the imported helper.
    await page.evaluate(`openPage('UserProfileContainer')`);
    await byEmail(page).click();
    await address(page).fill('vakio@esimerkki.test');
    await press(page, 'Kirjaudu');
    await expectRoute(page, 'SignInPage');
    await control('POST', '/email/confirm', { email: 'vakio@esimerkki.test' });
    await expect(page.getByText('Kiitos ja tervetuloa!')).toBeVisible();
    // The guest leaves by going back instead of using the welcome's own button, and the account's
    // data must load all the same.
    await page.goBack();
    await expectRoute(page, 'AboutTavleroPage');
    const held = () =>
      store.read(({ orderReducer, cartReducer, ticketsReducer }) => ({
        orders: orderReducer.get('activeOrders').size,
        cards: cartReducer.get('creditCards').size,
        tickets: ticketsReducer.get('userTickets').size > 0,
        lines: cartReducer.get('userCartProducts').size,
      }));
    // The parts arrive by separate loads, so the whole snapshot is polled. The single line is the
    // product added before signing in, which must survive it.
    await expect.poll(held).toEqual({ orders: 2, cards: 2, tickets: true, lines: 1 });
  });
});

test('a customer accepts new terms before the home page', async ({ page, control }) => {
  await control('POST', '/login', { email: 'ehdot@esimerkki.test' });
  await page.goto('/');
  await expect(page.getByText('Muutoksia käyttöehdoissa')).toBeVisible();
  await press(page, 'Tallenna');
  // Saving without the tick must not send anything to the server.
  expect(await requests(control, '/profile/acceptterms')).toEqual([]);
  await page.getByRole('checkbox').click();
  await failing(control, 'PUT /profile/acceptterms', async () => {
    await press(page, 'Tallenna');
    await expect(page.getByText('Tietojen tallennus epäonnistui.').first()).toBeVisible();
  });
  await press(page, 'Tallenna');
  await expect(page.getByRole('tab')).toHaveCount(4);
  await openHome(page);
});
