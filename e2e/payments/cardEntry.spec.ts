/*
 * Enters cards through three kinds of form, Adyen, Stripe and a payment terminal's, and makes each
 * meet refusals as well as success. The hook before each test starts the watch for secrets, signs
 * in and opens the choice of methods, so the tests begin at RegisterCreditCard. All of them end or
 * pause with expectNoCardKept, which looks for card data in what the app has kept and in what the
 * server was sent.
 */
import type { Route } from '@playwright/test';
import {
  button,
  expect,
  expectRoute,
  failing,
  openPage,
  press,
  pressTwice,
  said,
  signIn,
  storeOf,
  test,
  watchSecrets,
  type Control,
  type Page,
} from '../support';

/**
 * Keeps the order of the store, on which the comparison after the reload relies: adyen first, then
 * stripe.
 */
const codes = (page: Page) =>
  storeOf(page).read(state =>
    state.cartReducer
      .get('creditCards')
      .toArray()
      .map(card => card.methodCode),
  );

async function openChoice(page: Page) {
  await press(page, 'Lisää uusi kortti');
  await expectRoute(page, 'RegisterCreditCard');
}

/**
 * Passing null leaves the number as it is, for a card whose number came from the scanner.
 */
async function type(page: Page, cvc: string, number: string | null = '4242424242424242') {
  if (number) await page.getByLabel('Kortin numero').fill(number);
  await page.getByLabel('Voimassa (kk/vv)').fill('1239');
  await page.getByLabel('Turvakoodi').fill(cvc);
}

/**
 * Set anew before each test and ahead of signing in, so that the watch covers all that the test
 * does.
 */
let keptByApp: () => Promise<string>;

async function expectNoCardKept(control: Control) {
  const kept = (await keptByApp()) + JSON.stringify(await control('GET', '/requests'));
  // Finds half a test number, with or without its space. Security codes are sought only between
  // quotes, as three digits turn up by chance in longer numbers. The matched text is compared and
  // not a yes or no, so a failure shows what was kept.
  expect(kept.match(/4242 ?4242|5555 ?5555|"(cvc|737|000|111)"/)?.[0]).toBeUndefined();
}

test.beforeEach(async ({ page, control }) => {
  keptByApp = watchSecrets(page);
  await signIn(control);
  await openPage(page, 'SelectCreditCard', { listType: 'VIEW_LIST' });
  await openChoice(page);
});

test('a guest types one card and scans another', async ({ page, control }) => {
  await openPage(page, 'StripeCardPage', { paymentMethod: 'adyen' });
  await page.getByLabel('Kortin numero').pressSequentially('3782');
  await said(page, 'Toistaiseksi vain Visa ja MasterCard kortit käytettävissä.');
  // No field is clicked on the way: 16 digits fill the number, the focus must move on by itself
  // for 1239, and again for the 737 below. The 3782 typed before must be gone, as the number shown
  // is 4242 4242 4242 4242.
  await page.keyboard.type('42424242424242421239');
  await page.keyboard.type('737');
  await said(page, '4242 4242 4242 4242');
  await failing(control, 'POST /paymentmethods/adyen/', async () => {
    await press(page, 'Tallenna');
    await said(page, /rekisteröinti ei onnistunut/);
  });
  // After the server's failure the typed card is still in the form, so it can be sent again
  // without typing.
  await pressTwice(button(page, 'Tallenna'));
  await said(page, 'Maksutapa lisätty');
  await expectRoute(page, 'SelectCreditCard');

  await openChoice(page);
  await openPage(page, 'StripeCardPage', { paymentMethod: 'stripe' });
  await page.getByRole('button', { name: /Scan card|[Ss]kannaa|[Ll]ue kortti/ }).click();
  await press(page, 'Lue testikortti');
  await said(page, '5555 5555 5555 4444');
  await type(page, '737', null);
  // Without a client the press does nothing, and a client's refusal may quote the card.
  await press(page, 'Tallenna');
  // This client refuses with an error whose message holds the whole card as JSON. Were the app to
  // keep or report that message, expectNoCardKept would find the number in it.
  await page.evaluate(`appStore.dispatch({ type: 'SET_STRIPE_PAYMENT', stripeInstance: {
    _createTokenWithCard: card => Promise.reject(new Error(JSON.stringify(card))),
  } })`);
  await press(page, 'Tallenna');
  await said(page, 'Tarkista kortin tiedot ja yritä uudelleen.');
  // From here on the client works, so the next failure is the server's.
  await page.evaluate('handInTokeniser()');
  await failing(control, 'POST /paymentmethods/stripe/', async () => {
    await press(page, 'Tallenna');
    await said(page, /rekisteröinti ei onnistunut/);
  });
  // The card is added, but the reply isn't the list.
  await page.route('**/paymentmethods/stripe/', async route => {
    // The request does reach the server, so the card exists there, but the page gets an empty
    // object.
    await route.fetch();
    await route.fulfill({ json: {} });
  });
  await press(page, 'Tallenna');
  await expectRoute(page, 'SelectCreditCard');
  // The reply held no cards, so the new one can appear only if the app gets the list in another
  // way.
  await expect.poll(() => codes(page)).toContain('stripe-master-card');
  await expectNoCardKept(control);

  await page.reload();
  // The store may not be readable straight after a reload, so a failed reading counts as an empty
  // list and the poll goes on. The filter leaves out methods that were not added here.
  await expect
    .poll(async () => (await codes(page).catch(() => [])).filter(code => /adyen|stripe/.test(code)))
    .toEqual(['adyen-visa', 'stripe-master-card']);
});

