import { createRequestTypes, createType } from '@/core/state/createType';

const single = <Name extends string>(name: Name) => createType(name, 'proximiio');

/** Of an indoor map, which this app doesn't draw. Only SET_MAP_INITIALIZED has a worker. */
export const indoorMapTypes = {
  SET_SETTINGS: single('SET_SETTINGS'),
  SET_FEATURE: single('SET_FEATURE'),
  TOGGLE_ROUTE_VISIBILITY: single('TOGGLE_ROUTE_VISIBILITY'),
  TOGGLE_CALLOUT_VISIBILITY: single('TOGGLE_CALLOUT_VISIBILITY'),
  SET_MAP_LOADED: single('SET_MAP_LOADED'),
  SET_TRACKING_ENABLED: single('SET_TRACKING_ENABLED'),
  SET_LEVEL: single('SET_LEVEL'),
  SET_LOCATION: single('SET_LOCATION'),
  SET_MAP_INITIALIZED: single('SET_MAP_INITIALIZED'),
  UPDATE_FEATURES_COLLECTION: single('UPDATE_FEATURES_COLLECTION'),
  TOGGLE_OUTDOORS_ROUTE_VISIBILITY: single('TOGGLE_OUTDOORS_ROUTE_VISIBILITY'),
  REGISTER_EVENT: single('REGISTER_EVENT'),
  SET_AMENITY_IMAGES: single('SET_AMENITY_IMAGES'),
  SET_VISIBLE_MAP_FEATURES_IDS: single('SET_VISIBLE_MAP_FEATURES_IDS'),
  GET_ROUTE: createRequestTypes('GET_ROUTE', 'proximiio'),
  SEND_EVENTS: createRequestTypes('SEND_EVENTS', 'proximiio'),
};

declare module '@/core/state/Actions' {
  interface Actions {
    'proximiio::SET_MAP_INITIALIZED': { payload: { mapInitialized: boolean } };
  }
}
