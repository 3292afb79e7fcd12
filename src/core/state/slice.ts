import type { ActionOf, ActionType, AppAction } from './Actions';
import type { MapOf } from './maps/MapOf';

/** Takes the slice and the action and gives the new slice; never changes the slice in place. */
export type Handlers<S> = { [Type in ActionType]?: (state: S, action: ActionOf<Type>) => S };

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
    const handle = handlers[action.type] as (state: S, action: AppAction) => S;
    return handle(state, action);
  };
}
