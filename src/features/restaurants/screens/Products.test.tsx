/*
 * Runs the products page against a real store, with faked network answers, storage and timers.
 * `open` builds the store, draws the page and lets the first requests finish; the tests then press
 * tabs and buttons and look at the screen, the store or the recorded navigation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { FeatureRecord, ProductRecord, ShopRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { config } from '@/core/config/config';
import { ScreenContext, type Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { texts } from '@/core/texts/texts';
import { selectLastPickupPoint } from '@/features/cart/state/productsReducer';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { storage } from '@/platform/storage/storage';
import { Products } from './Products';

// Jest lifts this call above the imports, so the page already gets the fake; the factory therefore
// has to `require` it instead of using an imported name.
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const food: FeatureRecord = { id: 'food', name: 'Food', type: 'core/restaurants', target: 'PICKUP' };
/**
 * The id is the name in small letters, so buying at 'Grill' must be remembered as 'grill'.
 */
const shop = (name: string, deliveryType: string, products: string[]): ShopRecord => ({
  id: name.toLowerCase(),
  name,
  deliveryType,
  products,
});
/**
 * 'PICKUP' and 'Pickup' count as one delivery type. Sorted, its shops are Attic, Cafe and Grill;
 * Attic has no products and so gets no tab. Waiter comes first, which puts the seat tab before the
 * pickup tab.
 */
const shops = [
  shop('Waiter', 'seat', ['tea']),
  shop('Grill', 'PICKUP', ['sausage', 'corn']),
  shop('Attic', 'Pickup', []),
  shop('Cafe', 'PICKUP', ['tea']),
];
/**
 * Corn has a count of 0 and is left out, while sausage has no count at all and stays on sale.
 */
const products: ProductRecord[] = [
  { id: 'tea', name: 'Tea', price: 2, stockCount: 5 },
  { id: 'sausage', name: 'Sausage', price: 4 },
  { id: 'corn', name: 'Corn', price: 3, stockCount: 0 },
];
const productData = { '/productdata': { products, features: [{ featureId: 'food', categories: shops }] } };

/**
 * Moves the fake clock on by two seconds, with the promises in between, inside `act` so that React
 * has drawn the results.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

/** A request without an answer fails. */
async function open(answers: Record<string, unknown>) {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  global.fetch = jest.fn(async (url: string) => {
    // Looked up at each request, so a test can add answers to the same object later.
    const answer = answers[url.replace(`${config.apiUrl}/events/match`, '')];
    return { status: answer ? 200 : 500, json: async () => answer ?? {} };
  }) as never;
  const store = createAppStore();
  store.dispatch(openDataSource({ id: 'match', name: 'Match', startTime: 0, features: [food] }, 'EVENT'));
  const route = routeTo('FeaturePage', { featureType: food.type, selectedFeature: food, delivery: 'PICKUP' });
  // The moves are recorded but change nothing: the page stays drawn with its first route after
  // `replace` or `push`.
  const moves = { push: jest.fn(), replace: jest.fn(), getCurrentRoutes: () => [route] };
  const navigator = moves as unknown as Navigator;
  const page = { route, navigator, openDrawer: jest.fn(), closeDrawer: jest.fn() };
  const draw = () =>
    render(
      <Provider store={store}>
        <ScreenContext value={page}>
          <Products {...page} />
        </ScreenContext>
      </Provider>,
    );
  draw();
  await settle();
  return { store, moves, draw };
}

it("opens each tab's own shop, and begins next time where the guest bought", async () => {
  const { store, draw } = await open(productData);
  expect(screen.queryByText('Attic')).toBeNull();
  pressTab('Grill');
  expect(screen.getByText('Sausage')).toBeTruthy();
  expect(screen.queryByText('Corn')).toBeNull();

  fireEvent.press(screen.getByText(texts.addToCart));
  await settle();
  expect(selectLastPickupPoint(store.getState())).toBe('grill');
  expect(await storage.getItem('lastPickupPoint')).toBe('grill');
  screen.unmount();
  // The same store with a newly mounted page: the remembered shop is read once per mount, so
  // Grill's products show without a press.
  draw();
  expect(screen.getByText('Sausage')).toBeTruthy();
});

it('asks for a seat on the tab that delivers there, wherever it stands', async () => {
  const { moves } = await open(productData);
  pressTab(texts.deliveryType_PICKUP);
  // Compares the whole list of calls, so a second `replace` would fail too.
  expect(moves.replace.mock.calls).toMatchObject([[{ delivery: 'PICKUP' }]]);
  pressTab(texts.deliveryType_SEAT);
  expect(moves.push.mock.calls).toMatchObject([[{ title: 'SeatSelectPage' }]]);
});

it('offers a reload until shops and products have come', async () => {
  const answers = {};
  await open(answers);
  const reload = async () => {
    fireEvent.press(screen.getByLabelText(texts.reloadProducts));
    await settle();
  };
  // This reload still fails, which shows that the button remains after an error; the next one
  // finds the answers.
  await reload();
  Object.assign(answers, productData);
  await reload();
  pressTab('Cafe');
  expect(screen.getByText('Tea')).toBeTruthy();
});
