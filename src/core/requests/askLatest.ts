import { demandShape, roleOf } from './endpointOf';
import type { Answer } from './exchange';
import { openQuestions } from './openQuestions';
import { withTimeout } from './withTimeout';

/** The guest's things have changed at the server: by a request of the app, or as a push tells. */
export const noteChange = () => openQuestions.overtakeAll();

/** How often a question is asked again. */
const REPEATS = 2;

type Patience = {
  /** Milliseconds, for each sending. */
  timeout: number;
  /** How a request fails that takes longer, or whose answers a change has overtaken each time. */
  reason: unknown;
  /** Takes an answer that a change has overtaken. */
  isUrgent: boolean;
  /** Hears whether a change has overtaken the last good answer. */
  noteOld: (isOld: boolean) => void;
};

/**
 * Sends a request, and gives the newest answer: a question that a change has overtaken is asked again, and where a later
 * one for the same was answered first, its answer serves both. Without a newer answer the question fails: the old one
 * would undo what the guest has done since. What is such a question is said in `src/api/endpoints.ts`; nothing else is
 * ever sent twice.
 */
export function askLatest(url: string, options: RequestInit, patience: Patience): Promise<Answer> {
  const role = roleOf(options.method, url);
  if (role === 'fact' || role === 'offer') return askFact(url, askerOf(options, role), options, patience);

  const answer = send(url, options, patience);
  if (role === 'change') return answer.finally(noteChange);
  return role === 'farewell' ? answer.finally(openQuestions.forgetAll) : answer;
}

const askerOf = ({ headers }: RequestInit, role: 'fact' | 'offer') => {
  const sent = headers as Record<string, string> | undefined;
  return [sent?.['Tavlero-User-Id'], role === 'offer' && sent?.['Tavlero-User-Seat']].join();
};

function askFact(
  url: string,
  asker: string,
  options: RequestInit,
  patience: Patience,
  repeat = 0,
): Promise<Answer> {
  return openQuestions.ask(url, asker, repeat > 0, async question => {
    const own = await send(url, options, patience).finally(() => openQuestions.close(question));
    const isUsable = await isGood(url, own);
    if (!isUsable && !question.isRepeat) return own;

    const newest = isUsable && openQuestions.choose(question, own);
    patience.noteOld(!newest);
    if (newest) return newest;
    if (patience.isUrgent) return own;
    if (repeat < REPEATS) return askFact(url, asker, options, patience, repeat + 1);
    // An old list of what a place sells undoes nothing, and without one there is no menu.
    if (isUsable && roleOf(options.method, url) !== 'offer') throw patience.reason;
    return own;
  });
}

async function isGood(url: string, { status, json }: Answer) {
  try {
    demandShape('GET', url, await json());
    return status === 200;
  } catch {
    return false;
  }
}

/**
 * When its time is up a request is given up too: a phone sends only a few at a time, and an order must not leave after the
 * guest was told that it didn't.
 */
async function send(url: string, options: RequestInit, { timeout, reason }: Patience): Promise<Answer> {
  const limit = new AbortController();
  const answer = hear(url, { ...options, signal: limit.signal });
  return withTimeout(answer, timeout, reason).catch((error: unknown) => {
    limit.abort();
    throw error;
  });
}

async function hear(url: string, options: RequestInit): Promise<Answer> {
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
