import type { StartData } from '@/api/records';
import { fetchData } from '@/core/requests/fetchData';
import { types } from '@/core/session/appActions';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import { applyStartData } from '@/features/signIn/state/applyStartData';
import { selectVenues } from '@/features/venues/state/venuesSelectors';
import { getStartDataRequestParams } from './startUpWorkers';

/** Brings the start data behind the open page, which shows neither that they are asked for nor that they didn't come. */
export async function catchUp({ getState, dispatch }: AppStore) {
  const sessionLasts = watchSession(getState);
  const { url, options, meta } = getStartDataRequestParams(getState());
  const { response } = await fetchData<StartData>(url, options, meta);
  if (!response || !sessionLasts()) return;

  dispatch({ type: types.GET_START_DATA.SUCCESS, response });
  // The guest may have scrolled a list that is there.
  const unlessListed = <List>(held: { length: number }, list: List) => (held.length ? undefined : list);
  const events = unlessListed(selectEvents(getState()), response.events);
  const venues = unlessListed(selectVenues(getState()), response.venues);
  applyStartData(dispatch, { ...response, events, venues });
}
