import type { EventRecord, FeatureRecord, StartData, VenueRecord } from '@/api/records';
import { config } from '@/core/config/config';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { path, serverUrl } from '@/core/requests/path';
import type { Made, Requested } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { highlightHandlers } from './highlights';

export type DataSourceType = 'EVENT' | 'VENUE';

export type MainFields = {
  /** What the guest is shopping at, and whether that is an event or a venue. */
  dataSourceInstance: EventRecord | VenueRecord | null;
  dataSourceInstanceType: DataSourceType | null;
  /** The event whose pages are open. */
  currentEvent: EventRecord | null;
  /** Its features; they stay when it is closed. */
  features: FeatureRecord[];
  netInfo: unknown;
  /** Only the highlights, unless the start data were asked for in the older way. */
  appStartData: Partial<StartData> | null;
  appStartDataLoading: boolean;
  appStartDataLoaded: boolean;
  appStartDataLoadedError: unknown;
  frontPageLink: unknown;
};

export type Main = MapOf<MainFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    mainReducer: Main;
  }
}

const initial = (): Main =>
  mapOf<MainFields>({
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
  });

const isSource = (main: Main, type: DataSourceType, record: { id: string } | null | undefined) =>
  Boolean(record) &&
  main.get('dataSourceInstanceType') === type &&
  main.get('dataSourceInstance')?.id === record?.id;

/** A newer record of what the guest is shopping at takes its place; of anything else it changes nothing. */
const refreshSource = (
  main: Main,
  type: DataSourceType,
  record: EventRecord | VenueRecord | null | undefined,
) => (record && isSource(main, type, record) ? main.set('dataSourceInstance', record) : main);

function setCurrent(main: Main, currentEvent: EventRecord | null): Main {
  if (currentEvent) {
    const next = setFields(main, { currentEvent, features: currentEvent.features ?? [] });
    return refreshSource(next, 'EVENT', currentEvent);
  }
  const closed = main.set('currentEvent', null);
  return isSource(main, 'EVENT', main.get('currentEvent'))
    ? setFields(closed, { dataSourceInstance: null, dataSourceInstanceType: null })
    : closed;
}

const startData = (data: StartData | null, loading: boolean, error: unknown = false) => ({
  appStartData: data,
  appStartDataLoading: loading,
  appStartDataLoaded: data !== null,
  appStartDataLoadedError: error,
});

export const mainReducer: FirstGenerationSlice<MainFields> = {
  initial,
  handlers: {
    [actionTypes.SET_DATA_SOURCE_INSTANCE]: (main, { instance, instanceType }) =>
      setFields(main, { dataSourceInstance: instance, dataSourceInstanceType: instanceType }),

    [actionTypes.SET_CURRENT_EVENT]: (main, { currentEvent }) => setCurrent(main, currentEvent),
    [actionTypes.STAR_CURRENT_EVENT]: (main, { starred }) => {
      const event = main.get('currentEvent');
      return event ? setCurrent(main, { ...event, starred }) : main;
    },
    // A link can lead back to the event whose pages were open last.
    [actionTypes.LOAD_EVENT_BY_URL_SUCCESS]: (main, { serverResponse: event }) =>
      event && event.id === main.get('currentEvent')?.id ? setCurrent(main, event) : main,
    [actionTypes.SET_VENUE]: (main, { venue }) => refreshSource(main, 'VENUE', venue),
    [actionTypes.LOAD_VENUE_FROM_CACHE]: (main, { venue }) => refreshSource(main, 'VENUE', venue),
    [actionTypes.LOAD_VENUE_SUCCESS]: (main, { serverResponse }) =>
      refreshSource(main, 'VENUE', serverResponse),

    [actionTypes.GET_START_DATA_REQUEST]: main => setFields(main, startData(null, true)),
    [actionTypes.GET_START_DATA_SUCCESS]: (main, { serverResponse }) =>
      setFields(main, startData(serverResponse, false)),
    [actionTypes.GET_START_DATA_FAILURE]: (main, { error }) => setFields(main, startData(null, false, error)),
    ...highlightHandlers,

    [actionTypes.RELOAD_APP]: main => reloadAppHelper(main, initial()),
  },
};

/** The start data as the older slices take them. */
export const getStartData = () => ({
  type: actionTypes.GET_START_DATA,
  url: serverUrl(path`/initialdata?events=true&messages=true&paginated=${String(config.pagination)}`),
  isRSAA: true,
});

/** What the guest is shopping at: the products, the seat map and the cart belong to it. */
export const setDataSourceInstance = (
  instance: EventRecord | VenueRecord | null,
  instanceType: DataSourceType | null,
) => ({ type: actionTypes.SET_DATA_SOURCE_INSTANCE, instance, instanceType });

/** The event whose page is shown; null when it has ended. Pages are opened with `openDataSource`. */
export const setCurrentEvent = (currentEvent: EventRecord | null) => ({
  type: actionTypes.SET_CURRENT_EVENT,
  currentEvent,
});
export const starCurrentEvent = (starred: boolean) => ({ type: actionTypes.STAR_CURRENT_EVENT, starred });

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<typeof setDataSourceInstance | typeof setCurrentEvent | typeof starCurrentEvent>,
      Requested<typeof getStartData, StartData & { startGuidePages?: unknown[] }> {}
}
