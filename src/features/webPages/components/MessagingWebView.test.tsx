/*
 * Tests how a web page's messages reach the app: heights go to a callback, products go to the
 * cart, and the rest ends as a warning. `show` builds a fresh store and view for each test and
 * returns a `say` function that plays the page's part.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { List, Map } from 'immutable';
import { Provider } from 'react-redux';
import { actionTypes } from '@/core/state/actionTypes';
import { setFields } from '@/core/state/maps/setFields';
import { testStore } from '@/core/state/testStore';
import { texts } from '@/core/texts/texts';
import { cartReducer } from '@/features/cart/state/cartReducer';
import { selectCartLines } from '@/features/cart/state/cartSelectors';
import { featureReducer } from '@/features/dataSource/state/featureReducer';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { loadTestTheme } from '@/theme/testTheme';
import { MessagingWebView } from './MessagingWebView';

// The factory uses `require` because Jest moves this call above the imports, where imported names
// are not yet set.
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));

const page = 'https://venue.test/info';
const products = List(['beer', 'scarf'].map(id => ({ id, name: id, price: 5 })));
const shop = (id: string, product: string) => ({ id, name: id, deliveryType: 'PICKUP', products: [product] });
/**
 * Two shops under different features, each selling one product, so that a pair of known but
 * unrelated ids can be tried.
 */
const featureToProducts = Map([
  ['drinks', [shop('bar', 'beer')]],
  ['fans', [shop('fanShop', 'scarf')]],
]);

function show() {
  loadTestTheme();
  // Keeps expected warnings out of the output and lets them be counted.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const initial = () => setFields(featureReducer.initial(), { products, featureToProducts });
  const store = testStore({ cartReducer, featureReducer: { ...featureReducer, initial } });
  const setHtmlHeight = jest.fn();
  render(
    <Provider store={store}>
      <MessagingWebView source={{ uri: page }} title="Info" setHtmlHeight={setHtmlHeight} />
    </Provider>,
  );
  // The address defaults to the shown page; a test passes another one to speak as a foreign page.
  const say = (data: string, url = page) =>
    fireEvent(screen.getByLabelText('Info'), 'message', { nativeEvent: { url, data } });
  return { store, setHtmlHeight, say };
}

it('gives the page the height that it tells', () => {
  const { say, setHtmlHeight } = show();
  // `parseInt` reads 1200 from the first and 80 from the second, dropping the fraction and the
  // unit. The last two give no number and so no call.
  ['1200', ' 80.5px', 'tall', ''].forEach(height => say(`DEFINE_WEB_VIEW_HEIGHT/${height}`));
  // `constructor` is a name that plain objects inherit, so it checks that only the component's own
  // actions are found.
  ['SCROLL_TO_TOP', '', 'constructor/1'].forEach(text => say(text));
  expect(setHtmlHeight.mock.calls).toEqual([[1200], [80]]);
  expect(console.warn).toHaveBeenCalledTimes(4);
});

it('puts products of the venue into the cart, for its own page only', () => {
  const { store, say } = show();
  const cart = () => selectCartLines(store.getState()).map(({ id, count }) => `${count} ${id}`);

  // Each of these four fails for one reason: a foreign address, an unknown shop, an unknown
  // product, and a shop that does not sell the product.
  say('ADD_TO_CART/bar/beer', 'https://elsewhere.test/');
  say('ADD_TO_CART/nowhere/beer');
  say('ADD_TO_CART/bar/water');
  say('ADD_TO_CART/bar/scarf');
  expect(cart()).toEqual([]);
  say('ADD_TO_CART/bar/beer');
  expect(cart()).toEqual(['1 beer']);

  // A refusal must show its alert and leave the flag lowered, ready for the next one.
  store.dispatch({ type: actionTypes.SET_CART_RESTRICTIONS_ERROR });
  expect(fakeAlert.shown?.title).toBe(texts.cartAddDeniedTitle);
  expect(store.getState().cartReducer.get('restrictionsError')).toBe(false);
});
