import { List, OrderedMap, type MapOf } from 'immutable';
import type { ListFilter, PagedListResponse } from '@/api/records';
import type { AppAction } from '@/core/state/slice';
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

type Listed = { id: string };
export type ListReply<Item> = PagedListResponse<Item> | Item[] | null | undefined;
type Lists = Pick<MapOf<ListFields>, 'get'>;

export const itemsOf = <Item>(reply: ListReply<Item>): List<Item> =>
  List(reply && 'items' in reply ? reply.items : (reply ?? []));
export const pageCountOf = (reply: ListReply<unknown>) =>
  reply && 'pageCount' in reply ? reply.pageCount : 0;

/** The first page begins the list anew. A record that moved between two pages stands only once. */
export const withPage = <Item extends Listed>(
  held: List<Item>,
  page: number,
  items: List<Item>,
): List<Item> => (page === 0 ? items : OrderedMap(held.concat(items).map(item => [item.id, item])).toList());

export const replace = <Item extends Listed>(list: List<Item>, id: string, change: Partial<Item>) =>
  list.map(item => (item.id === id ? { ...item, ...change } : item));

export const filtersAfter = (state: Lists, reply: ListReply<unknown>) => ({
  filters: setInstanceFilters(reply, state.get('filters')),
  filtersBy: filterSelectedOptions(reply, state.get('filtersBy')),
});

export function selectionAfter(state: Lists, { filterType, filterValues }: AppAction) {
  const filtersBy = state.get('filtersBy').set(filterType, filterValues);
  return { filtersBy, filterRequestParams: getFilterRequestParams(state.get('filters'), filtersBy) };
}

/** The guest can select other filters while a list is on its way: such a list comes too late. */
export const isAskedFor = (state: Lists, { query = '' }: AppAction) =>
  query === state.get('filterRequestParams');

/** RELOAD_APP keeps the query and forgets the selection; the list of the next start is not filtered. */
export const queryAtStart = (state: Lists) =>
  state.get('filtersBy').isEmpty() ? { filterRequestParams: '' } : {};
