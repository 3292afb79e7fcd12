/*
 * Follows orders from the cart through the terminal to the page after it, including the evenings
 * when something goes wrong on the way. Most tests sign in on the demo server, fill the cart at
 * the match, confirm and pay. They then compare what the guest sees with books, the server's own
 * count of orders and charges, as a message of thanks alone wouldn't reveal a double payment.
 * Failures are set up on the server or by holding a request before the press that meets them.
 */
import type { Transaction } from '../../demo/state/transactions';
import {
  addProduct,
  button,
  chooseSeat,
  confirmOrder,
  expect,
  expectRoute,
  fillCart,
  holdNext,
  inFront,
  openMatch,
  openPage,
  orderAndPay,
  payAtTerminal,
  press,
  pressTwice,
  productsLoaded,
  requests,
  said,
  signIn,
  storeOf,
  test,
  THANKS,
  typeCard,
  type Control,
  type Page,
} from '../support';

const ORDER = '/orders/process';
/**
 * The braces are part of the path given to the demo server: it stands for the look-up of any
 * tracking code.
 */
const LOOK_UP = '/orders/trackingcode/{code}';

/**
 * Steps from the label up to its parent, so the text of a row holds label and sum together, as in
 * 'Hinta:20.00 €'.
 */
const row = (page: Page, label: string) => page.getByText(label, { exact: true }).last().locator('..');

/** New orders on the server, and the cents of each payment that has taken the guest's money. */
async function books(control: Control) {
  const orders = await control<{ id: string }[]>('GET', '/orders');
  const transactions = await control<Transaction[]>('GET', '/transactions');
  // Authorised and used payments both count as money taken; other states and kinds are left out. A
  // charge of 13.50 € with the stored Visa reads '1350 kortti-visa'.
  return {
    orders: orders.filter(({ id }) => /^tilaus-\d{4}$/.test(id)).length,
    charges: transactions
      .filter(({ kind, state }) => kind === 'payment' && (state === 'authorised' || state === 'used'))
      .map(({ amount, paymentMethodId }) => `${amount} ${paymentMethodId}`),
  };
}
/**
 * What the server must hold after two plates fetched from the counter, however many times the
 * guest pressed or reloaded.
 */
const PAID_ONCE = { orders: 1, charges: ['1350 kortti-visa'] };

async function atMatch(page: Page) {
  await openMatch(page);
  await productsLoaded(page);
}

async function reload(page: Page) {
  await page.reload();
  await atMatch(page);
}

/**
 * Leaves the guest at the match with the cart that costs 13.50 €, the sum behind PAID_ONCE.
 */
async function withPlates(page: Page, control: Control) {
  await signIn(control);
  await atMatch(page);
  await fillCart(page, 'tiski2', 'grillilautanen', 'grillilautanen');
}

test('the regular customer fetches two plates from the counter, and two more', async ({ page, control }) => {
  await signIn(control);
  await atMatch(page);
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 2/);
  await addProduct(page, 'Grillilautanen');
  await press(page, /Kassalle/);
  await press(page, 'Lisää yksi: Grillilautanen');
  // Two plates at 10.00 make 20.00. With 0.50 for the pickup, less 2.00 for the member and 5.00
  // from the discount account, 13.50 is left to pay.
  await expect(row(page, 'Hinta:')).toHaveText('Hinta:20.00 €');
  await expect(row(page, 'Noudon lisämaksu:')).toContainText('0.50 €');
  await expect(row(page, 'Jäsenalennus')).toContainText('2.00 €');
  await expect(row(page, 'Alennustililtä')).toContainText('5.00 €');
  await expect(button(page, /^Visa/)).toContainText('Oma kortti');

  await press(page, 'Tilaa:13.50 €');
  await said(page, 'Baaritiskin vahvistus');
  await said(page, 'baaritiskille Tiski 2, pääaula?');
  await press(page, 'Kyllä');
  await expect(button(page, 'Maksa 13.50 €')).toBeVisible();
  await payAtTerminal(page);
  await said(page, THANKS);
  expect(await books(control)).toEqual(PAID_ONCE);

  await reload(page);
  await openPage(page, 'CartPage');
  await said(page, 'Ostoskorisi on tyhjä.');
  // A second cart page over the first: only the one in front goes on to the orders.
  await fillCart(page, 'tiski2', 'grillilautanen', 'grillilautanen');
  // The first order used up the 5.00 of the discount account, so the same plates now cost 20.00 +
  // 0.50 - 2.00 = 18.50.
  await expect(button(page, 'Tilaa:18.50 €')).toBeVisible();
  await press(page, /^Visa/);
  await press(page, /^Mastercard/);
  await expect(button(page, /^Mastercard \.\.\.4444/)).toBeVisible();
  await orderAndPay(page);
  await expect(page.getByText(THANKS)).toHaveCount(1);
  await press(page, 'Selvä!');
  await expectRoute(page, 'OrdersListPage');
  expect(await books(control)).toEqual({
    orders: 2,
    charges: ['1350 kortti-visa', '1850 kortti-mastercard'],
  });
});

