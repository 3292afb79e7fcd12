import { demandShape, roleOf } from './endpointOf';
import type { Answer } from './exchange';
import { openQuestions } from './openQuestions';

/** The guest's things have changed at the server: by a request of the app, or as a push tells. */
export const noteChange = () => openQuestions.overtakeAll();

type Patience = {
  /** How often a question may be asked again. */
  repeats: number;
  /** Hears of each good answer that a change has overtaken. */
  onOld: (answer: Answer) => void;
};

/**
 * Sends a request, and gives the newest answer: a question that a change has overtaken is asked again, and where a later
 * one for the same was answered first, its answer serves both. An answer that was overtaken is old, not wrong: it holds
 * if the next one is no good. What is such a question is said in `src/api/endpoints.ts`; nothing else is ever sent twice.
 */
export function askLatest(url: string, options: RequestInit, patience: Patience): Promise<Answer> {
  const role = roleOf(options.method, url);
  if (role === 'fact' || role === 'offer') return askFact(url, askerOf(options, role), options, patience);

  const answer = send(url, options);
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
  { repeats, onOld }: Patience,
): Promise<Answer> {
  return openQuestions.ask(url, asker, async question => {
    const own = await send(url, options).finally(() => openQuestions.close(question));
    if (!(await isGood(url, own))) return own;
    const newest = openQuestions.choose(question, own);
    if (newest) return newest;

    onOld(own);
    if (!repeats) return own;
    const next = await askFact(url, asker, options, { repeats: repeats - 1, onOld });
    return (await isGood(url, next)) ? next : own;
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
