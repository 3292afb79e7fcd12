import { runSaga } from 'redux-saga';
import type { Url } from '@/core/requests/path';
import type { Worked } from '../Actions';
import { createRequestTypes } from '../createType';
import { requestWorker, type RequestWorkerOptions } from './requestWorker';

const types = createRequestTypes('SAVE', 'test');
type Callbacks = Record<'onSuccess' | 'onFailure', () => unknown>;
const save = (payload: number, meta: Callbacks) => ({ type: types.START, payload, meta });

declare module '@/core/state/Actions' {
  interface Actions extends Worked<
    typeof save,
    string,
    { success: { response?: string; payload?: number } }
  > {}
}

type Options = RequestWorkerOptions<typeof types.START>;

/** What happens, in order: actions as the end of their type and their fields, callbacks with their arguments. */
async function run(options: Options, send: () => Promise<unknown>) {
  const log: unknown[] = [];
  const callbacks = {
    onSuccess: (...args: unknown[]) => log.push(['onSuccess', ...args]),
    onFailure: (...args: unknown[]) => log.push(['onFailure', ...args]),
  };
  const io = {
    getState: () => ({ url: '/profile' }),
    dispatch: ({ type, ...fields }: { type: string }) => log.push([type.split('_').at(-1), fields]),
  };
  const worker = requestWorker(
    types,
    state => ({ url: (state as unknown as { url: Url }).url, options: {} }),
    options,
  );
  await runSaga(io as never, worker, save(7, callbacks), send as never).toPromise();
  return log;
}

const refusal = { http: { response: { status: 400 } }, error: 'refused' };
const succeed = async () => ({ response: 'saved' });
const fail = () => Promise.reject(refusal);

it('announces, sends and tells the outcome', async () => {
  expect(await run({}, succeed)).toEqual([
    ['REQUEST', {}],
    ['SUCCESS', { response: 'saved' }],
    ['onSuccess', 'saved'],
  ]);
  expect(await run({}, fail)).toEqual([
    ['REQUEST', {}],
    ['FAILURE', { error: refusal }],
    ['onFailure', refusal],
  ]);
});

it('can differ in fields, order and steps', async () => {
  const payload = (_: unknown, action: { payload: number }) => ({ payload: action.payload });
  const options: Options = {
    success: payload,
    errorOf: reason => reason.error,
    callbackFirst: ['onSuccess', 'onFailure'],
    callbackAlone: ['onSuccess'],
  };
  expect(await run(options, succeed)).toEqual([['REQUEST', {}], ['onSuccess'], ['SUCCESS', { payload: 7 }]]);
  expect(await run(options, fail)).toEqual([
    ['REQUEST', {}],
    ['onFailure', 'refused'],
    ['FAILURE', { error: 'refused' }],
  ]);
});

it('fails when a step after the answer fails', async () => {
  const full = new Error('The disk is full');
  const beforeSuccess = async () => {
    throw full;
  };
  expect(await run({ beforeSuccess }, succeed)).toEqual([
    ['REQUEST', {}],
    ['FAILURE', { error: full }],
    ['onFailure', full],
  ]);
});
