import { exchange } from '@/core/requests/exchange';
import { pathSegment } from '@/core/requests/pathSegment';
import { getCurrentPosition } from '@/features/beacons/workers/devicePosition';

const POSITION_TIMEOUT = 2000;
/** Of a phone's few places for requests, a receipt may take one only briefly. */
const RECEIPT_TIMEOUT = 5000;

/** Tells the server that a push has come, and where. It is unsigned, never repeated, and never fails. */
export async function markNotificationReceived(apiUrl: string, pnId: unknown) {
  const id = pathSegment(String(pnId ?? ''));
  if (!id) return;
  const coordinates = await getCurrentPosition(POSITION_TIMEOUT);
  try {
    const headers = coordinates ? { 'Tavlero-User-Coordinates': coordinates } : undefined;
    const url = `${apiUrl}/pushnotifications/${id}/received`;
    await exchange(url, { method: 'PUT', headers }, { timeout: RECEIPT_TIMEOUT });
  } catch {
    // The guest has the push all the same.
  }
}
