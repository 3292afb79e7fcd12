import type { AppAction } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';

/** What the server answers when it refuses a request. */
type Refusal = { status?: number | string; title?: string; description?: string };

declare module '@/core/state/Actions' {
  interface Actions {
    SEND_SSN_ERROR_FAILURE: { error: Omit<Refusal, 'status'> };
    SEND_EUROLAN_ERROR_FAILURE: { error: Omit<Refusal, 'status'> };
  }
}

const texts = ({ title, description }: Refusal) => ({ title, description });

/** Requests whose refusal comes with a title and a description for the guest. */
const refusals: Record<string, (body: Refusal) => AppAction> = {
  [actionTypes.SUBMIT_ORDER]: body => ({ type: actionTypes.SUBMIT_ORDER_FAILURE, error: body }),
  [actionTypes.SEND_SSN]: body => ({ type: actionTypes.SEND_SSN_ERROR_FAILURE, error: texts(body) }),
  [actionTypes.SEND_EUROLAN]: body => ({ type: actionTypes.SEND_EUROLAN_ERROR_FAILURE, error: texts(body) }),
};

type StatusAction = (request: { type: string }, body: Refusal) => AppAction | undefined;

/** What a refusal means beyond the failure of its request, by the `status` in its body. */
export const statusActionTable = new Map<string, StatusAction>([
  ['400', (request, body) => refusals[request.type]?.(body)],
  ['423', () => ({ type: actionTypes.SET_UNLOCK_APP_STATUS, appUnlockRequired: true })],
  ['426', (_, body) => ({ type: actionTypes.INVOKE_APP_UPDATE_REQUIRED, error: body })],
]);
