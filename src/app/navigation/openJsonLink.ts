import { featureTypes } from '@/core/helpers/featureTypes';
import { _navPages } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { selectRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { setLinkingUrl } from '@/core/session/appSettingsReducer';
import type { AppStore } from '@/core/state/hooks';
import { textOf } from '@/core/texts/texts';
import { setEventProducts, setFeatureToProducts } from '@/features/dataSource/state/featureActions';
import { setCurrentEvent } from '@/features/dataSource/state/mainReducer';
import { selectIsDataSource } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { showAlert } from '@/platform/alert/alert';

type JsonLink = { data?: { page?: unknown; eventId?: unknown } | null } | null;

/**
 * Opens a link of the form `<scheme>://{"data":{"page":"MainPage","eventId":"7"}}`. No other page can be named.
 * Throws where no JSON follows the scheme.
 */
export function openJsonLink(url: string, store: AppStore, navigator: Navigator) {
  const { getState, dispatch } = store;
  dispatch(setLinkingUrl(url));
  const link: JsonLink = JSON.parse(url.replace(/^.*?:\/\//, ''));
  if (link?.data?.page !== 'MainPage') return;

  const { eventId } = link.data;
  const event = selectEvents(getState()).find(({ id }) => String(id) === String(eventId));
  if (!event) return _validationWarn(_navPages.MainPage);

  if (selectIsDataSource(getState(), 'EVENT', event.id)) {
    dispatch(setCurrentEvent(event));
  } else {
    // Parks the seat, empties the cart and loads the new event's seats.
    dispatch(openDataSource(event, 'EVENT'));
    for (const { id, type } of event.features ?? []) {
      const urlParam = featureTypes.find(known => known.type === type)?.urlParam;
      if (urlParam) dispatch(setFeatureToProducts(event.id, urlParam, id));
    }
    dispatch(setEventProducts(event.id));
  }
  _redirectToPage(routeTo('MainPage'), store, navigator);
}

function _validationWarn({ navTitle, navTitleKey, title }: RouteRecord) {
  const name = navTitle ?? (navTitleKey ? textOf(navTitleKey) : title);
  showAlert('Linking error', `Sorry, but we can not open page ${name}`);
}

function _redirectToPage(route: RouteRecord, store: AppStore, navigator: Navigator) {
  const focused = selectRoute(store.getState());
  if (!focused || focused.title === route.title) return;
  const open = navigator.getCurrentRoutes().findLast(({ title }) => title === route.title);
  if (open) navigator.jumpTo(open);
  else navigator.push(route);
}
