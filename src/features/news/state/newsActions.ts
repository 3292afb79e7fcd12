import type { NewsRecord } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import type { Callbacks } from '@/core/state/workers/callbacks';
import { createRequestTypes, createType } from '@/core/state/createType';

export const types = {
  GET_ALL_NEWS: createRequestTypes('GET_ALL_NEWS', 'news'),
  GET_VENUE_NEWS: createRequestTypes('GET_VENUE_NEWS', 'news'),
  SET_UNREAD_NEWS: createType('SET_UNREAD_NEWS', 'news'),
  SET_READ_NEWS: createType('SET_READ_NEWS', 'news'),
};

export const getAllNews = (meta: Callbacks<NewsRecord[]> = {}) => ({ type: types.GET_ALL_NEWS.START, meta });
export const getVenueNews = (venueId: string, meta: Callbacks<NewsRecord[]> = {}) => ({
  type: types.GET_VENUE_NEWS.START,
  payload: { venueId },
  meta,
});
export const setUnreadNews = (news: NewsRecord[]) => ({ type: types.SET_UNREAD_NEWS, payload: { news } });
/** Those that the guest has just read. */
export const setReadNews = (news: NewsRecord[]) => ({ type: types.SET_READ_NEWS, payload: { news } });

type OfVenue = { payload: { venueId: string } };

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setUnreadNews | typeof setReadNews>,
      Worked<typeof getAllNews, NewsRecord[]>,
      Worked<
        typeof getVenueNews,
        NewsRecord[],
        { request: OfVenue; success: OfVenue & { response: NewsRecord[] | null } }
      > {}
}
