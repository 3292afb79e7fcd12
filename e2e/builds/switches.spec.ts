/*
 * Sets options of the build by describe block and follows what then appears, disappears or behaves
 * differently for a customer. Most checks are made on the page. Where the page can't tell, the
 * tests look at the requests that the server recorded, at the addresses that the browser asked for
 * or at the app's store.
 */
import { de } from '../../texts/de';
import { en } from '../../texts/en';
import {
  button,
  comeHome,
  expect,
  expectRoute,
  fromMenu,
  openApp,
  openHome,
  openMatch,
  openPage,
  press,
  pullDown,
  requests,
  signIn,
  storeOf,
  test,
  webPage,
} from '../support';

// Switches in the position that the build doesn't have. Those of tickets, match day and the account are with their journeys.

test.describe('with the hidden links', () => {
  test.use({
    build: {
      enableDrawerMessages: true,
      enableDrawerEventInfo: true,
      enableRecommendation: true,
      cancelOrderEnabled: true,
    },
  });

  test('a customer finds messages, the event’s information, a friend’s code and the way to cancel', async ({
    page,
    control,
  }) => {
    await comeHome(page, control);
    await press(page, 'Valikko');
    await expect(button(page, 'Viestit')).toBeVisible();
    // This entry needs an event. None has been chosen yet, so the menu lacks it here, while the
    // same menu offers it after openMatch below.
    await expect(button(page, 'Lisätietoja')).toHaveCount(0);
    await press(page, 'Viestit');
    await expectRoute(page, 'MarketingMessagesList');
    await page.goBack();

    await fromMenu(page, 'Omat tiedot');
    await press(page, 'SYÖTÄ SUOSITTELUKOODI');
    await page.getByRole('textbox', { name: 'Suosittelukoodi' }).fill('SUOSITUS');
    await press(page, 'Käytä');
    await expect(page.getByText('Kiitos! Suosittelukoodi rekisteröity.')).toBeVisible();

    await openPage(page, 'OrderDetailsPage', { orderId: 'tilaus-katsomo' });
    await press(page, 'PERUUTA TILAUS');
    await press(page, 'Kyllä');
    // The platform cancels only what hasn't been paid.
    await expect(page.getByText(/^Tilauksen peruuttaminen ei/)).toBeVisible();
    // The 400 shows that the request did reach the server and was refused there, so the message
    // above isn't the app stopping by itself.
    expect(await requests(control, '/orders/{id}/cancel')).toMatchObject([{ status: 400 }]);

    await openMatch(page);
    await press(page, 'Takaisin');
    await fromMenu(page, 'Lisätietoja');
    await expectRoute(page, 'EventInfoPage');
    await expect((await webPage(page)).getByText('Revontulet – Korpit').first()).toBeVisible();
  });
});

test.describe('with the bar for new guests', () => {
  test.use({ build: { brand: 'Generic', unsignedBarAvailable: true } });

  test('the events list leads to the sign-in, and a customer has no bar', async ({ page, control }) => {
    await openApp(page);
    await press(page, 'Kirjaudu sisään');
    await expect(button(page, /^Sähköpostilla/)).toBeVisible();

    // The token is read from the running app and handed to the login, so that the next openApp in
    // this browser is that customer's. It therefore has to be read after the first openApp.
    const client = await storeOf(page).read(state => state.app.clientToken);
    await control('POST', '/login', { email: 'vakio@esimerkki.test', client });
    await openApp(page);
    await expect(button(page, /^Revontulet – Korpit/)).toBeVisible();
    await expect(button(page, 'Kirjaudu sisään')).toHaveCount(0);
  });
});

test.describe('with a start guide', () => {
  test.use({ build: { enableStartGuide: true } });

  test('the start page opens all the same, after new terms and after a start', async ({ page, control }) => {
    // This customer meets a checkbox and a save button before the start page. The test takes these
    // steps itself and leaves openHome for the second start, when the terms are behind.
    await control('POST', '/login', { email: 'ehdot@esimerkki.test' });
    await page.goto('/');
    await page.getByRole('checkbox').click();
    await press(page, 'Tallenna');
    await expectRoute(page, 'ZefStartPage');
    await openHome(page);
  });
});

