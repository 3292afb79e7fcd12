import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { config } from '@/core/config/config';
import { manageTokens } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import { isError, isSuccess } from '@/core/state/outcomes/requestStatus';
import type { Callbacks } from '@/core/state/workers/callbacks';
import { connectPurchasing, type PurchasingProps } from '@/features/bill/components/connectPurchasing';
import {
  createPurchaseRequestPayload,
  createShoppingCartPurchasePayload,
} from '@/features/bill/rules/purchasePayloads';
import * as bill from '@/features/bill/state/billActions';
import {
  getTimeSlots,
  selectDeliveryMethod,
  setDeliveryAddress,
  verifyDeliveryAddress,
} from '@/features/bill/state/deliveryActions';
import { purchase, refreshPurchasingOrder, verify } from '@/features/bill/state/purchaseActions';
import { addToCart } from '@/features/cart/state/cartActions';
import { getProducts } from '@/features/market/state/productsActions';
import { getVenue } from '@/features/market/state/venueActions';
import * as payments from '@/features/payments/state/paymentMethodActions';
import { validateSelectedCart } from '@/features/payments/state/validateSelectedCart';
import { confirmSeat, setSeatLevelValue } from '@/features/seats/state/newerSeatActions';
import {
  selectPaymentMethodHOC,
  type CartPaymentProps,
} from '@/features/serverCart/components/selectPaymentMethodHOC';
import * as routines from '@/features/serverCart/state/shoppingCartRoutines';
import { getCart } from '@/features/serverCart/state/shoppingCartSelectors';
import { fakeAlert } from '@/platform/alert/alert.fake';
import { fakeLinks } from '@/platform/links/links.fake';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { shownToasts } from '@/platform/toast/toast.fake';
import type { LoggedRequest } from '../../../demo/state/Demo';
import { exchange } from '../../../demo/testClient';
import { fillStore } from '../start/fillStore';
import { loadStartData, startTestApp, until } from '../testApp';
import { createAppStore } from './createAppStore';
import { middlewareList } from './middlewares';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/alert/alert', () => require('@/platform/alert/alert.fake'));
jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('@/platform/toast/toast', () => require('@/platform/toast/toast.fake'));

const HALL = 'revontulihalli';
const PICKUP = `${HALL}-nouto`;
const REPORT = '/orders/trackingcode/clientresult';

const seen: string[] = [];
middlewareList.push(() => next => action => {
  seen.push(action.type);
  return next(action);
});

let app: Awaited<ReturnType<typeof startTestApp>>;
let store: AppStore;
let ordersBefore = 0;

const state = () => store.getState();
const control = (method: string, path: string, body?: object) => app.world.control(method, path, body);
const outcomeOf = <Reply,>(request: (callbacks: Callbacks<Reply>) => AppAction) =>
  new Promise<Reply>((onSuccess, onFailure) => store.dispatch(request({ onSuccess, onFailure })));
const asked = (path: string): Promise<LoggedRequest[]> => control('GET', `/requests?path=${path}`);
const newOrders = async () => (await control('GET', '/orders')).length - ordersBefore;
const statusRequests = async () =>
  (await asked('/orders/trackingcode/{id}')).filter(({ method }) => method === 'GET');

/** For what shows only at the server, or on the device. */
async function eventually(reached: () => unknown) {
  while (!(await reached())) await new Promise(resolve => setTimeout(resolve, 5));
}
async function reports(count: number) {
  await eventually(async () => (await asked(REPORT)).length >= count);
  return (await asked(REPORT)).map(({ body }) => body);
}

/** Gives the cents that the terminal was asked for. */
async function payAtTerminal() {
  const paymentMethodId = state().paymentMethods.selectedPaymentMethod!.id;
  const { redirectSuccess, transactionId } = await outcomeOf<payments.Transaction>(callbacks =>
    payments.purchaseByTransactionId({ paymentMethodId, amount: 0, ...callbacks }),
  );
  await exchange('POST', redirectSuccess);
  return (await control('GET', `/transactions/${transactionId}`)).amount;
}

