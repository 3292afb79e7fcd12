/*
 * These tests drive the customer app through buying, changing and ending a membership, and through
 * showing stamp cards. Steps go through `page`, while `control` steers the server: it prepares
 * coming answers with `/next` and changes records that the app has already loaded. Results are
 * checked in the visible text and route, in the app's store and in the requests that the server
 * recorded. A prepared answer or an intercepted route has to be in place before the step that
 * sends the request.
 */
import {
  button,
  comeHome,
  expect,
  expectRoute,
  fromMenu,
  openHome,
  openPage,
  press,
  pressTwice,
  pullDown,
  readQrCode,
  requests,
  said,
  signIn,
  storeOf,
  test,
  type Control,
  type Page,
} from '../support';

const purchases = (control: Control) => requests(control, '/membership/start');
const front = (page: Page) => page.getByTestId('memberCardFront');
/**
 * The button is found by a colon and a price with two decimals, such as 49.00. With no price on
 * offer nothing matches, which `toBeHidden` accepts too.
 */
const pay = (page: Page) => button(page, /:.*\d\.\d\d/);
const held = (page: Page) => storeOf(page).read(state => state.user.profile.membership);
const THANKS = 'Kiitos! Jäsenyytesi on nyt päivitetty.';

async function openBuying(page: Page) {
  await press(page, 'Hallitse jäsenyyttä');
  await expectRoute(page, 'ZefMembershipBuyingPage');
}

test('a member shows the card, and buys once however fast the taps', async ({ page, control }) => {
  await comeHome(page, control);
  await page.getByText('Näytä jäsenkortti').click();
  await expect.poll(() => readQrCode(page)).toBe('JASEN-30-0142');
  const before = await front(page).innerText();

  await openBuying(page);
  await said(page, 'Olet Nova-jäsen');
  await page.getByText('Kantajäsen').click();
  await said(page, 'Tätä tasoa ei enää myydä.');
  await expect(pay(page)).toBeHidden();
  await page.getByText('Puoli vuotta').click();
  await expect(pay(page)).toContainText('49.00');
  // This has to be set before the purchase is confirmed. Whatever becomes of the first answer, the
  // guest must still be thanked and get the new card.
  await control('POST', '/next', { path: '/membership/start', drop: 'after' });
  await pressTwice(pay(page));
  await press(page, 'Kyllä');
  await said(page, THANKS);
  await expectRoute(page, 'MemberCardPage');
  expect(await front(page).innerText()).not.toBe(before);
  // `toMatchObject` compares array lengths strictly, so one expected entry also proves that the
  // double press led to a single recorded purchase.
  expect(await purchases(control)).toMatchObject([
    { body: { membership: { id: 'jasenyys-6kk' }, paymentMethod: { cardName: 'Oma kortti' } } },
  ]);

  // The device has the new card for a start without the server.
  const bought = await front(page).innerText();
  await control('POST', '/down', { on: true });
  await page.reload();
  await fromMenu(page, 'Jäsenkortti');
  // The code is polled first because the card may still be on its way after the reload. The single
  // read of its text below relies on that wait.
  await expect.poll(() => readQrCode(page)).toBe('JASEN-30-0142');
  expect(await front(page).innerText()).toBe(bought);
});

