import type { Map } from 'immutable';

/**
 * The answer of a first-generation slice to RELOAD_APP: its fields take their first values again, those
 * in `keep` stay, and fields that it did not have at first go.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- any slice
export function reloadAppHelper<State extends Map<any, any>>(
  state: State,
  initial: State,
  keep: string[] = [],
): State {
  return state.withMutations(next => {
    for (const field of state.keys()) {
      if (!initial.has(field)) next.delete(field);
      else if (!keep.includes(field)) next.set(field, initial.get(field));
    }
  });
}
