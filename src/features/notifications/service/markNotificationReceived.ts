import { pathSegment } from '@/core/requests/pathSegment';
import { getCurrentPosition } from '@/features/beacons/workers/devicePosition';

const POSITION_TIMEOUT = 2000;

/** Tells the server that a push has come, and where. It is unsigned, never repeated, and never fails. */
export async function markNotificationReceived(apiUrl: string, pnId: unknown) {
  const id = pathSegment(String(pnId ?? ''));
  if (!id) return;
  const coordinates = await getCurrentPosition(POSITION_TIMEOUT);
  try {
    await fetch(`${apiUrl}/pushnotifications/${id}/received`, {
      method: 'PUT',
      ...(coordinates && { headers: { 'Tavlero-User-Coordinates': coordinates } }),
    });
  } catch {
    // The guest has the push all the same.
  }
}
