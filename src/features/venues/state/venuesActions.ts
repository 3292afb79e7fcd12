/*
 * Makes the actions that change or request venues. Some only carry data for the reducer; others
 * also carry a `url`, and their outcomes come back under types of their own or, for the whole
 * list, under the same type. Request actions keep their arguments, such as `page`, `query` and
 * `id`, so the reducer can tell whether an outcome still matters.
 */
import type { VenueRecord } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Answered, Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { pressOn } from '@/core/state/outcomes/newestPress';
import type { ListReply } from '@/core/state/outcomes/pagedList';
import { listUrl, pageUrl } from '@/features/catalogue/state/listUrls';

/** The start data's list: a page of it, or all. */
export const setVenues = (venues?: ListReply<VenueRecord>) => ({
  type: actionTypes.SET_VENUES,
  venues,
});
/**
 * Replaces all favourites. Null or undefined leaves them as they are, while an empty array clears
 * them.
 */
export const setFavoriteVenues = (venues?: VenueRecord[] | null) => ({
  type: actionTypes.SET_FAVORITE_VENUES,
  venues,
});
/** The whole list. Its request has no steps: only an answer changes the list. */
export const getAllVenues = (venues: VenueRecord[] | null = null, query = '') => ({
  type: actionTypes.GET_ALL_VENUES,
  url: listUrl(path`/venues`, query),
  venues,
  query,
});
export const loadVenuesPage = (page: number, query = '') => ({
  type: actionTypes.LOAD_VENUES_PAGE,
  url: pageUrl(path`/venues`, page, query),
  isRSAA: true,
  page,
  query,
});

/** The venue whose page is shown. Pages are opened with `openDataSource`. */
export const setVenue = (venue: VenueRecord | null) => ({ type: actionTypes.SET_VENUE, venue });
/**
 * The `id` travels with the request because a failure brings no venue to compare with the open
 * one.
 */
export const loadVenue = (id: string) => ({
  type: actionTypes.LOAD_VENUE,
  url: serverUrl(path`/venues/${id}`),
  isRSAA: true,
  id,
});
/**
 * The reducer treats this like `setVenue`: the venue becomes the open one, with no request running
 * and no error.
 */
export const loadVenueFromCache = (venue: VenueRecord) => ({
  type: actionTypes.LOAD_VENUE_FROM_CACHE,
  venue,
});

/**
 * `starred` is the state wanted, not a toggle, so callers pass the opposite of the present one.
 * The press is named by the venue's id, which keeps the stars of different venues apart.
 */
export const starVenue = (venueId: string, starred: boolean) => ({
  type: actionTypes.STAR_VENUE,
  url: serverUrl(path`/profile/venuedata`),
  method: 'PUT',
  payload: { venueId, starred },
  press: pressOn(`star of venue ${venueId}`),
  isRSAA: true,
  analytics: true,
});
/** The venue's marketing window was shown; null lets it be shown again. */
export const setVenueMarketingPopUp = (venueId: string | null) => ({
  type: actionTypes.SET_VENUE_MARKETING_POP_UP,
  venueId,
});
export const setVenuesFilterBy = (filterType: string, filterValues: string[] = []) => ({
  type: actionTypes.SET_VENUES_FILTER_BY,
  filterType,
  filterValues,
});

declare module '@/core/state/Actions' {
  // Derives the action types from the creators above. A new creator has to be listed here, under
  // the kind that fits its outcomes, before handlers can be typed for it.
  interface Actions
    extends
      Made<typeof setVenues | typeof setFavoriteVenues | typeof setVenue | typeof loadVenueFromCache>,
      Made<typeof setVenueMarketingPopUp | typeof setVenuesFilterBy>,
      Answered<typeof getAllVenues, ListReply<VenueRecord>>,
      Requested<typeof loadVenuesPage, ListReply<VenueRecord>>,
      Requested<typeof loadVenue, VenueRecord>,
      Requested<typeof starVenue, { venueId: string; starred: boolean }> {}
}
