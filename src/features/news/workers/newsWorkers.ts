import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { apiRequest } from '@/core/requests/apiRequest';
import { path } from '@/core/requests/path';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { call, put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { getUserId } from '@/features/account/state/profileSelectors';
import { storage } from '@/platform/storage/storage';
import { setUnreadNews, types } from '../state/newsActions';
import { selectUnreadNews } from '../state/newsSelectors';

export const getAllNewsRequestParams = (state: RootState) => apiRequest(state, 'GET', path`/news`);
export const getVenueNewsRequestParams = (state: RootState, { venueId }: { venueId: string }) =>
  apiRequest(state, 'GET', path`/venues/${venueId}/news`);

const getAllNews = requestWorker(types.GET_ALL_NEWS, getAllNewsRequestParams, {
  callbackFirst: ['onSuccess', 'onFailure'],
});
export const getVenueNews = requestWorker(
  types.GET_VENUE_NEWS,
  (state, { payload }) => getVenueNewsRequestParams(state, payload),
  {
    request: ({ payload }) => ({ payload }),
    success: (response, { payload }) => ({ response, payload }),
    callbackFirst: ['onSuccess', 'onFailure'],
  },
);

const readByUser = async (): Promise<Record<string, string[]>> =>
  JSON.parse((await storage.getItem(asyncStorage.READ_NEWS_BY_USER)) ?? '{}');
const getReadNewsIds = async (userId: string) => (await readByUser())[userId] ?? [];
const saveReadNewsIds = async (userId: string, ids: string[]) =>
  storage.setItem(asyncStorage.READ_NEWS_BY_USER, JSON.stringify({ ...(await readByUser()), [userId]: ids }));

function* findUnreadNews({ response }: ActionOf<typeof types.GET_ALL_NEWS.SUCCESS>) {
  if (!response) return;
  try {
    const userId = yield* read(getUserId);
    const readIds = yield* inSession(call(getReadNewsIds, userId));
    yield* put(
      setUnreadNews(response.filter(({ id, highlighted }) => highlighted === true && !readIds.includes(id))),
    );
  } catch {
    // What the device can't tell stays as it is.
  }
}

function* markNewsAsRead({ payload }: ActionOf<typeof types.SET_READ_NEWS>) {
  const unread = yield* read(selectUnreadNews);
  if (!unread) return;
  try {
    const userId = yield* read(getUserId);
    const before = yield* inSession(call(getReadNewsIds, userId));
    const readIds = [...new Set([...before, ...payload.news.map(({ id }) => id)])];
    yield* inSession(call(saveReadNewsIds, userId, readIds));
    yield* put(setUnreadNews(unread.filter(({ id }) => !readIds.includes(id))));
  } catch {
    // The news stay unread.
  }
}

/** No screen of this app starts them, and no slice keeps what they bring. */
export const newsWorkers: Watcher[] = [
  latest(types.GET_ALL_NEWS.START, getAllNews),
  latest(types.GET_VENUE_NEWS.START, getVenueNews),
  latest(types.GET_ALL_NEWS.SUCCESS, findUnreadNews),
  latest(types.SET_READ_NEWS, markNewsAsRead),
];
