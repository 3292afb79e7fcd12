/*
 * Joins the venue selectors and actions into the form the shared catalogue list expects, so that
 * the list needs no knowledge of venues.
 */
import type { VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ListSource } from '@/features/catalogue/state/ListSource';
import * as venues from './venuesActions';
import * as fromVenues from './venuesSelectors';

export const venuesSource: ListSource<VenueRecord> = {
  selectItems: fromVenues.selectVenues,
  selectPage: fromVenues.selectVenuesPage,
  selectPageCount: fromVenues.selectVenuesPageCount,
  selectLoading: fromVenues.selectVenuesLoading,
  selectFilters: fromVenues.selectVenuesFilters,
  selectFiltersBy: fromVenues.selectVenuesFiltersBy,
  selectQuery: fromVenues.selectVenuesQuery,
  // A function, so the setting is read at each call and not once when the module loads.
  isFilterable: () => config.venuesFiltersEnabled,
  loadPage: venues.loadVenuesPage,
  // Null means that no list is handed in, and the answer is taken instead.
  loadAll: query => venues.getAllVenues(null, query),
  setFilterBy: venues.setVenuesFilterBy,
  star: venues.starVenue,
};
