/*
 * Guards how little is drawn when the cart changes, with the real store and reducers behind the
 * components. Mocked drawing functions serve as counters: `stylize` logs the name of each style
 * asked for, and `FadingModal` logs each time a window is drawn. The tests fill the cart through
 * its own action, render, and then look at what one more piece sets off.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { Provider } from 'react-redux';
import type { ProductRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { ScreenContext, type Navigator, type ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { testRoute } from '@/core/navigation/testRoute';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { FadingModal } from '@/ui/modals/FadingModal';
import { MinimizedCart } from '../components/MinimizedCart';
import { stylize } from '../components/shoppingCartStyles';
import { addToCart } from '../state/cartActions';
import { CartPage } from './CartPage';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/ui/modals/FadingModal', () => ({ FadingModal: jest.fn(() => null) }));
// Whatever the cart draws asks for its style.
jest.mock('../components/shoppingCartStyles', () => {
  // The real styles still apply; the wrapper just records the calls.
  const real = jest.requireActual('../components/shoppingCartStyles');
  return { ...real, stylize: jest.fn(real.stylize) };
});

const shop = { id: 'bar', name: 'Bar', deliveryType: 'PICKUP', products: [] };
const below = testRoute('MainPage');
const cart = routeTo('CartPage');

let store: AppStore;
/**
 * A repeated name adds a piece to its line, as these products have no options.
 */
const fill = (names: string[]) =>
  names.forEach(id => store.dispatch(addToCart({ id, name: id, price: 2 } as ProductRecord, shop)));
/**
 * Hands out the very array it was given, so a route pushed later is seen by components already
 * rendered.
 */
const pageOf = (route: ScreenProps['route'], stack: ScreenProps['route'][]) =>
  ({ route, navigator: { getCurrentRoutes: () => stack } as Navigator }) as ScreenProps;

beforeEach(() => {
  jest.useFakeTimers();
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  // Never settles, so no server reply can change the store or cause a drawing in the middle of a
  // test.
  global.fetch = () => new Promise<Response>(() => {});
  store = createAppStore();
});
afterEach(() => jest.useRealTimers());

it('draws one row and the new price for one more piece: no other row, and none of the closed windows', async () => {
  fill(['Tea', 'Bun', 'Pie']);
  render(
    <Provider store={store}>
      <ScreenContext value={pageOf(cart, [below, cart])}>
        <CartPage {...(pageOf(cart, [below, cart]) as ScreenProps<'CartPage'>)} />
      </ScreenContext>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
  // Forgets the calls of the first drawing but keeps the mocks' implementations, so what follows
  // counts the press alone.
  jest.clearAllMocks();

  fireEvent.press(screen.getByRole('button', { name: `${texts.oneMoreButton}: Bun` }));
  await act(() => jest.advanceTimersByTimeAsync(0));
  const drawn = jest.mocked(stylize).mock.calls.map(([name]) => name);
  expect(drawn.filter(name => name === 'cartProductsListItem')).toHaveLength(1);
  expect(drawn).not.toContain('cartProductsListSeparator');
  expect(FadingModal).not.toHaveBeenCalled();
  // Four pieces at 2 € each. `getByText` throws when nothing matches, which makes it the check.
  screen.getByText(new RegExp(`^${texts.submitOrder}:8.00`));
});

it('moves the small bar of the page in front alone', () => {
  const spring = jest.spyOn(Animated, 'spring');
  fill(['Tea']);
  const stack = [below];
  render(
    <Provider store={store}>
      <ScreenContext value={pageOf(below, stack)}>
        <MinimizedCart />
      </ScreenContext>
    </Provider>,
  );
  act(() => fill(['Tea']));
  expect(spring).toHaveBeenCalledTimes(1);
  // Another page now lies in front of the one that holds the bar.
  stack.push(cart);
  act(() => fill(['Tea']));
  expect(spring).toHaveBeenCalledTimes(1);
  // The hidden bar still follows the count; it just no longer springs.
  screen.getByText('3');
});
