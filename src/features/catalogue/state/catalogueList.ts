import type { List } from 'immutable';
import type { ListFilter } from '@/api/records';
import type { ActionOf } from '@/core/state/Actions';
import type { MapOf } from '@/core/state/maps/MapOf';
import type { ListReply } from '@/core/state/outcomes/pagedList';
import {
  filterSelectedOptions,
  getFilterRequestParams,
  setInstanceFilters,
  type FiltersBy,
} from './listFilters';

/** What the events list and the venues list keep alike. */
export type ListFields = {
  /** As the last replies offered them. */
  filters: List<ListFilter>;
  filtersBy: FiltersBy;
  /** The selection as query text. */
  filterRequestParams: string;
};

type Lists = Pick<MapOf<ListFields>, 'get'>;

export const filtersAfter = (state: Lists, reply: ListReply<unknown>) => ({
  filters: setInstanceFilters(reply, state.get('filters')),
  filtersBy: filterSelectedOptions(reply, state.get('filtersBy')),
});

type FilterAction = ActionOf<'SET_EVENTS_FILTER_BY' | 'SET_VENUES_FILTER_BY'>;

export function selectionAfter(state: Lists, { filterType, filterValues }: FilterAction) {
  const filtersBy = state.get('filtersBy').set(filterType, filterValues);
  return { filtersBy, filterRequestParams: getFilterRequestParams(state.get('filters'), filtersBy) };
}

/** The guest can select other filters while a list is on its way: such a list comes too late. */
export const isAskedFor = (state: Lists, { query }: { query: string }) =>
  query === state.get('filterRequestParams');

/**
 * The start data's list isn't filtered. After a sign-in it comes while the guest's filters hold, and a filtered one is
 * asked for: see `filteredLists`. RELOAD_APP keeps the query and forgets the selection: a new start has no filters.
 */
export const isFiltered = (state: Lists) =>
  !state.get('filtersBy').isEmpty() && state.get('filterRequestParams') !== '';
