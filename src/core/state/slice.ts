import type { MapOf } from './MapOf';

/** An action as it travels through the store: a type and whatever its creator put beside it. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each handler names the fields that it reads
export type AppAction = { type: string; [field: string]: any };

/** Takes the slice and the action and gives the new slice; never changes the slice in place. */
export type Handlers<S> = Record<string, (state: S, action: AppAction) => S>;

/**
 * One slice: its first value and its handlers by action type. The first value is a function, because
 * some slices start with a copy of the configuration, which is complete only after the start-up steps.
 */
export type Slice<S> = { initial: () => S; handlers: Handlers<S> };

/** A slice of the first generation is an immutable map with known keys: `get` and `set` are typed. */
export type FirstGenerationSlice<Fields extends Record<PropertyKey, unknown>> = Slice<MapOf<Fields>>;

/** The reducer of a slice. An action that no handler knows gives the very same object back. */
export function injectReducer<S>(initialState: S, handlers: Handlers<S>) {
  return (state: S = initialState, action?: AppAction): S => {
    if (!action || !Object.hasOwn(handlers, action.type)) return state;
    return handlers[action.type]!(state, action);
  };
}
