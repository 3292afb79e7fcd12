import type { RootState } from '../RootState';
import type { MapOf } from './MapOf';
import { plain } from './plain';

type FieldsOf<Slice> = Slice extends MapOf<infer Fields> ? Fields : never;
type FirstGeneration = {
  [Key in keyof RootState]: RootState[Key] extends MapOf<infer _Fields> ? Key : never;
}[keyof RootState];

/**
 * Makes the selectors of a first-generation slice. They give records and arrays, never immutable values:
 *
 *   const field = fieldsOf('cartReducer');
 *   export const selectCartLines = field('userCartProducts');
 */
export const fieldsOf =
  <Key extends FirstGeneration>(slice: Key) =>
  <Name extends keyof FieldsOf<RootState[Key]>>(name: Name) =>
  (state: RootState) => {
    const fields = state[slice] as unknown as MapOf<FieldsOf<RootState[Key]>>;
    return plain(fields.get(name));
  };
