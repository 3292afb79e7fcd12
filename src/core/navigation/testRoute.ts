import { _navPages, type RouteTitle } from './_navPages';
import type { RouteRecord } from './RouteRecord';

/** For tests that run over many pages: a route with only those parameters that the case is about. */
export const testRoute = (title: RouteTitle, params: object = {}) =>
  ({ ..._navPages[title], ...params }) as RouteRecord;
