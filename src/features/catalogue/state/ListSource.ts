import type { ListFilter } from '@/api/records';
import { config } from '@/core/config/config';
import type { AppAction } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';

/** Where a list has its rows and filters from, and how it asks for more. */
export type ListSource<Item> = {
  selectItems: (state: RootState) => Item[];
  selectPage: (state: RootState) => number;
  selectPageCount: (state: RootState) => number;
  selectLoading: (state: RootState) => boolean;
  selectFilters: (state: RootState) => ListFilter[];
  selectFiltersBy: (state: RootState) => Record<string, string[]>;
  selectQuery: (state: RootState) => string;
  isFilterable: () => boolean;
  loadPage: (page: number, query: string) => AppAction;
  loadAll: (query: string) => AppAction;
  setFilterBy: (filterType: string, filterValues: string[]) => AppAction;
  star: (id: string, starred: boolean) => AppAction;
};

/** Whether the list has its bar of filters. */
export const selectHasFilters = <Item>(state: RootState, source: ListSource<Item>) =>
  source.isFilterable() && source.selectFilters(state).length > 0;

/** Asks for the list anew, as the guest has filtered it. */
export function loadAnew<Item>(state: RootState, source: ListSource<Item>) {
  const query = source.selectQuery(state);
  return config.pagination ? source.loadPage(0, query) : source.loadAll(query);
}
