import { List } from 'immutable';
import { createHash } from 'node:crypto';
import { applyMiddleware, createStore, type Middleware, type Reducer } from 'redux';
import { runSaga } from 'redux-saga';
import { createRootReducer } from '@/app/store/slices';
import { config } from '@/core/config/config';
import { getStartData, types } from '@/core/session/appActions';
import type { RootState } from '@/core/state/RootState';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { baseConfig } from '@brands/base/config';
import { _fetch } from './_fetch';
import { apiCallMiddleware, type ApiRequestAction } from './apiCallMiddleware';
import { noteChange } from './askLatest';
import { buildQueryString } from './buildQueryString';
import { getRandomUUID } from './device';
import { fetchData } from './fetchData';
import { getApiClientHeaders, getHeaders, getIfModifiedSinceHeader } from './getHeaders';
import { isBehind } from './isBehind';
import { path, serverUrl } from './path';
import { requestResolverMiddleware } from './requestResolverMiddleware';

jest.mock('@/platform/uuid/uuid', () => ({ randomUUID: () => 'a-uuid' }));

Object.assign(
  config,
  baseConfig({ SERVER_URL: 'https://server.test/user', TAVLERO_DOMAIN_REFERENCE: 'demo' }),
  {
    fetchTimeout: 30,
    secret: 'build-secret',
  },
);

const first = createStore(createRootReducer() as Reducer).getState() as RootState;
const state: RootState = {
  ...first,
  seatReducer: first.seatReducer.set('submittedRoute', List(['Ä', 12])),
  seats: { ...first.seats, seatPath: ['B', '3'] },
  userReducer: first.userReducer.set('coordinates', '60.1:24.9'),
};

const fetchMock = jest.fn<Promise<unknown>, [string, RequestInit]>();
global.fetch = fetchMock as never;

const answer =
  (status: number, text = '') =>
  async () => ({ status, statusText: '', json: async () => JSON.parse(text) });
const json = (status: number, body: object) => answer(status, JSON.stringify({ status, ...body }));
const silence = () => new Promise(() => {});

type Seen = { type: string; error?: unknown };

/** Sends an action through both request middlewares; gives what reaches the reducers. */
async function perform(action: ApiRequestAction, reduce: (action: Seen) => void = () => {}) {
  const seen: Seen[] = [];
  const reducer = (_: unknown = state, next: Seen) => {
    if (!next.type.startsWith('@@')) seen.push(next);
    reduce(next);
    return state;
  };
  const chain = [apiCallMiddleware, requestResolverMiddleware] as unknown as Middleware[];
  const store = createStore(reducer as never, applyMiddleware(...chain));
  await store.dispatch(action);
  return seen;
}

/** The same request on the newer path. */
async function work() {
  const seen: Seen[] = [];
  const worker = requestWorker(types.GET_START_DATA, () => ({
    url: serverUrl(path`/anything`),
    options: {},
  }));
  const io = { dispatch: (action: Seen) => seen.push(action), getState: () => state };
  await runSaga(io as never, worker, getStartData()).toPromise();
  return seen;
}

const order = {
  type: 'SUBMIT_ORDER',
  url: 'https://server.test/user/orders/process',
  method: 'POST',
  payload: { a: 1 },
  isRSAA: true,
};
const plain = {
  url: serverUrl(path`/orders/1`),
  method: 'GET' as const,
  clientToken: 'c',
  deviceToken: null,
  userId: 'u',
  appVersion: 3.99,
  successCallback: () => {},
  errorCallback: () => {},
};
const refused = { title: 'Sold out', description: 'Take another one' };
const accepted = ['SUBMIT_ORDER_REQUEST', 'SET_ORDER_INFO', 'SET_DISCOUNT_ACCOUNT', 'SUBMIT_ORDER_SUCCESS'];
const failed = ['SUBMIT_ORDER_REQUEST', 'SUBMIT_ORDER_FAILURE'];

