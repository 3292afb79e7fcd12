import { runSaga, stdChannel } from 'redux-saga';
import { startupOverrides } from '@/app/start/startupOverrides';
import { createAppStore } from '@/app/store/createAppStore';
import { loadStartData, startTestApp } from '@/app/testApp';
import * as app from '@/core/session/appActions';
import * as auth from '@/core/session/authActions';
import type { AppAction } from '@/core/state/Actions';
import { authWorkers } from './authWorkers';

jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));

const body = { email: 'aino@esimerkki.test' };
const data = { user: { id: 'u1' } };
const error = { title: 'Ei' };
const whole = { http: { response: { status: 500 } }, error };
const json = JSON.stringify(body);
const callbacks = { onSuccess: jest.fn(), onFailure: jest.fn() };
const startData = { type: 'app::GET_START_DATA_SUCCESS', response: data };

/** What the workers send, put and call back for one trigger. */
async function run(trigger: AppAction, status: number, reply: unknown, startDataRequest = {}) {
  startupOverrides({ SERVER_URL: 'https://server.test/user' });
  const store = createAppStore();
  store.dispatch(app.setConfiguration({ ...store.getState().app.configuration, startDataRequest }));
  Object.values(callbacks).forEach(callback => callback.mockClear());
  const sent: string[] = [];
  global.fetch = (async (url: string, { method, body: text = '' }: RequestInit) => {
    sent.push(`${method} ${url.split('/user')[1]} ${text}`.trim());
    return { status, json: async () => (reply instanceof Error ? Promise.reject(reply) : reply) };
  }) as never;
  const puts: unknown[] = [];
  const channel = stdChannel();
  const io = { channel, dispatch: (action: unknown) => puts.push(action), getState: store.getState };
  const tasks = authWorkers.map(watcher => runSaga(io, watcher));
  channel.put(trigger);
  await new Promise(resolve => setTimeout(resolve));
  tasks.forEach(task => task.cancel());
  return { sent, puts, ok: callbacks.onSuccess.mock.calls, failed: callbacks.onFailure.mock.calls };
}

type Row = { trigger: AppAction; request: string; reply?: unknown; more?: object; then?: object[] } & {
  ok?: unknown[][];
  failure?: unknown;
  failed?: unknown[][];
};
const told = { ok: [[data]], failure: error, failed: [[error]] };

it.each<Row>([
  {
    trigger: auth.signInByPassword(body, callbacks),
    request: `POST /signin ${json}`,
    then: [startData],
    ...told,
  },
  { trigger: auth.signUp(body, callbacks), request: `POST /signup ${json}`, then: [startData], ...told },
  { trigger: auth.logIn(body, callbacks), request: `PUT /profile/socialauth ${json}`, ...told },
  { trigger: auth.sendOtp(body, callbacks), request: `POST /send/otp ${json}`, ...told },
  {
    trigger: auth.initSignIn(body, callbacks),
    request: `POST /initsignin ${json}`,
    ok: [[data]],
    failed: [[]],
  },
  { trigger: auth.verifyEmail(body), request: `PUT /checkemail ${json}`, more: { payload: body } },
  { trigger: auth.searchSignUpPn(7), request: 'GET /pushnotifications?fromTimestamp=7', reply: [] },
  {
    trigger: auth.signOut({ removeAccount: true }, callbacks),
    request: 'POST /signout?removeAccount=true {"removeAccount":true}',
    ...told,
    ok: [[]],
  },
])(
  '$request',
  async ({ trigger, request, reply = data, more, then = [], ok = [], failure = whole, failed = [] }) => {
    const { type } = trigger;
    expect(await run(trigger, 200, reply)).toEqual({
      sent: [request],
      puts: [{ type: `${type}_REQUEST` }, { type: `${type}_SUCCESS`, response: reply, ...more }, ...then],
      ok,
      failed: [],
    });
    expect(await run(trigger, 500, error)).toEqual({
      sent: [request],
      puts: [{ type: `${type}_REQUEST` }, { type: `${type}_FAILURE`, error: failure }],
      ok: [],
      failed,
    });
  },
);

it('gives the profile to whoever logs in, and the start data to the app', async () => {
  expect(
    await run(auth.logIn(body, callbacks), 200, data, { initialData: true, venues: true }),
  ).toMatchObject({
    sent: [`PUT /profile/socialauth?initialData=true&venues=true ${json}`],
    puts: [{}, { type: 'auth::LOG_IN_SUCCESS', response: data.user }, startData],
    ok: [[data.user]],
  });
});

it.each([null, {}, { user: {} }])('takes %j for a failed sign-in', async reply => {
  for (const create of [auth.signInByPassword, auth.signUp, auth.logIn]) {
    const trigger = create(body, callbacks);
    const outcome = await run(trigger, 200, reply, { initialData: true });
    expect(outcome).toMatchObject({ puts: [{}, { type: `${trigger.type}_FAILURE` }], ok: [] });
  }
});

it.each([
  [false, 200, {}, ['REQUEST']],
  [false, 200, new SyntaxError('No JSON'), ['REQUEST']],
  [false, 500, error, ['REQUEST', 'FAILURE']],
  [true, 200, {}, []],
])('sends the mail again: toggle %s, %s, %j', async (toggle, status, reply, endings) => {
  expect(await run(auth.reSendVerify(toggle), status, reply)).toMatchObject({
    sent: toggle ? [] : ['GET /resendverification'],
    puts: endings.map(ending => ({ type: `auth::RE_SEND_VERIFY_${ending}` })),
  });
});

it('signs in and out at the demo server', async () => {
  const { world, close } = await startTestApp();
  try {
    await world.control('POST', '/login', { email: 'vakio@esimerkki.test' });
    const store = createAppStore();
    store.dispatch(app.manageTokens('laite', null));
    await loadStartData(store);
    const { configuration } = store.getState().app;
    store.dispatch(app.setConfiguration({ ...configuration, startDataRequest: { initialData: true } }));
    for (const create of [auth.signInByPassword, auth.logIn]) {
      await new Promise((onSuccess, onFailure) => store.dispatch(create(body, { onSuccess, onFailure })));
      expect(store.getState().app.userToken).toBe('asiakas-vakio');
    }
    await new Promise((onSuccess, onFailure) => store.dispatch(auth.signOut({}, { onSuccess, onFailure })));
    expect(store.getState().app.userToken).toBeNull();
    store.dispatch(app.manageTokens('laite', null));
    expect((await loadStartData(store)).user.emailVerifiedByUser).toBe(false);
  } finally {
    await close();
  }
});
