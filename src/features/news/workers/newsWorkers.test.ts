import { runSaga, stdChannel } from 'redux-saga';
import { settle, startOfflineApp } from '@/app/testOfflineApp';
import type { AppAction } from '@/core/state/Actions';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { getAllNews, getVenueNews, setReadNews, setUnreadNews } from '../state/newsActions';
import { newsWorkers } from './newsWorkers';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.useFakeTimers();

const item = (id: string, highlighted = true) => ({ id, title: id, highlighted });

it('keeps track of the highlighted news that each guest has not read', async () => {
  const app = startOfflineApp({ 'GET /news': [item('a'), item('b'), item('c'), item('plain', false)] });
  await app.signIn();
  fakeStorage.reset({ READ_NEWS_BY_USER: '{"guest":["a"],"":["b"]}' });
  const channel = stdChannel();
  const dispatch = jest.fn((action: AppAction) => channel.put(action));
  const getState = () => ({ ...app.store.getState(), news: { unreadNews: [item('b'), item('c')] } });
  newsWorkers.forEach(watcher => runSaga({ channel, dispatch, getState }, watcher));

  dispatch(getAllNews());
  await settle();
  expect(dispatch).toHaveBeenLastCalledWith(setUnreadNews([item('b'), item('c')]));
  dispatch(setReadNews([item('a'), item('c')]));
  await settle();
  expect(dispatch).toHaveBeenLastCalledWith(setUnreadNews([item('b')]));
  expect(fakeStorage.values().READ_NEWS_BY_USER).toBe('{"guest":["a","c"],"":["b"]}');

  const onFailure = jest.fn();
  dispatch(getVenueNews('a/b', { onFailure }));
  await settle();
  expect(app.takeLines().at(-1)).toBe('GET /venues/a%2Fb/news');
  expect(onFailure).toHaveBeenCalledWith(expect.objectContaining({ http: { response: { status: 500 } } }));
});
