import { isOnTop } from './isOnTop';
import { useScreen } from './Navigator';
import type { RouteRecord } from './RouteRecord';

/** Opens a page over this one. A second press, while that page is still on its way, opens nothing. */
export function useOpenPage() {
  const screen = useScreen();
  return (route: RouteRecord) => {
    if (isOnTop(screen)) screen.navigator.push(route);
  };
}
