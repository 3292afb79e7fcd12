import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { RouteRecord } from './RouteRecord';

/** A page that a tapped push has asked for, and that the start page is to open. The page itself takes it back. */
export const setStartPageRouteByPn = (startPageRoute: RouteRecord | null) => ({
  type: actionTypes.SET_START_PAGE_BY_PN,
  startPageRoute,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof setStartPageRouteByPn> {}
}
