import { useEffect } from 'react';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppStore } from '@/core/state/hooks';
import { links } from '@/platform/links/links';
import { UrlHandler } from '../../navigation/UrlHandler';

/** Opens what links name while the app runs. The loading page reads the link of the launch itself. */
export function UrlListener() {
  const store = useAppStore();
  useEffect(
    () =>
      links.onUrl(url => {
        const route = selectRoute(store.getState());
        if (!route || route.title === 'LoadingPage') return;
        try {
          new UrlHandler(url, store).handleUrl();
        } catch {
          // A link to nothing that the app has.
        }
      }),
    [store],
  );
  return null;
}
