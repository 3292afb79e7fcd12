/*
 * Checks that nested immutable values are copied deeply, while plain records inside them pass
 * through by reference.
 */
import { List, Map } from 'immutable';
import { mapOf } from './MapOf';
import { plain } from './plain';

it('turns immutable values into records and arrays, each only once', () => {
  const beer = { id: 'beer' };
  const lines = List([beer]);
  const cart = mapOf({
    lines,
    counter: Map({ bar: Map({ beer: 2 }) }),
    sum: 4,
  });

  const copy = plain(cart);
  expect(copy).toEqual({ lines: [{ id: 'beer' }], counter: { bar: { beer: 2 } }, sum: 4 });
  expect(copy.lines[0]).toBe(beer);
  expect(plain(cart)).toBe(copy);
  // `set` makes a new outer map but keeps the same `lines` list, whose copy is found again.
  expect(plain(cart.set('sum', 5)).lines).toBe(copy.lines);
});
