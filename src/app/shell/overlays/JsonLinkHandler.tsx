import { useEffect, useState } from 'react';
import type { Navigator } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { navigateByPn } from '@/features/notifications/state/pushNotificationActions';
import { selectNavigateTo } from '@/features/notifications/state/pushNotificationReducer';
import { links } from '@/platform/links/links';
import { logError } from '@/platform/logError';
import { isShutOut, takesLinks } from '../../navigation/closedPages';
import { openJsonLink } from '../../navigation/openJsonLink';

/**
 * Opens the page that a push message asks for, unless the guest is there. It stands once for all pages.
 *
 * It listens for JSON links only where it gets its navigator after it was mounted. The shell mounts it with one,
 * so the app takes no such links.
 */
export function JsonLinkHandler({ navigator }: { navigator: Navigator | null }) {
  const store = useAppStore();
  const [takesJsonLinks] = useState(navigator === null);

  useStoreChange(selectNavigateTo, target => {
    if (!target || !navigator) return;
    // A page that is still sliding in counts too: two pushes in one moment open one page.
    const here = [selectRoute(store.getState())?.title, navigator.getCurrentRoutes().at(-1)?.title];
    const isThere = [target.route, ...target.subRoutes].some(({ title }) => here.includes(title));
    if (!isThere && !isShutOut(navigator)) navigator.push({ ...target.route });
    store.dispatch(navigateByPn(null));
  });

  useEffect(() => {
    if (!takesJsonLinks || !navigator) return;
    const report = (error: unknown) => logError('JSON link', error);
    const _handleOpenURL = (url: string | null) => {
      try {
        if (url && takesLinks(navigator)) openJsonLink(url, store, navigator);
      } catch (error) {
        report(error);
      }
    };
    links.getInitialUrl().then(_handleOpenURL, report);
    return links.onUrl(_handleOpenURL);
  }, [takesJsonLinks, navigator, store]);

  return null;
}
