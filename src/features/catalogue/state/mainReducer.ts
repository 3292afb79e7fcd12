import { Map, type MapOf } from 'immutable';
import type { EventRecord, FeatureRecord, VenueRecord } from '@/api/records';
import { actionTypes } from '@/core/state/actionTypes';
import { setFields } from '@/core/state/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type MainFields = {
  /** What the guest is shopping at, and whether that is an event or a venue. */
  dataSourceInstance: EventRecord | VenueRecord | null;
  dataSourceInstanceType: string | null;
  currentEvent: EventRecord | null;
  features: FeatureRecord[];
  netInfo: unknown;
  appStartData: unknown;
  appStartDataLoading: boolean;
  appStartDataLoaded: boolean;
  appStartDataLoadedError: unknown;
  frontPageLink: unknown;
};

declare module '@/core/state/RootState' {
  interface RootState {
    mainReducer: MapOf<MainFields>;
  }
}

export const mainReducer: FirstGenerationSlice<MainFields> = {
  initial: () =>
    Map<MainFields>({
      dataSourceInstance: null,
      dataSourceInstanceType: null,
      currentEvent: null,
      features: [],
      netInfo: null,
      appStartData: null,
      appStartDataLoading: false,
      appStartDataLoaded: false,
      appStartDataLoadedError: false,
      frontPageLink: null,
    }),
  handlers: {
    [actionTypes.SET_DATA_SOURCE_INSTANCE]: (state, { instance, instanceType }) =>
      setFields(state, { dataSourceInstance: instance ?? null, dataSourceInstanceType: instanceType ?? null }),
  },
};

/** What the guest is shopping at: the products, the seat map and the cart belong to it. */
export const setDataSourceInstance = (
  instance: EventRecord | VenueRecord | null,
  instanceType: 'EVENT' | 'VENUE',
) => ({ type: actionTypes.SET_DATA_SOURCE_INSTANCE, instance, instanceType });
