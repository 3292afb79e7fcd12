/*
 * Takes one new guest through a whole evening: signing up, adding a card, ordering to the seat,
 * rating the order, guessing the scorer and signing out. The steps share one page and one demo
 * server, so each needs the state that the one before left behind. Along the way the test gathers
 * facts about the guest, proves that the device holds them, and after the sign-out proves that
 * none is left.
 */
import type { Locator } from '@playwright/test';
import type { OrderRecord } from '../src/api/records';
import {
  addProduct,
  answerAlert,
  banner,
  button,
  buttons,
  chooseSeat,
  expect,
  fromMenu,
  heading,
  openHome,
  orderAndPay,
  press,
  productRow,
  readDevice,
  readQrCode,
  requests,
  said,
  setHidden,
  tapBanner,
  test,
  THANKS,
  typeCard,
  webPage,
} from './support';

test.use({ guestsBuild: 'Zef' });

const EMAIL = 'vieno.iltanen@esimerkki.test';
/**
 * The keys are the labels of the text fields, so one loop can fill in the form. Some of the values
 * are searched for on the device later.
 */
const DETAILS = {
  Etunimi: 'Vieno',
  Sukunimi: 'Iltanen',
  Puhelinnumero: '0401234567',
  Katu: 'Kaamoskuja 3',
  Postinumero: '99870',
  Kaupunki: 'Inari',
  Syntymäpäivä: '1991-04-23',
};

