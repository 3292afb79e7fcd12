import { config } from '@/core/config/config';
import { sha256 } from '@/platform/sha256/sha256';

/** The hash that shows the server that a request comes from the app, and the time that it is made of. */
export function _encode(userId: string | null, secret: string = config.secret) {
  const time = Date.now();
  return { time, encoded: sha256(`${userId}${time}${secret}`) };
}
