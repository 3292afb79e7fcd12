import type { OrderRecord } from '@/api/records';
import { followedOrder } from './followedOrder';

it.each([
  [['accepted pickup', 'preparing seat'], 1],
  [['preparing seat', 'prepared pickup', 'preparing pickup', 'prepared seat'], 2],
  [['ready seat', 'indelivery seat'], 0],
  [['refunded pickup', 'payed seat', 'unheard-of pickup'], 1],
  [['refunded pickup'], undefined],
])('follows of %j number %s', (entries, expected) => {
  const orders = entries.map(entry => {
    const [code, type] = entry.split(' ');
    return { statuses: [{ code }], delivery: { type } } as OrderRecord;
  });
  expect(followedOrder(orders)).toBe(expected === undefined ? undefined : orders[expected]);
});
