import { createSelector } from 'reselect';
import type { NewsRecord } from '@/api/records';
import type { RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';

type NewsState = {
  allNews?: NewsRecord[];
  newsRequest: { status: RequestStatus };
  newsByVenueIdRequest: { status: RequestStatus };
  newsByVenueIds: Record<string, NewsRecord[]>;
  unreadNews: NewsRecord[];
};

/** This app's store has no such slice: here the selectors give nothing. */
type State = RootState & { news?: NewsState };

const newestFirst = (news: NewsRecord[] = []) =>
  [...news].sort((a, b) => (b.publishTime ?? 0) - (a.publishTime ?? 0));

export const selectAllNews = (state: State) => state.news?.allNews;
export const selectLatestNews = createSelector(selectAllNews, newestFirst);
export const selectUnreadNews = (state: State) => state.news?.unreadNews;
export const getNewsRequestStatus = (state: State) => state.news?.newsRequest.status;

export const getNewsByVenueIdRequest = (state: State) => state.news?.newsByVenueIdRequest.status;
export const selectVenuesNews = (state: State) => state.news?.newsByVenueIds;
export const selectNewsByVenueId = (venueId: string) => (state: State) => selectVenuesNews(state)?.[venueId];
export const selectLatestVenueNews = (venueId: string) =>
  createSelector(selectNewsByVenueId(venueId), newestFirst);
export const selectVenueNewsByIds = (venueId: string, newsId: string) => (state: State) =>
  selectNewsByVenueId(venueId)(state)?.find(({ id }) => id === newsId);