function addThree() {
  const { shopsById, productsById } = state().products;
  for (const id of ['grillilautanen', 'grillilautanen', 'lager'])
    store.dispatch(bill.addToCart(PICKUP, shopsById.tiski2!, productsById[id]!));
}
async function verified() {
  store.dispatch(verify());
  await until(store, ({ cart }) => isSuccess(cart.verifyRequest.status));
}
async function fillBill() {
  addThree();
  await verified();
}

async function buy() {
  store.dispatch(purchase());
  await until(
    store,
    ({ cart: { purchaseRequest } }) => isSuccess(purchaseRequest.status) || isError(purchaseRequest.status),
  );
}

beforeAll(async () => void (app = await startTestApp()));
afterAll(() => app.close());
beforeEach(async () => {
  fakeStorage.reset();
  await control('POST', '/reset', {});
  await control('POST', '/login', { email: 'vakio@esimerkki.test', client: 'phone' });
  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await fillStore(store.dispatch, await loadStartData(store));
  await outcomeOf(callbacks => getVenue(HALL, callbacks));
  await until(store, ({ products, seats }) => products.products.length && seats.venueId);
  store.dispatch(payments.selectPaymentMethod(state().paymentMethods.paymentMethods[0]!));
  ordersBefore = (await control('GET', '/orders')).length;
  seen.length = shownToasts.length = 0;
});
afterEach(async () => expect(await app.world.violations()).toEqual([]));

