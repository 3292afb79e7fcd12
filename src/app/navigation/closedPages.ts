import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';

// The whole stack counts: the drawer opens pages over some of these, and the guest has not got past them by that.
const holds = (navigator: Navigator | null, titles: RouteTitle[]) =>
  navigator?.getCurrentRoutes().some(({ title }) => titles.includes(title)) ?? false;

/** The server refuses this app: nothing but the guest's key, or an update, leads on. */
export const isShutOut = (navigator: Navigator | null) =>
  holds(navigator, ['UnlockAppPage', 'UpdateRequiredError']);

/** No link leads round the key, the update or the new terms. */
export const takesLinks = (navigator: Navigator | null) =>
  !isShutOut(navigator) && !holds(navigator, ['NewTermsAcceptance']);
