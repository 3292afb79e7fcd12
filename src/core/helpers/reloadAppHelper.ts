import type { MapOf } from '@/core/state/maps/MapOf';

/**
 * The answer of a first-generation slice to RELOAD_APP: its fields take their first values again, those
 * in `keep` stay, and fields that it did not have at first go.
 */
export function reloadAppHelper<Fields>(
  state: MapOf<Fields>,
  initial: MapOf<Fields>,
  keep: (keyof Fields)[] = [],
): MapOf<Fields> {
  return [...state.keys()].reduce((next, field) => {
    if (!initial.has(field)) return next.delete(field);
    return keep.includes(field) ? next : next.set(field, initial.get(field));
  }, state);
}