test('a guest orders to the seat with a code, and loses the plates in the family stand', async ({
  page,
  control,
}) => {
  const sitAt = async (...seat: [string, string, string]) => {
    await chooseSeat(page, ...seat);
    await press(page, 'Tallenna');
  };
  const useCode = async (code: string) => {
    await press(page, 'Alennuskoodi?');
    await page.getByRole('textbox').fill(code);
    // The second press comes from an impatient guest and must not disturb the answer to the first.
    await pressTwice(button(page, 'Käytä'));
  };
  await signIn(control);
  await atMatch(page);
  await fillCart(page, 'katsomotarjoilu', 'grillilautanen', 'grillilautanen');
  // Without a seat the order can't go on, so the same button leads to the choice of a seat first.
  await press(page, /^Tilaa:/);
  await expectRoute(page, 'SeatSelectPage');
  await sitAt('A', '12', '7');

  await useCode('KAYTETTY');
  await said(page, 'Tuntematon koodi');
  await press(page, 'OK');
  await useCode('PROSENTTI10');
  await press(page, '(poista)');
  await press(page, 'Peruuta');
  await press(page, 'Tilaa:13.00 €');
  await said(page, 'istumapaikallesi A / 12 / 7.');
  await press(page, 'Kyllä');
  await payAtTerminal(page);
  await said(page, THANKS);
  await press(page, 'Selvä!');
  expect(await books(control)).toEqual({ orders: 1, charges: ['1300 kortti-visa'] });

  await fillCart(page, 'katsomotarjoilu', 'grillilautanen', 'grillilautanen', 'popcorn');
  await expect(button(page, 'Alennuskoodi?')).toBeVisible();
  // The seat shown in the cart is also the button that changes it.
  await press(page, 'A / 12 / 7');
  await sitAt('D', '1', '21A');
  await said(page, 'Ostoskori päivitetty');
  await press(page, 'OK');
  await expectRoute(page, 'CartPage');
  // The check needs exactly one such button, so it also proves that both plates are gone and only
  // the popcorn stayed.
  await expect(page.getByRole('button', { name: /^Poista yksi/ })).toHaveAccessibleName(
    'Poista yksi: Popcorn',
  );
});

test('a guest changes lines, counter and time, and gets a coffee for nothing', async ({ page, control }) => {
  await signIn(control);
  await atMatch(page);
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 1/);
  await addProduct(page, 'Makkara');
  await press(page, 'Sinappi');
  await fillCart(page, 'tiski1', 'kahvi');
  await press(page, /^Tilaa:/);
  // The order is stopped before any confirmation, and the cart stays as it was for the changes
  // below.
  await said(page, 'Minimitilaussumma on 9.90 €');
  await press(page, 'OK');

  await press(page, /^Tiski 1, /);
  await press(page, /^Tiski 2/);
  // Another seasoning makes a line of its own instead of raising the first, hence two buttons to
  // remove Makkara. Each of the two presses further down takes one line away.
  await press(page, 'Lisää yksi: Makkara');
  await press(page, 'Ketsuppi');
  await expect(page.getByRole('button', { name: 'Poista yksi: Makkara' })).toHaveCount(2);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Poista yksi: Makkara');
  await press(page, 'Poista yksi: Makkara');
  await row(page, 'Ajankohta:').getByRole('button').click();
  await press(page, /^2\. erätauko/);

  // Only the coffee is left and the total is zero. No terminal comes between 'Kyllä' and the
  // thanks, and the books show an order without a charge.
  await press(page, 'Tilaa:0.00 €');
  await press(page, 'Kyllä');
  await said(page, THANKS);
  expect(await books(control)).toEqual({ orders: 1, charges: [] });
  // The coffee was added at Tiski 1, but its line has to follow the change of counter and go out
  // as tiski2.
  expect(await requests(control, ORDER)).toMatchObject([
    { body: { deliveryTimeId: 'eratauko-2', items: [{ productId: 'kahvi', productCategoryId: 'tiski2' }] } },
  ]);
});

