import { getApiUrl } from '@/core/config/selectors';
import type { RootState } from '@/core/state/RootState';
import type { RequestParams } from './fetchData';
import { getHeaders } from './getHeaders';

/** A signed request to the server, for `fetchData` and `requestWorker`. The body is sent as JSON. */
export const apiRequest = (
  state: RootState,
  method: RequestParams['options']['method'],
  path: string,
  body?: unknown,
  meta?: RequestParams['meta'],
): RequestParams => ({
  url: getApiUrl(state) + path,
  options: { method, headers: getHeaders(state), body: JSON.stringify(body) },
  meta,
});
