import type { CampaignMessage, Id } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { createType, typesOf } from '@/core/state/createType';
import type { ListReply } from '@/core/state/outcomes/pagedList';
import type { Callbacks } from '@/core/state/workers/callbacks';

export const createActionType = <Name extends string>(name: Name) => createType(name, 'messages');

export const types = typesOf('messages', {
  plain: ['SET_MESSAGE_DETAILS', 'ON_OPEN_MESSAGE_DIALOG', 'ON_CLOSE_MESSAGE_DIALOG'],
  requests: ['GET_MESSAGES', 'GET_MESSAGE', 'MARK_READ', 'SEND_MESSAGE_FEEDBACK'],
});

type Feedback = {
  messageId: string;
  feedback?: string;
  dice?: number;
  referenceCode?: string;
  venueId?: string;
  category?: string;
  email?: string;
};

export const getMessages = (page = 0, meta: Callbacks<void> = {}) => ({
  type: types.GET_MESSAGES.START,
  payload: { page },
  meta,
});
export const getMessage = (messageId: string) => ({ type: types.GET_MESSAGE.START, payload: { messageId } });
export const markMessagesAsRead = () => ({ type: types.MARK_READ.START });
export const sendMessageFeedback = (
  { feedback, dice, messageId, referenceCode, venueId, category, email }: Feedback,
  meta: Callbacks<void> = {},
) => ({
  type: types.SEND_MESSAGE_FEEDBACK.START,
  payload: {
    type: 'rating',
    stars: null,
    freeText: feedback,
    rating: dice,
    messageId,
    referenceCode,
    venueId,
    category,
    contactEmail: email,
  },
  meta,
});

export const setMessageDetails = (message: CampaignMessage | null) => ({
  type: types.SET_MESSAGE_DETAILS,
  payload: { message },
});
export const openMessageDialog = (messageId: string, meta: Pick<Callbacks, 'onFailure'> = {}) => ({
  type: types.ON_OPEN_MESSAGE_DIALOG,
  payload: { messageId },
  meta,
});
export const closeMessageDialog = () => ({ type: types.ON_CLOSE_MESSAGE_DIALOG });

/** The outcomes carry the trigger's payload. */
type Echo<Reply> = {
  request: { payload: unknown };
  success: { payload: unknown; response: Reply | null };
  failure: { payload: unknown; error: unknown };
};

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setMessageDetails | typeof openMessageDialog | typeof closeMessageDialog>,
      Worked<typeof getMessages, ListReply<CampaignMessage>, Echo<ListReply<CampaignMessage>>>,
      Worked<typeof getMessage, CampaignMessage, Echo<CampaignMessage>>,
      Worked<typeof sendMessageFeedback, unknown, Echo<unknown>>,
      Worked<typeof markMessagesAsRead, unknown, { success: { response: { ids: Id[] } } }> {}
}
