/*
 * Takes an order through payment on a bank's own page, until it is either paid or cancelled.
 * prepareOrder builds the same 8.50 € cart for each test, and awaitBank submits it and gives the
 * order's id. News of the payment then comes by a push, by the Päivitä button or by a return link,
 * and expectOrderedOnce checks that however many answers come, there is one order and an empty
 * cart. The last test cancels instead, and the cart must stay as it was.
 */
import {
  expect,
  expectRoute,
  failing,
  fillCart,
  openMatch,
  press,
  pressTwice,
  said,
  signIn,
  storeOf,
  test,
  type Control,
  type Page,
} from '../support';

/**
 * The latest answer about an order's state, read from the store. Tests can thus wait until an
 * answer has been taken in, even one that should lead nowhere.
 */
const stateReply = (page: Page) =>
  storeOf(page).read(state => state.siirtoPurchasing.get('refreshSiirtoPurchasingRequest').data);
const cartOf = (page: Page) =>
  storeOf(page).read(({ cartReducer: cart }) => ({
    pieces: cart.get('totalItemsCount'),
    promoCode: cart.get('promoCode'),
    deliveryTimeId: cart.get('deliveryTimeId'),
  }));
/**
 * Changing only the hash doesn't reload the page, so the store and any requests under way live on,
 * which the test of crossing answers needs.
 */
const returnFromBank = (page: Page, id: string) =>
  page.evaluate(`location.hash = '#payment/returning/${id}'`);

const addSausages = (page: Page) => fillCart(page, 'tiski1', 'makkara', 'makkara');

/** 20 € and the fee, less the member's discount, a code and the discount account. */
async function prepareOrder(page: Page, control: Control) {
  await control('PATCH', '/products/makkara', { price: 10, allowMembershipDiscounts: true });
  await signIn(control);
  await openMatch(page);
  // Gives a saved card the method code of the bank payment, so that no such method has to be added
  // first.
  await control('PATCH', '/paymentmethods/kortti-visa', { methodCode: 'nordeasiirto' });
  await addSausages(page);
  await press(page, 'Alennuskoodi?');
  await page.getByRole('textbox').fill('viitonen');
  await page.keyboard.press('Enter');
  await page.getByText('Ajankohta:').locator('..').getByRole('button').click();
  await page.getByRole('button', { name: /^2\. erätauko/ }).click();
  // Waiting for this sum makes sure that the discounts have been counted before the order is
  // submitted.
  await said(page, 'Tilaa:8.50 €');
}

/** Gives the order's id. */
async function awaitBank(page: Page) {
  await page.evaluate('payAtBank()');
  await expectRoute(page, 'SiirtoPurchasing');
  // The route has changed by now, so the submitted order is expected in the store; the exclamation
  // mark relies on it.
  return storeOf(page).read(
    state => state.siirtoPurchasing.get('siirtoOrderRequest').data!.submittedOrder.id,
  );
}

async function expectOrderedOnce(page: Page, id: string) {
  await expectRoute(page, 'OrdersListPage');
  // Doubles are sought in two places: a thank-you shown twice fails here, and an order listed
  // twice fails in the filter by id below.
  await expect(page.getByText('Kiitos tilauksesta!')).toHaveCount(1);
  const orders = await storeOf(page).read(state => state.orderReducer.get('activeOrders').toArray());
  expect(orders.filter(order => order.id === id)).toHaveLength(1);
  expect(await cartOf(page)).toEqual({ pieces: 0, promoCode: null, deliveryTimeId: null });
}

test('a guest pays on the bank’s page after the event has ended, and the push leads on', async ({
  page,
  control,
}) => {
  // The page's clock has to be installed before the app starts, so that its timers can be moved
  // forward later.
  await page.clock.install();
  await control('PATCH', '/events/revontulet-korpit', { endTime: Date.now() + 50_000 });
  await prepareOrder(page, control);
  const id = await awaitBank(page);
  for (const text of ['Siirto-maksu', '500000142', '8.50 €']) await said(page, text);
  await press(page, 'Päivitä');
  await expect.poll(() => stateReply(page)).toBeTruthy();

  // Another order of the guest's has been paid.
  const [other] = await control<{ id: string }[]>('GET', '/orders');
  // The push names a paid order other than the awaited one. The app may fetch its state, but the
  // cart must keep its 2 pieces, as this purchase isn't finished.
  await control('POST', '/push', { payload: { type: 'updatesubmittedorder', purchaseOrderId: other!.id } });
  await expect.poll(async () => (await stateReply(page))?.submittedOrder.id).toBe(other!.id);
  // The event was set to end 50 seconds ahead, so 90 seconds more take the page past its end. The
  // guest must still be able to pay the order under way.
  await page.clock.fastForward('01:30');
  expect(await cartOf(page)).toMatchObject({ pieces: 2 });

  // The wait for the new tab starts together with the press; begun afterwards, it could miss a tab
  // that opened at once.
  const [bank] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Avaa sovellus')]);
  await bank.getByRole('button', { name: 'Maksa 8,50 €' }).click();
  await said(bank, 'Maksettu');
  await bank.close();
  await expectOrderedOnce(page, id);

  // Only now does the guest have to leave the event.
  await page.clock.fastForward('01:30');
  await expectRoute(page, 'ZefStartPage');
});

