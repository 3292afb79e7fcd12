import { Platform } from 'react-native';
import { config } from '@/core/config/config';
import { askLatest } from './askLatest';
import { isBehind } from './isBehind';

/** What the server answered, heard to its end. `json` fails as the body does. */
export type Answer = Pick<Response, 'status' | 'statusText' | 'json'>;

/** A phone would keep each answer to a GET on its disk, in the clear and past a sign-out. */
export const withoutCopy = (method: string | undefined, headers: RequestInit['headers']) =>
  Platform.OS === 'web' || (method ?? 'GET') !== 'GET'
    ? headers
    : { ...(headers as Record<string, string>), 'Cache-Control': 'no-store' };

export type Limits = {
  /** Milliseconds for each sending; the build's `fetchTimeout` when absent or 0. */
  timeout?: number;
  /** How a request fails that takes longer. */
  reason?: unknown;
  /** Takes the first good answer, even if a change has overtaken it: the guest has nothing to look at yet. */
  isUrgent?: boolean;
};

/** How a request reaches the server, whatever it is made from. */
export async function exchange(
  url: string,
  options: RequestInit | undefined,
  { timeout, reason = 'Timeout', isUrgent = false }: Limits = {},
): Promise<Answer> {
  const headers = withoutCopy(options?.method, options?.headers);
  let isOld = false;
  try {
    return await askLatest(
      url,
      { ...options, headers },
      { timeout: timeout || config.fetchTimeout, reason, isUrgent, noteOld: now => (isOld = now) },
    );
  } finally {
    if (isOld) isBehind.set(true);
  }
}
