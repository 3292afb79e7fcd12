/*
 * Makes the actions that load, filter and star events. Those with isRSAA are requests with a url,
 * and the reducer handles their start, reply and failure as separate types. What the reducer needs
 * to judge a reply, such as the page, the query or the id, travels as a field beside the url. The
 * declaration at the end adds these actions to the app's action types.
 */
import type { EventRecord } from '@/api/records';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { pressOn } from '@/core/state/outcomes/newestPress';
import type { ListReply } from '@/core/state/outcomes/pagedList';
import { listUrl, pageUrl } from '@/features/catalogue/state/listUrls';

/** The start data's list: a page of it, or all. */
export const setEvents = (events?: ListReply<EventRecord>) => ({
  type: actionTypes.SET_EVENTS,
  events,
});
/** The whole list. In the background a failure isn't shown. */
export const getAllEvents = (inBackground = false, query = '') => ({
  type: actionTypes.GET_ALL_EVENTS,
  url: listUrl(path`/events`, query),
  isRSAA: true,
  inBackground,
  query,
});
/**
 * Pages count from 0. The query goes into the url and also stays on the action, so that a reply
 * for an earlier selection can be told apart.
 */
export const loadEventsPage = (page: number, query = '') => ({
  type: actionTypes.LOAD_EVENTS_PAGE,
  url: pageUrl(path`/events`, page, query),
  isRSAA: true,
  page,
  query,
});
/**
 * The reducer compares this id with the one it awaits.
 */
export const loadEvent = (id: string) => ({
  type: actionTypes.LOAD_EVENT,
  url: serverUrl(path`/events/${id}`),
  isRSAA: true,
  id,
});
/** The event that a link names. */
export const loadEventByUrl = (url: string) => ({
  type: actionTypes.LOAD_EVENT_BY_URL,
  url: serverUrl(path`/findevent?url=${url}`),
  isRSAA: true,
});
/**
 * The press is named after the event, so stars of different events have different names.
 * groupingEvent isn't part of the payload; it only reaches the reducer, which keeps it with the
 * outcome.
 */
export const starEvent = (eventId: string, starred: boolean, groupingEvent: string | null = null) => ({
  type: actionTypes.STAR_EVENT,
  url: serverUrl(path`/profile/eventdata`),
  method: 'PUT',
  payload: { eventId, starred },
  press: pressOn(`star of event ${eventId}`),
  isRSAA: true,
  analytics: true,
  groupingEvent,
});
/** The event's marketing window was shown; null lets it be shown again. */
export const setEventMarketingPopUp = (eventId: string | null) => ({
  type: actionTypes.SET_EVENT_MARKETING_POP_UP,
  eventId,
});
/**
 * Without values the filter's selection is cleared.
 */
export const setEventsFilterBy = (filterType: string, filterValues: string[] = []) => ({
  type: actionTypes.SET_EVENTS_FILTER_BY,
  filterType,
  filterValues,
});

/**
 * Merges into the shared interface: plain actions through Made, requests through Requested with
 * the type of their reply.
 */
declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setEvents | typeof setEventMarketingPopUp | typeof setEventsFilterBy>,
      Requested<typeof getAllEvents, ListReply<EventRecord>>,
      Requested<typeof loadEventsPage, ListReply<EventRecord>>,
      Requested<typeof loadEvent, EventRecord>,
      Requested<typeof loadEventByUrl, EventRecord>,
      Requested<typeof starEvent, { eventId: string; starred: boolean }> {}
}
