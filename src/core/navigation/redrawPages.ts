import type { Navigator } from './Navigator';
import type { RouteRecord } from './RouteRecord';

/**
 * Makes every open page anew, for another language. By `carry` a page leaves word for its successor. The launch picture
 * has no words, and would begin another launch; it may lie under the page of a link.
 */
export const redrawPages = (navigator: Navigator, carry = (route: RouteRecord) => route) =>
  navigator.immediatelyResetRouteStack(
    navigator
      .getCurrentRoutes()
      .map(route => (route.title === 'LoadingPage' ? route : { ...carry(route), languageChange: true })),
  );
