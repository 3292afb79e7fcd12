import type { PagedListResponse, StampCardRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { actionTypes } from '@/core/state/actionTypes';

const get = (type: string, path: string) => ({
  type,
  url: `${config.apiUrl}/stampcards${path}`,
  isRSAA: true,
});

/** The start data's list: a page of it, or all. */
export const setStampCardsList = (stampCards?: PagedListResponse<StampCardRecord> | StampCardRecord[]) => ({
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
  ...get(actionTypes.UPDATE_STAMP_CARD, `/${stampCardId}`),
  byPushNotification,
  stampCardId,
});
