import { watchSession } from '@/core/session/sessionNumber';
import type { ActionOf, ActionType, AppAction } from '@/core/state/Actions';
import type { AppMiddleware } from '@/core/state/middleware';
import type { RootState } from '@/core/state/RootState';
import { apiRequest } from './apiRequest';
import { fetchData } from './fetchData';
import { HttpError } from './HttpError';
import { isBehind } from './isBehind';
import { passOn } from './passOn';
import type { Path } from './path';

/** The guest is waiting, and has waited for the request itself already. */
const QUESTION_TIMEOUT = 5000;

/** Whether the server said no to a request action. After any other failure it may have been carried out. */
export const isRefusal = (error: unknown) =>
  error instanceof HttpError && error.response.status >= 400 && error.response.status < 500;

/** Asks the server how things stand: once, briefly and without actions. Gives nothing when this fails too. */
export const askOnce = <Reply>(state: RootState, path: Path): Promise<Reply | undefined> => {
  const { url, options } = apiRequest(state, 'GET', path);
  return fetchData<Reply>(url, options, { timeout: QUESTION_TIMEOUT }).then(
    ({ response }) => response,
    () => undefined,
  );
};

type Question<Failure extends ActionType, Reply> = {
  path: Path;
  /** Brings the reply into the store. */
  take: (reply: Reply) => AppAction;
  /** The request's success, where the reply shows that it was carried out. */
  successIn: (reply: Reply, failure: ActionOf<Failure>) => AppAction | undefined;
};

/**
 * For a request that must never be sent twice. Its failure is held back, so that it still counts as running, until
 * the server has been asked what became of it. A refusal passes at once, and is followed by the same question.
 */
export const lostAnswerMiddleware =
  <Failure extends ActionType, Reply>(failure: Failure, question: Question<Failure, Reply>): AppMiddleware =>
  ({ getState }) =>
  next => {
    const isFailure = (action: { type: string }): action is ActionOf<Failure> => action.type === failure;

    async function settle(action: AppAction, successIn: (reply: Reply) => AppAction | undefined) {
      const sessionLasts = watchSession(getState);
      const isRefused = 'error' in action && isRefusal(action.error);
      if (isRefused) passOn(next, action);
      const reply = await askOnce<Reply>(getState(), question.path);
      if (!sessionLasts()) return;
      if (reply) passOn(next, question.take(reply));
      else isBehind.set(true);
      if (!isRefused) passOn(next, (reply && successIn(reply)) || action);
    }

    return action => {
      const sent: { type: string } = action;
      return isFailure(sent) ? settle(action, reply => question.successIn(reply, sent)) : next(action);
    };
  };
