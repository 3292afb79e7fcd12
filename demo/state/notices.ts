import type { Notice, PushPayload } from '../../src/api/records';
import { newId, type Demo } from './Demo';
import type { Guest } from './guests';

export type SentNotice = { guest: Guest; time: number; notice: Notice };

/** A device that listens for push messages; null is always the newest one. */
export type NoticeStream = { client: string | null; send(notice: Notice & SilentFlags): void };

type SilentFlags = { silent?: boolean; silentInForeground?: boolean; silentInBackground?: boolean };
type Sending = SilentFlags & { time?: number; exceptClient?: string };

/** Sends a push message to a guest's devices, and keeps it for those that ask later. */
export function sendNotice(
  demo: Demo,
  guest: Guest,
  payload: Omit<PushPayload, 'pnId'> & { pnId?: string },
  { time = Date.now(), exceptClient, ...flags }: Sending = {},
) {
  const notice: Notice = { data: { tavlero: { ...payload, pnId: payload.pnId ?? newId(demo, 'viesti') } } };
  demo.notices.push({ guest, time, notice });
  for (const stream of demo.streams) {
    const client = stream.client ?? demo.newestClient;
    if (client !== exceptClient && demo.sessions.get(client) === guest) stream.send({ ...notice, ...flags });
  }
  return notice;
}

export const noticesSince = (demo: Demo, guest: Guest, time: number) =>
  demo.notices.filter(sent => sent.guest === guest && sent.time >= time).map(({ notice }) => notice);
