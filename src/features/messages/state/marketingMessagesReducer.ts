import { List } from 'immutable';
import type { CampaignMessage, Id } from '@/api/records';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import { followRequest } from '@/core/state/outcomes/followRequest';
import { itemsOf, pageCountOf, type ListReply } from '@/core/state/outcomes/pagedList';
import {
  IRequestData,
  IRequestPaginatedData,
  isError,
  RequestStatus,
  type RequestData,
} from '@/core/state/outcomes/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

/** `data` holds all loaded pages, of which `page` is the last. */
type MessageList = typeof IRequestPaginatedData & { data: List<CampaignMessage> };

/** The latest news of a single message, and which one that is. */
type MessageRequest = RequestData<CampaignMessage> & { messageId: Id | null };

type MarketingMessagesFields = {
  marketingMessages: MapOf<MessageList>;
  marketingMessage: MapOf<MessageRequest>;
};

type Messages = MapOf<MarketingMessagesFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    marketingMessagesReducer: Messages;
  }
}

const single = (fields: Partial<MessageRequest>) =>
  mapOf<MessageRequest>({ ...IRequestData, messageId: null, ...fields });

const withList = (state: Messages, fields: Partial<MessageList>) =>
  state.update('marketingMessages', list => setFields(list, fields));

/** The first page begins the list anew. A message that moved between two pages stands only once. */
function pageFields(state: Messages, page: number, reply: ListReply<CampaignMessage>) {
  const before = page > 0 ? state.get('marketingMessages').get('data') : [];
  const byId = new Map([...before, ...itemsOf(reply)].map(message => [message.campaignId, message]));
  return { page, pageCount: pageCountOf(reply), data: List(byId.values()) };
}

const pageNamedIn = (reply: ListReply<CampaignMessage>) =>
  reply && 'page' in reply ? Number(reply.page) : 0;

function takePage(state: Messages, { page, serverResponse }: ActionOf<'GET_MARKETING_MESSAGES_SUCCESS'>) {
  // After a refresh, a later page that was on its way would leave a gap.
  const fits = page === 0 || page === state.get('marketingMessages').get('page') + 1;
  const fields = fits ? pageFields(state, page, serverResponse) : {};
  return withList(state, { ...fields, status: RequestStatus.SUCCESS, error: false });
}

export const marketingMessagesReducer: FirstGenerationSlice<MarketingMessagesFields> = {
  initial: () =>
    mapOf<MarketingMessagesFields>({
      marketingMessages: mapOf<MessageList>({ ...IRequestPaginatedData, data: List() }),
      marketingMessage: single({}),
    }),
  handlers: {
    [actionTypes.GET_MARKETING_MESSAGES_REQUEST]: (state, { paginationId }) =>
      withList(state, { status: RequestStatus.REQUEST, error: null, id: paginationId }),
    [actionTypes.GET_MARKETING_MESSAGES_SUCCESS]: takePage,
    [actionTypes.GET_MARKETING_MESSAGES_FAILURE]: state =>
      withList(state, { status: RequestStatus.FAILURE, error: true }),
    [actionTypes.SET_MARKETING_MESSAGES]: (state, { messages }) =>
      withList(state, { ...pageFields(state, 0, messages), page: pageNamedIn(messages) }),

    ...followRequest('GET_MARKETING_MESSAGE', (state: Messages, { status, data }, { messageId }) =>
      state.set('marketingMessage', single({ messageId, status, data, error: isError(status) || null })),
    ),
    [actionTypes.SET_MARKETING_MESSAGE]: (state, { message: data }) =>
      state.set('marketingMessage', single({ messageId: data?.campaignId ?? null, data })),
  },
};

const field = fieldsOf('marketingMessagesReducer');
export const selectMarketingMessages = field('marketingMessages');
export const selectMarketingMessage = field('marketingMessage');