it.each([
  ['200', json(200, { id: 'o1' }), accepted, 'SUCCESS'],
  ['200 without an order', json(200, {}), failed, 'SUCCESS'],
  ['201', json(201, {}), failed, 'SUCCESS'],
  ['304', answer(304), failed, 'SUCCESS'],
  ['400 with texts', json(400, refused), [...failed, 'SUBMIT_ORDER_FAILURE'], 'FAILURE'],
  [
    '423',
    json(423, {}),
    ['SUBMIT_ORDER_REQUEST', 'SET_UNLOCK_APP_STATUS', 'SUBMIT_ORDER_FAILURE'],
    'FAILURE',
  ],
  [
    '426 as text',
    json(426, { status: '426' }),
    ['SUBMIT_ORDER_REQUEST', 'INVOKE_APP_UPDATE_REQUIRED', 'SUBMIT_ORDER_FAILURE'],
    'FAILURE',
  ],
  ['409 without a body', answer(409), failed, 'FAILURE'],
  ['500', json(500, {}), failed, 'FAILURE'],
  ['512', json(512, {}), failed, 'SUCCESS'],
  ['200 without JSON', answer(200), failed, 'FAILURE'],
  ['no answer in time', silence, failed, 'FAILURE'],
])('%s: what a request action and a worker make of it', async (_, reply, actions, outcome) => {
  fetchMock.mockImplementation(reply);
  expect((await perform(order)).map(action => action.type)).toEqual(actions);
  expect((await work()).map(action => action.type)).toEqual([
    'app::GET_START_DATA_REQUEST',
    `app::GET_START_DATA_${outcome}`,
  ]);
});

it('tells why a request failed', async () => {
  fetchMock.mockImplementation(json(400, refused));
  const [, texts, failure] = await perform(order);
  expect(texts!.error).toMatchObject(refused);
  expect(failure).toMatchObject({ error: { response: { status: 400 } }, payload: { a: 1 } });
  expect((await work())[1]!.error).toEqual({
    http: { response: { status: 400 } },
    error: { status: 400, ...refused },
  });

  // A refusal is one whatever its body.
  fetchMock.mockImplementation(answer(409));
  expect((await perform(order))[1]!.error).toMatchObject({ response: { status: 409 } });

  fetchMock.mockImplementation(silence);
  expect((await perform(order))[1]!.error).toBe('Timeout');
  expect((await perform({ ...order, fetchTimeout: 1, timeoutError: refused }))[1]!.error).toBe(refused);
  expect((await work())[1]!.error).toEqual({ error: 'Timeout' });
});

it('waits as long as a request allows, else as long as the build does', async () => {
  fetchMock.mockImplementation(silence);
  const ended: string[] = [];
  const end = (name: string, timeout?: number) =>
    fetchData('/slow', {}, { timeout }).catch(() => ended.push(name));
  await Promise.all([end('patient', 60), end('ordinary'), end('hasty', 1)]);
  expect(ended).toEqual(['hasty', 'ordinary', 'patient']);
});

it('gives a request up at its time-out on every path, and keeps no answer to a GET on a phone', async () => {
  fetchMock.mockClear().mockImplementation(silence);
  await Promise.all([
    perform(order),
    work(),
    new Promise(end => void _fetch({ ...plain, errorCallback: end })),
  ]);
  const sent = fetchMock.mock.calls.map(([, { signal, method = 'GET', headers }]) => [
    method,
    signal?.aborted,
    new Headers(headers).get('Cache-Control'),
  ]);
  expect(sent).toEqual([
    ['POST', true, null],
    ['GET', true, 'no-store'],
    ['GET', true, 'no-store'],
  ]);
});

