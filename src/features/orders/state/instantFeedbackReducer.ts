import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { plain } from '@/core/state/maps/plain';
import { setFields } from '@/core/state/maps/setFields';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice } from '@/core/state/slice';

/** `success` is the rating that the server confirmed; 0 when there is none. */
type SubmitRating = { request: boolean; success: number; failure: boolean };

/** One record for all rating requests. `selectedRating` is the one on its way. */
type InstantFeedbackFields = { selectedRating: number | null; submitRating: MapOf<SubmitRating> };

declare module '@/core/state/RootState' {
  interface RootState {
    instantFeedbackReducer: MapOf<InstantFeedbackFields>;
  }
}

const rating = (selectedRating: number | null, request: boolean, success: number, failure: boolean) => ({
  selectedRating,
  submitRating: mapOf<SubmitRating>({ request, success, failure }),
});

const initial = () => mapOf<InstantFeedbackFields>(rating(null, false, 0, false));

export const instantFeedbackReducer: FirstGenerationSlice<InstantFeedbackFields> = {
  initial,
  handlers: {
    [actionTypes.SUBMIT_RATING_REQUEST]: (state, { payload }) =>
      setFields(state, rating(payload.rating, true, 0, false)),
    [actionTypes.SUBMIT_RATING_SUCCESS]: (state, { serverResponse }) =>
      setFields(state, rating(null, false, serverResponse?.rating ?? 0, false)),
    [actionTypes.SUBMIT_RATING_FAILURE]: state => setFields(state, rating(null, false, 0, true)),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const selectInstantFeedback = (state: RootState) => plain(state.instantFeedbackReducer);
