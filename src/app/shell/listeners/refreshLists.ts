import type { RootState } from '@/core/state/RootState';
import { getAllEvents } from '@/features/events/state/eventsActions';
import { selectEventsQuery } from '@/features/events/state/eventsSelectors';
import { getAllVenues } from '@/features/venues/state/venuesActions';
import { selectVenuesQuery } from '@/features/venues/state/venuesSelectors';

/** The actions that renew both lists in the background, as the guest has filtered them. */
export const refreshLists = (state: RootState) => [
  getAllEvents(true, selectEventsQuery(state)),
  getAllVenues(null, selectVenuesQuery(state)),
];