test('without a push the bar’s button and the return link lead on, also when their answers cross', async ({
  page,
  control,
}) => {
  const STATE = '**/orders/submitted/*';
  // With the stream cut off, the app learns of the payment only by asking for the order's state.
  await page.route('**/push/stream*', route => route.abort());
  await prepareOrder(page, control);
  let id = await awaitBank(page);
  await control('POST', `/orders/${id}/pay`);
  // The order is paid, but its state can't be had. The error must reach the store, and the way to
  // the bank must stay open.
  await failing(control, 'GET /orders/submitted/{id}', async () => {
    await press(page, 'Päivitä');
    await expect
      .poll(() =>
        storeOf(page).read(state => !!state.siirtoPurchasing.get('refreshSiirtoPurchasingRequest').error),
      )
      .toBe(true);
    await expect(page.getByRole('button', { name: 'Avaa sovellus' })).toBeEnabled();
  });
  // Both answers say that it is paid.
  await pressTwice(page.getByRole('button', { name: 'Päivitä' }));
  await expectOrderedOnce(page, id);
  await press(page, 'Selvä!');
  await press(page, 'Takaisin');
  await expectRoute(page, 'MainPage');

  // The code and the discount account are spent.
  await addSausages(page);
  // 10 € more than the first order's 8.50 €, which is what the code and the discount account took
  // off together.
  await said(page, 'Tilaa:18.50 €');
  id = await awaitBank(page);
  const held: (() => Promise<void>)[] = [];
  // Holds back finished answers, not requests: the server replies at once, and the test chooses
  // when the page hears it. The first answer is thus settled as unpaid and the second as paid.
  await page.route(STATE, async route => {
    const response = await route.fetch();
    held.push(() => route.fulfill({ response }));
  });
  await press(page, 'Päivitä');
  // The first answer must have been fetched before the payment, or both would say paid and nothing
  // would cross.
  await expect.poll(() => held.length).toBe(1);
  await control('POST', `/orders/${id}/pay`);
  // A return link with a foreign id may not ask for anything. The count goes from 1 to 2 for the
  // right id alone, and the last line of the test finds no third.
  await returnFromBank(page, 'another-order');
  await returnFromBank(page, id);
  await expect.poll(() => held.length).toBe(2);
  await held[0]!();
  // Waits until the older answer, still pending, has been taken in. Only then is the paid one let
  // through, and the app must still act on it.
  await expect.poll(async () => (await stateReply(page))?.submittedOrder.purchasePending).toBe(true);
  await held[1]!();
  await expectOrderedOnce(page, id);
  expect(held).toHaveLength(2);
});

test('going back cancels the order, and the cart is as it was', async ({ page, control }) => {
  // The way of leaving is passed in as a function, so that the buttons and the browser's Back meet
  // the same question and differ only in what is told afterwards.
  const cancel = async (leave: () => Promise<unknown>, told: string) => {
    await leave();
    await said(page, 'Peruuta tilaus');
    await press(page, 'Kyllä');
    await said(page, told);
  };
  const NOT_CANCELLED = 'Tilauksen peruuttaminen ei valitettavasti';
  await prepareOrder(page, control);
  const cart = await cartOf(page);
  // A submission that fails must lead to the cart, from where the next awaitBank can order again.
  await failing(control, 'POST /orders/process', async () => {
    await page.evaluate('payAtBank()');
    await expectRoute(page, 'CartPage');
  });
  await awaitBank(page);
  await failing(control, 'GET /orders/{id}/cancel', () =>
    cancel(() => press(page, 'Peruuta'), NOT_CANCELLED),
  );
  await cancel(() => page.goBack(), 'Tilaus peruttu');
  await expectRoute(page, 'CartPage');

  // The server cancels the next one, and its answer is lost.
  await awaitBank(page);
  await control('POST', '/next', { path: '/orders/{id}/cancel', drop: 'after' });
  await cancel(() => press(page, 'Takaisin'), NOT_CANCELLED);
  // The order was already cancelled at the first try, of which the guest heard only a failure.
  // Asking again must end in success and not in an error about an order that is gone.
  await cancel(() => press(page, 'Takaisin'), 'Tilaus peruttu');
  await expectRoute(page, 'CartPage');
  await said(page, 'Tilaa:8.50 €');
  // Compared with the cart as it was before the first submission: one failed and two cancelled
  // orders later, the pieces, the code and the delivery time are the same.
  expect(await cartOf(page)).toEqual(cart);
  await press(page, 'Takaisin');
  await expectRoute(page, 'MainPage');
});
