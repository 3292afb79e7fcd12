import type { Navigator } from './Navigator';
import type { RouteRecord } from './RouteRecord';

/** Makes every open page anew, for another language. By `carry` a page leaves word for its successor. */
export const redrawPages = (navigator: Navigator, carry = (route: RouteRecord) => route) =>
  navigator.immediatelyResetRouteStack(
    navigator.getCurrentRoutes().map(route => ({ ...carry(route), languageChange: true })),
  );
