import type { Navigator } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { navigateByPn } from '@/features/notifications/state/pushNotificationActions';
import { selectNavigateTo } from '@/features/notifications/state/pushNotificationReducer';

/** Opens the page that a push message asks for, unless the guest is there. It stands once for all pages. */
export function JsonLinkHandler({ navigator }: { navigator: Navigator }) {
  const { getState, dispatch } = useAppStore();

  useStoreChange(selectNavigateTo, target => {
    if (!target) return;
    const here = selectRoute(getState())?.title;
    const isThere = [target.route, ...target.subRoutes].some(({ title }) => title === here);
    if (!isThere) navigator.push({ ...target.route });
    dispatch(navigateByPn(null));
  });
  return null;
}