test('a member changes the paying card, ends the membership and enters codes', async ({ page, control }) => {
  await signIn(control);
  await openPage(page, 'ZefMembershipBuyingPage');
  await page.getByText('Puoli vuotta').click();
  // One failure is prepared for two identical rounds: the first change of card meets the 500 and
  // the second gets the ordinary answer, so the order of the outcomes in the loop matters.
  await control('POST', '/next', { path: '/membership/{id}/update', status: 500 });
  for (const outcome of [
    'Maksutavan päivitys epäonnistui. Ole hyvä ja yritä myöhemmin uudelleen',
    'Maksutapa päivitetty',
  ]) {
    await page.getByText('(Vaihda)').click();
    await expectRoute(page, 'SelectCreditCard');
    await page
      .getByRole('button', { name: /^Master/i })
      .first()
      .click();
    await said(page, outcome);
    await expectRoute(page, 'ZefMembershipBuyingPage');
  }
  await expect(button(page, /Visa/)).toBeVisible();

  // The product is withdrawn on the server only, after it was chosen here. The refresh tells the
  // app, and the price button has to go with the product.
  await control('PATCH', '/membershipproducts/jasenyys-6kk', { disabled: true });
  await press(page, 'Päivitä');
  await expect(pay(page)).toBeHidden();

  await control('POST', '/next', { method: 'DELETE', status: 500 });
  for (const outcome of ['Jäsenyyden lopetus epäonnistui.', 'Jäsenyytesi päättyy maksetun kauden loppuun.']) {
    await page.getByText('Lopeta jäsenyys').click();
    await press(page, 'Kyllä');
    await said(page, outcome);
  }
  // Only the shape of the day and month's start is matched, so the check holds on whatever day the
  // test runs.
  await said(page, /Päättyy: \d\d\./);

  async function enter(code: string) {
    await page.getByText('Onko sinulla jäsenyyskoodi?').click();
    await page.getByRole('textbox').fill(code);
    await press(page, 'Tallenna');
  }
  await enter('EI');
  await said(page, 'Tuntematon koodi');
  await press(page, 'OK');
  // The first dialog has to be gone before `enter` runs again, or its text box could be taken for
  // the new one.
  await expect(page.getByRole('textbox')).toBeHidden();
  await enter('TASO40');
  await said(page, 'Nykyinen taso: Aurora');
  await page.goBack();
  await expectRoute(page, 'ZefStartPage');
  await said(page, 'Aurora');
});

test('a purchase that is never answered fails in time, and the product stays chosen', async ({
  page,
  control,
}) => {
  await signIn(control);
  // The clock is installed before the app loads, so that the timers the app sets later obey
  // `fastForward`.
  await page.clock.install();
  await openPage(page, 'ZefMembershipBuyingPage');
  const before = await held(page);
  let sent = 0;
  // The handler counts the request but neither continues nor fulfils it, so the purchase stays
  // pending until the app itself gives up.
  await page.route('**/membership/start', () => void sent++);
  await page.getByText('Puoli vuotta').click();
  await pay(page).click();
  await press(page, 'Kyllä');
  // The busy state shows that the purchase is under way. Moving the clock before that could miss
  // the timer that is meant to run out.
  await expect(pay(page)).toHaveAttribute('aria-busy', 'true');
  await page.clock.fastForward(25_000);
  await said(page, 'Valitettavasti jäsenyyden päivitys ei juuri nyt onnistunut.');
  await expect(pay(page)).toContainText('49.00');
  await expect(page.getByRole('radio', { name: /Puoli vuotta/ })).toBeChecked();
  // One request means that the app did not retry by itself, and the membership in the store must
  // equal the one read before the purchase.
  expect([sent, await held(page)]).toEqual([1, before]);
});

test('an ended card is never shown, and is back with a purchase that the guest walked away from', async ({
  page,
  control,
}) => {
  await comeHome(page, control);
  await control('PATCH', `/memberships/${(await held(page))?.id}`, { endDateString: '2020-01-01' });
  await openHome(page);
  await openPage(page, 'MemberCardPage');
  expect(await front(page).count()).toBe(0);

  let answer = () => {};
  // The promise is a gate: `answer` becomes its resolver at once, and the route below holds the
  // purchase back until the test calls it.
  const late = new Promise<void>(resolve => (answer = resolve));
  await page.route('**/membership/start', route => late.then(() => route.continue()));
  await openBuying(page);
  // Without `exact`, `getByText` would also match longer labels that contain the word, in either
  // case.
  await page.getByText('Kuukausi', { exact: true }).click();
  await pay(page).click();
  await press(page, 'Kyllä');
  await press(page, 'Takaisin');
  await expectRoute(page, 'MemberCardPage');
  answer();
  await said(page, THANKS);
  await expect.poll(() => readQrCode(page)).toBe('JASEN-30-0142');
  // The route is checked again after the answer, since a late success must not move a guest who
  // has already left the buying page.
  await expectRoute(page, 'MemberCardPage');
});

