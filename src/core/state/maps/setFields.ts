import type { MapOf } from './MapOf';

/** Sets several fields of a first-generation slice at once. */
export const setFields = <Fields extends Record<PropertyKey, unknown>>(
  state: MapOf<Fields>,
  fields: NoInfer<Partial<Fields>>,
) => state.merge(fields);
