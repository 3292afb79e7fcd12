import { plain } from '@/core/state/plain';
import type { RootState } from '@/core/state/RootState';
import type { StampCardsFields } from './stampCards';

const field =
  <Name extends keyof StampCardsFields>(name: Name) =>
  (state: RootState) =>
    plain(state.stampCards.get(name));

export const selectStampCards = field('stampCards');
export const selectStampCardsRefreshing = field('getStampCardsRequest');
export const selectStampCardsError = field('getStampCardsError');
export const selectStampCardsPage = field('stampCardsPage');
export const selectStampCardsPageCount = field('stampCardsMaxPage');
export const selectStampCardsPageLoading = field('stampCardsPageLoading');
export const selectUpdateStampCardRequest = field('updateStampCardRequest');
