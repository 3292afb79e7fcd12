import { setStartPageTab } from '@/core/navigation/uiReducer';
import { path, serverUrl } from '@/core/requests/path';
import { types } from '@/core/session/appActions';
import type { AppAction, Requested } from './Actions';
import type { Handlers } from './slice';
import { requestWorker } from './workers/requestWorker';
import { every } from './workers/watch';

// The type check runs these: it fails where an expected error stays away.

it('refuses misspelt fields and unknown types', () => {
  const actions: AppAction[] = [
    setStartPageTab(1),
    // @ts-expect-error -- misspelt field
    { type: 'SET_START_PAGE_TAB', startpageTab: 1 },
    // @ts-expect-error -- unknown type
    { type: 'SET_START_TAB', startPageTab: 1 },
  ];
  const handlers: Handlers<number> = {
    // @ts-expect-error -- misspelt field
    SET_START_PAGE_TAB: (_, action) => action.startpageTab,
  };
  // @ts-expect-error -- unknown type
  const unheard: Handlers<number> = { SET_START_TAB: () => 0 };
  // @ts-expect-error -- a field of another action
  const watcher = every('SET_START_PAGE_TAB', action => action.route);

  expect([actions, handlers, unheard, watcher]).toBeDefined();
});

it('refuses an address that nobody has escaped', () => {
  const ask = (id: string) => ({ type: 'GET_USER_ALL_ORDERS', url: `/orders/${id}` }) as const;
  // @ts-expect-error -- not made with `path`
  const asked: Requested<typeof ask> | undefined = undefined;

  expect([ask('1').type, asked]).toEqual(['GET_USER_ALL_ORDERS', undefined]);
});

it('trusts no reply to be there', () => {
  const handlers: Handlers<unknown> = {
    // @ts-expect-error -- may be null
    GET_START_DATA_SUCCESS: (_, { serverResponse }) => serverResponse.user,
  };
  const worker = requestWorker(types.GET_START_DATA, () => ({ url: serverUrl(path`/`), options: {} }), {
    // @ts-expect-error -- may be null
    beforeSuccess: response => response.user,
    // @ts-expect-error -- not what the outcome is declared with
    success: response => ({ reply: response }),
  });

  expect([handlers, worker]).toBeDefined();
});
