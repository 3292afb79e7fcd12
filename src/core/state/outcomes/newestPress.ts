import type { AppAction } from '../Actions';
import type { AppMiddleware } from '../middleware';

/** What a request carries that says how something shall be from now on: a star, a rating. */
type Press = { on: string; number: number };

let presses = 0;
export const pressOn = (thing: string): Press => ({ on: thing, number: ++presses });

/**
 * Answers can cross. One that comes after the answer to a newer press on the same thing takes that one's reply: its
 * caller learns that it ended, and the newest press stays.
 */
export const newestPressMiddleware: AppMiddleware = () => {
  const newest = new Map<string, { number: number; serverResponse: unknown }>();
  return next => action => {
    const { press, serverResponse } = action as { press?: Press; serverResponse?: unknown };
    if (!press || !serverResponse) return next(action);
    const known = newest.get(press.on);
    if (known && known.number > press.number)
      return next({ ...action, serverResponse: known.serverResponse } as AppAction);
    newest.set(press.on, { number: press.number, serverResponse });
    return next(action);
  };
};
