import type { PaymentMethod, ShopRecord } from '@/api/records';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { reloadApp } from '@/core/navigation/uiReducer';
import { types as appTypes } from '@/core/session/appActions';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import { answer } from '@/core/state/testStore';
import { getCreditCards, selectCreditCard } from '@/features/payments/state/creditCardActions';
import * as payments from '@/features/payments/state/paymentMethodActions';
import {
  getPaymentMethods,
  selectSelectedPaymentMethod,
} from '@/features/payments/state/paymentMethodSelectors';
import { types } from '@/features/payments/state/paymentMethodTypes';
import { fakeStorage } from '@/platform/storage/storage.fake';
import * as cart from './cartActions';
import { selectCreditCards, selectSelectedCreditCard } from './cartSelectors';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const visa: PaymentMethod = { id: '1', methodCode: 'nets-visa' };
const master: PaymentMethod = { id: '2', methodCode: 'nets-master-card', default: true };
const invoice: PaymentMethod = { id: '3', methodCode: 'afterpay' };
const all = [visa, master, invoice];

const settled = () => new Promise(resolve => setTimeout(resolve));
const startData = (paymentMethods?: PaymentMethod[]) => ({
  type: appTypes.GET_START_DATA.SUCCESS,
  response: { user: { id: 'guest', email: null }, paymentMethods },
});
const start = startData(all);
const asked = { type: types.GET_PAYMENT_METHODS.SUCCESS, response: all };
const shopRefusing = (...disabledPaymentMethods: string[]) =>
  cart.setCartRestrictions({ id: 'bar', products: [], disabledPaymentMethods } as unknown as ShopRecord);

const selected = (store: AppStore) => [
  selectSelectedCreditCard(store.getState()),
  selectSelectedPaymentMethod(store.getState()),
];

beforeEach(() => {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  global.fetch = (async () => ({ status: 500, json: async () => ({}) })) as never;
  fakeStorage.reset();
});

it.each<[string, AppAction[], PaymentMethod | null]>([
  ['the default one of the start data', [start], master],
  ['the one picked for the cart', [start, selectCreditCard(visa)], visa],
  ['the one picked for the payment', [start, payments.selectPaymentMethod(visa)], visa],
  ['none, as the cart has none', [start, payments.selectPaymentMethod({})], null],
  [
    'still the picked one after the cart’s new list',
    [start, selectCreditCard(visa), getCreditCards(all)],
    visa,
  ],
  ['still the picked one after the other new list', [start, selectCreditCard(visa), asked], visa],
  [
    'the picked one with its new name',
    [start, answer({ type: 'SAVE_CARD_SETTINGS', isRSAA: true }, [{ ...master, cardName: 'Oma' }])],
    { ...master, cardName: 'Oma' },
  ],
  ['one that the shop accepts', [start, shopRefusing('nets-master-card')], visa],
  [
    'none that the shop refuses, also after a change of the newer cart',
    [start, shopRefusing(...all.map(({ methodCode }) => methodCode)), payments.setDisabledPaymentMethods([])],
    null,
  ],
  [
    'one that the newer cart’s shop accepts',
    [payments.setDisabledPaymentMethods(['nets-master-card']), start],
    visa,
  ],
  ['one of the other device’s cart', [start, cart.synchronizeCart({ selectedCreditCard: invoice })], invoice],
  [
    'a registered one',
    [
      start,
      payments.selectPaymentMethod({ ...visa, id: '4' }),
      { type: types.COMPLETE_ADD_TRANSACTION.SUCCESS, response: [...all, { ...visa, id: '4' }] },
    ],
    { ...visa, id: '4' },
  ],
  ['not a removed one', [start, answer({ type: 'REMOVE_CREDIT_CARD', isRSAA: true }, [visa])], visa],
  [
    'not a removed one that the device kept',
    [
      start,
      { type: types.DELETE_PAYMENT_METHOD.SUCCESS, response: [visa] },
      payments.setDisabledPaymentMethods([]),
      cart.clearCart(),
    ],
    visa,
  ],
  ['not that of the guest who has signed out', [start, reloadApp()], null],
])('shows and charges the same card: %s', async (_, steps, expected) => {
  fakeStorage.reset({ PAYMENT_METHOD: JSON.stringify(master), selectedCreditCard: JSON.stringify(master) });
  const store = createAppStore();
  for (const step of steps) store.dispatch(step);
  await settled();
  expect(selected(store)).toEqual([expected, expected]);
});

it('keeps no card of an earlier guest when the start data bring none, and fills both lists later', () => {
  const store = createAppStore();
  const lists = () => [selectCreditCards(store.getState()), getPaymentMethods(store.getState())];
  store.dispatch(start);
  store.dispatch(startData());
  expect([...lists(), ...selected(store)]).toEqual([[], [], null, null]);
  store.dispatch(answer({ type: 'GET_CREDIT_CARDS', isRSAA: true }, all));
  expect([...lists(), ...selected(store)]).toEqual([all, all, master, master]);
});
