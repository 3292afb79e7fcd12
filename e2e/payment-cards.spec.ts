/*
 * Two walks through the care of payment cards, with a server whose replies the tests steer through
 * control. The first adds a card, renames it and removes it, with double presses and with answers
 * that fail or get lost. The second refreshes the list, leaves a renaming before its answer has
 * come, and picks a card. Both use hold to keep a request waiting while the guest moves to another
 * page.
 */
import {
  expect,
  expectRoute,
  openHome,
  openPage,
  pullDown,
  pressTwice,
  signIn,
  storeOf,
  test,
  type Control,
  type Page,
} from './support';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * Takes the last match because the same words may stand in several places, and Playwright refuses
 * to judge a locator that matches more than one element.
 */
const said = (page: Page, text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible();
/**
 * Counts from the server's own record, so it tells what arrived and not what was pressed. The
 * filter is needed because one path serves several methods.
 */
const sent = async (control: Control, method: string, path: string) =>
  (await control<{ method: string }[]>('GET', `/requests?path=${path}`)).filter(
    entry => entry.method === method,
  ).length;

/** Keeps these requests waiting until the returned function is called. */
async function hold(page: Page, address: string) {
  // This first function only satisfies the type. A promise runs its callback at once, so the real
  // resolve is in place before hold returns.
  let letGo = () => {};
  const held = new Promise<void>(resolve => (letGo = resolve));
  // Requests that come after the release pass without delay, since the promise stays resolved.
  await page.route(address, route => held.then(() => route.continue()));
  return letGo;
}

async function typeCard(page: Page, cvc: string) {
  await page.getByLabel('Kortin numero').fill('4242424242424242');
  await page.getByLabel('Voimassa (kk/vv)').fill('12/39');
  await page.getByLabel('Turvakoodi').fill(cvc);
  await button(page, 'Tallenna kortti').click();
}

test('an impatient guest adds a card, renames it and removes it', async ({ page, control }) => {
  await control('POST', '/login', { email: 'vanha@esimerkki.test' });
  await openHome(page);
  await button(page, 'Valikko').click();
  await page.getByText('Maksutavat').click();
  await expectRoute(page, 'SelectCreditCard');
  await said(page, 'Et ole vielä lisännyt maksukorttia.');
  await pressTwice(button(page, 'Lisää uusi kortti'));
  await expectRoute(page, 'RegisterCreditCard');

  await button(page, /Visa tai Mastercard/).click();
  // With the code 000 the card is refused by its issuer; the same card with 123 is accepted
  // further down.
  await typeCard(page, '000');
  await said(page, /Kortin myöntäjä hylkäsi/);

  // The answer is slow and then lost, and the guest has left the page by then.
  await control('POST', '/next', { path: '/paymentmethods/netaxept/complete/{id}', drop: 'after' });
  // The route has to be in place before the card is sent. Letting go only on the list page makes
  // the answer get lost there, and the guest must still be told that the card was added.
  const complete = await hold(page, '**/netaxept/complete/*');
  await pressTwice(button(page, /Visa tai Mastercard/));
  await typeCard(page, '123');
  await expect(page.getByLabel('Kortin numero')).toBeHidden();
  await button(page, 'Takaisin').click();
  await expectRoute(page, 'SelectCreditCard');
  complete();
  await said(page, 'Maksutapa lisätty');

  await pressTwice(button(page, /^Visa •••• 4242/));
  await expectRoute(page, 'CardSettings');
  const name = page.getByRole('textbox', { name: 'Kortin nimi' });
  await name.fill('Eläkekortti');
  // The next PUT is answered with a bare JSON null. A reply without a card must count as a
  // failure, and the typed name must stay in its field for another try.
  await control('POST', '/next', { method: 'PUT', path: '/paymentmethods/{id}', raw: 'null' });
  await button(page, 'Tallenna').click();
  await said(page, /maksutavan tallennus epäonnistui/);
  await expect(name).toHaveValue('Eläkekortti');
  await pressTwice(button(page, 'Tallenna'));
  await expectRoute(page, 'SelectCreditCard');
  await expect(button(page, /Eläkekortti/)).toBeVisible();
  // Two in all: one PUT that was answered with null, and one for the double press on Tallenna. A
  // third would mean that both presses were sent.
  expect(await sent(control, 'PUT', '/paymentmethods/{id}')).toBe(2);

  await button(page, 'Kortin asetukset: Visa •••• 4242').click();
  await expectRoute(page, 'CardSettings');
  await pressTwice(button(page, 'Poista'));
  // One Peruuta must be enough after the double press, because a second question left open would
  // stand in the way of the next Poista.
  await button(page, 'Peruuta').click();
  await control('POST', '/next', { method: 'DELETE', status: 500 });
  await button(page, 'Poista').click();
  await button(page, 'Kyllä').click();
  await said(page, /poistaminen ei juuri nyt onnistunut/);
  await button(page, 'Poista').click();
  await button(page, 'Kyllä').click();
  await expectRoute(page, 'SelectCreditCard');
  await said(page, 'Et ole vielä lisännyt maksukorttia.');
  // The removed card may not remain as the chosen one, or an order could refer to a card that is
  // gone.
  expect(await storeOf(page).read(state => state.paymentMethods.selectedPaymentMethod)).toBeNull();
  await expect(button(page, 'Kyllä')).toBeHidden();
});

test('the regular customer refreshes the cards, leaves a slow renaming and picks a card', async ({
  page,
  control,
}) => {
  await signIn(control);
  await openPage(page, 'SelectCreditCard', { listType: 'SELECT_LIST' });
  await control('POST', '/next', { path: '/paymentmethods', status: 500 });
  await pullDown(page, 400, 250);
  await said(page, /Maksutapojen päivitys epäonnistui/);
  await button(page, 'Päivitä').first().click();
  await said(page, 'Maksutavat päivitetty');

  // The answer about one card comes while the other's page is open.
  const answer = await hold(page, '**/paymentmethods/*');
  // The renaming of Visa is sent and held while the guest goes back and opens Mastercard. It is
  // released only when that page is open.
  await button(page, /^Kortin asetukset: Visa/).click();
  await page.getByRole('textbox').fill('Arki');
  await button(page, 'Tallenna').click();
  await button(page, 'Takaisin').click();
  await expectRoute(page, 'SelectCreditCard');
  await button(page, /^Kortin asetukset: Mastercard/).click();
  await expectRoute(page, 'CardSettings');
  answer();
  // The late answer may neither take the guest away from this page nor put Visa's new name in
  // Mastercard's field. The list below shows that the renaming itself was still taken in.
  await expect(button(page, 'Tallenna')).toBeVisible();
  await expect(page.getByRole('textbox')).not.toHaveValue('Arki');
  await button(page, 'Takaisin').click();
  await expectRoute(page, 'SelectCreditCard');
  await expect(button(page, /^Visa.*Arki/)).toBeVisible();

  await button(page, /^Mastercard/).click();
  await expectRoute(page, 'ZefStartPage');
  // Picking a card leads to the start page, and the store must hold the card that was pressed, not
  // the Visa renamed just before.
  expect(await storeOf(page).read(state => state.paymentMethods.selectedPaymentMethod?.methodCode)).toBe(
    'nets-master-card',
  );
});
