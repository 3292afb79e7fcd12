import { fieldsOf } from '@/core/state/fieldsOf';

const field = fieldsOf('stampCards');

export const selectStampCards = field('stampCards');
export const selectStampCardsRefreshing = field('getStampCardsRequest');
export const selectStampCardsError = field('getStampCardsError');
export const selectStampCardsPage = field('stampCardsPage');
export const selectStampCardsPageCount = field('stampCardsMaxPage');
export const selectStampCardsPageLoading = field('stampCardsPageLoading');
export const selectUpdateStampCardRequest = field('updateStampCardRequest');
