import type { RouteTitle } from '../../src/core/navigation/_navPages';
import type { OpenerArguments } from '../../src/core/navigation/routeTo';
import { expect, expectRoute, openApp, openPage, storeOf, type Control, type Page } from '../support';

export type Stage = { page: Page; control: Control };
export type Step = (stage: Stage) => Promise<unknown>;

export const MATCH = 'revontulet-korpit';
export const NO_GREETING = { popupMarketingTitle: null, popupMarketingText: null };

export const inFront = (page: Page) => page.locator(':not([inert], [inert] *)');

export const inTurn =
  (...steps: Step[]): Step =>
  async stage => {
    for (const step of steps) await step(stage);
  };

export const open =
  <Title extends RouteTitle>(title: Title, ...params: OpenerArguments<Title>): Step =>
  ({ page }) =>
    openPage(page, title, ...params);

export const reach =
  (title: RouteTitle): Step =>
  ({ page }) =>
    expectRoute(page, title);

export const press =
  (name: string | RegExp, role: 'button' | 'link' | 'tab' = 'button'): Step =>
  ({ page }) =>
    page.getByRole(role, { name }).and(inFront(page)).last().click();

export const see =
  (text: string | RegExp): Step =>
  ({ page }) =>
    expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible();

export const tellServer =
  (...call: Parameters<Control>): Step =>
  ({ control }) =>
    control(...call);

export const launch: Step = ({ page }) => page.goto('/');
export const started: Step = ({ page }) => openApp(page);

export const follow =
  (link: string): Step =>
  ({ page }) =>
    // The browser takes no notice of the address that it has already.
    page.evaluate(`history.replaceState(history.state, '', '/'); location.hash = '#${link}'`);

const productsAreThere: Step = ({ page }) =>
  expect
    .poll(() =>
      storeOf(page).read(state => state.featureReducer.get('products').some(p => p.id === 'makkara')),
    )
    .toBe(true);

export const atMatch = inTurn(follow(`event/${MATCH}`), reach('MainPage'), productsAreThere);

export const inShop = (name: string) =>
  inTurn(atMatch, press('Nouda tiskiltä'), press(new RegExp(`^${name}`)), reach('ProductsContainer'));

const fillCart: Step = async ({ page }) => {
  const store = storeOf(page);
  const shops = await store.read(state => [...state.featureReducer.get('featureToProducts').values()].flat());
  const products = await store.read(state => state.featureReducer.get('products').toArray());
  const shop = shops.find(({ id }) => id === 'tiski2');
  for (const productId of ['grillilautanen', 'grillilautanen', 'kahvi']) {
    const product = products.find(({ id }) => id === productId)!;
    await store.dispatch({ type: 'ADD_TO_CART', product, shop, analytics: false });
  }
};

export const atCart = inTurn(atMatch, fillCart, open('CartPage'));

/** A record of the demo world, as the server has it. */
export const withRecord =
  <Found>(path: string, step: (record: Found) => Step): Step =>
  async stage =>
    step(await stage.control<Found>('GET', path))(stage);
