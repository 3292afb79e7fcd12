import type { NewsRecord } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import type { Callbacks } from '@/core/state/workers/callbacks';

export const types = typesOf('news', {
  plain: ['SET_UNREAD_NEWS', 'SET_READ_NEWS'],
  requests: ['GET_ALL_NEWS', 'GET_VENUE_NEWS'],
});

export const getAllNews = (meta: Callbacks<NewsRecord[]> = {}) => ({ type: types.GET_ALL_NEWS.START, meta });
export const getVenueNews = (venueId: string, meta: Callbacks<NewsRecord[]> = {}) => ({
  type: types.GET_VENUE_NEWS.START,
  payload: { venueId },
  meta,
});
export const setUnreadNews = (news: NewsRecord[]) => ({ type: types.SET_UNREAD_NEWS, payload: { news } });
/** The news that the guest has just read. */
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
