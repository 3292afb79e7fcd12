import type { Demo, LoggedRequest } from '../state/Demo';
import { matchPath } from './endpoint';

const CACHED = ['/venues/{id}', '/venues/{id}/productdata', '/venues/{id}/seatmap'];

/**
 * Notes an answer that is about to go out, and tells whether the asker holds it already. The demo world's records have no
 * dates, so the answer is compared with the last one. A device's request paths don't share their copies.
 */
export function notModified(demo: Demo, request: LoggedRequest, content: string) {
  const { method, path, client, clientPath, headers } = request;
  if (method !== 'GET' || !CACHED.some(pattern => matchPath(pattern, path))) return false;
  const key = [client, clientPath, path].join(' ');
  const same = demo.lastAnswers.get(key) === content;
  demo.lastAnswers.set(key, content);
  return same && 'if-modified-since' in headers;
}
