import { isCollection, isKeyed, type Collection, type List, type Map } from 'immutable';
import type { MapOf } from './MapOf';

/** What stands in an immutable value, as records and arrays. */
export type Plain<Value> =
  Value extends List<infer Item>
    ? Plain<Item>[]
    : Value extends Map<infer Key, infer Item>
      ? Record<Key & PropertyKey, Plain<Item>>
      : Value extends MapOf<infer Fields>
        ? { [Key in keyof Fields]: Plain<Fields[Key]> }
        : Value;

const copies = new WeakMap<object, unknown>();

/**
 * For selectors: components get records and arrays, never immutable values. The copy is made once, so a
 * selector gives the same object as long as the state is the same, also for each entry of a changed list.
 */
export function plain<Value>(value: Value): Plain<Value> {
  if (!isCollection(value)) return value as Plain<Value>;
  if (!copies.has(value)) copies.set(value, copyOf(value));
  return copies.get(value) as Plain<Value>;
}

const copyOf = (collection: Collection<unknown, unknown>) =>
  isKeyed(collection)
    ? Object.fromEntries([...collection.entries()].map(([key, item]) => [key, plain(item)]))
    : [...collection.values()].map(plain);
