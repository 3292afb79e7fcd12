/*
 * Registers cards through adyen, stripe and the terminal's form, and checks that the number
 * remains neither in the app nor in the server's record of requests. Each test starts on the
 * choice of card types, which lies above the list of cards. A saved card leads back to the list,
 * so openChoice is needed before the next one. At the terminal the security code picks the
 * outcome: 123 passes, 111 asks for a confirmation and 000 is refused.
 */
import {
  expect,
  expectRoute,
  failing,
  openPage,
  signIn,
  storeOf,
  test,
  type Control,
  type Page,
} from './support';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const said = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).last()).toBeVisible({ timeout: 10000 });
const codes = (page: Page) =>
  storeOf(page).read(state =>
    state.cartReducer
      .get('creditCards')
      .toArray()
      .map(card => card.methodCode),
  );

async function openChoice(page: Page) {
  await openPage(page, 'RegisterCreditCard');
}

async function type(page: Page, cvc: string, number: string | null = '4242424242424242') {
  // Null leaves the number as it is, for a card that a scan has filled in already.
  if (number) await page.getByLabel('Kortin numero').fill(number);
  await page.getByLabel('Voimassa (kk/vv)').fill('1239');
  await page.getByLabel('Turvakoodi').fill(cvc);
}

async function expectNoCardKept(page: Page, control: Control) {
  const kept = [
    await page.evaluate('JSON.stringify([appStore.getState(), { ...localStorage }])'),
    JSON.stringify(await control('GET', '/requests')),
  ];
  // The optional space catches the number both as typed and as the form groups it. Two groups in a
  // row are needed for a match, so the last four digits alone may be kept.
  expect(kept.join()).not.toMatch(/4242 ?4242|5555 ?5555/);
}

test.beforeEach(async ({ page, control }) => {
  await signIn(control);
  await openPage(page, 'SelectCreditCard', { listType: 'VIEW_LIST' });
  await openChoice(page);
});

test('a guest types one card and scans another', async ({ page, control }) => {
  await openPage(page, 'StripeCardPage', { paymentMethod: 'adyen' });
  await page.getByLabel('Kortin numero').pressSequentially('3782');
  await said(page, 'Toistaiseksi vain Visa ja MasterCard kortit käytettävissä.');
  // The keys go to whichever field has the focus. Sixteen digits fill the number, then 1239 has to
  // land in the expiry field and 123 in the security code, so the form must move the focus on by
  // itself. The refused 3782 must be gone as well, or the number shown would differ.
  await page.keyboard.type('42424242424242421239');
  await page.keyboard.type('123');
  await said(page, '4242 4242 4242 4242');
  // The save fails first, and the form has to keep its fields, since the next press follows
  // without any typing.
  await failing(control, 'POST /paymentmethods/adyen/', async () => {
    await button(page, 'Tallenna').click();
    await said(page, /rekisteröinti ei onnistunut/);
  });
  // Both clicks happen inside one call in the page, leaving no round trip between them. One card
  // must come of it, which the list at the end of the test confirms.
  await button(page, 'Tallenna').evaluate((element: HTMLElement) => [element.click(), element.click()]);
  await said(page, 'Maksutapa lisätty');
  await expectRoute(page, 'SelectCreditCard');

  // The token comes from this object instead of the service. It is built from the last four
  // digits, so the scanned card gives demo:master-card:4444:12:2039. It has to be in the store
  // before the card is saved.
  await page.evaluate(`appStore.dispatch({ type: 'SET_STRIPE_PAYMENT', stripeInstance: {
    _createTokenWithCard: async card => ({ tokenId: 'demo:master-card:' + card.number.slice(-4) + ':12:2039' }),
  } })`);
  await openChoice(page);
  await openPage(page, 'StripeCardPage', { paymentMethod: 'stripe' });
  await page.getByRole('button', { name: /Scan card|[Ss]kannaa|[Ll]ue kortti/ }).click();
  await button(page, 'Lue testikortti').click();
  await said(page, '5555 5555 5555 4444');
  await type(page, '123', null);
  await button(page, 'Tallenna').click();
  await expectRoute(page, 'SelectCreditCard');
  await expectNoCardKept(page, control);

  await page.reload();
  // Right after a reload the store may not be there yet. The catch turns that into an empty list,
  // and the poll tries again.
  await expect
    .poll(async () => (await codes(page).catch(() => [])).filter(code => /adyen|stripe/.test(code)))
    .toEqual(['adyen-visa', 'stripe-master-card']);
});

async function saveAtTerminal(page: Page, cvc: string) {
  await openPage(page, 'VerifoneCardPage');
  await type(page, cvc);
  await button(page, 'Tallenna').click();
}

test("the terminal's form takes a card unseen, and is shown when the bank asks", async ({ page }) => {
  await saveAtTerminal(page, '123');
  await expectRoute(page, 'SelectCreditCard');
  await openChoice(page);
  await saveAtTerminal(page, '111');
  await expect(page.getByLabel('Kortin numero')).toBeHidden({ timeout: 10000 });
  await page.locator('iframe').contentFrame().getByRole('button', { name: 'Vahvista' }).click();
  await expectRoute(page, 'SelectCreditCard');
  // Both cards count, the one that passed unseen and the one that was confirmed.
  expect((await codes(page)).filter(code => code === 'verifone-visa')).toHaveLength(2);
});

test("the terminal's refusals end the attempt, and are reported without the card", async ({
  page,
  control,
}) => {
  const acknowledge = async (text: RegExp) => {
    await said(page, text);
    await button(page, 'OK').click();
    // The attempt must end on the choice of card types, because the next saveAtTerminal starts
    // from there.
    await expectRoute(page, 'RegisterCreditCard');
  };
  // Here the terminal's parameters can't be fetched, so the attempt ends for another reason than a
  // refused card and has a message of its own.
  await failing(control, 'GET /paymentmethods/addccpostparameters/{id}', async () => {
    await saveAtTerminal(page, '123');
    await acknowledge(/maksukorttien käsittely ei juuri nyt onnistu/);
  });
  await saveAtTerminal(page, '000');
  await acknowledge(/Maksukortin tietoja ei saatu varmistettua/);
  await expectNoCardKept(page, control);
});
