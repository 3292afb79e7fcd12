import { Platform } from 'react-native';
import { config } from '@/core/config/config';
import { askLatest } from './askLatest';
import { withTimeout } from './withTimeout';

/** What the server answered, heard to its end. `json` fails as the body does. */
export type Answer = Pick<Response, 'status' | 'statusText' | 'json'>;

/** A phone would keep each answer to a GET on its disk, in the clear and past a sign-out. */
export const withoutCopy = (method: string | undefined, headers: RequestInit['headers']) =>
  Platform.OS === 'web' || (method ?? 'GET') !== 'GET'
    ? headers
    : { ...(headers as Record<string, string>), 'Cache-Control': 'no-store' };

/**
 * How a request reaches the server, whatever it is made from. After `timeout` milliseconds, or the build's
 * `fetchTimeout`, it fails with `reason` and is given up: a phone sends only a few at a time, and an order must not
 * leave after the guest was told that it didn't.
 */
export async function exchange(
  url: string,
  options: RequestInit | undefined,
  { timeout, reason = 'Timeout' }: { timeout?: number; reason?: unknown } = {},
): Promise<Answer> {
  const limit = new AbortController();
  const headers = withoutCopy(options?.method, options?.headers);
  const answer = askLatest(url, { ...options, headers, signal: limit.signal });
  try {
    return await withTimeout(answer, timeout || config.fetchTimeout, reason);
  } catch (error) {
    limit.abort();
    throw error;
  }
}
