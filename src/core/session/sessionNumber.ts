import { actionTypes } from '@/core/state/actionTypes';
import type { RootState } from '@/core/state/RootState';
import type { Slice } from '@/core/state/slice';
import { leave, read, type Step } from '@/core/state/workers/effects';
import { types } from './authActions';

declare module '@/core/state/RootState' {
  interface RootState {
    sessionNumber: number;
  }
}

/**
 * Tells one guest's session from the next. It moves on when the server has signed the guest out, so that nothing is
 * written to a device that is being wiped, and again when the store forgets them. RELOAD_APP alone ends no session:
 * Back out of the app sends it too, and an order that is on its way then still has to empty its cart.
 */
export const sessionNumber: Slice<number> = {
  initial: () => 0,
  handlers: {
    [actionTypes.SIGN_OUT_SUCCESS]: number => number + 1,
    [types.SIGN_OUT_SUCCESS]: number => number + 1,
  },
};

/** Call it when a request leaves; what it gives tells later whether that guest is still here. */
export function watchSession(getState: () => RootState) {
  const begun = getState().sessionNumber;
  return () => getState().sessionNumber === begun;
}

const selectSession = (state: RootState) => state.sessionNumber;

/**
 * Waits for `step`. If the guest has signed out by then, the whole worker ends there, with neither result nor error.
 *
 *   const { response } = yield* inSession(call(fetchData<Reply>, url, options));
 */
export function* inSession<Result>(step: Step<Result>): Step<Result> {
  const begun = yield* read(selectSession);
  // No `finally`: one that yields turns a cancellation into a plain return, and the worker would go on after `yield*`.
  let outcome: { result: Result } | { error: unknown };
  try {
    outcome = { result: yield* step };
  } catch (error) {
    outcome = { error };
  }
  if ((yield* read(selectSession)) !== begun) yield* leave();
  if ('error' in outcome) throw outcome.error;
  return outcome.result;
}
