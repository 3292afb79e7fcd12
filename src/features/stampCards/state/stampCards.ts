import { List, Map, type MapOf } from 'immutable';
import { requestMap, type RequestMap } from '@/core/state/requestStatus';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type StampCardsFields = {
  /** Each card is an immutable map too. */
  stampCards: List<Map<string, unknown>>;
  getStampCardsRequest: boolean;
  getStampCardsError: unknown;
  stampCardsPage: number;
  stampCardsMaxPage: number;
  stampCardsPageLoading: boolean;
  updateStampCardRequest: RequestMap;
};

declare module '@/core/state/RootState' {
  interface RootState {
    stampCards: MapOf<StampCardsFields>;
  }
}

export const stampCards: FirstGenerationSlice<StampCardsFields> = {
  initial: () =>
    Map<StampCardsFields>({
      stampCards: List(),
      getStampCardsRequest: false,
      getStampCardsError: false,
      stampCardsPage: 0,
      stampCardsMaxPage: 0,
      stampCardsPageLoading: false,
      updateStampCardRequest: requestMap(),
    }),
  handlers: {},
};
