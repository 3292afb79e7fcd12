/*
 * Keeps the state of the venues: the list with its pages and filters, the favourites, the open
 * venue and the outcome of the last star. The same venue can stand in the list, among the
 * favourites and as the open one, so handlers that learn of a star update each copy. Replies can
 * arrive after the user has moved on: list replies are checked against the current selection, and
 * replies about one venue against the id of the open one. Each handler returns the old state when
 * its action does not apply.
 */
import { List, Map } from 'immutable';
import type { FeatureRecord, VenueRecord } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { itemsOf, pageCountOf, replace, withPage, type ListReply } from '@/core/state/outcomes/pagedList';
import type { FirstGenerationSlice } from '@/core/state/slice';
import {
  filtersAfter,
  isAskedFor,
  isFiltered,
  selectionAfter,
  type ListFields,
} from '@/features/catalogue/state/catalogueList';

/** The outcome of a star. A venue that was never shown is known by its id alone. */
type HighlightedVenue = { venue: Pick<VenueRecord, 'id'> & Partial<VenueRecord>; starred: boolean };

type VenuesFields = ListFields & {
  allVenues: List<VenueRecord>;
  allVenuesLoaded: boolean;
  /** The last list was empty. */
  noVenues: boolean;
  favoriteVenues: List<VenueRecord>;
  /** The last page that was loaded, from 0. */
  venuesPage: number;
  /** How many pages there are; 0 when the list is whole. */
  venuesMaxPage: number;
  venuesPageLoading: boolean;
  /** The venue whose page is open: first as the list knows it, then as the server tells it by its id. */
  venue: VenueRecord | null;
  venueRequest: boolean;
  venueError: unknown;
  features: FeatureRecord[];
  highlightedVenue: HighlightedVenue | null;
  highlightVenueRequest: boolean;
  /** The venue whose marketing window was shown last. */
  prevVenuePopUp: string | null;
};

type Venues = MapOf<VenuesFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    venuesReducer: Venues;
  }
}

/**
 * A function and not a constant, because it is called again when the app reloads. The empty
 * selection here must match what `isFiltered` takes as no filter.
 */
const initial = (): Venues =>
  mapOf<VenuesFields>({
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
  });

/** A list tells only of its own venues: the other favourites stay. */
const favoritesAfter = (favorites: List<VenueRecord>, venues: List<VenueRecord>) =>
  venues.reduce((kept, venue) => {
    // Example: with favourites a and b, a list that tells of a without a star and of c with one
    // gives b and c. Venue b stays because the list does not mention it. A favourite that is still
    // starred is replaced in its place, so the order holds and the record is renewed.
    const index = kept.findIndex(({ id }) => id === venue.id);
    if (venue.starred) return index < 0 ? kept.push(venue) : kept.set(index, venue);
    return index < 0 ? kept : kept.delete(index);
  }, favorites);

/**
 * Applies the server's answer, not the value that was asked for. Without a reply nothing is known,
 * and the state stays.
 */
function star(state: Venues, { serverResponse: reply }: ActionOf<'STAR_VENUE_SUCCESS'>): Venues {
  if (!reply) return state;
  const { venueId, starred } = reply;
  const allVenues = state.get('allVenues');
  const favorites = state.get('favoriteVenues');
  const opened = state.get('venue');
  const isIt = ({ id }: VenueRecord) => id === venueId;

  // The list comes first, then the favourites, then the open venue, which may be in neither. If
  // none has it, the favourites cannot take it in, as there is no record to show; only
  // `highlightedVenue` then tells of it.
  const venue = allVenues.find(isIt) ?? favorites.find(isIt) ?? (opened && isIt(opened) ? opened : undefined);
  // Taken out first in both cases, so a venue starred twice stands there once. It moves to the
  // end.
  const others = favorites.filterNot(isIt);
  return setFields(state, {
    allVenues: replace(allVenues, venueId, { starred }),
    favoriteVenues: starred && venue ? others.push({ ...venue, starred }) : others,
    venue: opened && isIt(opened) ? { ...opened, starred } : opened,
    highlightedVenue: { venue: venue ?? { id: venueId }, starred },
  });
}

/** A request that still runs for another venue no longer matters. */
const open = (state: Venues, venue: VenueRecord | null): Venues =>
  setFields(state, { venue, venueRequest: false, venueError: null });

/**
 * With no open venue the left side is undefined, so no id matches and late replies are dropped.
 */
const isOpened = (state: Venues, id: string) => state.get('venue')?.id === id;

