import type {
  OrderRecord,
  PaymentMethod,
  ProductRecord,
  ShopRecord,
  SubmitOrderPayload,
} from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { routerReducer, setRoute } from '@/core/navigation/routerReducer';
import { testRoute } from '@/core/navigation/testRoute';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { answer, testStore } from '@/core/state/testStore';
import { mainReducer, setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import { setOrderInfo } from '@/features/orders/state/orderActions';
import { getCreditCards } from '@/features/payments/state/creditCardActions';
import { types as paymentTypes } from '@/features/payments/state/paymentMethodTypes';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { addToCart, sendSsn } from './cartActions';
import { cartGuardMiddleware } from './cartGuardMiddleware';
import { cartReducer } from './cartReducer';
import {
  selectAddRefused,
  selectCartLines,
  selectCartRestrictions,
  selectSelectedCreditCard,
} from './cartSelectors';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const beer: ProductRecord = { id: 'beer', name: 'Beer', price: 5 };
const bar: ShopRecord = {
  id: 'bar',
  name: 'Bar',
  deliveryType: 'PICKUP',
  products: ['beer'],
  disabledPaymentMethods: ['nets-visa'],
};
const visa: PaymentMethod = { id: '1', methodCode: 'nets-visa' };
const master: PaymentMethod = { id: '2', methodCode: 'nets-master-card', default: true };
const invoice: PaymentMethod = { id: '3', methodCode: 'afterpay' };

const settled = () => new Promise(resolve => setTimeout(resolve));

function start(picked?: PaymentMethod) {
  fakeStorage.reset(picked && { selectedCreditCard: JSON.stringify(picked) });
  const passed: string[] = [];
  const log: AppMiddleware = () => next => action => {
    passed.push(action.type);
    return next(action);
  };
  const store = testStore({ cartReducer, mainReducer, routerReducer }, [cartGuardMiddleware, log]);
  store.dispatch(getCreditCards([visa, master, invoice]));
  passed.length = 0;
  const card = () => selectSelectedCreditCard(store.getState())?.id;
  return { store, passed, card };
}

it('binds the cart to the shop, the feature and the event of the first product', () => {
  const { store, passed } = start();
  store.dispatch(setDataSourceInstance({ id: 'match', name: 'Match', startTime: 0 }, 'EVENT'));
  store.dispatch(setRoute(testRoute('ProductsContainer', { feature: { id: 'drinks' } })));
  passed.length = 0;

  store.dispatch(addToCart(beer, bar));
  expect(passed).toEqual([actionTypes.SET_CART_RESTRICTIONS, actionTypes.ADD_TO_CART]);
  expect(selectCartRestrictions(store.getState())).toMatchObject({
    shopId: 'bar',
    featureId: 'drinks',
    eventId: 'match',
  });
});

it.each<[string, ShopRecord | undefined, boolean]>([
  ['the same shop', bar, true],
  ['the same shop, its type in other letters', { ...bar, deliveryType: 'pickup' }, true],
  ['a line of the cart', undefined, true],
  ['another shop', { ...bar, id: 'kiosk' }, false],
  ['the same shop with another delivery', { ...bar, deliveryType: 'SEAT' }, false],
])('decides about a second product of %s', (_, shop, accepted) => {
  const { store, passed } = start();
  store.dispatch(addToCart(beer, bar));
  passed.length = 0;

  store.dispatch(addToCart(beer, shop));
  expect(passed).toEqual([accepted ? actionTypes.ADD_TO_CART : actionTypes.SET_CART_RESTRICTIONS_ERROR]);
  expect(selectCartLines(store.getState())[0]!.count).toBe(accepted ? 2 : 1);
  expect(selectAddRefused(store.getState())).toBe(!accepted);
});

it('ignores one more of a line that is gone', () => {
  const { store, passed } = start();
  store.dispatch(addToCart(beer));
  expect(passed).toEqual([]);
});

it.each([undefined, null, '', '4,50'])('keeps a product out whose price is %j', price => {
  const { store, passed } = start();
  store.dispatch(addToCart({ ...beer, price: price as never }, bar));
  expect(passed).toEqual([]);
});

it.each<[string, PaymentMethod | undefined, string]>([
  ['the card picked last', invoice, '3'],
  ['another one, when the shop refuses that card', visa, '2'],
  ['the selected one, when the picked card was removed since', { ...invoice, id: 'removed' }, '2'],
  ['the selected one, when none was picked', undefined, '2'],
])('pays with %s', async (_, picked, expected) => {
  const { store, card } = start(picked);
  store.dispatch(addToCart(beer, bar));
  await settled();
  expect(card()).toBe(expected);
});

it('empties the cart before an order is recorded, and keeps the card', async () => {
  const { store, passed, card } = start(invoice);
  store.dispatch(addToCart(beer, bar));
  await settled();
  passed.length = 0;

  const sent: SubmitOrderPayload = {
    trackingCode: 1,
    creationTime: 1,
    items: [
      {
        productId: 'beer',
        productName: 'Beer',
        price: 5,
        count: 1,
        selectedOptions: [],
        productCategoryId: 'bar',
      },
    ],
    delivery: { type: 'pickup', price: 0 },
  };
  const order: OrderRecord = {
    ...sent,
    id: 'order',
    paymentMethod: null,
    event: null,
    venue: null,
    originalTotalPrice: 5,
    deliveryPrice: 0,
    statuses: [],
  };
  store.dispatch(setOrderInfo(order, sent));
  expect(passed).toEqual([
    actionTypes.CLEAR_CART_RESTRICTIONS,
    actionTypes.CLEAR_CART,
    actionTypes.SET_ORDER_INFO,
  ]);
  await settled();
  expect(selectCartLines(store.getState())).toEqual([]);
  expect(card()).toBe('3');
});

it('picks an invoice that was just registered', async () => {
  startupOverrides();
  const { store, card } = start(master);
  store.dispatch(answer(sendSsn('010190-123A'), [visa, master, invoice]));
  await settled();
  expect(card()).toBe('3');
  expect(JSON.parse(fakeStorage.values().selectedCreditCard!)).toEqual(invoice);
});

it('pays with a card that was just registered, not with the one picked before it', async () => {
  const { store, card } = start(invoice);
  const response = [visa, master, invoice, { ...master, id: 'new', default: false, selected: true }];
  store.dispatch({ type: paymentTypes.COMPLETE_ADD_TRANSACTION.SUCCESS, response });
  await settled();
  store.dispatch(addToCart(beer, bar));
  await settled();
  expect(card()).toBe('new');
});

it('pays with no card that is removed while its registration ends', async () => {
  const { store, card } = start(invoice);
  const added = { ...master, id: 'new', default: false, selected: true };
  store.dispatch({ type: paymentTypes.COMPLETE_ADD_TRANSACTION.SUCCESS, response: [visa, master, added] });
  store.dispatch({ type: paymentTypes.DELETE_PAYMENT_METHOD.SUCCESS, response: [visa, master] });
  await settled();
  expect(card()).toBe('2');
});
