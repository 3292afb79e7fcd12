import { Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

/** `success` starts as the number 0; after a rating it holds the server's answer. */
type SubmitRating = { request: boolean; success: unknown; failure: boolean };

export type InstantFeedbackFields = { selectedRating: number | null; submitRating: MapOf<SubmitRating> };

declare module '@/core/state/RootState' {
  interface RootState {
    instantFeedbackReducer: MapOf<InstantFeedbackFields>;
  }
}

export const instantFeedbackReducer: FirstGenerationSlice<InstantFeedbackFields> = {
  initial: () =>
    Map<InstantFeedbackFields>({
      selectedRating: null,
      submitRating: Map<SubmitRating>({ request: false, success: 0, failure: false }),
    }),
  handlers: {},
};
