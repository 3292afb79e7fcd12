import type { CampaignMessage, Id } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { errorBodyOf, fetchData } from '@/core/requests/fetchData';
import { inQuery, path } from '@/core/requests/path';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { call, put, read } from '@/core/state/workers/effects';
import { requestWorker } from '@/core/state/workers/requestWorker';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { setMessageDetails, types } from '../state/messagesActions';
import { getMessageById, selectUnreadMessageIds } from '../state/messagesSelectors';

const MESSAGES = path`/campaigns/messages`;
const pathOf = (id: Id) => path`${MESSAGES}/${id}`;

export const getMessagesRequestParams = (state: RootState, { page }: { page: number }) =>
  apiRequest(state, 'GET', path`${MESSAGES}${inQuery({ paginationId: 'messages', page })}`);
export const getMessageRequestParams = (state: RootState, { messageId }: { messageId: string }) =>
  apiRequest(state, 'GET', pathOf(messageId));
export const getMessageFeedbackRequestParams = (state: RootState, payload: object) =>
  apiRequest(state, 'POST', path`/feedback`, payload);
export const getMarkReadIdsParams = (state: RootState, ids: Id[]) =>
  apiRequest(state, 'PUT', path`${MESSAGES}/read`, ids);
export const getMarkReadParams = (state: RootState, id: string) =>
  apiRequest(state, 'PUT', path`${pathOf(id)}/read`);

type Trigger = { payload: unknown };
const echo = {
  request: ({ payload }: Trigger) => ({ payload }),
  success: <Reply>(response: Reply, { payload }: Trigger) => ({ payload, response }),
  failure: (error: unknown, { payload }: Trigger) => ({ payload, error }),
  errorOf: errorBodyOf,
};

const onGetMessages = requestWorker(
  types.GET_MESSAGES,
  (state, { payload }) => getMessagesRequestParams(state, payload),
  { ...echo, callbackFirst: ['onFailure'], callbackAlone: ['onSuccess', 'onFailure'] },
);
const onGetMessage = requestWorker(
  types.GET_MESSAGE,
  (state, { payload }) => getMessageRequestParams(state, payload),
  echo,
);
const onSendFeedback = requestWorker(
  types.SEND_MESSAGE_FEEDBACK,
  (state, { payload }) => getMessageFeedbackRequestParams(state, payload),
  { ...echo, callbackFirst: ['onSuccess', 'onFailure'], callbackAlone: ['onSuccess', 'onFailure'] },
);

export function* onMarkRead(action: ActionOf<typeof types.MARK_READ.START>) {
  let ids: Id[];
  try {
    ids = yield* read(selectUnreadMessageIds);
  } catch {
    yield* put({ type: types.MARK_READ.FAILURE, error: undefined });
    return;
  }
  if (!ids.length) return;
  yield* requestWorker(types.MARK_READ, state => getMarkReadIdsParams(state, ids), {
    success: () => ({ response: { ids } }),
    errorOf: errorBodyOf,
  })(action);
}

function* onOpenDialog({ payload, meta }: ActionOf<typeof types.ON_OPEN_MESSAGE_DIALOG>) {
  const state = yield* read();
  let message: CampaignMessage | undefined;
  try {
    const { url, options } = getMessageRequestParams(state, payload);
    message =
      getMessageById(state, payload.messageId) ??
      (yield* inSession(call(fetchData<CampaignMessage>, url, options))).response;
  } catch {
    // Told below, like a reply without a message.
  }
  if (message) yield* put(setMessageDetails(message));
  else meta.onFailure?.();
}

function* onCloseDialog() {
  yield* put(setMessageDetails(null));
}

/** The newer generation's. Only the newer push layer starts one of them, and no slice keeps what they bring. */
export const messagesWorkers: Watcher[] = [
  latest(types.GET_MESSAGES.START, onGetMessages),
  latest(types.GET_MESSAGE.START, onGetMessage),
  latest(types.MARK_READ.START, onMarkRead),
  latest(types.SEND_MESSAGE_FEEDBACK.START, onSendFeedback),
  latest(types.ON_OPEN_MESSAGE_DIALOG, onOpenDialog),
  latest(types.ON_CLOSE_MESSAGE_DIALOG, onCloseDialog),
];