describe('a question for how things stand', () => {
  const profile = 'https://server.test/user/profile';
  /** Answers each request with its number when it is told to. */
  const answers: (() => void)[] = [];
  const ask = (url = profile, limits = {}, options = {}) =>
    fetchData(url, options, { timeout: 9000, ...limits }).then(({ response }) => response);

  beforeEach(() => {
    answers.splice(0);
    fetchMock.mockClear().mockImplementation(() => {
      const id = answers.length + 1;
      return new Promise(resolve => answers.push(() => resolve({ status: 200, json: async () => ({ id }) })));
    });
  });
  const answer = async (...numbers: number[]) => {
    for (const number of numbers) {
      answers[number - 1]!();
      await new Promise(resolve => setTimeout(resolve));
    }
  };

  it('takes the answer of a later one that came first, and waits for none', async () => {
    const [first, second, third] = [ask(), ask(), ask()];
    await answer(1, 3, 2);
    expect(await Promise.all([first, second, third])).toEqual([{ id: 1 }, { id: 3 }, { id: 3 }]);
  });

  it.each([
    [2, { id: 3 }],
    [3, { error: 'Timeout' }],
  ])('is asked again after a change, twice at most: %i changes', async (changes, outcome) => {
    isBehind.set(false);
    const asked = ask().catch((failure: unknown) => failure);
    for (const number of [1, 2, 3]) {
      if (number <= changes) noteChange();
      await answer(number);
    }
    expect([await asked, fetchMock.mock.calls.length, isBehind.get()]).toEqual([outcome, 3, changes === 3]);
  });

  it('keeps a menu through any number of changes', async () => {
    fetchMock.mockImplementation(async () => {
      await null;
      noteChange();
      return { status: 200, json: async () => [{ id: 'kahvi' }] };
    });
    expect(await ask('https://server.test/user/events/1/products')).toEqual([{ id: 'kahvi' }]);
    expect(fetchMock).toHaveBeenCalledTimes(3);
  });

  it.each([
    ['has no connection', () => Promise.reject(new TypeError('Failed to fetch'))],
    ['is refused', json(500, { id: 2 })],
    ['brings something else', json(200, {})],
    ['takes too long', silence],
  ])('fails when its repeat %s, and the app knows that it is behind', async (_, repeat) => {
    isBehind.set(false);
    const asked = ask(profile, { timeout: 40 });
    fetchMock.mockImplementation(repeat);
    noteChange();
    await Promise.all([expect(asked).rejects.toBeTruthy(), answer(1)]);
    expect(isBehind.get()).toBe(true);
  });

  it('gets past one refusal after a change, and has the whole time for each try', async () => {
    const slowly = (reply: () => Promise<unknown>) => () =>
      new Promise(resolve => setTimeout(() => resolve(reply()), 60));
    fetchMock
      .mockImplementationOnce(slowly(json(200, { id: 1 })))
      .mockImplementationOnce(slowly(json(503, {})))
      .mockImplementationOnce(slowly(json(200, { id: 3 })));
    const asked = ask(profile, { timeout: 100 });
    noteChange();
    expect(await asked).toMatchObject({ id: 3 });
  });

  it('takes the first answer where the guest has nothing yet', async () => {
    const asked = ask(profile, { isUrgent: true });
    noteChange();
    await answer(1);
    expect([await asked, fetchMock.mock.calls.length]).toEqual([{ id: 1 }, 1]);
  });

  it('is not asked again for a guest who has left, nor is anything else that a change overtakes', async () => {
    const asked = [ask(), ask('https://server.test/user/tickets/1/consume')];
    const leaving = ask('https://server.test/user/signout', {}, { method: 'POST' });
    await answer(3);
    noteChange();
    await answer(1, 2);
    expect([...(await Promise.all(asked)), await leaving]).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }]);
  });
});

it('keeps a paid order when a reducer or a screen fails', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  fetchMock.mockImplementation(json(200, { submittedOrder: { id: 'o1' } }));
  const seen = await perform(order, ({ type }) => {
    if (accepted.includes(type)) throw new Error('broken');
  });
  expect(seen.map(action => action.type)).toEqual(accepted);
  expect(seen[1]).toMatchObject({ orderInfo: { id: 'o1' }, payload: { a: 1 } });
  expect(seen[3]).not.toHaveProperty('payload');
  expect(report).toHaveBeenCalledTimes(4);
  report.mockRestore();
});

