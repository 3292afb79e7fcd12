import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { runSaga } from 'redux-saga';
import { createAppStore } from '@/app/store/createAppStore';
import { loadStartData, startTestApp } from '@/app/testApp';
import { manageTokens } from '@/core/session/appActions';
import { signOutSuccess } from '@/core/session/authActions';
import type { AppAction } from '@/core/state/Actions';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { call } from '@/core/state/workers/effects';
import { fakeStorage } from '@/platform/storage/storage.fake';
import { apiV1, type IApiV1Result } from './apiV1';
import { getApiUrl } from './getApiUrl';
import { layers } from './machine/layers';
import { argumentCount, placeholdersOf, type Operation } from './machine/Operation';
import { operations } from './operations';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const HALL = 'revontulihalli';

let app: Awaited<ReturnType<typeof startTestApp>>;
let store: AppStore;
let dispatched: AppAction[];

function run(worker: Generator<unknown, IApiV1Result>, getState = store.getState) {
  const dispatch = (action: AppAction) => dispatched.push(action) && store.dispatch(action);
  return runSaga({ getState, dispatch, onError() {} }, () => worker).toPromise<IApiV1Result>();
}

function withAddress(url?: string): RootState {
  const state = store.getState();
  const { configuration } = state.app;
  return {
    ...state,
    app: { ...state.app, configuration: { ...configuration, app: { ...configuration.app, url } } },
  } as RootState;
}

beforeAll(async () => void (app = await startTestApp()));
afterAll(() => app.close());
beforeEach(async () => {
  fakeStorage.reset();
  await app.world.control('POST', '/reset', {});
  await app.world.control('POST', '/login', { email: 'vakio@esimerkki.test', client: 'phone' });
  store = createAppStore();
  store.dispatch(manageTokens('phone', null));
  await loadStartData(store);
  dispatched = [];
});
afterEach(async () => expect(await app.world.violations()).toEqual([]));

