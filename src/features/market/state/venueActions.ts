import type { CouponRecord, PagedListResponse, VenueRecord } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';

export const types = typesOf('venue', {
  plain: [
    'SET_VENUE',
    'SET_VENUE_FROM_CACHE',
    'SET_VENUES',
    'SET_SEARCH_FILTER',
    'FILTER_BY',
    'SET_WHOLE_CHAINS_TAGGED',
  ],
  requests: ['GET_VENUE', 'GET_VENUES', 'GET_VENUE_COUPONS', 'ADD_TO_FAVORITES', 'RATE_VENUE'],
});

/** Makes the venue the market, and loads its products and seats. */
export const getVenue = (venueId: string, options: Callbacks<void> & { refresh?: boolean } = {}) => ({
  type: types.GET_VENUE.START,
  payload: { venueId },
  meta: { refresh: options.refresh, ...metaOf(options) },
});
export const getVenueRequest = () => ({ type: types.GET_VENUE.REQUEST });
export const getVenueSuccess = (response: VenueRecord) => ({ type: types.GET_VENUE.SUCCESS, response });
export const getVenueFailure = (error: unknown) => ({ type: types.GET_VENUE.FAILURE, error });
export const setVenue = (venue: VenueRecord) => ({ type: types.SET_VENUE, venue });
export const setVenueFromCache = (venue: VenueRecord) => ({
  type: types.SET_VENUE_FROM_CACHE,
  payload: { venue },
});

type VenueList = VenueRecord[] | PagedListResponse<VenueRecord>;
type ListParams = { page?: number } & Record<string, unknown>;

export function getVenues(query: ListParams = {}, callbacks?: Callbacks<VenueList>) {
  const params: ListParams = { ...query, ...(query.page !== undefined && { paginationId: 'venues' }) };
  return { type: types.GET_VENUES.START, payload: { params }, meta: metaOf(callbacks) };
}
export const setVenues = (venues: VenueRecord[]) => ({ type: types.SET_VENUES, venues });
export const setFilterBy = (filtersBy: Record<string, string[]>) => ({ type: types.FILTER_BY, filtersBy });
export const setSearchFilter = (searchFilter: string) => ({ type: types.SET_SEARCH_FILTER, searchFilter });
export const setWholeChainsTagged = (chains: Record<string, string[]>) => ({
  type: types.SET_WHOLE_CHAINS_TAGGED,
  payload: chains,
});

type Star = { venueId: string; starred: boolean };
export const addToFavorites = (venueId: string, starred: boolean, callbacks?: Callbacks<Star>) => ({
  type: types.ADD_TO_FAVORITES.START,
  payload: { venueId, starred },
  meta: metaOf(callbacks),
});

type Rating = { id?: string; rating: number; venueId: string; freeText?: string; category?: string };
export const rateVenue = ({ id, rating, venueId, freeText, category }: Rating, callbacks?: Callbacks) => ({
  type: types.RATE_VENUE.START,
  payload: {
    type: 'rating',
    stars: null,
    id,
    rating,
    venueId,
    freeText: freeText ?? '',
    category: category ?? '',
  },
  meta: metaOf(callbacks),
});

export const getVenueCoupons = (venueId: string, callbacks?: Callbacks<void>) => ({
  type: types.GET_VENUE_COUPONS.START,
  payload: { venueId },
  meta: metaOf(callbacks),
});

type Page = { page?: number };

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof getVenue
        | typeof getVenueRequest
        | typeof getVenueSuccess
        | typeof getVenueFailure
        | typeof setVenue
        | typeof setVenueFromCache
        | typeof setVenues
        | typeof setFilterBy
        | typeof setSearchFilter
        | typeof setWholeChainsTagged
      >,
      Worked<
        typeof getVenues,
        VenueList,
        { request: Page; success: Page & { response: VenueList | null }; failure: Page & { error: unknown } }
      >,
      Worked<typeof addToFavorites, Star>,
      Worked<typeof rateVenue>,
      Worked<
        typeof getVenueCoupons,
        CouponRecord[],
        { success: { payload: { response: CouponRecord[] | null; venueId: string } } }
      > {}
}
