import { call, put, select } from 'redux-saga/effects';
import { fetchData, type RequestParams } from '@/core/requests/fetchData';
import type { RequestTypes } from './createType';
import type { RootState } from './RootState';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each worker names what it reads
type Any = any;
type Fields = Record<string, unknown>;
type Callback = 'onSuccess' | 'onFailure';

/** What a worker does otherwise than the common run. */
export type RequestWorkerOptions = {
  /** Fields of X_REQUEST. Default: none. */
  request?: (action: Any) => Fields;
  /** Fields of X_SUCCESS. Default: `response`. */
  success?: (response: Any, action: Any) => Fields;
  /** Fields of X_FAILURE. Default: `error`. */
  failure?: (error: Any, action: Any) => Fields;
  /** What is told of a failure. Default: all of it, `{ http, error }`. */
  errorOf?: (failure: Any) => unknown;
  /** Steps before and after X_SUCCESS: workers or functions. The request fails when one of them does. */
  beforeSuccess?: (response: Any, action: Any) => unknown;
  afterSuccess?: (response: Any, action: Any) => unknown;
  /** Where the trigger carries its callbacks. Default: `meta`. */
  callbacksIn?: 'meta' | 'payload';
  /** Callbacks that run before the outcome's action instead of after it. */
  callbackFirst?: Callback[];
  /** Callbacks that are called without an argument. */
  callbackAlone?: Callback[];
};

/**
 * The worker of a request X: puts X_REQUEST, sends what `buildRequest` makes of the state, and puts X_SUCCESS
 * with `response` or X_FAILURE with `error`. Then it calls the trigger's `onSuccess` with the response or its
 * `onFailure` with the error, and waits for them.
 *
 *   latest(types.GET_ORDER.START, requestWorker(types.GET_ORDER, getOrderRequestParams))
 *
 * A test hands in the function that sends, as the worker's second argument.
 */
export function requestWorker(
  types: Pick<RequestTypes, 'REQUEST' | 'SUCCESS' | 'FAILURE'>,
  buildRequest: (state: RootState, action: Any) => RequestParams,
  {
    request = () => ({}),
    success = response => ({ response }),
    failure = error => ({ error }),
    errorOf = reason => reason,
    beforeSuccess,
    afterSuccess,
    callbacksIn = 'meta',
    callbackFirst = [],
    callbackAlone = [],
  }: RequestWorkerOptions = {},
) {
  function* callBack(name: Callback, action: Any, argument: unknown) {
    const callback = action[callbacksIn]?.[name];
    if (typeof callback === 'function')
      yield call(callback, ...(callbackAlone.includes(name) ? [] : [argument]));
  }

  return function* worker(action: Any, send: typeof fetchData = fetchData): Generator<unknown, void, Any> {
    try {
      const { url, options, meta } = buildRequest(yield select(), action);
      yield put({ type: types.REQUEST, ...request(action) });
      const { response } = yield call(send, url, options, meta);
      if (beforeSuccess) yield call(beforeSuccess, response, action);
      if (callbackFirst.includes('onSuccess')) yield* callBack('onSuccess', action, response);
      yield put({ type: types.SUCCESS, ...success(response, action) });
      if (afterSuccess) yield call(afterSuccess, response, action);
      if (!callbackFirst.includes('onSuccess')) yield* callBack('onSuccess', action, response);
    } catch (reason) {
      const error = errorOf(reason);
      if (callbackFirst.includes('onFailure')) yield* callBack('onFailure', action, error);
      yield put({ type: types.FAILURE, ...failure(error, action) });
      if (!callbackFirst.includes('onFailure')) yield* callBack('onFailure', action, error);
    }
  };
}
