import { createContext, useContext } from 'react';
import type { RouteTitle } from './_navPages';
import type { RouteRecord } from './RouteRecord';

/** Moves between pages. `routeTo` makes the routes. */
export type Navigator = {
  push: (route: RouteRecord) => void;
  pop: () => void;
  popN: (count: number) => void;
  /** Back to this very route, or to the topmost one with its title. */
  popToRoute: (route: RouteRecord) => void;
  jumpTo: (route: RouteRecord) => void;
  /** Always a fresh page, also for the same title. */
  replace: (route: RouteRecord) => void;
  resetTo: (route: RouteRecord) => void;
  /** Puts the route in place of the one below the top, then goes back to it. */
  replacePreviousAndPop: (route: RouteRecord) => void;
  /** The whole stack anew, without a transition. */
  immediatelyResetRouteStack: (routes: RouteRecord[]) => void;
  /** Bottom first; the records themselves, not copies. */
  getCurrentRoutes: () => RouteRecord[];
};

/** What every screen gets. With the page's title, the route has that page's parameters. */
export type ScreenProps<Title extends RouteTitle = RouteTitle> = {
  route: RouteRecord<Title>;
  navigator: Navigator;
  openDrawer: () => void;
  closeDrawer: () => void;
};

export const ScreenContext = createContext<ScreenProps | null>(null);

/** The page that a component stands on: for components that are too deep for the screen's own props. */
export function useScreen(): ScreenProps {
  const screen = useContext(ScreenContext);
  if (!screen) throw new Error('useScreen is called outside a page');
  return screen;
}
