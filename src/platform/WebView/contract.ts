import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A web page (http and https only; with `method` and `body` as a form is sent), or a page's own text. */
export type WebViewSource = { uri: string; method?: 'GET' | 'POST'; body?: string } | { html: string };

export interface WebViewHandle {
  /** Runs a script in the page, where the page lets the app (see `injectedScript`). */
  runScript(script: string): void;
}

/**
 * Shows a web page that can talk to the app: `window.postMessage(text)` in a page of ours reaches
 * `onMessage`. Messages count only while the view shows the site that it was given, or on phones the one to which that
 * address itself leads.
 * In a browser, pages of other sites have to call `window.parent.postMessage(text, '*')`: they take no script of ours.
 */
export interface WebViewProps {
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  /** Runs in the page after every completed load. In a browser, pages of other sites don't take it. */
  injectedScript?: string;
  /** On iOS, whether the page scrolls inside the view (default: true); elsewhere it always does. */
  scrollEnabled?: boolean;
  /** Read aloud for guests who can't see the page. */
  title?: string;
  onMessage?(text: string): void;
  /** A page has loaded; its address is null where the browser keeps it from us. */
  onLoad?(url: string | null): void;
  /** The page can't be shown. */
  onError?(): void;
  /** The server has refused, and what loads next is its page about that. Browsers tell it only of our own site. */
  onHttpError?(): void;
  ref?: Ref<WebViewHandle>;
}
