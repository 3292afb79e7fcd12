/*
 * Runs the shop pages against a real store, with a fake clock, a fake fetch and a plain array for
 * the navigation stack. Most tests call open, which fills the store through refresh and then draws
 * the page that suits the shops; a later refresh plays a change on the server. The results are
 * read from the screen, the cart lines in the store, or the titles left on the stack. The store is
 * new for each test, while place and stack are set by open, so helpers that use them have to come
 * after it.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { OpeningHoursRecord, ProductRecord, ShopRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { ScreenContext, type Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { setRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { ProductOptionsModal } from '@/features/cart/components/ProductOptionsModal';
import { ProductPicture } from '@/features/cart/components/ProductPicture';
import { addToCart, setCartRestrictions, setProductWithOptions } from '@/features/cart/state/cartActions';
import { selectCartLines } from '@/features/cart/state/cartSelectors';
import { loadProductsData } from '@/features/dataSource/state/featureActions';
import { setDataSourceInstance, type DataSourceType } from '@/features/dataSource/state/mainReducer';
import { setEvents } from '@/features/events/state/eventsActions';
import { ProductsContainer } from './ProductsContainer';
import { SAMPLE_EVENT_ID, sampleShop } from './sampleShop';
import { ShopsContainer } from './ShopsContainer';
import { SingleShopPage } from './SingleShopPage';

// Each drawing of a row draws its picture.
jest.mock('@/features/cart/components/ProductPicture', () => ({ ProductPicture: jest.fn(() => null) }));

const feature = { id: 'food', name: 'Food', type: 'core/products', target: 'PICKUP' };
/**
 * Has the same delivery type as the feature's target, so prepareShops keeps each shop made here.
 */
const shop = (id: string, products: string[] = []): ShopRecord => ({
  id,
  name: id,
  deliveryType: 'PICKUP',
  products,
});
/**
 * In stock and published, as productRows demands; a test overrides just the fields it is about.
 */
const product = (id: string, own?: Partial<ProductRecord>) => ({
  id,
  name: id,
  price: 2,
  stockCount: 9,
  published: true,
  ...own,
});

let store: AppStore;
let place: DataSourceType;
let stack: RouteRecord[];
/**
 * Changes the shared array in place: replace swaps the last route and leaves those below it alone.
 */
const navigator = {
  pop: () => void stack.pop(),
  replace: (route: RouteRecord) => void stack.splice(-1, 1, route),
  getCurrentRoutes: () => stack,
} as Navigator;
const titles = () => stack.map(({ title }) => title);
/**
 * Even a time of 0 lets pending promises and due timers finish inside act, so the drawing is up to
 * date afterwards.
 */
const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Each product has a button with the same text, so the search is kept within the row labelled with
 * the name.
 */
const buy = (name: string) => fireEvent.press(within(screen.getByLabelText(name)).getByText(texts.addToCart));

async function refresh(categories: ShopRecord[], products: ProductRecord[] = []) {
  // The categories of a feature in the server's answer are what the store keeps as its shops.
  const data = { products, features: [{ featureId: feature.id, categories }] };
  global.fetch = (async () => ({ status: 200, json: async () => data })) as never;
  // Reads place to choose between event and venue, so open sets that before it calls this.
  act(() => void store.dispatch(loadProductsData('arena', PRODUCT_SOURCE_ENTITY[place])));
  await wait();
}