it('passes on what is no request, and brings requests without isRSAA back under their own type', async () => {
  fetchMock.mockClear();
  const plain = { type: 'GET_USER_ACTIVE_ORDERS', url: false as const };
  expect(await perform(plain)).toEqual([plain]);
  expect(fetchMock).not.toHaveBeenCalled();

  fetchMock.mockImplementation(answer(200, '[1]'));
  expect(await perform({ type: 'GET_ALL_VENUES', url: 'https://server.test/venues' })).toEqual([
    expect.objectContaining({ type: 'GET_ALL_VENUES', serverResponse: [1] }),
  ]);
});

it('signs all three kinds of requests', async () => {
  fetchMock.mockImplementation(json(200, {}));
  await perform(order);
  const { headers, method, body } = fetchMock.mock.lastCall![1] as {
    headers: Record<string, string>;
  } & RequestInit;
  expect({ method, body }).toEqual({ method: 'POST', body: '{"a":1}' });

  const signedIn = {
    ...state,
    app: { ...state.app, userToken: 'u1', configuration: { ...config, network: { secret: 's' } } },
  };
  const newer = getHeaders(signedIn, { 'If-Modified-Since': 'never' });
  const client = getApiClientHeaders(signedIn);
  const hash = (user: string, time: string, secret: string) =>
    createHash('sha256').update(`${user}${time}${secret}`).digest('hex');
  expect(headers['Tavlero-Hash']).toBe(hash('null', headers['Tavlero-Current-Time']!, 'build-secret'));
  expect(newer['Tavlero-Hash']).toBe(hash('u1', newer['Tavlero-Current-Time']!, 's'));

  expect(headers).toMatchObject({
    'Tavlero-User-Id': 'null',
    'Tavlero-Version': '3.99',
    'Tavlero-Application-Id': 'feldraven',
    'Tavlero-User-Seat': '%C3%84:12',
    'Tavlero-User-Coordinates': '60.1:24.9',
  });
  expect(newer).toMatchObject({
    'Tavlero-User-Id': 'u1',
    'Tavlero-Version': '3.97',
    'Tavlero-Application-Id': 'demo',
    'Tavlero-User-Seat': 'B:3',
    'Tavlero-App-Token': 'null',
    'If-Modified-Since': 'never',
  });
  expect(client).toMatchObject({ 'Tavlero-User-Seat': 'null', 'Tavlero-Device-Locale': '' });
  expect([headers, newer, client].map(set => Object.keys(set).length)).toEqual([16, 18, 17]);
});

it('calls exactly one callback of a plain request', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const successCallback = jest.fn(() => {
    throw new Error('broken');
  });
  const errorCallback = jest.fn();

  fetchMock.mockImplementation(json(200, { id: 1 }));
  await _fetch({ ...plain, successCallback, errorCallback });
  expect(successCallback).toHaveBeenCalledWith({ status: 200, id: 1 });
  expect(errorCallback).not.toHaveBeenCalled();
  report.mockRestore();

  fetchMock.mockImplementation(json(201, {}));
  await _fetch({ ...plain, successCallback, errorCallback });
  expect(successCallback).toHaveBeenCalledTimes(1);
  expect(errorCallback).toHaveBeenCalledWith(
    expect.objectContaining({ response: expect.objectContaining({ status: 201 }) }),
  );
});

it('lets no id lead a request elsewhere', () => {
  const order = path`/orders/${'../profile?'}`;
  expect(path`${order}/items/${7}/${'..'}?note=${'Ä&b=../'}`.text).toBe(
    '/orders/..%2Fprofile%3F/items/7/?note=%C3%84%26b%3D..%2F',
  );
});

it('writes queries and dates as the server reads them', () => {
  expect(buildQueryString({})).toBe('');
  expect(buildQueryString({ page: 0, ids: ['a b', 'x&y'], tag: null })).toBe(
    '?page=0&ids=a%20b,x&y&tag=null',
  );
  expect(getIfModifiedSinceHeader(0)).toBe('Thu, 01 Jan 1970 00:00:00 GMT');
});

it('hands a UUID to a callback, or promises it', async () => {
  const take = jest.fn();
  expect(getRandomUUID(take)).toBeUndefined();
  expect(take.mock.calls).toEqual([[await getRandomUUID()]]);
});