it('brings every argument of every operation to the wire, in all layers alike', async () => {
  const arrived: { method?: string; url?: string; body: string }[] = [];
  const server = createServer(async (request, response) => {
    arrived.push({ method: request.method, url: request.url, body: await text(request) });
    response.end('{"payload":"ok"}');
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  const basePath = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const state = withAddress(`${basePath}/user`);
  let walked = 0;

  async function walk(group: keyof typeof operations, name: string, row: Operation) {
    const ask = (calls: object, args: unknown[]) => Reflect.get(calls, name).apply(calls, args);
    const marks = Array.from({ length: argumentCount(row) }, (_, place) => `${name}/${place}& x`);
    const surplus = { method: 'PATCH', query: { surplus: 1 } };
    expect(await run(ask(apiV1[group], [...marks, surplus]), () => state)).toEqual({
      success: true,
      payload: 'ok',
    });
    const { Fp, Factory, Api } = layers[group];
    await (
      await ask(Fp(), marks)
    )(undefined, basePath);
    await ask(Factory({}, basePath), marks);
    await ask(new Api({ basePath }), marks);

    const [sent, ...others] = arrived.splice(0);
    expect(others).toEqual([sent, sent, sent]);
    const { pathname, searchParams } = new URL(sent!.url!, basePath);
    const segments = pathname.split('/').map(decodeURIComponent);
    const inPath = segments.filter(segment => marks.includes(segment));
    const body = sent!.body ? [JSON.parse(sent!.body)] : [];
    expect([...inPath, ...searchParams.values(), ...body]).toEqual(marks);
    expect([sent!.method, [...searchParams.keys()], body.length > 0]).toEqual([
      row.method,
      row.query ?? [],
      !!row.body,
    ]);
    expect(segments.map(segment => (marks.includes(segment) ? '*' : segment)).join('/')).toBe(
      row.path.replace(/\{\w+\}/g, '*'),
    );

    for (const place of placeholdersOf(row).keys()) {
      const args = marks.map((mark, other) => (other === place ? null : mark));
      expect([await run(ask(apiV1[group], args), () => state), arrived]).toEqual([{ success: false }, []]);
    }
    walked++;
  }

  try {
    for (const group of Object.keys(apiV1) as (keyof typeof apiV1)[])
      for (const [name, row] of Object.entries<Operation>(operations[group])) await walk(group, name, row);
  } finally {
    server.close();
  }
  expect(walked).toBe(149);
});

it('reads and writes as the signed-in guest', async () => {
  expect(await run(apiV1.venues.getVenue1(HALL))).toMatchObject({
    success: true,
    payload: { name: 'Revontulihalli' },
  });
  expect((await run(apiV1.profile.getUserProfile())).payload).toMatchObject({
    email: 'vakio@esimerkki.test',
  });
  for (const starred of [false, true]) {
    await run(apiV1.profile.updateUserVenue({ venueId: HALL, starred }));
    const { starredVenues } = await loadStartData(store);
    expect(starredVenues?.some(({ id }) => id === HALL)).toBe(starred);
  }
  expect(dispatched).toEqual([]);
});

describe('an answer', () => {
  const LATER = 'Try again in one moment';
  const meet = (fault: object) => app.world.control('POST', '/next', { path: `/venues/${HALL}`, ...fault });

  function expectOneRecord(result: IApiV1Result, title: string, message: string, rawError: object) {
    expect([result, dispatched.length]).toEqual([{ success: false }, 1]);
    expect(store.getState().appCore.error).toMatchObject({
      showErrorDialog: true,
      errorDialog: { title, message, errorCode: '' },
      rawError,
    });
  }

  it.each([
    [
      { status: 404, title: 'Ei ole' },
      'Server error',
      'Try again',
      { status: 404, data: { title: 'Ei ole' } },
    ],
    [{ status: 500, raw: '<html>' }, 'Server error', 'Try again', { status: 500 }],
    [{ status: 304, raw: '' }, 'Server error', 'Try again', { status: 304 }],
    [{ drop: 'before' }, 'Network error', LATER, { request: { method: 'GET' } }],
    [{ raw: 'null' }, 'Unexpected error', LATER, {}],
    [{ raw: '<html>' }, 'Unexpected error', LATER, { name: 'SyntaxError' }],
  ])('%j is a "%s"', async (fault, title, message, rawError) => {
    await meet(fault);
    expectOneRecord(await run(apiV1.venues.getVenue1(HALL)), title, message, rawError);
  });

  it('is not asked for without a path argument', async () => {
    // @ts-expect-error: it is missing
    expectOneRecord(await run(apiV1.venues.getVenue1()), 'Unexpected error', LATER, { field: 'id' });
  });

  it.each([
    { status: 201, body: {} },
    { status: 204, raw: '' },
  ])('%j is a success without a payload', async fault => {
    await meet(fault);
    expect([await run(apiV1.venues.getVenue1(HALL)), dispatched]).toEqual([{ success: true }, []]);
  });

  it.each([{}, { status: 500 }])('%j to an ended session is dropped, and ends its caller', async fault => {
    await meet(fault);
    const wentOn = jest.fn();
    function* caller(): Generator<unknown, IApiV1Result> {
      return wentOn(yield* call(apiV1.venues.getVenue1, HALL));
    }
    const running = run(caller());
    store.dispatch(signOutSuccess());
    await running;
    expect([wentOn.mock.calls, dispatched]).toEqual([[], []]);
  });
});

it.each([
  ['https://api.example.fi/user', 'https://api.example.fi'],
  ['https://users.example.fi/user', 'https://users.example.fi'],
  ['https://users.example.fi', 'https://users.example.fi'],
  ['https://example.fi/api/users/user', 'https://example.fi/apis/user'],
  ['/user', ''],
  ['', ''],
])('makes of the address "%s" the base path "%s"', (url, basePath) => {
  expect(getApiUrl(withAddress(url))).toBe(basePath);
});

it('leaves a configuration without an address to its caller', async () => {
  await expect(run(apiV1.news.getNewsItems(), () => withAddress())).rejects.toThrow('no server address');
  expect(dispatched).toEqual([]);
});

it('lets no wrong call compile', () => {
  const wrongCalls = () => [
    // @ts-expect-error: no such operation
    apiV1.venues.getVenue(HALL),
    // @ts-expect-error: a worker takes no options
    apiV1.purchaseOrders.sendReceipt(1, 'a@b.fi', {}),
    // @ts-expect-error: a change needs its cart
    apiV1.shoppingCart.removeItem({ itemId: 'a' }),
  ];
  expect(wrongCalls).toThrow('getVenue is not a function');
});
