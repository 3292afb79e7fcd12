import { Platform } from 'react-native';
import { config } from '@/core/config/config';
import { askLatest } from './askLatest';
import { isBehind } from './isBehind';
import { withTimeout } from './withTimeout';

/** What the server answered, heard to its end. `json` fails as the body does. */
export type Answer = Pick<Response, 'status' | 'statusText' | 'json'>;

/** A phone would keep each answer to a GET on its disk, in the clear and past a sign-out. */
export const withoutCopy = (method: string | undefined, headers: RequestInit['headers']) =>
  Platform.OS === 'web' || (method ?? 'GET') !== 'GET'
    ? headers
    : { ...(headers as Record<string, string>), 'Cache-Control': 'no-store' };

export type Limits = {
  /** Milliseconds; the build's `fetchTimeout` when absent or 0. */
  timeout?: number;
  /** How a request fails that takes longer. */
  reason?: unknown;
  /** Takes the first good answer, even if a change has overtaken it: the guest has nothing to look at yet. */
  isUrgent?: boolean;
};

/**
 * How a request reaches the server, whatever it is made from. When its time is up it is given up too: a phone sends only
 * a few at a time, and an order must not leave after the guest was told that it didn't.
 */
export async function exchange(
  url: string,
  options: RequestInit | undefined,
  { timeout, reason = 'Timeout', isUrgent }: Limits = {},
): Promise<Answer> {
  const limit = new AbortController();
  const headers = withoutCopy(options?.method, options?.headers);
  let old: Answer | undefined;
  const answer = askLatest(
    url,
    { ...options, headers, signal: limit.signal },
    { repeats: isUrgent ? 0 : 2, onOld: overtaken => (old = overtaken) },
  );
  const newest = await withTimeout(answer, timeout || config.fetchTimeout, reason).catch((error: unknown) => {
    limit.abort();
    if (old) return old;
    throw error;
  });
  if (newest === old) isBehind.set(true);
  return newest;
}
