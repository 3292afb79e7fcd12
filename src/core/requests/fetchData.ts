import { demandShape } from './endpointOf';
import { exchange, type Limits } from './exchange';
import type { Url } from './path';

export type RequestParams = {
  url: Url;
  options: { method?: 'GET' | 'POST' | 'PUT' | 'DELETE'; headers?: Record<string, string>; body?: string };
  meta?: Omit<Limits, 'reason'>;
};

type Http = { response: { status: number } };

/** `response` is the parsed body. A 304 answer has none: the caller's copy is still good. */
export type FetchResult<Body = unknown> = { http: Http; response?: Body };

/** How a refused or unreadable answer fails. Without a connection the failure is the HTTP client's own. */
export type FetchFailure = { http?: Http; error?: unknown };

/** What the server said to a refusal; nothing when there was no answer. */
export const errorBodyOf = (failure?: FetchFailure) => failure?.error;

/** How the newer workers reach the server. A JSON answer of the right shape with a status outside 400–511 is a success. */
export async function fetchData<Body = unknown>(
  url: string,
  options?: RequestParams['options'],
  limits: RequestParams['meta'] = {},
): Promise<FetchResult<Body>> {
  const answer = await exchange(url, options, { ...limits, reason: { error: 'Timeout' } });
  const { status } = answer;
  const http = { response: { status } };
  if (status === 304) return { http };

  const refused = status >= 400 && status <= 511;
  let response: Body;
  try {
    response = await answer.json();
    if (!refused) demandShape(options?.method, url, response);
  } catch (error) {
    throw { http, error };
  }
  if (refused) throw response ? { http, error: response } : { http };
  return { http, response };
}
