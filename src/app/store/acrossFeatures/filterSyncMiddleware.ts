import type { ListFilter } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { selectEventsFilters } from '@/features/events/state/eventsSelectors';
import { selectVenuesFilters } from '@/features/venues/state/venuesSelectors';

const otherList = {
  [actionTypes.SET_EVENTS_FILTER_BY]: {
    type: actionTypes.SET_VENUES_FILTER_BY,
    selectFilters: selectVenuesFilters,
  },
  [actionTypes.SET_VENUES_FILTER_BY]: {
    type: actionTypes.SET_EVENTS_FILTER_BY,
    selectFilters: selectEventsFilters,
  },
};

/** What of a selection the other list's filter can take over; nothing when that leaves none of it. */
function mirrored(filter: ListFilter | undefined, values: string[]) {
  const offered = values.filter(value => filter?.options?.some(({ id }) => id === value));
  return filter && (offered.length > 0 || values.length === 0) ? offered : undefined;
}

/** The events list and the venues list filter by the same city: a selection in one holds for the other. */
export const filterSyncMiddleware: AppMiddleware =
  ({ getState }) =>
  next =>
  action => {
    if (
      action.type === actionTypes.SET_EVENTS_FILTER_BY ||
      action.type === actionTypes.SET_VENUES_FILTER_BY
    ) {
      const { type, selectFilters } = otherList[action.type];
      const filter = selectFilters(getState()).find(({ id }) => id === action.filterType);
      const filterValues = mirrored(filter, action.filterValues);
      // Not dispatched: it would be mirrored back.
      if (filterValues) next({ ...action, type, filterValues });
    }
    return next(action);
  };
