import { fromJS, List } from 'immutable';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';

type StartGuideFields = { startGuideReviewed: boolean; startGuideSlides: List<unknown> };

declare module '@/core/state/RootState' {
  interface RootState {
    startGuide: MapOf<StartGuideFields>;
  }
}

export const startGuide: FirstGenerationSlice<StartGuideFields> = {
  initial: () => mapOf<StartGuideFields>({ startGuideReviewed: false, startGuideSlides: List() }),
  handlers: {
    [actionTypes.GET_START_DATA_SUCCESS]: (state, { serverResponse }) => {
      const slides = serverResponse?.startGuidePages;
      return slides?.length ? state.set('startGuideSlides', fromJS(slides) as List<unknown>) : state;
    },
    [actionTypes.SET_START_GUIDE_AS_REVIEWED]: state => state.set('startGuideReviewed', true),
  },
};

declare module '@/core/state/Actions' {
  interface Actions {
    SET_START_GUIDE_AS_REVIEWED: object;
  }
}