/** Opens the first of the shops, or their list where there is none. */
async function open(shops: ShopRecord[], products?: ProductRecord[], at: DataSourceType = 'EVENT') {
  place = at;
  store.dispatch(setDataSourceInstance({ id: 'arena', name: 'Arena' }, place));
  await refresh(shops, products);
  // Page -1 with no shop makes ProductsContainer fall back to index 0, the first shop.
  const route = shops.length
    ? routeTo('ProductsContainer', { shops, feature, page: -1, shop: null })
    : routeTo('ShopsContainer', { shops, feature });
  // A page lies below the opened one, so a pop has somewhere to lead.
  stack = [routeTo('EventsPage'), route];
  store.dispatch(setRoute(route));
  const page = { navigator, openDrawer() {}, closeDrawer() {} };
  render(
    <Provider store={store}>
      <ScreenContext.Provider value={{ ...page, route }}>
        {route.title === 'ShopsContainer' ? (
          <ShopsContainer {...page} route={route} />
        ) : (
          <ProductsContainer {...page} route={route} />
        )}
      </ScreenContext.Provider>
      <ProductOptionsModal />
    </Provider>,
  );
  await wait();
}

beforeEach(() => {
  // A Monday, 30 seconds before noon UTC; the opening hours test counts on both.
  jest.useFakeTimers({ now: new Date('2030-01-07T11:59:30Z') });
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  store = createAppStore();
});
afterEach(() => jest.useRealTimers());

it('takes a product off sale in the same minute as another opens', async () => {
  const from = (hours: number): OpeningHoursRecord => ({
    periods: [{ weekdayName: 'monday', hours, minutes: 0, durationMinutes: 60, open: true }],
    exceptions: [],
  });
  // Porridge sells from 11:00 for 60 minutes and Soup from 12:00, so one closes at the moment the
  // other opens.
  await open(
    [shop('Cafe', ['Porridge', 'Soup'])],
    [product('Porridge', { openingHours: from(11) }), product('Soup', { openingHours: from(12) })],
  );
  // getByText throws when two elements match, so this also proves that the other product is
  // absent.
  expect(screen.getByText(/Porridge|Soup/)).toHaveTextContent('Porridge');
  // Moves the clock to 12:00:30, past the change at noon.
  await wait(60_000);
  expect(screen.getByText(/Porridge|Soup/)).toHaveTextContent('Soup');
});

it('draws only the row of the product that is bought', async () => {
  await open(
    [shop('Bar', ['Tea', 'Bun']), shop('Cafe')],
    [product('Tea', { imageUrl: 'tea' }), product('Bun')],
  );
  // Opening has already drawn both rows; those calls must not count.
  jest.mocked(ProductPicture).mockClear();
  buy('Tea');
  await wait(1000);
  // One call with Tea's picture: a redrawn Bun, or a second drawing of Tea, would make the list
  // longer.
  expect(jest.mocked(ProductPicture).mock.calls.map(([{ icon }]) => icon)).toEqual(['tea']);
});

it('keeps ticks in their order, changes a line in place, and adds one more after the cart has moved', async () => {
  const options = { name: 'Extras', multiSelect: true, optionValues: ['Bacon', 'Onion', 'Egg'] };
  await open([shop('Grill', ['Burger'])], [product('Burger', { options })]);
  const lines = () => selectCartLines(store.getState());
  // Presses the given options in the open dialog, saves, and returns the ticked options of each
  // cart line.
  const choose = async (...values: string[]) => {
    await wait();
    values.forEach(name => fireEvent.press(screen.getByLabelText(name)));
    fireEvent.press(screen.getByText(new RegExp(texts.saveButton, 'i')));
    await wait();
    return lines().map(line => line.selectedOption);
  };

  buy('Burger');
  // The second press on Onion unticks it. Egg stays before Bacon, as ticked, though the product
  // lists Bacon first.
  expect(await choose('Egg', 'Onion', 'Bacon', 'Onion')).toEqual([['Egg', 'Bacon']]);
  // Opens the dialog again for the existing line, with Egg and Bacon ticked. Pressing Egg leaves
  // Bacon, and there is still one line.
  act(() => void store.dispatch(setProductWithOptions(lines()[0]!)));
  expect(await choose('Egg')).toEqual([['Bacon']]);
  // Moves the cart to another shop that sells the same product, then opens the dialog without a
  // subId or ticks, so that saving adds a line and leaves the first alone.
  act(() => {
    store.dispatch(setCartRestrictions(shop('Kiosk', ['Burger'])));
    store.dispatch(setProductWithOptions({ ...lines()[0]!, subId: undefined, selectedOption: undefined }));
  });
  expect(await choose()).toEqual([['Bacon'], []]);
});

