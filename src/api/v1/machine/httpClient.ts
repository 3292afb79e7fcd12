import { withoutCopy } from '@/core/requests/exchange';
import type { Method } from './Operation';

/** What the client doesn't know of these goes on to `fetch`, such as a `signal`. */
export type RequestOptions = Omit<RequestInit, 'method' | 'headers' | 'body'> & {
  method?: Method;
  headers?: Record<string, string>;
  query?: Record<string, unknown>;
};
export type HttpRequest = RequestOptions & { url: string; data?: string };
/** `data` is the parsed body; an empty one has none. */
export type HttpAnswer = { status: number; headers: Record<string, string>; data: unknown };
export type HttpClient = (request: HttpRequest) => Promise<HttpAnswer>;

const failure = (message: string, marks: { request: HttpRequest; response?: HttpAnswer; cause?: unknown }) =>
  Object.assign(new Error(message), marks);

/**
 * Succeeds with a status from 200 to 299, and waits as long as it takes. A failure carries the `response` when the
 * server refused, only the `request` when no answer came, and neither when the answer is not JSON.
 */
export const defaultHttpClient: HttpClient = async request => {
  const { url, data: body, query: _inUrl, ...options } = request;
  const lost = (cause: unknown): never => {
    throw failure('No answer came', { request, cause });
  };

  const sent = { ...options, headers: withoutCopy(options.method, options.headers), body };
  const answer = await fetch(url, sent).catch(lost);
  const { status } = answer;
  const headers = Object.fromEntries(answer.headers.entries());
  if (status < 200 || status > 299) {
    // A refusal stays one, whatever its body: a proxy's error page is HTML.
    const data: unknown = await answer.json().catch(() => undefined);
    throw failure(`The server answered ${status}`, { request, response: { status, headers, data } });
  }
  const text = await answer.text().catch(lost);
  return { status, headers, data: text ? JSON.parse(text) : undefined };
};
