import type { StampCardRecord } from '@/api/records';
import { getAppStartData } from '@/core/config/selectors';
import { fieldsOf } from '@/core/state/fieldsOf';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('stampCards');

export const selectStampCards = field('stampCards');
export const selectStampCardsRefreshing = field('getStampCardsRequest');
export const selectStampCardsError = field('getStampCardsError');
export const selectStampCardsPage = field('stampCardsPage');
export const selectStampCardsPageCount = field('stampCardsMaxPage');
export const selectStampCardsPageLoading = field('stampCardsPageLoading');
export const selectUpdateStampCardRequest = field('updateStampCardRequest');
export const selectUpdateStampCardStatus = (state: RootState) => selectUpdateStampCardRequest(state).status;

/** In the list, or else among the highlights. */
export function findStampCard(state: RootState, id: string) {
  const highlights: { type: string; target?: { id: string } }[] = getAppStartData(state)?.highlights ?? [];
  const isIt = (
    highlight: (typeof highlights)[number],
  ): highlight is { type: string; target: StampCardRecord } =>
    highlight.type === 'stampcard' && highlight.target?.id === id;
  return selectStampCards(state).find(card => card.id === id) ?? highlights.find(isIt)?.target;
}

export const selectStampCard = (state: RootState, id: string) =>
  findStampCard(state, id) ?? field('unlistedStampCards')(state)[id];