test('a guest buys a parking place, and coffee at a café, with a card that is not stored', async ({
  page,
  control,
}) => {
  // With no stored card behind the payment method, the terminal asks for the whole card and not
  // just for its security code.
  const payWithTypedCard = async () => {
    await typeCard(page, '123', '5555555555554444');
    await press(page, /^Maksa /);
    await said(page, THANKS);
    await press(page, 'Selvä!');
  };
  const addFromShop = async (name: string) => {
    await page.getByRole('group', { name }).and(inFront(page)).first().getByRole('button').click();
    await press(page, /Kassalle/);
    await expectRoute(page, 'CartPage');
  };
  await signIn(control);
  // Turns the stored Visa into a method without a card of its own. Payments are then booked under
  // its new id, nets-any.
  const anyCard = { id: 'nets-any', methodCode: 'nets', methodName: 'Maksukortti', title: '', cardName: '' };
  await control('PATCH', '/paymentmethods/kortti-visa', anyCard);
  await atMatch(page);
  await press(page, /Liput ja parkki/);
  await addFromShop('Pysäköintilippu');
  await press(page, /^Tilaa:/);
  await said(page, 'Liput toimitetaan sähköisesti.');
  await press(page, 'Kyllä');
  await payWithTypedCard();

  // Loads the app anew from its start page, so the second order belongs to a café and not to the
  // match.
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ravintolat' }).click();
  await press(page, /Kahvila Kuura/);
  await press(page, /Tilaa ja nouda/);
  await addFromShop('Kahvi');
  await confirmOrder(page);
  await payWithTypedCard();

  expect(await books(control)).toEqual({ orders: 2, charges: ['270 nets-any', '302 nets-any'] });
  const orders = await requests(control, ORDER);
  // A parking place is tied to the event and delivered without a counter, while the coffee is tied
  // to the venue and names its pickup point.
  expect(orders.map(({ body }) => body)).toMatchObject([
    { event: { id: 'revontulet-korpit' }, delivery: { type: 'virtual' } },
    { venue: { id: 'kahvila-kuura' }, delivery: { type: 'pickup', pickupPoint: 'Kahvila Kuuran tiski' } },
  ]);
});

test('a new guest is asked to sign in', async ({ page }) => {
  await atMatch(page);
  await fillCart(page, 'tiski2', 'kahvi');
  // Two quick presses must still lead to one question, as a single 'Kyllä' has to be enough to
  // reach the sign-in.
  await pressTwice(button(page, /^Tilaa:/));
  await said(page, 'Kirjautuminen vaaditaan');
  await press(page, 'Kyllä');
  await expectRoute(page, 'SignInPage');
  await page.goBack();
  await expectRoute(page, 'CartPage');
});

test('a guest without a card adds one and pays with it', async ({ page, control }) => {
  // This account has no card yet, so ordering first asks for a payment method.
  await control('POST', '/login', { email: 'vanha@esimerkki.test' });
  await atMatch(page);
  await fillCart(page, 'tiski2', 'kahvi');
  await press(page, 'Tilaa:3.30 €');
  await said(page, 'Lisää maksutapa');
  await press(page, 'OK');
  await press(page, 'Lisää kortti');
  await press(page, 'Lisää uusi kortti');
  await press(page, /Visa tai Mastercard/);
  await typeCard(page);
  await press(page, 'Tallenna kortti');
  await said(page, 'Maksutapa lisätty');
  await press(page, 'Takaisin');
  await expectRoute(page, 'SelectCreditCard');
  // Choosing the card in the list returns to the cart, where the order can be confirmed with it.
  await press(page, /^Visa •••• 4242/);
  await expectRoute(page, 'CartPage');
  await orderAndPay(page);
  await said(page, THANKS);
  // The new card gets its id during the test, so only the form of the id is checked, next to the
  // exact 330 cents.
  expect(await books(control)).toEqual({ orders: 1, charges: [expect.stringMatching(/^330 kortti-\d+/)] });
});

