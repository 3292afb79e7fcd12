/*
 * Gives the venues part of the state its shape and start values, and makes `venuesReducer` known
 * to the root state's type. Paging, the single venue, the highlighted one and the filters each
 * have fields of their own, so one can change without touching the others.
 */
import { List, Map, type MapOf } from 'immutable';
import type { FeatureRecord, ListFilter, VenueRecord } from '@/api/records';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type VenuesFields = {
  allVenues: List<VenueRecord>;
  /**
   * Kept apart from `allVenues`, since an empty list alone doesn't tell whether loading has
   * finished.
   */
  allVenuesLoaded: boolean;
  noVenues: boolean;
  favoriteVenues: List<VenueRecord>;
  venuesPage: number;
  venuesMaxPage: number;
  venuesPageLoading: boolean;
  venue: VenueRecord | null;
  venueRequest: boolean;
  venueError: unknown;
  /**
   * A plain array, unlike the Immutable lists here: replace it, as changing it in place would also
   * change earlier states.
   */
  features: FeatureRecord[];
  highlightedVenue: VenueRecord | null;
  highlightVenueRequest: boolean;
  prevVenuePopUp: unknown;
  filters: List<ListFilter>;
  filtersBy: Map<string, unknown>;
  filterRequestParams: string;
};

declare module '@/core/state/RootState' {
  interface RootState {
    venuesReducer: MapOf<VenuesFields>;
  }
}

export const venuesReducer: FirstGenerationSlice<VenuesFields> = {
  initial: () =>
    Map<VenuesFields>({
      allVenues: List(),
      allVenuesLoaded: false,
      noVenues: false,
      favoriteVenues: List(),
      venuesPage: 0,
      venuesMaxPage: 0,
      venuesPageLoading: false,
      venue: null,
      venueRequest: false,
      venueError: null,
      features: [],
      highlightedVenue: null,
      highlightVenueRequest: false,
      prevVenuePopUp: null,
      filters: List(),
      filtersBy: Map(),
      filterRequestParams: '',
    }),
  handlers: {},
};