test('a new guest spends an evening at the match, and leaves nothing on the device', async ({
  page,
  control,
}) => {
  // Triples the time limit, as the whole evening is a single test.
  test.slow();
  /** A second press of the arrow waits until the page of the first has left. */
  const goBack = async (onPageBelow: Locator) => {
    // While one page slides over another, both can have a 'Takaisin'. Fewer than two means that
    // the upper one is gone; the start page may have none at all.
    await press(page, 'Takaisin');
    await expect(onPageBelow).toBeInViewport();
    await expect.poll(() => page.getByRole('button', { name: 'Takaisin' }).count()).toBeLessThan(2);
  };
  // Has to come before the app opens, so that the app's timers run on the clock that is moved
  // forward later.
  await page.clock.install();
  await openHome(page);
  // This build keeps its store off the global object, so the test has to go by what the page, the
  // device and the server show.
  expect(await page.evaluate(() => 'appStore' in globalThis)).toBe(false);

  await test.step('accepts the terms and confirms the address', async () => {
    await press(page, 'Valikko');
    await press(page, 'Omat tiedot');
    await page.getByRole('checkbox').click();
    const terms = await webPage(page);
    // 'Hyväksyn' loses its grey only after the terms are scrolled to their end, so the press waits
    // for the colour to change.
    await terms.getByText('Kiitos, että luit loppuun asti').scrollIntoViewIfNeeded();
    await expect(button(page, 'Hyväksyn')).not.toHaveCSS('background-color', 'rgb(155, 160, 165)');
    await press(page, 'Hyväksyn');
    await expect(page.getByRole('checkbox')).toBeChecked();
    await press(page, /^Sähköpostilla/);
    await page.getByRole('textbox', { name: 'Sähköpostiosoite' }).fill(EMAIL);
    await press(page, 'Kirjaudu');
    await expect(page.getByText('Vahvistusviesti lähetetty osoitteeseen:')).toBeInViewport();
    const [mail] = await control<{ link: string }[]>('GET', '/mails');
    // The link is opened outside the page, as in a mail program. The page has to find out by
    // itself, which the ten seconds on its clock bring about.
    expect((await fetch(mail!.link)).ok).toBe(true);
    await page.clock.fastForward(10_000);
    await said(page, 'Kiitos ja tervetuloa!');
    await press(page, 'Tarkista tiedot');
    await expect(heading(page, 'Käyttäjätiedot')).toBeVisible();
    for (const [name, value] of Object.entries(DETAILS))
      await page.getByRole('textbox', { name }).fill(value);
    await page.getByRole('radio', { name: 'Nainen' }).click();
    await press(page, 'Tallenna');
  });

  await test.step('adds a card', async () => {
    await fromMenu(page, 'Maksutavat');
    await said(page, 'Et ole vielä lisännyt maksukorttia.');
    await press(page, 'Lisää uusi kortti');
    await press(page, /Visa tai Mastercard/);
    await typeCard(page);
    await press(page, 'Tallenna kortti');
    await said(page, 'Maksutapa lisätty');
    // Each call names something on the page below: first the new card in the list, then the menu
    // button of the start page.
    await goBack(button(page, /^Visa •••• 4242/));
    await goBack(button(page, 'Valikko'));
  });

  await test.step('opens the match, picks a seat, orders and pays', async () => {
    await buttons(page, /^Revontulet – Korpit/)
      .first()
      .click();
    await press(page, 'Selvä!');
    await press(page, /Tilaa paikallesi/);
    await chooseSeat(page, 'D', '1', '21A');
    await press(page, 'Tallenna');
    await addProduct(page, 'Popcorn');
    await press(page, /Kassalle/);
    await press(page, 'Lisää yksi: Popcorn');
    await press(page, 'Lisää yksi: Popcorn');
    await orderAndPay(page);
    await said(page, THANKS);
    await press(page, 'Selvä!');
  });

  // The demo world has orders of its own. Only an id of 'tilaus-' and four digits, such as
  // tilaus-1234, belongs to one made during the test.
  const order = (await control<OrderRecord[]>('GET', '/orders')).find(({ id }) => /^tilaus-\d{4}$/.test(id))!;
  const moveOrder = (code: string) => control('POST', `/orders/${order.id}/status`, { code });

  await test.step('gets the push, shows the code and rates the order', async () => {
    await moveOrder('ready');
    await expect(banner(page)).toContainText(`Tilaus ${order.verificationCode}`);
    await tapBanner(page);
    await expect.poll(() => readQrCode(page)).toBe(order.verificationCode);
    await moveOrder('completed');
    await press(page, 'Tyytyväinen');
    await said(page, 'Kiitos palautteesta!');
  });

  await test.step('guesses the scorer', async () => {
    // Goes back down through the pages opened since the match: the list of orders, the products,
    // then the match itself.
    await goBack(heading(page, 'Tilaukset'));
    await goBack(productRow(page, 'Popcorn'));
    await goBack(button(page, /Arvaa avausmaali/));
    await press(page, /Arvaa avausmaali/);
    await page.getByText('2 min', { exact: true }).click();
    await press(page, /, 188 cm, 87 kg, C/);
    await press(page, 'Tallenna');
    await said(page, 'Kiitos osallistumisestasi');
    await said(page, '02:00');
    await goBack(button(page, /Arvaa avausmaali/));
    await goBack(button(page, 'Valikko'));
  });

  // The order request carries the ids that the app sent for this guest, so the search can look for
  // them as well.
  const { headers } = (await requests(control, '/orders/process'))[0]!;
  const tokens = ['tavlero-user-id', 'tavlero-client-token'].map(name => String(headers[name]));
  // The seat is searched for with its quotes, as stored JSON would have it, so that a chance 21A
  // elsewhere doesn't count.
  const kept = [
    EMAIL,
    'Vieno',
    'Iltanen',
    DETAILS.Puhelinnumero,
    DETAILS.Katu,
    '•• 4242',
    '"21A"',
    order.id,
    `Tilaus ${order.verificationCode}`,
    ...tokens,
  ];
  // Looks through the name of each storage place as well as its content, since a key can give a
  // guest away too. A hit tells both the fact and its place, which makes a failure readable.
  const tracesOf = async (facts: string[]) =>
    Object.entries(await readDevice(page)).flatMap(([place, held]) =>
      facts.filter(fact => (place + held).includes(fact)).map(fact => ({ fact, place })),
    );
  // The search is worth something only if it finds them while the guest is signed in.
  expect(new Set((await tracesOf(kept)).map(({ fact }) => fact))).toEqual(new Set(kept));

  await test.step('signs out, and a last push arrives with the phone in the pocket', async () => {
    // Holds the sign-out request while a push comes in, so the push lands between the guest's
    // 'Kyllä' and the server's answer. Only when the app has reported it as received may the
    // request go on.
    await page.route('**/signout', async route => {
      await setHidden(page, true);
      // The wait starts before the push is sent, or a quick receipt could be missed.
      const receipt = page.waitForResponse('**/pushnotifications/palautus/received');
      const orderStatus = { orderId: order.id, code: 'refunded', timestamp: Date.now() };
      await control('POST', '/push', {
        pnId: 'palautus',
        payload: { type: 'orderstatus', popupTitle: `Tilaus ${order.verificationCode}`, orderStatus },
      });
      await receipt;
      await route.continue();
    });
    await fromMenu(page, 'Kirjaudu ulos');
    await answerAlert(page, 'Kirjaudutaanko ulos?', 'Kyllä');
    // A new client token in the latest request for initial data shows that the app has started
    // over as somebody else.
    await expect
      .poll(async () => (await requests(control, '/initialdata')).at(-1)?.client)
      .not.toBe(tokens[1]);
    await expect(button(page, 'Valikko')).toBeVisible();
  });

  await test.step('the next one to hold the device finds nothing', async () => {
    await setHidden(page, false);
    // Without waiting: a banner leaves by itself.
    expect(await banner(page).count()).toBe(0);
    // Adds traces of what the guest did: the product, the guessed player and the ids of cards.
    const all = [...kept, 'Popcorn', 'Harjupuro', 'revontulet-9', 'kortti-'];
    expect(await tracesOf(all)).toEqual([]);

    await openHome(page);
    await press(page, 'Valikko');
    await expect(button(page, 'Tilaukseni (0)')).toBeVisible();
    await expect(button(page, 'Kirjaudu ulos')).toHaveCount(0);
    // Searches again after a fresh start, because starting up must not bring anything back.
    expect(await tracesOf(all)).toEqual([]);
  });
});
