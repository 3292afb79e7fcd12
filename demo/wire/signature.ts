import { createHash } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import type { ClientPath } from './clientPath';

/** `build` signs the first-generation requests, `network` (of the start data) all others. */
type Secrets = { build: string; network: string };

const MINUTES = 60_000;

/** Requests that the newer workers may send before the start data have told them their secret. */
const beforeStartData = ['/initialdata', '/pushnotifications'];

/** What is wrong with a request's signature, as sentences; none when it is in order. */
export function signatureFaults(
  headers: IncomingHttpHeaders,
  client: ClientPath,
  path: string,
  secrets: Secrets,
) {
  const time = String(headers['tavlero-current-time']);
  const sign = (secret: string) =>
    createHash('sha256')
      .update(`${userIdOf(headers)}${time}${secret}`)
      .digest('hex');

  const faults: string[] = [];
  const allowed = client === 'O' ? [secrets.build] : [secrets.network];
  if (client === 'N' && beforeStartData.includes(path)) allowed.push('');
  const hash = headers['tavlero-hash'];
  if (!allowed.some(secret => sign(secret) === hash)) {
    const known = {
      "the build's secret": secrets.build,
      'the network secret': secrets.network,
      'an empty secret': '',
    };
    const used =
      Object.entries(known).find(([, secret]) => sign(secret) === hash)?.[0] ?? 'an unknown secret';
    faults.push(`signed with ${used}, expected ${client === 'O' ? "the build's" : 'the network'} secret`);
  }
  if (!(Math.abs(Date.now() - Number(time)) < 5 * MINUTES)) faults.push(`its time ${time} is off`);
  return faults;
}

function userIdOf(headers: IncomingHttpHeaders) {
  const id = headers['tavlero-user-id'];
  return id === undefined || id === 'undefined' ? 'null' : id;
}
