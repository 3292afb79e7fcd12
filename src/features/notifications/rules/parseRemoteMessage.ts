import type { PushPayload, PushType } from '@/api/records';
import type { RemoteMessage } from '@/platform/pushService/contract';

export type ParsedNotification = {
  id: string;
  type: PushType;
  /** `android` holds the options of the notification that the phone shows. */
  payload: PushPayload & { android: Record<string, unknown> };
  silentInForeground: boolean;
  silentInBackground: boolean;
};

/** Reads a message of the messaging service; nothing when a part of it is missing or broken. */
export function parseRemoteMessage({ data }: RemoteMessage): ParsedNotification | null {
  try {
    const payload = { android: { autoCancel: true }, ...JSON.parse(data.tavlero!) };
    const silentInForeground = JSON.parse(data.silentInForeground!);
    const silentInBackground = JSON.parse(data.silentInBackground!);
    if (!payload.type) return null;
    return { id: payload.pnId, type: payload.type, payload, silentInForeground, silentInBackground };
  } catch {
    return null;
  }
}
