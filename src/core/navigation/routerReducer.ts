/*
 * Keeps in the store the route that has the focus and the latest requests to navigate elsewhere.
 * The action creators wrap a route, the handlers write it into the slice's map, and `selectRoute`
 * reads the focused one back for `useHasFocus`. Nothing here moves the navigator: a reset or
 * redirect is only recorded as state.
 */
import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';
import type { RouteRecord } from './RouteRecord';

export type RedirectMethod = 'push' | 'replace' | 'resetTo' | 'replacePreviousAndPop';

/** The page that has the focus, and what workers, links and timers ask of the navigator. */
type RouterFields = {
  route: RouteRecord | null;
  navigator: unknown;
  /** A new copy for each request, so that asking twice for the same page counts twice. */
  resetToRoute: RouteRecord | null;
  /**
   * Copied for each request as `resetToRoute` is, and written in one step with `redirectMethod`,
   * so the two belong to the same request.
   */
  specificRoute: RouteRecord | null;
  redirectMethod: RedirectMethod | null;
};

declare module '@/core/state/RootState' {
  interface RootState {
    routerReducer: MapOf<RouterFields>;
  }
}

export const routerReducer: FirstGenerationSlice<RouterFields> = {
  initial: () =>
    mapOf<RouterFields>({
      route: null,
      navigator: null,
      resetToRoute: null,
      specificRoute: null,
      redirectMethod: null,
    }),
  handlers: {
    // Stores the very object, not a copy: `useHasFocus` compares with `===`, and a copy would
    // match no page's route.
    [actionTypes.SET_ROUTE]: (state, { route }) => state.set('route', route),
    [actionTypes.RESET_TO]: (state, { route }) => state.set('resetToRoute', { ...route }),
    // A redirect without a method stores null, so a 'replace' from an earlier redirect doesn't
    // stay for this one.
    [actionTypes.REDIRECT_TO_ROUTE]: (state, { route, redirectMethod }) =>
      setFields(state, { specificRoute: { ...route }, redirectMethod: redirectMethod ?? null }),
  },
};

export const setRoute = (route: RouteRecord) => ({ type: actionTypes.SET_ROUTE, route, analytics: true });
export const resetTo = (route: RouteRecord) => ({ type: actionTypes.RESET_TO, route });
export const redirectToRoute = (route: RouteRecord, redirectMethod?: RedirectMethod) => ({
  type: actionTypes.REDIRECT_TO_ROUTE,
  route,
  redirectMethod,
});

export const selectRoute = fieldsOf('routerReducer')('route');

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setRoute | typeof resetTo | typeof redirectToRoute> {}
}
