import type { MapOf } from 'immutable';

/** Sets several fields of a first-generation slice at once. Unlike `merge`, it knows the slice's fields. */
export const setFields = <Fields extends Record<PropertyKey, unknown>>(
  state: MapOf<Fields>,
  fields: NoInfer<Partial<Fields>>,
) => state.merge(fields) as unknown as MapOf<Fields>;
