import { fetchData, type FetchFailure, type RequestParams } from '@/core/requests/fetchData';
import { inSession } from '@/core/session/sessionNumber';
import { call, put, read } from '@/core/state/workers/effects';
import type { ActionOf, Actions, ActionType, AppAction, ReplyTo } from '../Actions';
import type { RootState } from '../RootState';

type Callback = 'onSuccess' | 'onFailure';
type Carrier = { [Place in 'meta' | 'payload']?: { [Name in Callback]?: unknown } };
type Outcome<Type extends string, Ending extends string> = Declared<`${Type}_${Ending}`>;
// Not `Actions[Type & ActionType]`: the compiler would pair every type with every other.
type Declared<Type> = Type extends ActionType ? Actions[Type] : never;

/** The four types of the request that `Type` starts. */
type TypesOf<Type extends ActionType> = {
  START: Type;
  REQUEST: string;
  SUCCESS: string;
  FAILURE: string;
};

/** What a worker does otherwise than the common run. */
export type RequestWorkerOptions<Type extends ActionType> = {
  /** Fields of X_REQUEST. Default: none. */
  request?: (action: ActionOf<Type>) => Outcome<Type, 'REQUEST'>;
  /** Fields of X_SUCCESS. Default: `response`. */
  success?: (response: ReplyTo<Type>, action: ActionOf<Type>) => Outcome<Type, 'SUCCESS'>;
  /** Fields of X_FAILURE. Default: `error`. */
  failure?: (error: unknown, action: ActionOf<Type>) => Outcome<Type, 'FAILURE'>;
  /** What is told of a failure. Default: all of it, `{ http, error }`. */
  errorOf?: (failure: FetchFailure) => unknown;
  /** Steps before and after X_SUCCESS: workers or functions. The request fails when one of them does. */
  beforeSuccess?: (response: ReplyTo<Type>, action: ActionOf<Type>) => unknown;
  afterSuccess?: (response: ReplyTo<Type>, action: ActionOf<Type>) => unknown;
  /** Where the trigger carries its callbacks. Default: `meta`. */
  callbacksIn?: keyof Carrier;
  /** Callbacks that run before the outcome's action instead of after it. */
  callbackFirst?: Callback[];
  /** Callbacks that are called without an argument. */
  callbackAlone?: Callback[];
};

/**
 * The worker of a request X: puts X_REQUEST, sends what `buildRequest` makes of the state, and puts X_SUCCESS
 * with `response` or X_FAILURE with `error`. Then it calls the trigger's `onSuccess` with the response or its
 * `onFailure` with the error, and waits for them. After a sign-out it does none of this.
 *
 *   latest(types.GET_ORDER.START, requestWorker(types.GET_ORDER, getOrderRequestParams))
 *
 * A test hands in the function that sends, as the worker's second argument.
 */
export function requestWorker<Type extends ActionType>(
  types: TypesOf<Type>,
  buildRequest: (state: RootState, action: ActionOf<NoInfer<Type>>) => RequestParams,
  {
    request,
    success,
    failure,
    errorOf = reason => reason,
    beforeSuccess,
    afterSuccess,
    callbacksIn = 'meta',
    callbackFirst = [],
    callbackAlone = [],
  }: RequestWorkerOptions<NoInfer<Type>> = {},
) {
  const tell = (type: string, fields: unknown) => put({ type, ...(fields as object) } as AppAction);

  function* callBack(name: Callback, action: unknown, argument: unknown) {
    const callback = (action as Carrier)[callbacksIn]?.[name];
    if (typeof callback === 'function')
      yield* call(
        callback as (...args: unknown[]) => unknown,
        ...(callbackAlone.includes(name) ? [] : [argument]),
      );
  }

  return function* worker(
    action: ActionOf<Type>,
    send: typeof fetchData = fetchData,
  ): Generator<unknown, void> {
    try {
      const { url, options, meta } = buildRequest((yield* read()) as RootState, action);
      yield* tell(types.REQUEST, request?.(action));
      const result = yield* inSession(call(send, url, options, meta));
      const response = result.response as ReplyTo<Type>;
      if (beforeSuccess) yield* inSession(call(beforeSuccess, response, action));
      if (callbackFirst.includes('onSuccess')) yield* callBack('onSuccess', action, response);
      yield* tell(types.SUCCESS, success ? success(response, action) : { response });
      if (afterSuccess) yield* call(afterSuccess, response, action);
      if (!callbackFirst.includes('onSuccess')) yield* callBack('onSuccess', action, response);
    } catch (reason) {
      const error = errorOf(reason as FetchFailure);
      if (callbackFirst.includes('onFailure')) yield* callBack('onFailure', action, error);
      yield* tell(types.FAILURE, failure ? failure(error, action) : { error });
      if (!callbackFirst.includes('onFailure')) yield* callBack('onFailure', action, error);
    }
  };
}
