import { typesOf } from '@/core/state/createType';

/** Of an indoor map, which this app doesn't draw. Only SET_MAP_INITIALIZED has a worker. */
export const indoorMapTypes = typesOf('proximiio', {
  plain: [
    'SET_SETTINGS',
    'SET_FEATURE',
    'TOGGLE_ROUTE_VISIBILITY',
    'TOGGLE_CALLOUT_VISIBILITY',
    'SET_MAP_LOADED',
    'SET_TRACKING_ENABLED',
    'SET_LEVEL',
    'SET_LOCATION',
    'SET_MAP_INITIALIZED',
    'UPDATE_FEATURES_COLLECTION',
    'TOGGLE_OUTDOORS_ROUTE_VISIBILITY',
    'REGISTER_EVENT',
    'SET_AMENITY_IMAGES',
    'SET_VISIBLE_MAP_FEATURES_IDS',
  ],
  requests: ['GET_ROUTE', 'SEND_EVENTS'],
});

declare module '@/core/state/Actions' {
  interface Actions {
    'proximiio::SET_MAP_INITIALIZED': { payload: { mapInitialized: boolean } };
  }
}
