import { useEffect, useEffectEvent, useRef } from 'react';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { links } from '@/platform/links/links';
import { takesLinks } from '../../navigation/closedPages';
import { UrlHandler } from '../../navigation/UrlHandler';
import { forgetLaunch } from '../../start/launch';

/** The loading page, and the one on which a start waits for the connection. */
const pagesOfTheStart: RouteTitle[] = ['LoadingPage', 'NetworkError'];

/**
 * Opens what links name while the app runs. The last one that comes during a start waits for the first page,
 * and is dropped if that takes no links. The loading page reads the link of the launch itself.
 */
export function UrlListener({ navigator }: { navigator: Navigator | null }) {
  const store = useAppStore();
  const waiting = useRef<string | null>(null);

  const openWaitingLink = () => {
    if (!takesLinks(navigator)) waiting.current = null;
    const url = waiting.current;
    // The store hears of a page only after its transition: a start has begun or not ended while either says so.
    const pages = [navigator?.getCurrentRoutes().at(-1), selectRoute(store.getState())];
    if (!url || pages.some(page => !page || pagesOfTheStart.includes(page.title))) return;
    waiting.current = null;
    try {
      new UrlHandler(url, store).handleUrl();
    } catch {
      // A link to nothing that the app has.
    }
  };

  const onUrl = useEffectEvent((url: string) => {
    waiting.current = url;
    openWaitingLink();
  });
  useEffect(() => links.onUrl(url => onUrl(url)), []);
  const onClose = useEffectEvent(() => forgetLaunch(navigator));
  useEffect(() => () => onClose(), []);
  useStoreChange(selectRoute, openWaitingLink);
  return null;
}
