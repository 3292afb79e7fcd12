/*
 * Defines the startGuide part of the store, an Immutable Map that begins with the guide not yet
 * reviewed and an empty List of slides.
 */
import { List, Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type StartGuideFields = { startGuideReviewed: boolean; startGuideSlides: List<unknown> };

declare module '@/core/state/RootState' {
  interface RootState {
    startGuide: MapOf<StartGuideFields>;
  }
}

export const startGuide: FirstGenerationSlice<StartGuideFields> = {
  initial: () => Map<StartGuideFields>({ startGuideReviewed: false, startGuideSlides: List() }),
  handlers: {},
};
