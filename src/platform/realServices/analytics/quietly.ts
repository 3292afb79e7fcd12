import { logError } from '../../logError';

/** Counting must never disturb the guest, whether a service throws at once or fails later. */
export function quietly(service: string, call: () => unknown) {
  (async () => call())().catch(error => logError(service, error));
}