test('the server names the page that follows an order', async ({ page, control }) => {
  await signIn(control);
  // A discount of 100 per cent makes each order free, so the loop gets from the confirmation to
  // the reply without a terminal.
  await control('PUT', '/promocodes/KAIKKI', { totalDiscountPercent: 100 });
  await atMatch(page);
  const words = { title: 'Hyvää peliä', description: 'Kahvi on kohta valmis.' };
  // Each row holds the server's reply, the page that must follow and the words shown there. The
  // first three views are followed with the server's own title; 'pivo' and a bare reply both fall
  // back to the list of orders and the usual thanks.
  const replies = [
    [{ redirectView: 'messageonly' }, 'PurchasedOrderResultPage', words.title],
    [{ redirectView: 'orderdetails' }, 'OrderDetailsPage', words.title],
    [{ redirectView: 'orderlist' }, 'OrdersListPage', words.title],
    [{ redirectView: 'pivo' }, 'OrdersListPage', THANKS],
    [{ bare: true }, 'OrdersListPage', THANKS],
  ] as const;
  for (const [reply, title, text] of replies) {
    await control('POST', '/order-reply', { ...words, ...reply });
    const promoCodeDiscount = { code: 'KAIKKI', totalDiscountPercent: 100 };
    // Puts the code straight into the store, without the dialog where a guest would type it.
    await storeOf(page).dispatch({ type: 'SET_PROMO_CODE_DISCOUNT', promoCode: 'KAIKKI', promoCodeDiscount });
    await fillCart(page, 'tiski2', 'kahvi');
    await confirmOrder(page);
    await expectRoute(page, title);
    await said(page, text);
    // The result page carries the words itself, while on the others they lie in a message that has
    // to be closed before 'Takaisin'.
    if (title !== 'PurchasedOrderResultPage') await press(page, 'Selvä!');
    await press(page, 'Takaisin');
    await expectRoute(page, 'MainPage');
  }
});

test('an impatient guest on a bad evening pays once', async ({ page, control }) => {
  await withPlates(page, control);
  await confirmOrder(page);
  await expect(page.getByLabel('Turvakoodi')).toBeVisible();
  // Back at the terminal gives up the payment but keeps the cart, so the order can be confirmed
  // again. The refused card after it charges nothing either.
  await page.goBack();
  await said(page, 'Keskeytit korttimaksun.');
  await confirmOrder(page);
  await payAtTerminal(page, '000');
  await said(page, 'Kortin myöntäjä hylkäsi');

  // "Peruuta" comes too late: the payment is being reported.
  const refusal = { status: 400, title: 'Keittiö kiinni', description: 'Avaamme erätauolla.' };
  // The payment will succeed and the order after it will be refused, which leaves the guest with
  // 13.50 € paid and no order.
  await control('POST', '/next', { path: ORDER, ...refusal });
  const report = await holdNext(page, '**/terminal/*/success');
  await button(page, /^Tilaa:/).dblclick();
  await pressTwice(button(page, 'Kyllä'));
  await page.getByLabel('Turvakoodi').fill('123');
  await pressTwice(button(page, 'Maksa 13.50 €'));
  // The report of the payment is held here. Until it is let go neither 'Peruuta' nor Back may
  // leave the terminal, or the paid sum would be lost to the app.
  await expect.poll(report.isHeld).toBe(true);
  await expect(button(page, 'Peruuta')).toBeDisabled();
  await page.goBack();
  await report.letGo();
  await said(page, refusal.description);
  await press(page, 'Selvä!');

  // A third plate changes the cart, so the earlier payment no longer fits and the app asks before
  // charging again. Refusing and removing the plate restores the cart that was paid for, and the
  // confirmations below need no terminal.
  await press(page, 'Lisää yksi: Grillilautanen');
  await confirmOrder(page);
  await said(page, 'Maksetaanko uudelleen?');
  await press(page, 'Peruuta');
  await press(page, 'Poista yksi: Grillilautanen');

  // While the order is on its way, nothing leads away from it.
  await control('POST', '/next', { path: LOOK_UP, status: 503 });
  // The answer to the order gets lost and the look-up after it fails as well, so the app can't
  // tell whether the order was taken and has to say so.
  await control('POST', '/next', { path: ORDER, drop: 'after' });
  const order = await holdNext(page, `**${ORDER}`);
  // Measured beforehand and clicked by position, since a normal click would wait until the button
  // can be pressed. The swipe from the left edge and the keys try the other ways out.
  const bar = await button(page, 'Tyhjennä ostoskori').boundingBox();
  await confirmOrder(page);
  await expect.poll(order.isHeld).toBe(true);
  await page.goBack();
  await page.mouse.click(bar!.x + bar!.width / 2, bar!.y + bar!.height / 2);
  await page.mouse.move(2, 400);
  await page.mouse.down();
  await page.mouse.move(250, 400, { steps: 5 });
  await page.mouse.up();
  for (const key of ['Tab', 'Enter', 'Tab', 'Enter']) await page.keyboard.press(key);
  await order.letGo();
  await said(page, 'Tilausta ei voitu vahvistaa');
  await press(page, 'Selvä!');
  // Ordering the same cart again ends in the thanks, and the books must show one order and one
  // charge for all these attempts.
  await press(page, 'Tilaa:13.50 €');
  await press(page, 'Kyllä');
  await said(page, THANKS);
  expect(await books(control)).toEqual(PAID_ONCE);
});