/** The whole list in one reply. */
const whole = (state: Venues, reply: ListReply<VenueRecord>): Venues => {
  const venues = itemsOf(reply);
  return setFields(state, {
    allVenues: venues,
    favoriteVenues: favoritesAfter(state.get('favoriteVenues'), venues),
    noVenues: venues.isEmpty(),
    venuesPage: 0,
    venuesMaxPage: 0,
    ...filtersAfter(state, reply),
  });
};

export const venuesReducer: FirstGenerationSlice<VenuesFields> = {
  initial,
  handlers: {
    [actionTypes.SET_VENUES]: (state, { venues: reply }) => {
      // The start data's list is unfiltered. While a filter is on it would replace the filtered
      // list, so it is left out.
      if (!reply || isFiltered(state)) return state;
      const venues = itemsOf(reply);
      return setFields(state, {
        allVenues: venues,
        favoriteVenues: favoritesAfter(state.get('favoriteVenues'), venues),
        noVenues: venues.isEmpty(),
        venuesPage: 0,
        venuesMaxPage: pageCountOf(reply),
        filterRequestParams: '',
        ...filtersAfter(state, reply),
      });
    },
    [actionTypes.SET_FAVORITE_VENUES]: (state, { venues }) =>
      venues ? state.set('favoriteVenues', List(venues)) : state,

    [actionTypes.GET_ALL_VENUES]: (state, action) => {
      // The same type serves a list handed in by the caller and the server's answer; the one
      // handed in wins. An action with neither counts as no list and changes nothing. An empty
      // reply without a query is ignored as well, so the venues already shown stay.
      const reply = action.venues ?? action.serverResponse;
      // An empty list counts only as the answer to a filter.
      const counts = !itemsOf(reply).isEmpty() || Boolean(reply && action.query);
      return counts && isAskedFor(state, action) ? whole(state, reply) : state;
    },

    [actionTypes.LOAD_VENUES_PAGE_REQUEST]: state => state.set('venuesPageLoading', true),
    [actionTypes.LOAD_VENUES_PAGE_SUCCESS]: (state, action) => {
      // A page asked for under an earlier selection must not be mixed into the present list.
      if (!isAskedFor(state, action)) return state;
      const { page, serverResponse: reply } = action;
      const venues = itemsOf(reply);
      // `noVenues` below is judged by the joined list and not by this page alone, while the
      // favourites need only the venues that are new.
      const allVenues = withPage(state.get('allVenues'), page, venues);
      return setFields(state, {
        allVenues,
        favoriteVenues: favoritesAfter(state.get('favoriteVenues'), venues),
        noVenues: allVenues.isEmpty(),
        venuesPage: page,
        venuesMaxPage: pageCountOf(reply),
        venuesPageLoading: false,
        ...filtersAfter(state, reply),
      });
    },
    // An outdated failure leaves the flag alone, since a request for the present selection may
    // still be running.
    [actionTypes.LOAD_VENUES_PAGE_FAILURE]: (state, action) =>
      isAskedFor(state, action) ? state.set('venuesPageLoading', false) : state,

    // The answer to a page request that still runs may no longer fit the selection and would then
    // be ignored, flag included. So the flag is lowered here.
    [actionTypes.SET_VENUES_FILTER_BY]: (state, action) =>
      setFields(state, { venuesPageLoading: false, ...selectionAfter(state, action) }),

    [actionTypes.SET_VENUE]: (state, { venue }) => open(state, venue),
    [actionTypes.LOAD_VENUE_FROM_CACHE]: (state, { venue }) => open(state, venue),
    // Keeps the `venue`, so its page can show what is known while the rest loads.
    [actionTypes.LOAD_VENUE_REQUEST]: state => setFields(state, { venueRequest: true, venueError: null }),
    // Counts only while that venue is still open. `open` puts in the full record and ends the
    // request in one step.
    [actionTypes.LOAD_VENUE_SUCCESS]: (state, { serverResponse: venue }) =>
      venue && isOpened(state, venue.id) ? open(state, venue) : state,
    // The record that was shown stays; only the flag and the error change.
    [actionTypes.LOAD_VENUE_FAILURE]: (state, { id, error }) =>
      isOpened(state, id) ? setFields(state, { venueRequest: false, venueError: error }) : state,

    // Clears the last outcome, so that the next one is a change even if it is about the same
    // venue.
    [actionTypes.STAR_VENUE_REQUEST]: state => state.set('highlightedVenue', null),
    [actionTypes.STAR_VENUE_SUCCESS]: star,
    [actionTypes.STAR_VENUE_FAILURE]: state => state.set('highlightedVenue', null),

    [actionTypes.SET_VENUE_MARKETING_POP_UP]: (state, { venueId }) => state.set('prevVenuePopUp', venueId),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial(), ['filterRequestParams']),
  },
};