async function saveAtTerminal(page: Page, cvc: string) {
  await openPage(page, 'VerifoneCardPage');
  await type(page, cvc);
  await press(page, 'Tallenna');
}

test("the terminal's form takes a card unseen, and is shown when the bank asks", async ({
  page,
  control,
}) => {
  await saveAtTerminal(page, '737');
  await expectRoute(page, 'SelectCreditCard');
  await openChoice(page);
  // With 111 the bank asks for a confirmation, while 737 above went through without one.
  await saveAtTerminal(page, '111');
  // The card's fields must make way for the bank's question, which is answered inside the frame on
  // the next line.
  await expect(page.getByLabel('Kortin numero')).toBeHidden({ timeout: 10000 });
  await page.locator('iframe').contentFrame().getByRole('button', { name: 'Vahvista' }).click();
  await expectRoute(page, 'SelectCreditCard');
  // Two of them: one from the unseen attempt with 737 and one from the confirmed attempt with 111.
  expect((await codes(page)).filter(code => code === 'verifone-visa')).toHaveLength(2);

  // After the receipt the card is there, also where the list can't be had.
  await failing(control, 'GET /paymentmethods', async () => {
    await openChoice(page);
    await saveAtTerminal(page, '737');
    await said(page, /Maksukortin aktivoituminen voi toisinaan kestää/);
    await press(page, 'OK');
    await expectRoute(page, 'SelectCreditCard');
  });
  await expectNoCardKept(control);
});

test("the terminal's refusals end the attempt, and are reported without the card", async ({
  page,
  control,
}) => {
  const UNAVAILABLE = /maksukorttien käsittely ei juuri nyt onnistu/;
  // Each refusal has to end the same way: a message, its OK, and the choice of methods again, from
  // where another attempt can start.
  const acknowledge = async (text: RegExp) => {
    await said(page, text);
    await press(page, 'OK');
    await expectRoute(page, 'RegisterCreditCard');
  };
  // Without these parameters the attempt ends before the terminal's form is reached.
  await failing(control, 'GET /paymentmethods/addccpostparameters/{id}', async () => {
    await saveAtTerminal(page, '737');
    await acknowledge(UNAVAILABLE);
  });
  // Spoils the form in two ways, as a broken connection and as an error from its server. The guest
  // must be told the same in both.
  for (const spoil of [
    (route: Route) => route.abort(),
    (route: Route) => route.fulfill({ status: 500, body: 'x' }),
  ]) {
    await page.route('**/cardform/**', spoil);
    // The report of the error fails as well, which may not keep the message from the guest.
    await control('POST', '/next', { path: '/paymentmethods/reporterror', status: 500 });
    await saveAtTerminal(page, '737');
    await acknowledge(UNAVAILABLE);
    // Without this the attempt with 000 after the loop would still meet the spoiled form and never
    // get the terminal's own refusal.
    await page.unroute('**/cardform/**');
  }
  await saveAtTerminal(page, '000');
  await acknowledge(/Maksukortin tietoja ei saatu varmistettua/);
  await expectNoCardKept(control);
});
