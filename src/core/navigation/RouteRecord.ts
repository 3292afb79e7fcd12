/** A button at the right end of the app bar. What it does is decided by the page that has focus. */
export type BarAction = { title: string; icon: { uri: string }; show: 'always' };

/** An entry of the route table, or a copy of one with what its opener added for the page. */
export type RouteRecord = {
  title: string;
  /** How deep the page lies. On a root page (0) the bar's icon opens the drawer instead of going back. */
  index: number;
  navTitleKey?: string | null;
  /** A title that the opener gives: a shop's or an event's name. */
  navTitle?: string;
  /** The scene draws the app bar; otherwise the page draws its own, or has none. */
  defaultToolbar?: boolean;
  leftBarIcon?: string;
  rightBarIcon?: (() => BarAction[]) | BarAction[];
  analyticsName?: string;
  /** The page belongs to no event: a link to an event opens it, even when it is the current one. */
  inDependOnEvent?: boolean;
  isHideMinimizedOrderStatus?: boolean;
  isRequiredCamera?: boolean;
  transparentNavBarIOS?: boolean;
  drawerLockMode?: 'unlocked' | 'locked-closed' | 'locked-open';
  sceneConfig?: 'fade' | 'floatFromRight';
  /** Called when the page is about to get the focus, with the page that had it. */
  onEnter?: (before: RouteRecord | null, now: RouteRecord) => void;
  /** Replaces going back, where the back key and the bar's arrow ask for it. */
  onBackPress?: () => void;
  featureType?: string;
  pageProps?: Record<string, unknown>;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each page names its own parameters
  [parameter: string]: any;
};
