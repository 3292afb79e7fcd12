/*
 * Reads the stamp card slice for the pages. Looking up a card goes through up to three places in a
 * fixed order: the list, the highlights, then the cards fetched singly.
 */
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { RootState } from '@/core/state/RootState';
import { targetsOf } from '@/features/dataSource/state/highlights';
import { selectHighlights } from '@/features/dataSource/state/mainSelectors';

const field = fieldsOf('stampCards');

export const selectStampCards = field('stampCards');
export const selectStampCardsRefreshing = field('getStampCardsRequest');
export const selectStampCardsError = field('getStampCardsError');
export const selectStampCardsPage = field('stampCardsPage');
export const selectStampCardsPageCount = field('stampCardsMaxPage');
export const selectStampCardsPageLoading = field('stampCardsPageLoading');
const selectUpdateStampCardRequest = field('updateStampCardRequest');
export const selectUpdateStampCardStatus = (state: RootState) => selectUpdateStampCardRequest(state).status;

/** In the list, or else among the highlights. */
export function findStampCard(state: RootState, id: string) {
  // The list is spread first, so its copy wins when a card is also highlighted.
  const highlighted = targetsOf(selectHighlights(state), 'stampcard');
  return [...selectStampCards(state), ...highlighted].find(card => card.id === id);
}

/**
 * Falls back to singly fetched cards, which findStampCard omits so that its callers can tell that
 * a card came from neither list nor highlights. Gives undefined for an unknown id.
 */
export const selectStampCard = (state: RootState, id: string) =>
  findStampCard(state, id) ?? field('unlistedStampCards')(state)[id];