describe('the bill', () => {
  it('is verified, paid and becomes one order, and leaves the live cart alone', async () => {
    const { shopsById, productsById } = state().products;
    store.dispatch(addToCart(productsById.lager!, shopsById.tiski2));
    const liveCart = () => JSON.stringify(state().cartReducer);
    await outcomeOf(callbacks => getProducts(HALL, 'venues', false, callbacks));
    expect((await asked(`/venues/${HALL}/productdata`)).map(({ status }) => status)).toEqual([200, 304]);
    addThree();
    store.dispatch(bill.getPromoCodeDiscount('VIITONEN'));
    await until(store, ({ cart }) => cart.promoCode.value);
    expect(state().cart.billActualPrice).toBe(15.2);
    await verified();
    expect(state().cart.billActualPrice).toBe(15.7);
    store.dispatch(
      bill.setDiscountByTypeSelected('compensation', state().cart.discountsByType.compensation[0]!),
    );
    expect(await payAtTerminal()).toBe(1420);
    const live = liveCart();
    expect(live).toContain('lager');
    await buy();

    expect(await reports(1)).toMatchObject([{ success: true, id: expect.stringMatching(/^tilaus/) }]);
    expect([await newOrders(), state().cart.bill.size, state().paymentMethods.transactionId]).toEqual([
      1,
      0,
      '',
    ]);
    expect(state().user.profile.discountAccount).toMatchObject([{ balance: 0 }]);
    expect(JSON.stringify(state().userReducer)).toContain('"balance":0');
    expect(liveCart()).toBe(live);
  });

  it('costs with options and a coupon what the server makes it', async () => {
    // The coupon's tenth has half a cent.
    await control('PATCH', '/products/hampurilainen', { tags: 'Fanituotteet', price: 10.75 });
    await outcomeOf(callbacks => getProducts(HALL, 'venues', false, callbacks));
    const burger = state().products.productsById.hampurilainen!;
    const options = Object.fromEntries(
      burger.optionsList!.map(({ name, items }) => [name, items!.slice(-1)]),
    );
    store.dispatch(bill.addToCart(PICKUP, state().products.shopsById.tiski2!, burger, options));
    await fillBill();
    await outcomeOf(callbacks => bill.getDiscountCoupons(false, callbacks));
    const { billActualPrice, discountCoupons } = state().cart;
    store.dispatch(bill.selectDiscountCoupon(discountCoupons.find(({ id }) => id === 'etu-kanta-asiakas')!));
    expect(state().cart.billActualPrice).toBeLessThan(billActualPrice);
    await payAtTerminal();
    await buy();
    expect(await reports(1)).toMatchObject([{ success: true }]);
  });

  it('names the address only for a delivery to the home, with its fee', async () => {
    await control('PATCH', `/venues/${HALL}`, { homeDeliveryFee: 4.9 });
    const address = { streetAddress: 'Jäätie 1', city: 'Kuuralahti' };
    store.dispatch(setDeliveryAddress(address));
    await outcomeOf(callbacks => verifyDeliveryAddress(address, callbacks));
    const resolved = {
      ...address,
      formattedAddress: 'Jäätie 1, Kuuralahti',
      geoLatitude: expect.any(Number),
    };
    store.dispatch(selectDeliveryMethod({ id: 'mukaan' }));
    const delivery = () => createPurchaseRequestPayload(state()).delivery;
    expect([delivery().pickupType, delivery().deliveryAddress]).toEqual(['mukaan', undefined]);

    const { shopsById, productsById } = state().products;
    store.dispatch(
      bill.addToCart(PICKUP, { ...shopsById.tiski2!, deliveryType: 'homedelivery' }, productsById.lager!),
    );
    await verified();
    expect(delivery()).toMatchObject({
      type: 'HOMEDELIVERY',
      price: 4.9,
      pickupType: 'address',
      deliveryAddress: resolved,
    });

    store.dispatch(routines.setDeliveryFreeText.action({ deliveryFreeText: 'Ovikoodi 12' }));
    const ids = { id: 'kori', merchantId: '', venueId: '', featureId: '', userId: '', outletId: '' };
    const ofServerCart = (selected: boolean) =>
      createShoppingCartPurchasePayload(state(), {
        ...ids,
        totalPriceWithDiscounts: 1,
        delivery: { deliveryTypes: [{ id: 'koti', name: '', type: 'HOMEDELIVERY', selected }] },
      }).delivery;
    expect(ofServerCart(true).homeDeliveryAddress).toMatchObject({
      ...resolved,
      city: '',
      addressType: 'home',
    });
    expect(ofServerCart(false)).toMatchObject({
      homeDeliveryAddress: undefined,
      deliveryFreeText: 'Ovikoodi 12',
    });
  });

  it('names a seat only while it is whole, and a transaction only while there is one', () => {
    const payload = () => JSON.parse(JSON.stringify(createPurchaseRequestPayload(state())));
    ['A', '12', '3'].forEach((value, level) => store.dispatch(setSeatLevelValue(level, value)));
    store.dispatch(confirmSeat());
    expect(payload()).toMatchObject({ delivery: { seat: { name: 'A/12/3' } }, venue: { id: HALL } });
    store.dispatch(setSeatLevelValue(0, 'B'));
    expect(payload().delivery.seat).toEqual({ levelNames: [], levelValues: [], name: '' });
    expect(Object.keys(payload().paymentMethod)).toEqual(['id']);
  });

  it('gets time slots, and coordinates for an address with a street', async () => {
    await outcomeOf(getTimeSlots);
    expect(state().cart.timeSlots).toHaveLength(4);
    const resolve = (streetAddress: string) =>
      outcomeOf(callbacks => verifyDeliveryAddress({ streetAddress }, callbacks));
    expect(await resolve('Jäätie 1')).toMatchObject({ geoLatitude: expect.any(Number) });
    await expect(resolve('')).rejects.toMatchObject({ error: { status: 400 } });
  });

  it.each([
    [{ status: 400, title: 'Keittiö on kiinni' }, 0, [false]],
    [{ drop: 'after' }, 1, [false, true]],
    [{ drop: 'before' }, 1, [false]],
    [{ status: 500 }, 1, [false]],
    [{ raw: '<html>' }, 1, [false]],
  ])('meets %j with %i status requests and the reports %j', async (fault, questions, told) => {
    await fillBill();
    await payAtTerminal();
    await control('POST', '/next', { path: '/orders/process', ...fault });
    await buy();
    const bought = told.includes(true);
    expect(await reports(told.length)).toMatchObject(told.map(success => ({ success })));
    expect(await statusRequests()).toHaveLength(questions);
    expect(isSuccess(state().cart.purchaseRequest.status)).toBe(bought);
    expect([await newOrders(), state().cart.bill.size]).toEqual(bought ? [1, 0] : [0, 2]);
    if ('title' in fault) expect(state().cart.purchaseRequest.error).toMatchObject({ title: fault.title });
  });

  it('is sent once by two presses at the same moment, and found by its code after a time-out', async () => {
    await fillBill();
    await payAtTerminal();
    await control('POST', '/next', { path: '/orders/process', delayMs: 1000 });
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
    const patience = jest.replaceProperty(config, 'fetchTimeout', 50);
    store.dispatch(purchase());
    store.dispatch(purchase());
    patience.restore();
    clock.mockRestore();
    expect(await reports(2)).toMatchObject([{ success: false }, { success: true }]);
    expect(await asked('/orders/process')).toHaveLength(1);
    expect([await newOrders(), state().cart.bill.size]).toEqual([1, 0]);
    expect(await statusRequests()).toHaveLength(1);
  });

  it('takes only the answer to the later of two purchases', async () => {
    await fillBill();
    await payAtTerminal();
    await control('POST', '/next', { path: '/orders/process', status: 400, title: 'Ruuhkaa', delayMs: 200 });
    store.dispatch(purchase());
    await eventually(async () => (await asked('/orders/process')).length);
    const { trackingCode } = state().cart.purchasePayload;
    await eventually(() => Date.now() !== trackingCode);
    store.dispatch(purchase());
    await eventually(async () => (await asked('/orders/process'))[0]?.status);
    expect(await reports(1)).toMatchObject([{ success: true }]);
    expect([await newOrders(), seen.includes('cart::PURCHASE_FAILURE')]).toEqual([1, false]);
  });

  it('stays when no answer names an order, and keeps the balance when the order names none', async () => {
    await fillBill();
    await control('POST', '/next', { path: '/orders/process', body: {} });
    await control('POST', '/next', { method: 'GET', path: '/orders/trackingcode/{id}', body: {} });
    await buy();
    expect([isError(state().cart.purchaseRequest.status), state().cart.bill.size]).toEqual([true, 2]);

    await control('POST', '/next', { path: '/orders/process', body: { submittedOrder: { id: 'tilaus' } } });
    await buy();
    await reports(2);
    expect(state().user.profile.discountAccount).toMatchObject([{ balance: 5 }]);
    expect(JSON.stringify(state().userReducer)).toContain('"balance":5');
  });
});

