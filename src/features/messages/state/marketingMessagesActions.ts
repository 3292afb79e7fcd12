import type { CampaignMessage, Id } from '@/api/records';
import { inQuery, path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { ListReply } from '@/core/state/outcomes/pagedList';

export const getMarketingMessages = (page = 0, paginationId = 'messages') => ({
  type: actionTypes.GET_MARKETING_MESSAGES,
  url: serverUrl(path`/campaigns/messages${inQuery({ paginationId, page })}`),
  isRSAA: true,
  page,
  paginationId,
});
export const getMarketingMessage = (messageId: Id) => ({
  type: actionTypes.GET_MARKETING_MESSAGE,
  url: serverUrl(path`/campaigns/messages/${messageId}`),
  isRSAA: true,
  messageId,
});

/** The message that is open; null when its page closes. */
export const setMarketingMessage = (message: CampaignMessage | null) => ({
  type: actionTypes.SET_MARKETING_MESSAGE,
  message,
});
export const setMarketingMessages = (messages: ListReply<CampaignMessage>) => ({
  type: actionTypes.SET_MARKETING_MESSAGES,
  messages,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setMarketingMessage | typeof setMarketingMessages>,
      Requested<typeof getMarketingMessages, ListReply<CampaignMessage>>,
      Requested<typeof getMarketingMessage, CampaignMessage> {}
}
