/*
 * Sends a code for a caller who passes callbacks, apart from the request whose state
 * `codesReducer` keeps. `sendCode` puts the code and the callbacks into one payload, and the
 * watcher hands the action to `requestWorker`, which gets its call from `getActionCodeParams`.
 */
import type { ActionCodeResult } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { path } from '@/core/requests/path';
import type { Worked } from '@/core/state/Actions';
import { createRequestTypes } from '@/core/state/createType';
import type { RootState } from '@/core/state/RootState';
import type { Callbacks } from '@/core/state/workers/callbacks';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';

/**
 * With types of its own this request leaves the code page alone, whose reducer and outcomes listen
 * for the `SEND_CODE` actions.
 */
const ACTIONCODE = createRequestTypes('ACTIONCODE', 'code');

/** For whoever wants to know only whether the server takes a code. */
export const sendCode = (code: string, { onSuccess, onFailure }: Callbacks<void> = {}) => ({
  type: ACTIONCODE.START,
  payload: { code, onSuccess, onFailure },
});

/**
 * Same method and path as `sendCode` in `codesActions`, so a change of the endpoint has to be made
 * in both places.
 */
const getActionCodeParams = (state: RootState, code: string) =>
  apiRequest(state, 'PUT', path`/actioncode?code=${code}`);

export const actionCodeWorkers: Watcher[] = [
  latest(
    ACTIONCODE.START,
    requestWorker(ACTIONCODE, (state, { payload }) => getActionCodeParams(state, payload.code), {
      callbacksIn: 'payload',
      callbackAlone: ['onSuccess', 'onFailure'],
    }),
  ),
];

declare module '@/core/state/Actions' {
  interface Actions extends Worked<typeof sendCode, ActionCodeResult> {}
}
