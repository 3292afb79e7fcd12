/*
 * Keeps the stamp cards, the progress of their loading and the outcome of single-card refreshes.
 * The list is filled either whole or page by page, and each way has its own loading flag. A single
 * card's reply replaces the listed copy, or goes to a separate map when the list lacks it, so that
 * the list's order and paging stay as the server gave them.
 */
import { List } from 'immutable';
import type { StampCardRecord } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { followRequest } from '@/core/state/outcomes/followRequest';
import { itemsOf, pageCountOf, withPage } from '@/core/state/outcomes/pagedList';
import { isError, requestMap, type RequestMap } from '@/core/state/outcomes/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

type StampCardsFields = {
  stampCards: List<StampCardRecord>;
  getStampCardsRequest: boolean;
  getStampCardsError: boolean;
  /** The last page that was loaded, from 0. */
  stampCardsPage: number;
  /** How many pages there are; 0 when the list is whole. */
  stampCardsMaxPage: number;
  /**
   * Concerns pages after the first; a whole-list request uses getStampCardsRequest instead.
   */
  stampCardsPageLoading: boolean;
  /** Cards that were fetched singly and that the list lacks, by id. */
  unlistedStampCards: Partial<Record<string, StampCardRecord>>;
  /** The last refresh of a single card that a page waits for. */
  updateStampCardRequest: RequestMap<StampCardRecord>;
};

type StampCards = MapOf<StampCardsFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    stampCards: StampCards;
  }
}

const initial = (): StampCards =>
  mapOf<StampCardsFields>({
    stampCards: List(),
    getStampCardsRequest: false,
    getStampCardsError: false,
    stampCardsPage: 0,
    stampCardsMaxPage: 0,
    stampCardsPageLoading: false,
    unlistedStampCards: {},
    updateStampCardRequest: requestMap<StampCardRecord>(),
  });

/**
 * Sets both flags of a whole-list request together, so a new request or a success also clears an
 * earlier error.
 */
const whole = (getStampCardsRequest: boolean, getStampCardsError: boolean) => ({
  getStampCardsRequest,
  getStampCardsError,
});

/**
 * A refresh of one card is handled in two parts by followRequest below. The first records status,
 * data and error for a waiting page and skips push messages. The second stores the card whoever
 * asked for it. An empty reply matches no listed card and so leaves the list as it was.
 */
export const stampCards: FirstGenerationSlice<StampCardsFields> = {
  initial,
  handlers: {
    // A first page or a whole list: the pages that follow begin anew.
    [actionTypes.SET_STAMP_CARDS_LIST]: (state, { stampCards: cards }) =>
      cards
        ? setFields(state, {
            stampCards: itemsOf(cards),
            stampCardsPage: 0,
            stampCardsMaxPage: pageCountOf(cards),
          })
        : state,

    [actionTypes.GET_ALL_STAMP_CARDS_REQUEST]: state => setFields(state, whole(true, false)),
    [actionTypes.GET_ALL_STAMP_CARDS_SUCCESS]: (state, { serverResponse }) =>
      setFields(state, { stampCards: itemsOf(serverResponse), ...whole(false, false) }),
    // The cards stay in the state; the error flag alone makes the page hide them.
    [actionTypes.GET_ALL_STAMP_CARDS_FAILURE]: state => setFields(state, whole(false, true)),

    // Page 0 is falsy, so a request for the first page doesn't raise the flag.
    [actionTypes.GET_STAMP_CARDS_PAGE_REQUEST]: (state, { page }) =>
      page ? state.set('stampCardsPageLoading', true) : state,
    // The page number comes from the action, not from the reply. With a and b held, page 1
    // bringing c gives a, b, c and stampCardsPage 1.
    [actionTypes.GET_STAMP_CARDS_PAGE_SUCCESS]: (state, { page, serverResponse }) =>
      setFields(state, {
        stampCards: withPage(state.get('stampCards'), page, itemsOf(serverResponse)),
        stampCardsPage: page,
        stampCardsMaxPage: pageCountOf(serverResponse),
        stampCardsPageLoading: false,
      }),
    // Cards, page number and error flag stay untouched, so a failed later page doesn't take away
    // the list already shown.
    [actionTypes.GET_STAMP_CARDS_PAGE_FAILURE]: state => state.set('stampCardsPageLoading', false),

    ...followRequest(
      'UPDATE_STAMP_CARD',
      (state: StampCards, { status, data }, { byPushNotification }) =>
        byPushNotification
          ? state
          : state.set(
              'updateStampCardRequest',
              setFields(requestMap<StampCardRecord>(), { status, data, error: isError(status) || null }),
            ),
      (state, { serverResponse: card }) =>
        card && !state.get('stampCards').some(({ id }) => id === card.id)
          ? state.update('unlistedStampCards', cards => ({ ...cards, [card.id]: card }))
          : state.update('stampCards', cards => cards.map(held => (held.id === card?.id ? card : held))),
    ),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial(), ['stampCards']),
  },
};