test.describe('without pagination', () => {
  test.use({ build: { pagination: false } });

  test('lists come whole, and messages only by their first page', async ({ page, control }) => {
    const asked: string[] = [];
    // The listener is set before comeHome, so that the addresses of the very first lists are
    // caught too.
    page.on('request', request => asked.push(request.url()));
    const scrollTo = (name: RegExp) =>
      expect(async () => {
        // The wheel turns whatever lies under the pointer, so the pointer has to be over the list
        // first. The short timeout inside makes a round give up after half a second and scroll
        // again, where the default would spend much longer waiting for a row that needs another
        // turn.
        await page.mouse.move(200, 500);
        await page.mouse.wheel(0, 2000);
        await expect(button(page, name)).toBeInViewport({ timeout: 500 });
      }).toPass();
    await comeHome(page, control);
    for (const [tab, last] of [
      ['Ravintolat', /^Kiertävä kirppis/],
      ['Tapahtumat', /^Pubivisa Hallassa/],
    ] as const) {
      await page.getByRole('tab', { name: tab }).click();
      // The pull isn't tied to an element, so the chosen tab has to stand fully in place before it
      // begins.
      await expect(button(page, 'Kaupunki')).toBeInViewport({ ratio: 1 });
      await pullDown(page, 200, 300);
      await scrollTo(last);
    }
    await page.getByRole('tab', { name: 'Edut' }).click();
    // With pagination the coupons start with ten, as couponsAndCodes.spec.ts checks. More than ten
    // without any scrolling means that the list came whole.
    await expect
      .poll(() => storeOf(page).read(state => state.couponsReducer.get('coupons').size))
      .toBeGreaterThan(10);

    await openPage(page, 'StampCardsPage');
    await pullDown(page, 200, 300);
    await expect.poll(() => requests(control, '/stampcards')).toMatchObject([{ status: 200 }]);
    await expect(page.getByText('8 /8').last()).toBeVisible();
    // This has to come before the messages are opened, as they are the exception that the title
    // names.
    expect(asked.filter(url => url.includes('page='))).toEqual([]);

    await openPage(page, 'MarketingMessagesList');
    await press(page, 'Yritä uudelleen');
    await button(page, /\d\d\.\d\d\.\d{4}/).scrollIntoViewIfNeeded();
    await expect(button(page, /\d\d\.\d\d\.\d{4}/)).toBeInViewport();
    await page.goBack();
    await expectRoute(page, 'StampCardsPage');
    // One request in all, even after scrolling to a message and going back: no second page was
    // asked for.
    expect(await requests(control, '/campaigns/messages')).toHaveLength(1);
  });
});

test.describe('in three languages', () => {
  test.use({ build: { enableUserSettings: true, languagesStack: ['fi', 'en', 'de'] } });

  // The rows differ in more than the language. English starts on the start page, German on an
  // event, so that in the second case one more page lies below and has to follow the change.
  for (const [language, words, address] of [
    ['English', en, '/'],
    ['Deutsch', de, '/#event/revontulet-hauet'],
  ] as const)
    test(`a customer changes to ${language}, the pages below follow, and so does the next start`, async ({
      page,
      control,
    }) => {
      await signIn(control);
      await page.goto(address);
      await openPage(page, 'UserProfilePage');
      await press(page, /asetukset/i);
      await press(page, 'Kieli: Suomi');
      await page.getByRole('menuitem', { name: language }).click();
      await expect(button(page, `${words.selectLanguageLabel}: ${language}`)).toBeVisible();
      // Comparing the text objects by identity is enough here, because the table holds the
      // imported ones themselves.
      await expect(page.locator('html')).toHaveAttribute('lang', words === en ? 'en' : 'de');
      await press(page, words.backButton);
      await expect(button(page, words.saveButton)).toBeVisible();
      await press(page, words.backButton);
      // From an event there is one page more to leave before the menu button can be reached.
      if (address !== '/') await press(page, words.backButton);
      await press(page, words.menuButton);
      await expect(button(page, words.profileData)).toBeVisible();

      // The first round is an ordinary start. In the second the server is down, so nothing can be
      // fetched and the language has to come from what the app itself kept.
      for (const isDown of [false, true]) {
        await control('POST', '/down', { on: isDown });
        await page.goto('/');
        await expect(button(page, isDown ? words.tryAgainButton : words.menuButton)).toBeVisible();
      }
    });
});

test.describe('in English alone', () => {
  test.use({ build: { languagesStack: ['en'] } });

  test('a Finnish customer on a Finnish phone gets English', async ({ page, control }) => {
    await comeHome(page, control);
    // Finnish isn't in the stack, so neither the phone's language nor the customer's can bring it
    // in.
    await expect(page.locator('html')).toHaveAttribute('lang', 'en');
    await press(page, 'Menu');
    await press(page, 'Profile');
    await expect(button(page, 'Save')).toBeVisible();
  });
});
