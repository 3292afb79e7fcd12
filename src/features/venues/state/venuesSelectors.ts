import { fieldsOf } from '@/core/state/maps/fieldsOf';

const field = fieldsOf('venuesReducer');

export const selectVenues = field('allVenues');
export const selectFavoriteVenues = field('favoriteVenues');
/** The last list was empty. */
export const selectNoVenues = field('noVenues');
export const selectVenuesPage = field('venuesPage');
export const selectVenuesPageCount = field('venuesMaxPage');
export const selectVenuesLoading = field('venuesPageLoading');
export const selectHighlightedVenue = field('highlightedVenue');
export const selectVenueMarketingPopUp = field('prevVenuePopUp');
export const selectVenuesFilters = field('filters');
/** Filter id → selected options. */
export const selectVenuesFiltersBy = field('filtersBy');
/** The selection as list requests send it; empty without one. */
export const selectVenuesQuery = field('filterRequestParams');

/** The venue whose page is open, and how its request stands. */
export const selectVenue = field('venue');
export const selectVenueLoading = field('venueRequest');
export const selectVenueError = field('venueError');
