/*
 * Checks the shop rules as plain functions, with no store and no drawing: which shops a feature
 * lists, which rows a shop shows, and which texts name a point on its map.
 */
import type { ProductRecord } from '@/api/records';
import { mapPoint } from './mapPoint';
import { prepareShops } from './prepareShops';
import { productRows } from './productRows';

it.each(['PICKUP', '"pickup"', '{"deliveryType":"PICKUP"}'])(
  'lists the shops for the target %s in any letter case, by character code',
  target => {
    // Upper case sorts before lower by character code, so the order is Bar, Cafe, bar. Seats drops
    // out for its delivery type.
    const types = { bar: 'pickup', Seats: 'SEAT', Cafe: 'PICKUP', Bar: 'Pickup' };
    const food = Object.entries(types).map(([name, deliveryType]) => ({
      id: name,
      name,
      deliveryType,
      products: [],
    }));
    expect(prepareShops({ id: 'food', target }, { food })).toEqual([food[3], food[2], food[0]]);
    // The store's own list must keep its order: the sort works on the copy that the filter makes.
    expect(food[0]?.name).toBe('bar');
    expect(prepareShops({ id: 'other', target }, { food })).toBe(false);
  },
);

it('shows what a shop has for sale: uncategorised, numbered categories, then the rest as they come', () => {
  const fields: Record<string, Partial<ProductRecord>> = {
    cola: { category: 'Drinks' },
    soup: { category: 'Food' },
    twelve: { category: '12' },
    two: { category: '2' },
    padded: { category: '01' },
    offer: { category: null },
    tea: { category: 'Drinks' },
    soldOut: { category: 'Gone', stockCount: 0 },
    uncounted: { stockCount: undefined },
    withdrawn: { published: false },
    elsewhere: {},
  };
  const products = Object.entries(fields).map(([id, own]) => ({
    id,
    name: id,
    price: 1,
    stockCount: 5,
    published: true,
    ...own,
  }));
  // The shop's ids leave out elsewhere and run backwards, which shows that the row order follows
  // the products and not the shop.
  const rows = productRows({ products: Object.keys(fields).slice(0, -1).reverse() }, products);

  expect(rows.map(row => ('text' in row ? `${row.text}:` : row.product.id)).join(' ')).toBe(
    'offer 2: two 12: twelve Drinks: cola tea Food: soup 01: padded',
  );
  expect(productRows({}, products)).toEqual([]);
});

it('finds a point on the map only in two shares', () => {
  expect(mapPoint('0/0.5')).toEqual({ x: 0, y: 0.5 });
  // A missing half becomes NaN and fails both comparisons, as letters do; 2 is a number but over
  // 1.
  expect(['a/b', '0.5', '/', '2/0.5', '', null].map(mapPoint).filter(Boolean)).toEqual([]);
});
