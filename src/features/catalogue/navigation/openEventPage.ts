import type { EventRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteOptions } from '@/core/navigation/RouteRecord';
import { routeTo } from '@/core/navigation/routeTo';
import type { AppStore } from '@/core/state/hooks';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { openDataSource } from '@/features/dataSource/state/openDataSource';

export type Way<Params = RouteOptions> = {
  store: AppStore;
  navigator: Navigator;
  params?: Params;
  /** The pages of events and of their venues take each other's place. */
  method?: 'push' | 'replace';
};

/** Several performances of one event. */
export const isGrouped = ({ groupedEvents }: Pick<EventRecord, 'groupedEvents'>) =>
  Boolean(groupedEvents?.length);

/** Opens an event's page. A grouped event opens the list of its performances: the guest isn't at one yet. */
export function openEventPage(event: EventRecord, { store, navigator, params, method = 'push' }: Way) {
  const { GroupedPageKey, MainPageKey } = config.UI_CONFIG.EventsPage;
  const prevEvent = selectCurrentEvent(store.getState());
  if (!isGrouped(event)) store.dispatch(openDataSource(event, 'EVENT'));
  const page = isGrouped(event) ? GroupedPageKey : MainPageKey;
  navigator[method](routeTo(page, { prevEvent, nextEvent: event, ...params }));
}
