import type { Notice, PushPayload } from '../../src/api/records';
import { newId, type Demo } from './Demo';
import type { Guest } from './guests';

export type SentNotice = { guest: Guest; time: number; notice: Notice };

/** A device that listens for push messages; null is always the newest one. */
export type NoticeStream = { client: string | null; send(notice: Notice): void };

/** Sends a push message to a guest's devices, and keeps it for those that ask later. */
export function sendNotice(demo: Demo, guest: Guest, payload: Omit<PushPayload, 'pnId'>, time = Date.now()) {
  const notice: Notice = { data: { tavlero: { ...payload, pnId: newId(demo, 'viesti') } } };
  demo.notices.push({ guest, time, notice });
  for (const stream of demo.streams) {
    if (demo.sessions.get(stream.client ?? demo.newestClient) === guest) stream.send(notice);
  }
  return notice;
}

export const noticesSince = (demo: Demo, guest: Guest, time: number) =>
  demo.notices.filter(sent => sent.guest === guest && sent.time >= time).map(({ notice }) => notice);
