import { Map } from 'immutable';

/**
 * An immutable map that knows its fields: the slices of the first generation. The library's own `MapOf` can do
 * all that maps can, and the compiler takes seconds to compare two of them.
 */
export interface MapOf<Fields> {
  has(name: keyof Fields): boolean;
  get<Name extends keyof Fields>(name: Name): Fields[Name];
  set<Name extends keyof Fields>(name: Name, value: Fields[Name]): MapOf<Fields>;
  update<Name extends keyof Fields>(name: Name, change: (value: Fields[Name]) => Fields[Name]): MapOf<Fields>;
  delete(name: keyof Fields): MapOf<Fields>;
  merge(fields: Partial<Fields>): MapOf<Fields>;
  keys(): Iterable<keyof Fields>;
  isEmpty(): boolean;
  toObject(): Fields;
  toJS(): unknown;
}

export const mapOf = <Fields extends object>(fields: Fields) => Map(fields) as unknown as MapOf<Fields>;