describe("the server's cart", () => {
  const cart = () => state().appCore.shoppingCart.selectedCart!;
  const item = (productId: string, count = 1) => ({
    productId,
    count,
    productOptionsIds: {},
    selectedOptionsItemCountById: {},
  });
  const keys = { venueId: HALL, featureId: PICKUP, outletId: 'tiski2' };
  const operations = async () => (await asked('/shoppingcart/{id}')).map(({ path }) => path.split('/')[2]);

  async function change(action: AppAction) {
    const before = cart();
    store.dispatch(action);
    await until(store, () => cart() !== before);
    return cart();
  }
  async function open() {
    store.dispatch(routines.createOrSelectCart.action(keys));
    await eventually(() => seen.filter(type => type === routines.updateCart.type).length === 2);
    return { shoppingCartId: cart().id };
  }

  it('is changed and priced by each operation, paid, ordered and renewed', async () => {
    const of = await open();
    expect(await operations()).toEqual(['new', 'validate']);
    const items = [item('grillilautanen', 2), item('olematon'), item('lager')];
    expect((await change(routines.addItemsToCart.action({ items }))).totalPriceWithDiscounts).toBe(20.7);
    store.dispatch({ type: 'ERROR/CLOSE_ERROR_DIALOG' });
    const removeLast = () =>
      change(routines.removeItemFromCart.action({ ...of, itemId: cart().items!.at(-1)!.id }));
    expect((await removeLast()).totalPriceWithDiscounts).toBe(13.5);

    await change(routines.addItemToCart.action({ ...of, ...item('hampurilainen') }));
    const options = {
      selectedProductOptionsByIds: { Lisukkeet: ['Pekoni'] },
      selectedOptionsItemCountById: { Pekoni: 2 },
    };
    await change(routines.updateItemInCart.action({ ...of, itemId: cart().items![1]!.id, ...options }));
    expect(cart().items![1]).toMatchObject({ price: 12.9 });
    await removeLast();

    const paymentMethod = cart().paymentMethods!.at(-1)!;
    store.dispatch(payments.selectPaymentMethod(paymentMethod));
    for (const action of [
      routines.selectCoupon.action({ ...of, couponId: 'etu-kanta-asiakas', couponType: 'NORMAL_COUPON' }),
      routines.selectDeliveryTimeOption.action({
        ...of,
        deliveryTimeOptionId: 'heti',
        deliveryTimeSlotId: 'aika',
      }),
      routines.selectDeliveryTypeOption.action({ ...of, deliveryTypeOptionId: 'PICKUP' }),
      routines.selectPickupTypeOption.action({ ...of, pickupTypeOptionId: 'mukaan' }),
      routines.selectOutlet.action({ ...of, outletId: 'tiski2' }),
      routines.selectSeat.action({ ...of, levelValues: ['A', '12', '3'] }),
      routines.selectPaymentMethod.action({ paymentMethod }),
    ])
      await change(action);
    expect([new Set(await operations()).size, state().appCore.error.showErrorDialog]).toEqual([12, false]);
    expect(cart().delivery).toMatchObject({ timeSlotId: 'aika', seat: { levelValues: ['A', '12', '3'] } });
    expect(cart().recommendedProductIds).not.toEqual([]);
    expect(state().products.shopsById.tiski2!.products).toEqual(
      expect.arrayContaining(cart().recommendedProductIds!),
    );

    expect(await payAtTerminal()).toBe(1350);
    expect(await change(payments.completePayTransaction())).toMatchObject({ ...keys, items: [] });
    expect(await reports(1)).toMatchObject([{ success: true }]);
    expect([await newOrders(), state().appCore.shoppingCart.carts]).toEqual([1, [cart()]]);
    expect(cart().id).not.toBe(of.shoppingCartId);
  });

  it('is found by the id that a change names, also by a number', async () => {
    await open();
    const id = 7 as never;
    store.dispatch(routines.updateCart.action({ updatedShoppingCart: { ...cart(), id } }));
    expect(getCart(String(id))(state())).toBe(cart());
  });

  it('takes the preselected coupon instead of a validation, and is found again by its keys', async () => {
    store.dispatch(routines.preselectCoupon.action({ couponId: 'etu-kanta-asiakas' }));
    const first = await open();
    expect(cart().coupons!.filter(({ selected }) => selected)).toMatchObject([{ id: 'etu-kanta-asiakas' }]);
    seen.length = 0;
    expect(await open()).toEqual(first);
    expect(await operations()).toEqual(['new', 'select_coupon', 'validate']);

    const { hampurilainen, lager } = state().products.productsById;
    store.dispatch(routines.startAddItemToCart.action({ product: hampurilainen! }));
    expect(state().appCore.shoppingCart.productOptionsDialog.product).toBe(hampurilainen);
    const { items } = await change(routines.startAddItemToCart.action({ product: lager! }));
    expect(items).toMatchObject([{ productId: 'lager', count: 1 }]);

    store.dispatch(signOutSuccess());
    expect(state().appCore.coupons.preselectedCouponId).toBeNull();
  });

  it('offers its ways to pay to a screen in selectPaymentMethodHOC', async () => {
    const drawn = jest.fn((_: CartPaymentProps & { title: string }) => null);
    const Screen = selectPaymentMethodHOC<{ title: string }>(drawn);
    const props = () => drawn.mock.lastCall![0];
    const changedBy = (press: () => void) =>
      act(async () => {
        const before = cart();
        press();
        await until(store, () => cart() !== before);
      });
    render(
      <Provider store={store}>
        <Screen title="Maksutapa" />
      </Provider>,
    );
    expect(props()).toMatchObject({ title: 'Maksutapa', selectedCartPaymentMethods: [] });

    await act(async () => void (await open()));
    const other = props().selectedCartPaymentMethods.find(({ selected }) => !selected)!;
    await changedBy(other.select);
    await changedBy(props().refreshSelectedCart);
    expect(props().selectedCartPaymentMethods.filter(({ selected }) => selected)).toMatchObject([
      { id: other.id },
    ]);
    expect((await operations()).slice(2)).toEqual(['select_payment_method', 'validate']);
  });

  it('stays as it is without a good answer, and is not left to the next guest', async () => {
    store.dispatch(validateSelectedCart.action());
    await open();
    const before = cart();
    await control('POST', '/next', { path: '/shoppingcart/add_item', body: {} });
    await control('POST', '/next', { path: '/shoppingcart/add_item', status: 500 });
    seen.length = 0;
    store.dispatch(routines.addItemsToCart.action({ items: [item('lager'), item('lager')] }));
    await eventually(() => seen.includes(routines.updateCart.type));
    expect(cart()).toBe(before);
    expect(seen.filter(type => type === 'ERROR/SHOW_ERROR_DIALOG')).toHaveLength(1);

    await control('POST', '/next', { path: '/shoppingcart/validate', delayMs: 100 });
    store.dispatch(validateSelectedCart.action());
    await eventually(async () => (await operations()).length === 5);
    store.dispatch(signOutSuccess());
    await eventually(async () => (await asked('/shoppingcart/validate')).at(-1)?.status);
    await operations();
    expect(state().appCore.shoppingCart).toMatchObject({ carts: [], selectedCart: null });
  });
});

