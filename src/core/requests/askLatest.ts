import { roleOf } from './endpointOf';
import type { Answer } from './exchange';

/** A question for how things stand, until its answer is there. */
type Read = {
  url: string;
  asker: string;
  /** Something has changed since it left, so the answer may tell of the time before. */
  overtaken?: boolean;
  /** What a later question for the same has brought. */
  newer?: Answer;
  /** The same question from another seat or guest. This one's answer is of no use any more. */
  instead?: Promise<Answer>;
};

/** In the order in which they left. */
const underWay: Read[] = [];

/** The guest's things have changed at the server: by a request of the app, or as a push tells. */
export const noteChange = () =>
  underWay.forEach(read => Object.assign(read, { overtaken: true, newer: undefined }));

const askerOf = ({ headers }: RequestInit, role: 'fact' | 'offer') => {
  const sent = headers as Record<string, string> | undefined;
  return [sent?.['Tavlero-User-Id'], role === 'offer' && sent?.['Tavlero-User-Seat']].join();
};

/**
 * Sends a request, and never gives an answer that is older than what the app has heard meanwhile: a question that a
 * change has overtaken is asked again, and where a later one for the same was answered first, its answer serves both.
 * What is such a question is said in `endpoints.ts`; nothing else is ever sent twice.
 */
export function askLatest(url: string, options: RequestInit, repeats = 2): Promise<Answer> {
  const role = roleOf(options.method, url);
  if (role === 'fact' || role === 'offer')
    return askFact({ url, asker: askerOf(options, role) }, options, repeats);

  const answer = send(url, options);
  if (role === 'change') return answer.finally(noteChange);
  // Nothing is asked again in the name of a guest who has left.
  return role === 'farewell' ? answer.finally(() => underWay.splice(0)) : answer;
}

function askFact(read: Read, options: RequestInit, repeats: number) {
  const { url } = read;
  const answer = hear();
  for (const older of underWay) if (older.url === url && older.asker !== read.asker) older.instead = answer;
  underWay.push(read);
  return answer;

  async function hear(): Promise<Answer> {
    let place = -1;
    const own = await send(url, options).finally(() => {
      place = underWay.indexOf(read);
      if (place >= 0) underWay.splice(place, 1);
    });
    const guestIsHere = place >= 0;
    if (own.status !== 200 || !guestIsHere) return own;
    const later = read.instead ?? read.newer;
    if (later) return later;
    if (read.overtaken && repeats > 0) return askLatest(url, options, repeats - 1);
    for (const older of underWay.slice(0, place)) if (older.url === url) older.newer = own;
    return own;
  }
}

async function send(url: string, options: RequestInit): Promise<Answer> {
  const response = await fetch(url, options);
  const { status, statusText } = response;
  // To its end, so that the time-out holds for the body too.
  const body = await response.json().then(
    (value: unknown) => () => value,
    (error: unknown) => () => {
      throw error;
    },
  );
  return { status, statusText, json: async () => body() };
}
