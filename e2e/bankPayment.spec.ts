/*
 * Tests paying on a bank's page in a second tab, and cancelling instead. awaitBank brings the app
 * to the waiting page by way of its store, and both tests go on from there with one product in the
 * cart. They read the store as well as the screen, because the cart and the list of orders have to
 * agree with what the guest is told.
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

/**
 * Matches what is neither inert nor inside something inert, so that press can't pick a button of a
 * page that lies behind.
 */
const inFront = (page: Page) => page.locator(':not([inert], [inert] *)');
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).and(inFront(page)).last().click();
const said = (page: Page, text: string) => expect(page.getByText(text).last()).toBeVisible();
const linesInCart = (page: Page) =>
  storeOf(page).read(state => state.cartReducer.get('userCartProducts').size);
const refreshStatus = (page: Page) =>
  storeOf(page).read(state => state.siirtoPurchasing.get('refreshSiirtoPurchasingRequest').data);

/** No page submits such an order. Gives the order's id. */
async function awaitBank(page: Page, control: Control) {
  await signIn(control);
  await page.goto('/#event/revontulet-korpit');
  await press(page, 'Selvä!');
  // Changes the method of the saved card before the order is made; the payload below refers to the
  // card by the same id.
  await control('PATCH', '/paymentmethods/kortti-visa', { methodCode: 'nordeasiirto' });
  const store = storeOf(page);
  // The products arrive some time after the page opens. Read too early, the list would be empty
  // and the product undefined.
  await expect.poll(() => store.read(state => state.featureReducer.get('products').size)).toBeTruthy();
  // In spite of the key's name, the values are lists of shops.
  const shops = await store.read(state => [...state.featureReducer.get('featureToProducts').values()].flat());
  const products = await store.read(state => state.featureReducer.get('products').toArray());
  const product = products.find(({ id }) => id === 'grillilautanen')!;
  const shop = shops.find(({ id }) => id === 'tiski2');
  await store.dispatch({ type: 'ADD_TO_CART', product, shop, analytics: false });

  const item = { productId: product.id, productName: product.name, price: product.price, count: 1 };
  const submit = {
    type: 'SUBMIT_SIIRTO_ORDER',
    url: new URL('/user/orders/process', page.url()).href,
    method: 'POST',
    isRSAA: true,
    payload: {
      trackingCode: 1,
      creationTime: Date.now(),
      paymentMethod: { id: 'kortti-visa' },
      items: [{ ...item, selectedOptions: [], deliveryCategory: 'PICKUP', productCategoryId: 'tiski2' }],
      delivery: { type: 'pickup', price: 0, seat: { levelNames: [], levelValues: [], name: '' } },
      promoCode: null,
      deliveryTimeId: null,
      event: { id: 'revontulet-korpit' },
    },
  };
  // The action travels as source text, so it may hold only what JSON can carry. The next line
  // reads the answer without polling, so it has to be in the store once this call is over.
  await page.evaluate(`globalThis.appStore.dispatch(${JSON.stringify(submit)})`);
  const siirtoOrder = (await store.read(state => state.siirtoPurchasing.get('siirtoOrderRequest').data))!;
  await openPage(page, 'SiirtoPurchasing', { siirtoOrder });
  return siirtoOrder.submittedOrder.id;
}

test('a guest pays on the bank’s page, and the order is there once', async ({ page, control }) => {
  const id = await awaitBank(page, control);
  await said(page, '500000142');
  await said(page, '4.50 €');
  await page.evaluate(`location.hash = '#payment/returning/${id}'`);
  // The first status has to be there before the push, so that the change to the other order's id
  // can be seen.
  await expect.poll(() => refreshStatus(page)).toBeTruthy();

  // Another order of the guest's has been paid.
  const [other] = await control<{ id: string }[]>('GET', '/orders');
  await control('POST', '/push', { payload: { type: 'updatesubmittedorder', purchaseOrderId: other!.id } });
  await expect.poll(async () => (await refreshStatus(page))?.submittedOrder.id).toBe(other!.id);
  // Somebody paying a different order must not empty this cart.
  expect(await linesInCart(page)).toBe(1);

  // The wait for the new tab starts before the press, or the tab could open unnoticed.
  const [bank] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Avaa sovellus')]);
  await bank.getByRole('button', { name: 'Maksa 4,50 €' }).click();
  await said(bank, 'Maksettu');
  await bank.close();
  await expectRoute(page, 'OrdersListPage');
  expect(await linesInCart(page)).toBe(0);
  const orders = await storeOf(page).read(state => state.orderReducer.get('activeOrders').toArray());
  // Fails when the order is missing as well as when it is listed twice.
  expect(orders.filter(order => order.id === id)).toHaveLength(1);
});

test('going back cancels the order, and the cart is as it was', async ({ page, control }) => {
  const id = await awaitBank(page, control);
  // The first attempt ends in an error message, and the guest stays on the page. That is why Back
  // can bring up the same question again below.
  await failing(control, `GET /orders/${id}/cancel`, async () => {
    await press(page, 'Peruuta');
    await press(page, 'Kyllä');
    await said(page, 'Tilauksen peruuttaminen ei valitettavasti');
  });
  await page.goBack();
  await said(page, 'Peruuta tilaus');
  await press(page, 'Kyllä');
  await said(page, 'Tilaus peruttu');
  await expectRoute(page, 'CartPage');
  // A paid order empties the cart; a cancelled one leaves its line there.
  expect(await linesInCart(page)).toBe(1);
});