describe('a screen in connectPurchasing', () => {
  function openScreen(options?: Parameters<typeof connectPurchasing>[0]) {
    const went: unknown[][] = [];
    const drawn = jest.fn((_: PurchasingProps) => null);
    const Screen = connectPurchasing(options)<object>(drawn);
    const navigation = {
      currentName: () => 'Checkout',
      navigate: (...to: unknown[]) => void went.push(['navigate', ...to.filter(Boolean)]),
      replace: (...to: unknown[]) => void went.push(['replace', ...to.filter(Boolean)]),
    };
    const { unmount } = render(
      <Provider store={store}>
        <Screen navigation={navigation} />
      </Provider>,
    );
    return { went, unmount, screen: drawn.mock.calls[0]![0] };
  }

  async function orderWithMobilePay() {
    const { id } = state().paymentMethods.selectedPaymentMethod!;
    await control('PATCH', `/paymentmethods/${id}`, { methodCode: 'mobilepay' });
    await fillBill();
    await buy();
    expect([state().cart.bill.size, await newOrders(), await asked(REPORT)]).toEqual([2, 0, []]);
    return state().cart.purchaseRequest.data!.submittedOrder;
  }
  const comeBack = (url: string, reached: () => unknown) =>
    act(async () => {
      fakeLinks.arrive(url);
      await eventually(reached);
    });

  it('completes a pending order when the guest comes back from paying it', async () => {
    const { id, deepLinkUrl } = await orderWithMobilePay();
    await outcomeOf(callbacks => refreshPurchasingOrder(id, callbacks));
    expect([state().cart.bill.size, await asked(REPORT)]).toEqual([2, []]);
    const { screen, went } = openScreen();
    screen.onPurchaseSuccess();
    screen.onPurchaseSuccess();
    expect(fakeLinks.opened.at(-1)).toBe(deepLinkUrl);
    await control('POST', `/orders/${id}/pay`, {});
    await comeBack('feldraven://back', () => went.length);
    expect(went).toEqual([['replace', 'OrderDetails', { orderId: id }]]);
    expect([state().cart.bill.size, await newOrders()]).toEqual([0, 1]);
    expect(await asked('/orders/submitted/{id}')).toHaveLength(2);
  });

  it('tells of a missing app, and cancels a rejected payment', async () => {
    await orderWithMobilePay();
    jest.spyOn(fakeLinks, 'canOpen').mockReturnValueOnce(false);
    const { screen, unmount } = openScreen();
    screen.onPurchaseSuccess();
    await control('POST', '/next', { path: '/orders/{id}/cancel', status: 500 });
    await comeBack('feldraven://back?status=rejected', () => shownToasts.length === 2);
    await comeBack('feldraven://back?status=rejected', () => shownToasts.length === 3);
    expect(shownToasts.map(({ text }) => text)).toEqual([
      'MobilePay-sovellusta ei voitu avata. Tarkista, että se on asennettu.',
      'Tilauksen peruuttaminen ei onnistunut.',
      'Tilaus peruttu',
    ]);
    expect(state().cart.bill.size).toBe(2);

    unmount();
    seen.length = 0;
    fakeLinks.arrive('feldraven://back');
    expect(seen).toEqual([]);
  });

  it('leads on by the redirect view', async () => {
    const own = jest.fn();
    const { screen, went } = openScreen({ redirectViewToAction: { own } });
    const ways = {
      default: ['replace', 'OrdersList', { showOrdersListHints: true }],
      unknown: ['replace', 'OrdersList', { showOrdersListHints: true }],
      messageonly: ['replace', 'OrderPurchaseResult'],
      orderdetails: ['replace', 'OrderDetails', { orderId: 'tilaus' }],
      orderlist: ['replace', 'OrdersList', { showPurchaseInfo: true }],
      nordeasiirto: ['replace', 'SiirtoPurchasing'],
      mobilepay: ['navigate', 'MobilePayPurchasing'],
      pivo: ['replace', 'PivoPurchasing'],
      vipps: ['navigate', 'VippsPayment', { orderId: 'tilaus' }],
    };
    for (const redirectView of [...Object.keys(ways), 'own']) {
      const submittedOrder = { id: 'tilaus', purchasePending: true };
      await control('POST', '/next', { path: '/orders/process', body: { submittedOrder, redirectView } });
      await act(buy);
      screen.onPurchaseSuccess();
    }
    expect(went).toEqual(Object.values(ways));
    expect(own).toHaveBeenCalledTimes(1);
  });

  it('passes its three checks, or says what is missing', async () => {
    await fillBill();
    const { screen, went } = openScreen();
    const checks = [
      [screen.validatePaymentMethodSelected, 'NO PAYMENT METHOD WAS SELECTED', 'Lisää maksutapa'],
      [screen.validateBillIsNotForFree, 'BILL PRICE <= 0', 'Lisää maksutapa'],
      [screen.validateUserIsAuthorized, 'NOT AUTHORIZED', 'Kirjautuminen vaaditaan'],
    ] as const;
    for (const [check] of checks) await check();
    await act(async () => void store.dispatch(signOutSuccess()));
    for (const [check, reason, title] of checks) {
      await expect(check()).rejects.toBe(reason);
      expect(fakeAlert.shown?.title).toBe(title);
      fakeAlert.goBack();
    }
    expect(went).toEqual([['navigate', 'Auth', { returnRouteName: 'Checkout' }]]);
  });
});
