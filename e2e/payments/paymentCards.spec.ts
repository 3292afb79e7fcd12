/*
 * Walks through the list of payment cards, the page that adds one and each card's settings, with a
 * server whose next answer can be spoiled through `control`. The first test is one chain: the card
 * it adds is the one it renames and removes, so its steps can't be reordered. The second starts
 * signed in with cards already there. A bad answer is ordered, or a request held, before the press
 * that sends the request, and a held one is let go only once another page is open.
 */
import {
  button,
  buttons,
  expect,
  expectRoute,
  openHome,
  openPage,
  press,
  pressTwice,
  pullDown,
  requests,
  said,
  signIn,
  storeOf,
  test,
  typeCard,
  type Control,
  type Page,
} from '../support';

/**
 * One path can serve several methods, as `/paymentmethods/{id}` does for renaming, so the entries
 * are counted by method too.
 */
const sent = async (control: Control, method: string, path: string) =>
  (await requests(control, path)).filter(entry => entry.method === method).length;

/** Keeps these requests waiting until the returned function is called. */
async function hold(page: Page, address: string) {
  // A promise runs its callback at once, so by the return this empty function has been replaced by
  // the promise's own `resolve`.
  let letGo = () => {};
  const held = new Promise<void>(resolve => (letGo = resolve));
  // The route stays after the release, but its promise is then settled, so later requests to the
  // address go straight on. It must be in place before the press that sends the request.
  await page.route(address, route => held.then(() => route.continue()));
  return letGo;
}

/**
 * The code decides the outcome: 000 is answered with the issuer's refusal, 123 leads on to the
 * completion.
 */
async function saveCard(page: Page, cvc: string) {
  await typeCard(page, cvc);
  await press(page, 'Tallenna kortti');
}

test('an impatient guest adds a card, renames it and removes it', async ({ page, control }) => {
  await control('POST', '/login', { email: 'vanha@esimerkki.test' });
  await openHome(page);
  await press(page, 'Valikko');
  await page.getByText('Maksutavat').click();
  await expectRoute(page, 'SelectCreditCard');
  await said(page, 'Et ole vielä lisännyt maksukorttia.');
  await pressTwice(button(page, 'Lisää uusi kortti'));
  await expectRoute(page, 'RegisterCreditCard');

  await press(page, /Visa tai Mastercard/);
  await saveCard(page, '000');
  await said(page, /Kortin myöntäjä hylkäsi/);

  // The answer is slow and then lost, and the guest has left the page by then.
  await control('POST', '/next', { path: '/paymentmethods/netaxept/complete/{id}', drop: 'after' });
  const complete = await hold(page, '**/netaxept/complete/*');
  await pressTwice(button(page, /Visa tai Mastercard/));
  await saveCard(page, '123');
  await expect(page.getByLabel('Kortin numero')).toBeHidden();
  await press(page, 'Takaisin');
  await expectRoute(page, 'SelectCreditCard');
  // Let go only now, so the news of the added card has to appear on a page other than the one that
  // sent it.
  complete();
  await said(page, 'Maksutapa lisätty');

  await pressTwice(button(page, /^Visa •••• 4242/));
  await expectRoute(page, 'CardSettings');
  const name = page.getByRole('textbox', { name: 'Kortin nimi' });
  await name.fill('Eläkekortti');
  // Spoils only the first renaming: an answer of `null` has to count as a failure, and the next
  // save goes through.
  await control('POST', '/next', { method: 'PUT', path: '/paymentmethods/{id}', raw: 'null' });
  await press(page, 'Tallenna');
  await said(page, /maksutavan tallennus epäonnistui/);
  // The typed name must outlive the failure, because the next save sends it without filling the
  // field again.
  await expect(name).toHaveValue('Eläkekortti');
  await pressTwice(button(page, 'Tallenna'));
  await expectRoute(page, 'SelectCreditCard');
  await expect(button(page, /Eläkekortti/)).toBeVisible();
  // One request from the failed save and one from the double press make 2. Had both presses of the
  // pair been sent, it would be 3.
  expect(await sent(control, 'PUT', '/paymentmethods/{id}')).toBe(2);

  await press(page, 'Kortin asetukset: Visa •••• 4242');
  await expectRoute(page, 'CardSettings');
  await pressTwice(button(page, 'Poista'));
  await press(page, 'Peruuta');
  // Ordered after the cancelled removal, so that it meets the first confirmed one. The second
  // confirmation then succeeds.
  await control('POST', '/next', { method: 'DELETE', status: 500 });
  await press(page, 'Poista');
  await press(page, 'Kyllä');
  await said(page, /poistaminen ei juuri nyt onnistunut/);
  await press(page, 'Poista');
  await press(page, 'Kyllä');
  await expectRoute(page, 'SelectCreditCard');
  await said(page, 'Et ole vielä lisännyt maksukorttia.');
  // The page doesn't show this, so the store is read: a removed card must not stay selected.
  expect(await storeOf(page).read(state => state.paymentMethods.selectedPaymentMethod)).toBeNull();
  await expect(button(page, 'Kyllä')).toBeHidden();
});

test('the regular customer refreshes the cards, leaves a slow renaming and picks a card', async ({
  page,
  control,
}) => {
  await signIn(control);
  await openPage(page, 'SelectCreditCard', { listType: 'SELECT_LIST' });
  // Ordered once the page is open, so that the refresh fails and not the first loading.
  await control('POST', '/next', { path: '/paymentmethods', status: 500 });
  await pullDown(page, 400, 250);
  await said(page, /Maksutapojen päivitys epäonnistui/);
  await buttons(page, 'Päivitä').first().click();
  await said(page, 'Maksutavat päivitetty');

  // The answer about one card comes while the other's page is open.
  const answer = await hold(page, '**/paymentmethods/*');
  await press(page, /^Kortin asetukset: Visa/);
  await page.getByRole('textbox').fill('Arki');
  await press(page, 'Tallenna');
  await press(page, 'Takaisin');
  await expectRoute(page, 'SelectCreditCard');
  await press(page, /^Kortin asetukset: Mastercard/);
  await expectRoute(page, 'CardSettings');
  // The renaming of the Visa is answered while the Mastercard's settings are open. It must neither
  // close them nor write its name into their field.
  answer();
  await expect(button(page, 'Tallenna')).toBeVisible();
  await expect(page.getByRole('textbox')).not.toHaveValue('Arki');
  await press(page, 'Takaisin');
  await expectRoute(page, 'SelectCreditCard');
  // Leaving early doesn't undo the renaming: the list has the new name.
  await expect(button(page, /^Visa.*Arki/)).toBeVisible();

  await press(page, /^Mastercard/);
  await expectRoute(page, 'ZefStartPage');
  expect(await storeOf(page).read(state => state.paymentMethods.selectedPaymentMethod?.methodCode)).toBe(
    'nets-master-card',
  );
});

test.describe('with a mouse', () => {
  // Holds for this group alone; the tests above keep the touch setting they were given.
  test.use({ hasTouch: false });

  test("nothing lies over the first card's gear", async ({ page, control }) => {
    await signIn(control);
    await openPage(page, 'SelectCreditCard', { listType: 'SELECT_LIST' });
    await press(page, /^Kortin asetukset: Visa/);
    await expectRoute(page, 'CardSettings');
  });
});
