import type { StampCardRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { pathSegment } from '@/core/requests/pathSegment';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { ListReply } from '@/core/state/outcomes/pagedList';

const get = <Type extends string>(type: Type, path: string) => ({
  type,
  url: `${config.apiUrl}/stampcards${path}`,
  isRSAA: true,
});

/** The start data's list: a page of it, or all. */
export const setStampCardsList = (stampCards?: ListReply<StampCardRecord>) => ({
  type: actionTypes.SET_STAMP_CARDS_LIST,
  stampCards,
});
export const getAllStampCards = () => get(actionTypes.GET_ALL_STAMP_CARDS, '');
/** Pages count from 0. */
export const getStampCardsPage = (page: number) => ({
  ...get(actionTypes.GET_STAMP_CARDS_PAGE, `?paginationId=stampcards&page=${page}`),
  page,
});
/** A refresh that a push message asks for goes unseen: no page waits for it. */
export const updateStampCard = (stampCardId: string, byPushNotification = false) => ({
  ...get(actionTypes.UPDATE_STAMP_CARD, `/${pathSegment(stampCardId)}`),
  byPushNotification,
  stampCardId,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setStampCardsList>,
      Requested<typeof getAllStampCards, ListReply<StampCardRecord>>,
      Requested<typeof getStampCardsPage, ListReply<StampCardRecord>>,
      Requested<typeof updateStampCard, StampCardRecord> {}
}
