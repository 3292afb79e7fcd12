import type { RouteTitle } from './_navPages';
import type { BarAction } from './barActions';

/** What the route table says about a page. */
export type PageSettings = {
  /** How deep the page lies. On a root page (0) the bar's icon opens the drawer instead of going back. */
  index: number;
  navTitleKey?: string | null;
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
};

/** What an opener may give to any page. */
export type RouteOptions = {
  /** A title that the opener gives: a shop's or an event's name. */
  navTitle?: string;
  /** Called when the page is about to get the focus, with the page that had it. */
  onEnter?: (before: RouteRecord | null, now: RouteRecord) => void;
  /** Replaces going back, where the back key and the bar's arrow ask for it. */
  onBackPress?: () => void;
  /** The page is made anew for another language: its data are there already. */
  languageChange?: boolean;
  /** The guest came by way of a venue's page. */
  openedFromVenue?: boolean;
  pageProps?: Record<string, unknown>;
};

/** The parameters of the pages that take any, by title. Each page adds its own, beside its screen. */
export interface RouteParams {}

export type ParamsOf<Title> = Title extends keyof RouteParams ? RouteParams[Title] : unknown;

/** An entry of the route table. It is a whole route only where the page needs no parameters. */
export type RouteEntry<Title extends RouteTitle> = { title: Title } & PageSettings & RouteOptions;

/**
 * A page's entry with what its opener added. Without a title it is the route of any page, and
 * `route.title === 'OrderDetailsPage'` narrows it to that page's.
 */
export type RouteRecord<Title extends RouteTitle = RouteTitle> = {
  [Each in RouteTitle]: RouteEntry<Each> & ParamsOf<Each>;
}[Title];