test('stamp cards show their stamps and their code', async ({ page, control }) => {
  await signIn(control);
  await openPage(page, 'StampCardsPage');
  await said(page, '8 /8');
  await page.getByText('3 /10').click();
  await expectRoute(page, 'StampCardDetailsPage');
  await expect(page.getByTestId('stamp')).toHaveCount(3);

  // The first card in the store has to be the one opened above, because the details page is
  // expected to go from 3 stamps to 4.
  const id = await storeOf(page).read(state => state.stampCards.get('stampCards').first()?.id);
  await control('PATCH', `/stampcards/${id}`, { stampCount: 4 });
  await press(page, 'Päivitä');
  await said(page, 'Leimakortti päivitetty');
  await expect(page.getByTestId('stamp')).toHaveCount(4);
  await page.getByTestId('turntableTouch').press('Enter');
  await expect.poll(() => readQrCode(page)).toBe('LEIMA-KUURA');
  await press(page, 'Takaisin');
  await expectRoute(page, 'StampCardsPage');

  // A card that neither the list nor the highlights hold is asked for.
  const first = { id: 'uusi', name: 'Uusi kortti', stampCount: 1, maxCount: 6 };
  await control('POST', '/next', { path: '/stampcards/uusi', status: 500 });
  // The two prepared answers are used in the order they were posted: the page first meets the 500,
  // then the retry gets the card.
  await control('POST', '/next', { path: '/stampcards/uusi', body: first });
  await openPage(page, 'StampCardDetailsPage', { stampCardId: first.id });
  await said(page, 'Valitettavasti tietojen lataus epäonnistui.');
  await press(page, 'Päivitä');
  await expect(page.getByTestId('stamp')).toHaveCount(1);
  await press(page, 'Takaisin');
  // A card fetched for its details alone must not slip into the list.
  await expect(page.getByText(first.name)).toHaveCount(0);
});

test('stamp cards come page by page, and anew when they are pulled down', async ({ page, control }) => {
  const pageOf = (number: number) => ({
    pageSize: 10,
    pageCount: 3,
    items: Array.from({ length: 10 }, (_, at) => `${number}.${at}`).map(id => ({
      id,
      name: `Kortti ${id}`,
      stampCount: 1,
      maxCount: 5,
    })),
  });
  const asked: number[] = [];
  await page.route(/\/stampcards\?paginationId=stampcards&page=/, route => {
    // The page number is the last character of the address, which works for single digits only;
    // here the pages are 0 to 2.
    const number = Number(route.request().url().at(-1));
    asked.push(number);
    return route.fulfill({ json: pageOf(number) });
  });
  await signIn(control);
  await openPage(page, 'StampCardsPage');
  // Page 0 is put straight into the store, so scrolling has to go on from page 1 without asking
  // for page 0 first.
  await storeOf(page).dispatch({ type: 'SET_STAMP_CARDS_LIST', stampCards: pageOf(0) });
  await said(page, 'Kortti 0.0');
  expect(asked).toEqual([]);

  await page.mouse.move(200, 500);
  // One turn of the wheel may end before the next page has arrived, so scrolling repeats until the
  // last row of page 2 is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('Kortti 2.9')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await page.mouse.wheel(0, -20_000);
  await expect(page.getByText('Kortti 0.0')).toBeInViewport();
  await pullDown(page, 200, 300);
  // Three pages make 30 cards. A size of 10 shows that the pull replaced the list with page 0
  // rather than adding to it.
  await expect.poll(() => storeOf(page).read(state => state.stampCards.get('stampCards').size)).toBe(10);
  expect(asked).toEqual([1, 2, 0]);
});
