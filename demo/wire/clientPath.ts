import type { IncomingHttpHeaders } from 'node:http';

/**
 * The app has several ways to ask, and each wants its answers a little differently:
 * - `O` the first-generation request actions: only status 200 with JSON is a success
 * - `N` the newer workers
 * - `A` the API v1 client: reads only `payload` of the answer
 * - `P` the plain helper of the toolbars: a client token, but no signature
 * - `R` the receipt of a push message: no headers of its own
 */
export type ClientPath = 'O' | 'N' | 'A' | 'P' | 'R';

export function clientPathOf(headers: IncomingHttpHeaders): ClientPath {
  if (headers['tavlero-hash'] !== undefined) {
    if (headers['tavlero-device-locale'] === undefined) return 'O';
    return headers['tavlero-user-seat'] === 'null' ? 'A' : 'N';
  }
  return headers['tavlero-client-token'] === undefined ? 'R' : 'P';
}
