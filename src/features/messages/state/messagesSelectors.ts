import type { CampaignMessage } from '@/api/records';
import type { RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';

type MessagesRecord = {
  messagesRequest: { items?: CampaignMessage[]; status: RequestStatus; page: number; pageCount: number };
  messagesById: Record<string, CampaignMessage>;
  messageRequest: { status: RequestStatus };
  messageFeedbackRequest: { status: RequestStatus };
  messageDetails: CampaignMessage | null;
};

/** This app's store has no such slice: all but the selectors by id throw here, which ends their worker as a failure. */
type State = RootState & { messages?: MessagesRecord };

function recordOf({ messages }: State) {
  if (!messages) throw new Error('The store keeps no messages');
  return messages;
}

const noItems: CampaignMessage[] = [];
const noneById: MessagesRecord['messagesById'] = {};

export const selectMessagesById = (state: State) => state.messages?.messagesById ?? noneById;
export const createSelectMessageById = (id: string) => (state: State) =>
  selectMessagesById(state)[id] ?? null;
export const getMessageById = (state: State, id: string) => recordOf(state).messagesById[id];

export const getMessagesRequest = (state: State) => recordOf(state).messagesRequest;
export const getMessagesItems = (state: State) => getMessagesRequest(state).items;
export const selectMessagesItems = (state: State) => getMessagesItems(state) ?? noItems;
export const selectMessagesStatus = (state: State) => getMessagesRequest(state).status;
export const selectMessagesPage = (state: State) => getMessagesRequest(state).page;
export const selectMessagesPageCount = (state: State) => getMessagesRequest(state).pageCount;
export const selectUnreadMessageIds = (state: State) =>
  selectMessagesItems(state).flatMap(({ id, messageRead }) => (messageRead === true ? [] : [id]));
export const selectUnreadMessagesCount = (state: State) => selectUnreadMessageIds(state).length;

export const selectMessageStatus = (state: State) => recordOf(state).messageRequest.status;
export const selectMessageDetails = (state: State) => recordOf(state).messageDetails;
export const getSendMessageFeedbackRequest = (state: State) => recordOf(state).messageFeedbackRequest;
export const getSendMessageFeedbackRequestStatus = (state: State) =>
  getSendMessageFeedbackRequest(state).status;
