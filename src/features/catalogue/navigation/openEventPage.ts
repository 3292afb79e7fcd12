import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteOptions } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';
import { doesEventGrouped } from '../rules/doesEventGrouped';

export type Way<Params = RouteOptions> = {
  store: AppStore;
  navigator: Navigator;
  params?: Params;
  /** The pages of events and of their venues take each other's place. */
  method?: 'push' | 'replace';
};

export type EventRouteParams = {
  nextEvent: EventRecord;
  /** The event that was current before. */
  prevEvent?: EventRecord | null;
};

function getEventRoute({ groupedEvents }: EventRecord) {
  const { GroupedPageKey, MainPageKey } = config.UI_CONFIG.EventsPage;
  return doesEventGrouped(groupedEvents) ? GroupedPageKey : MainPageKey;
}

/** Made before the event becomes the current one. `page` may name another one of an event's pages. */
export const eventRoute = (
  state: RootState,
  nextEvent: EventRecord,
  params?: RouteOptions,
  page = getEventRoute(nextEvent),
) => routeTo(page, { prevEvent: selectCurrentEvent(state), nextEvent, ...params });

/** Opens an event's page. A grouped event opens the list of its performances: the guest isn't at one yet. */
export function openEventPage(event: EventRecord, { store, navigator, params, method = 'push' }: Way) {
  const route = eventRoute(store.getState(), event, params);
  if (!doesEventGrouped(event.groupedEvents)) store.dispatch(openDataSource(event, 'EVENT'));
  navigator[method](route);
}
