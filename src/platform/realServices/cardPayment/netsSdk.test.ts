/* eslint import-x/order: off -- what is tested is loaded late, and the rule counts that as an import */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { settle, startOfflineApp } from '@/app/testOfflineApp';
import type * as Terminal from '@/features/cart/purchase/onPayWithNets';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const OPERATIONS = [
  'resetTransactionInfo',
  'buildMerchantInfo',
  'buildOrderInfo',
  'buildTokenCardInfo',
  'start',
  'buildTransactionInfo',
  'setRegisterApiError',
];
/** What the SDK was told, in order. */
const told: unknown[][] = [];
/**
 * Each operation only records its name and arguments, so `told` holds the calls in the order they
 * came.
 */
const operations = OPERATIONS.map(name => [name, (...given: unknown[]) => told.push([name, ...given])]);
// The event emitter calls the two listener methods on its native module. They do nothing here and
// stay out of `told`.
NativeModules.NetsSdk = { ...Object.fromEntries(operations), addListener() {}, removeListeners() {} };
// The app looks for the SDK as soon as this loads.
const { onPayWithNets }: typeof Terminal = require('@/features/cart/purchase/onPayWithNets');

const INIT = 'POST /paymentmethods/netaxept/init/payment';
const transaction = { transactionId: 't1', redirectSuccess: '/success', redirectError: '/error' };
const visa = { cardName: 'Oma', methodName: 'Visa', expiryMonth: 7, expiryYear: 2030 };

/**
 * Told before every charge, whatever the card. Merchant and currency come from the mocked reply,
 * the price from the payment.
 */
const before = [
  ['resetTransactionInfo'],
  ['buildMerchantInfo', 'kauppias', true, true, false],
  ['buildOrderInfo', 12.5, 'EUR'],
];
/**
 * Only a stored card has this step. Its expiry, month 7 of 2030, is told as '7/30'.
 */
const token = ['buildTokenCardInfo', 'Oma', 'Visa', '7/30', true, false];
const given = ['buildTransactionInfo', 't1', '/success', '/error'];
/**
 * Without a reply from the server the SDK gets an empty transaction, then the error, and is reset.
 */
const refused = [['buildTransactionInfo', '', '', ''], ['setRegisterApiError'], ['resetTransactionInfo']];

type Event = [name: string, error?: object | null];
const SUCCESS: Event = ['NetsSdkSuccess'];
const CANCELLED: Event = ['NetsSdkError', { message: 'Keskeytetty' }];
/**
 * The outcome is not known, so the result has to carry `inDoubt` and not just say unpaid.
 */
const UNKNOWN: Event = ['NetsSdkError', { inDoubt: true }];
/**
 * A null error must neither break the handler nor add a message to the result.
 */
const SILENT: Event = ['NetsSdkError', null];

// Each case gives the card, the server's reply, the calls expected, the SDK's last event and the
// result. The second card has its details under `data` and must lead to the same calls as the
// first.
it.each([
  [
    { id: 'card', ...visa },
    transaction,
    [...before, token, ['start'], given],
    SUCCESS,
    { paid: true, transactionId: 't1' },
  ],
  [
    { id: 'card', cardName: 'Oma', data: visa },
    transaction,
    [...before, token, ['start'], given],
    UNKNOWN,
    { paid: false, inDoubt: true },
  ],
  [
    { id: 'nets-any' },
    transaction,
    [...before, ['start'], given],
    CANCELLED,
    { paid: false, message: 'Keskeytetty' },
  ],
  [{ id: 'nets-any' }, undefined, [...before, ['start'], ...refused], SILENT, { paid: false }],
])('has the linked SDK charge %j', async (card, reply, calls, event, result) => {
  jest.useFakeTimers();
  // Emptied in place, as the recording operations hold on to this very array.
  told.length = 0;
  const { store } = startOfflineApp({
    'POST /paymentmethods/netaxept/merchantforpayment': { merchantId: 'kauppias', currencyCode: 'EUR' },
    [INIT]: reply,
  });
  const payment = { card, price: 12.5, firstProductId: 'olut', beforeCharge: async () => {} };
  // Not awaited yet: the payment ends only with the event sent further down, so waiting here would
  // hang.
  const paid = onPayWithNets(store, payment);
  await settle();
  // Once it has its transaction, or none, the SDK is not heard again.
  for (const _ of ['first', 'again']) {
    DeviceEventEmitter.emit('NetsSdkStart');
    await settle();
  }
  DeviceEventEmitter.emit(...event);
  expect([told, await paid]).toEqual([calls, result]);
});
