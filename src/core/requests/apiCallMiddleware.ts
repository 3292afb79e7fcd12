import type { AppMiddleware } from '@/core/state/middleware';
import { exchange, type Answer } from './exchange';
import { getRequestActionHeaders } from './getHeaders';
import { passOn } from './passOn';

/**
 * An action with a `url` is a request. With `isRSAA` it is announced as X_REQUEST and ends as X_SUCCESS with
 * `serverResponse` or X_FAILURE with `error`; without it the action itself comes back with one of the two.
 * All its other fields travel with the outcome.
 */
export type ApiRequestAction = {
  type: string;
  url?: string | false | null;
  /** Default: GET. */
  method?: string;
  /** The body: sent as JSON when it is an object. */
  payload?: unknown;
  isRSAA?: boolean;
  /** Milliseconds; the build's `fetchTimeout` when absent or 0. */
  fetchTimeout?: number;
  /** The `error` of a request that takes too long. Default: "Timeout". */
  timeoutError?: unknown;
  /** Signs as this user instead of the session's. */
  userTokenId?: string;
  /** Names this seat instead of the one that is submitted now. */
  userSeat?: unknown[];
};

/** Inside the request middlewares an action is any request: its creator alone knows its other fields. */
export type Send = <Action extends { type: string }>(action: Action) => unknown;

/** A request action between the two middlewares. */
export type PendingRequest = ApiRequestAction & {
  request: Promise<Answer>;
  SUCCESS?: string;
  FAILURE?: string;
};

/** Sends request actions and passes them on with the pending `request`. */
export const apiCallMiddleware: AppMiddleware =
  ({ getState }) =>
  forward =>
  sent => {
    const next = forward as Send;
    const action = sent as ApiRequestAction;
    const { url, method = 'GET', payload, isRSAA, type, fetchTimeout, timeoutError, userTokenId } = action;
    if (!url) return next(action);

    const headers = getRequestActionHeaders(getState(), userTokenId, action.userSeat);
    const body = payload && typeof payload === 'object' ? JSON.stringify(payload) : undefined;
    const limit = { timeout: fetchTimeout, reason: timeoutError ?? 'Timeout' };
    const request = exchange(url, { method, headers, body }, limit);
    if (!isRSAA) return next({ ...action, request });

    passOn(next, { ...action, type: `${type}_REQUEST` });
    return next({ ...action, request, SUCCESS: `${type}_SUCCESS`, FAILURE: `${type}_FAILURE` });
  };
