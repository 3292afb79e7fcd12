import type { List, Map } from 'immutable';
import type { ListFilter } from '@/api/records';
import type { ListReply } from '@/core/state/outcomes/pagedList';

/** Filter id → the options that the guest selected. */
export type FiltersBy = Map<string, string[]>;
type Reply = ListReply<unknown>;

/** Only pages of a list bring filters. Without any, the list offers what it did before. */
const filtersOf = (reply: Reply): ListFilter[] => (reply && 'filters' in reply && reply.filters) || [];

export const setInstanceFilters = (reply: Reply, held: List<ListFilter>) => {
  const filters = filtersOf(reply);
  return filters.length > 0 ? held.clear().concat(filters) : held;
};

/** An option that is no longer offered isn't selected any more. */
export const filterSelectedOptions = (reply: Reply, selection: FiltersBy) =>
  filtersOf(reply).reduce(
    (kept, { id, options }) =>
      kept.update(id, [], selected =>
        selected.filter(option => options?.some(offered => offered.id === option)),
      ),
    selection,
  );

/** The selection as a list request sends it: "filter_2=1&filter_7=3,5". */
export const getFilterRequestParams = (filters: List<ListFilter>, selection: FiltersBy) =>
  filters
    .map(({ id }) => ({ id, selected: selection.get(id, []) }))
    .filter(({ selected }) => selected.length > 0)
    .map(({ id, selected }) => `filter_${id}=${selected.join(',')}`)
    .join('&');
