import { getApiUrl } from '@/core/config/selectors';
import type { RootState } from '@/core/state/RootState';
import type { RequestParams } from './fetchData';
import { getHeaders } from './getHeaders';
import type { Path, Url } from './path';

/** A signed request to the server, for `fetchData` and `requestWorker`. The body is sent as JSON. */
export const apiRequest = (
  state: RootState,
  method: RequestParams['options']['method'],
  { text }: Path,
  body?: unknown,
  meta?: RequestParams['meta'],
): RequestParams => ({
  url: (getApiUrl(state) + text) as Url,
  options: { method, headers: getHeaders(state), body: JSON.stringify(body) },
  meta,
});
