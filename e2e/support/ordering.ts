import { expect, type Page } from './guest';
import { openPage } from './openPage';
import { inFront, press } from './screen';
import { storeOf } from './storeOf';

export const THANKS = 'Kiitos tilauksesta!';

/** Starts the app at tonight's match, past its greeting. */
export async function openMatch(page: Page) {
  await page.goto('/#event/revontulet-korpit');
  await press(page, 'Selvä!');
}

/** Until then, a feature with shops only says that they are on their way. */
export const productsLoaded = (page: Page) =>
  expect.poll(() => storeOf(page).read(state => state.featureReducer.get('products').size)).not.toBe(0);

/** Saving it is a press of its own. */
export async function chooseSeat(page: Page, sector: string, row: string, seat: string) {
  for (const [name, label] of Object.entries({ Katsomo: sector, Rivi: row, Paikka: seat }))
    await page.getByRole('combobox', { name }).selectOption({ label });
}

export const productRow = (page: Page, name: string) =>
  page.getByRole('group', { name, exact: true }).and(inFront(page));

export const addProduct = (page: Page, name: string) => productRow(page, name).getByRole('button').click();

/** Opens the cart with these products in it: past the shops, which have journeys of their own. */
export async function fillCart(page: Page, shopId: string, ...productIds: string[]) {
  await productsLoaded(page);
  const store = storeOf(page);
  const shops = await store.read(state => [...state.featureReducer.get('featureToProducts').values()].flat());
  const products = await store.read(state => state.featureReducer.get('products').toArray());
  const shop = shops.find(({ id }) => id === shopId);
  for (const productId of productIds) {
    const product = products.find(({ id }) => id === productId)!;
    await store.dispatch({ type: 'ADD_TO_CART', product, shop, analytics: false });
  }
  await openPage(page, 'CartPage');
}

/** From the cart to the terminal. */
export async function confirmOrder(page: Page) {
  await press(page, /^Tilaa:/);
  await press(page, 'Kyllä');
}

/** The terminal's bank refuses the code "000". */
export async function typeCard(page: Page, cvc = '123', number = '4242424242424242') {
  await page.getByLabel('Kortin numero').fill(number);
  await page.getByLabel('Voimassa (kk/vv)').fill('12/39');
  await page.getByLabel('Turvakoodi').fill(cvc);
}

export async function payAtTerminal(page: Page, cvc = '123') {
  await page.getByLabel('Turvakoodi').fill(cvc);
  await press(page, /^Maksa /);
}

/** Orders the open cart, and pays with the stored card. */
export async function orderAndPay(page: Page) {
  await confirmOrder(page);
  await payAtTerminal(page);
}
