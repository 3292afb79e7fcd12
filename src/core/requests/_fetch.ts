/*
 * Sends a request and reports its end through callbacks. `send` builds the headers, goes through
 * `exchange` and rejects on a bad status or shape; `_fetch` turns either end into one call. Its
 * promise resolves after that call and carries no result.
 */
import { config } from '@/core/config/config';
import { logError } from '@/platform/logError';
import { demandShape } from './endpointOf';
import { exchange } from './exchange';
import { HttpError } from './HttpError';
import type { Url } from './path';

type PlainRequest<Body> = {
  url: Url;
  method: 'GET' | 'PUT' | 'POST' | 'DELETE';
  payload?: unknown;
  clientToken: string | null;
  deviceToken: string | null;
  userId: string | null | undefined;
  appVersion: number;
  successCallback: (body: Body) => void;
  errorCallback: (error: unknown) => void;
};

/** A request without signature and without actions. Calls exactly one of its callbacks, once. Pages use `fetchPlainly`. */
export async function _fetch<Body>({ successCallback, errorCallback, ...request }: PlainRequest<Body>) {
  // Only picks the callback. It runs later, inside the `try`, so an error thrown by
  // `successCallback` is logged and doesn't reach `errorCallback`.
  const outcome = await send<Body>(request).then(
    body => () => successCallback(body),
    error => () => errorCallback(error),
  );
  try {
    outcome();
  } catch (error) {
    logError(request.url, error);
  }
}

async function send<Body>(
  request: Omit<PlainRequest<Body>, 'successCallback' | 'errorCallback'>,
): Promise<Body> {
  const { url, method, payload } = request;
  // `String` turns a missing value into text: a null `userId` is sent as "null".
  const headers = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'Tavlero-App-Token': String(request.deviceToken),
    'Tavlero-User-Id': String(request.userId),
    'Tavlero-Version': String(request.appVersion),
    'Tavlero-Client-Token': String(request.clientToken),
    'Tavlero-Application-Id': config.tavleroApplicationId,
  };
  const body = payload && typeof payload === 'object' ? JSON.stringify(payload) : undefined;
  // No timeout is given, so the build's `fetchTimeout` holds.
  const response = await exchange(url, { method, headers, body }, { reason: new Error('Timeout') });
  // Stricter than `fetchData`: 201 or 304 fails here too.
  if (response.status !== 200) throw new HttpError(response);
  const reply: Body = await response.json();
  demandShape(method, url, reply);
  return reply;
}
