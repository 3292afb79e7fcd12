import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { runSaga } from 'redux-saga';
import { settle, startOfflineApp } from '@/app/testOfflineApp';
import { signOutSuccess } from '@/core/session/authActions';
import { answer, begin, fail, testStore } from '@/core/state/testStore';
import { useMessage } from './hooks/useMessage';
import { getMarketingMessages, setMarketingMessages } from './state/marketingMessagesActions';
import { marketingMessagesReducer, selectMarketingMessages } from './state/marketingMessagesReducer';
import * as newer from './state/messagesActions';
import { onMarkRead } from './workers/messagesWorkers';

jest.useFakeTimers();

const message = (id: string) => ({ id, campaignId: id, title: id, creationTime: 1, validityEnd: 0 });
const page = (number: number, ...ids: string[]) =>
  answer(getMarketingMessages(number), { items: ids.map(message), pageCount: 4 });

it.each([
  ['a message that moved stands once', [page(1, 'b', 'c')], 'abc', 1],
  [
    'a failed page can be asked for again',
    [begin(getMarketingMessages(1)), fail(getMarketingMessages(1))],
    'ab',
    0,
  ],
  ['a refresh replaces all, whatever was asked last', [begin(getMarketingMessages(1)), page(0, 'x')], 'x', 0],
  ['a page from before a refresh leaves no gap', [page(1, 'c'), page(0, 'x'), page(2, 'd')], 'x', 0],
])('%s', (_, actions, ids, lastPage) => {
  const store = testStore({ marketingMessagesReducer });
  [page(0, 'a', 'b'), ...actions].forEach(action => store.dispatch(action));
  const list = selectMarketingMessages(store.getState());
  expect([list.data.map(({ id }) => id).join(''), list.page, list.pageCount]).toEqual([ids, lastPage, 4]);
});

it('leaves no messages to the next guest', async () => {
  const { store } = startOfflineApp({ 'GET /campaigns/messages': [message('late')] });
  store.dispatch(setMarketingMessages([message('a')]));
  store.dispatch(getMarketingMessages());
  store.dispatch(signOutSuccess());
  await settle();
  expect(selectMarketingMessages(store.getState()).data).toEqual([]);
});

it('gives each page its own message and its own failure', async () => {
  const { store, takeLines } = startOfflineApp({
    'GET /campaigns/messages/slow': new Promise(resolve => setTimeout(resolve, 100, message('slow'))),
    'GET /campaigns/messages/quick': message('quick'),
  });
  store.dispatch(setMarketingMessages([message('listed')]));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const open = (id: string) => renderHook(() => useMessage(id), { wrapper });

  const listed = open('listed');
  expect(takeLines()).toEqual([]);
  const [slow, broken, quick] = [open('slow'), open('broken'), open('quick')];
  await act(settle);
  slow.unmount();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect([listed, broken, quick].map(({ result }) => result.current)).toMatchObject([
    { message: { id: 'listed' }, failed: false },
    { message: null, failed: true },
    { message: { id: 'quick' }, failed: false },
  ]);
});

it('asks, sends feedback and fails to open a dialog by the newer workers', async () => {
  const { store, sent } = startOfflineApp({ 'GET /campaigns/messages': [] });
  const callbacks = { onSuccess: jest.fn(), onFailure: jest.fn() };
  store.dispatch(newer.getMessages(1, callbacks));
  store.dispatch(newer.getMessages(2, callbacks));
  store.dispatch(newer.sendMessageFeedback({ messageId: 'a', dice: 3, email: 'a@b.fi' }, callbacks));
  store.dispatch(newer.openMessageDialog('a', callbacks));
  store.dispatch(newer.markMessagesAsRead());
  await settle();
  expect(sent.slice(1)).toMatchObject([
    { line: 'GET /campaigns/messages?paginationId=messages&page=2' },
    {
      line: 'POST /feedback',
      body: '{"type":"rating","stars":null,"rating":3,"messageId":"a","contactEmail":"a@b.fi"}',
    },
  ]);
  expect([callbacks.onSuccess.mock.calls, callbacks.onFailure.mock.calls]).toEqual([[[]], [[], []]]);
});

it('marks the unread ones of a store that keeps messages', async () => {
  const { store, sent } = startOfflineApp({ 'PUT /campaigns/messages/read': {} });
  const items = [message('a'), { ...message('b'), messageRead: true }, message('c')];
  const dispatch = jest.fn();
  const getState = () => ({ ...store.getState(), messages: { messagesRequest: { items } } });
  await runSaga({ dispatch, getState }, onMarkRead, newer.markMessagesAsRead()).toPromise();
  expect(sent).toMatchObject([{ body: '["a","c"]' }]);
  expect(dispatch).toHaveBeenLastCalledWith({
    type: 'messages::MARK_READ_SUCCESS',
    response: { ids: ['a', 'c'] },
  });
});
