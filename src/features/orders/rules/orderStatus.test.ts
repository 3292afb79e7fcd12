import type { OrderStatusCode } from '@/api/records';
import * as status from './orderStatus';

it.each<[OrderStatusCode | '', number, boolean]>([
  ['accepted', 0, false],
  ['prepared', 1, false],
  ['indelivery', 2, false],
  ['refunded', -1, true],
  ['', -1, false],
])('knows how far an order is: %s', (code, priority, completed) => {
  expect(status.priorityByStatus(code)).toBe(priority);
  expect(status.isShowStatus(code)).toBe(priority >= 0);
  expect([status.isStep1, status.isStep2, status.isStep3].map(isStep => isStep(code)).indexOf(true)).toBe(
    priority,
  );
  expect(status.isStatusCompleted(code)).toBe(completed);
  // The counter scans the code of an order that it hands over.
  expect(status.canShowOrderQrCode(code)).toBe(completed);
  expect(status.orderBecomesCompleted('ready', code)).toBe(completed);
  expect(status.orderBecomesCompleted('rejected', code)).toBe(false);
});

it('notices when an order becomes ready, and when it no longer is', () => {
  expect([status.orderBecomesReady('prepared', 'ready'), status.orderBecomesReady('ready', 'ready')]).toEqual(
    [true, false],
  );
  expect([
    status.orderBecomesInReady('ready', 'completed'),
    status.orderBecomesInReady('ready', 'ready'),
  ]).toEqual([true, false]);
});

it('counts the minutes of an order for an hour', () => {
  const after = (min: number, hours = 0) => status.shouldStopCount({ years: 0, days: 0, hours, min });
  expect([after(60), after(61), after(5, 1)]).toEqual([false, true, true]);
});

it.each([
  ['pickup', 'Tiski 2', 'Nouto: Tiski 2'],
  ['SEAT', 'A / 12', 'Toimitustilaus'],
  ['virtual', null, 'Toimitustilaus'],
  ['HOMEDELIVERY', null, null],
])('says where an order is handed over: %s', (type, place, title) => {
  expect(status.getDeliveryPlace(type, 'Tiski 2', ['A', 12])).toBe(place);
  expect(status.getDeliveryTitle(type, place)).toBe(title);
});

it('names the event of an order before its venue', () => {
  const [event, venue] = [
    { id: 'e', name: 'Match' },
    { id: 'v', name: 'Hall' },
  ];
  expect([{ event, venue }, { event: null, venue }, {}].map(status.getMarketName)).toEqual([
    'Match',
    'Hall',
    '',
  ]);
});
