import { Platform } from 'react-native';
import type { PageSettings } from './RouteRecord';

/** On iOS, has the scene draw this route's app bar. */
export function _setNavbar<Route extends PageSettings>(route: Route) {
  if (Platform.OS === 'ios') route.defaultToolbar = true;
  return route;
}
