import type { StampCardRecord } from '@/api/records';
import { path, serverUrl, type Path } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { ListReply } from '@/core/state/outcomes/pagedList';

const get = <Type extends string>(type: Type, address: Path) => ({
  type,
  url: serverUrl(path`/stampcards${address}`),
  isRSAA: true,
});

/** The start data's list: a page of it, or all. */
export const setStampCardsList = (stampCards?: ListReply<StampCardRecord>) => ({
  type: actionTypes.SET_STAMP_CARDS_LIST,
  stampCards,
});
export const getAllStampCards = () => get(actionTypes.GET_ALL_STAMP_CARDS, path``);
/** Pages count from 0. */
export const getStampCardsPage = (page: number) => ({
  ...get(actionTypes.GET_STAMP_CARDS_PAGE, path`?paginationId=stampcards&page=${page}`),
  page,
});
/** A refresh that a push message asks for goes unseen: no page waits for it. */
export const updateStampCard = (stampCardId: string, byPushNotification = false) => ({
  ...get(actionTypes.UPDATE_STAMP_CARD, path`/${stampCardId}`),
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
