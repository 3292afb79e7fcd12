import { createContext } from 'react';
import type { BarAction } from './barActions';
import type { Navigator } from './Navigator';
import type { RouteRecord } from './RouteRecord';

/** The page that an app bar belongs to. */
export type ToolbarPage = { route: RouteRecord; navigator: Navigator; openDrawer: () => void };

/** What the app bar's buttons do. The bar itself knows no page and no feature. */
export type ToolbarRules = {
  onNavIconPress: (page: ToolbarPage) => void;
  onAction: (page: ToolbarPage, action: BarAction) => void;
};

/** On a root page the icon opens the drawer, elsewhere it goes back; the shell gives the full rules. */
export const ToolbarRulesContext = createContext<ToolbarRules>({
  onNavIconPress: ({ route, navigator, openDrawer }) => (route.index === 0 ? openDrawer() : navigator.pop()),
  onAction: () => {},
});