test('a reload at the terminal or with the order on its way loses nothing', async ({ page, control }) => {
  await withPlates(page, control);
  await confirmOrder(page);
  await expect.poll(() => storeOf(page).read(state => state.cartReducer.get('syncByUser'))).toBe(true);
  await expect(page.getByLabel('Turvakoodi')).toBeVisible();
  // The reload breaks off a payment that was never made: the cart has to come back with its price,
  // and nothing is booked.
  await reload(page);
  await openPage(page, 'CartPage');
  await expect(button(page, 'Tilaa:13.50 €')).toBeVisible();
  expect(await books(control)).toEqual({ orders: 0, charges: [] });

  // The server takes the order, and its answer never comes.
  await page.route(`**${ORDER}`, route => route.fetch());
  await orderAndPay(page);
  // Waits for the server's books, as the page itself can't tell that the order has arrived.
  await expect.poll(() => books(control)).toEqual(PAID_ONCE);
  await reload(page);
  const openOrders = () =>
    storeOf(page).read(state =>
      state.orderReducer
        .get('activeOrders')
        .map(({ id }) => id)
        .toArray(),
    );
  // Remembered before the cart opens, so that the thanks for the recovered order can't add it to
  // the list a second time unnoticed.
  const listed = await openOrders();
  await press(page, /Kassalle/);
  await said(page, THANKS);
  expect(await openOrders()).toEqual(listed);
  expect(await storeOf(page).read(state => state.cartReducer.get('totalItemsCount'))).toBe(0);
  expect(await books(control)).toEqual(PAID_ONCE);
});

test('the event ends while the guest pays', async ({ page, control }) => {
  await page.clock.install();
  // The event ends in 50 seconds, so the 90 seconds skipped at the terminal take the clock past
  // its end in the middle of the payment.
  await control('PATCH', '/events/revontulet-korpit', { endTime: Date.now() + 50_000 });
  await withPlates(page, control);
  await confirmOrder(page);
  await expect(page.getByLabel('Turvakoodi')).toBeVisible();
  await page.clock.fastForward('01:30');
  await payAtTerminal(page);
  await said(page, THANKS);
  await press(page, 'Selvä!');
  await expectRoute(page, 'OrdersListPage');

  // With the payment done nothing keeps the guest at the ended event any longer, and the app moves
  // on to the start page by itself.
  await page.clock.fastForward('01:30');
  await expectRoute(page, 'ZefStartPage');
  // The order must outlive the move to the start page, with its price still in the store.
  const order = await storeOf(page).read(state => state.orderReducer.get('activeOrders').first());
  expect([order?.originalTotalPrice, await books(control)]).toEqual([13.5, PAID_ONCE]);
});