it.each([
  ['EVENT', ['EventsPage', 'MainPage']],
  ['VENUE', ['EventsPage']],
] as const)('leaves when no shop is left at the %s', async (at, left) => {
  // There is one shop, so the page on top is ProductsContainer when the next answer takes it away.
  // At an event MainPage replaces it; at a venue it is popped.
  await open([shop('Bar')], [], at);
  await refresh([]);
  expect(titles()).toEqual(left);
});

it('lets a guest finish in the cart while their shop goes, and shows the next one after it', async () => {
  await open([shop('Bar'), shop('Cafe')]);
  const focusOn = (route: RouteRecord) => act(() => void store.dispatch(setRoute(route)));
  // The cart covers the products page, and the store's route is set to match, as both tell a page
  // whether it is in front.
  stack.push(routeTo('CartPage'));
  focusOn(stack[2]!);
  // Bar goes while the guest is in the cart; the page beneath must not touch the stack then.
  await refresh([shop('Cafe')]);
  navigator.pop();
  focusOn(stack[1]!);
  expect(titles()).toEqual(['EventsPage', 'ProductsContainer']);
  // Back on the page, the pager has moved on to the shop that is left.
  expect(screen.getByText('CAFE')).toBeTruthy();
});

it.each([
  [[shop('Bar')], 'ProductsContainer'],
  [[shop('Bar'), shop('Cafe')], 'ShopsContainer'],
])('opens a shop that comes late only if it is the only one (%#)', async (shops, title) => {
  // With no shops this opens the ShopsContainer, which sees the shops arrive in the next step.
  await open([]);
  await refresh(shops);
  expect(titles()).toEqual(['EventsPage', title]);
});

// The last two columns are the paths asked of the server, in order, and the names left in the
// cart.
it.each([
  ['listed', SAMPLE_EVENT_ID, ['productdata', 'seatmap'], []],
  ['unknown', 'arena', [], ['Tea']],
])(
  'prepares the store for the sample shop only where its event is known: %s',
  async (_, listed, asked, left) => {
    // Takes the id of the sample shop's first product, so the sample shop sells it once it is
    // loaded.
    const tea = product(sampleShop.products![0]!, { name: 'Tea' });
    const sample = { id: SAMPLE_EVENT_ID, name: 'Sample', startTime: 0 };
    // Just the list of events differs between the cases; the current event is the sample one in
    // both.
    store.dispatch(setEvents([{ ...sample, id: listed }]));
    store.dispatch(setDataSourceInstance(sample, 'EVENT'));
    // Something from another shop in the cart shows whether the page has cleared it.
    store.dispatch(addToCart(tea, shop('Bar', [tea.id])));
    const urls: string[] = [];
    global.fetch = (async (url: string) => {
      urls.push(url);
      const body = url.endsWith('seatmap')
        ? { levelNames: [], values: {} }
        : { products: [tea], features: [] };
      return { status: 200, json: async () => body };
    }) as never;

    const page = { route: routeTo('SingleShopPage'), navigator, openDrawer() {}, closeDrawer() {} };
    render(
      <Provider store={store}>
        <ScreenContext.Provider value={page}>
          <SingleShopPage {...page} />
        </ScreenContext.Provider>
      </Provider>,
    );
    await wait();
    // Compares the whole list, so a further request or another order fails too; the unknown event
    // must cause none.
    expect(urls).toEqual(asked.map(path => `https://server.test/user/events/${SAMPLE_EVENT_ID}/${path}`));
    expect(selectCartLines(store.getState()).map(({ name }) => name)).toEqual(left);
    // In the unknown case Tea is still in the cart, but no product was loaded for the shop to
    // show.
    expect(screen.queryAllByText('Tea')).toHaveLength(asked.length ? 1 : 0);
  },
);
