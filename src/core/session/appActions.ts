import type { StartData } from '@/api/records';
import type { Made, Worked } from '@/core/state/Actions';
import { typesOf } from '@/core/state/createType';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import type { AppState } from './app';

export const types = typesOf('app', {
  plain: [
    'INIT',
    'MANAGE_TOKENS',
    'SET_CLIENT_TOKEN',
    'SET_USER_TOKEN',
    'SET_FCM_TOKEN',
    'SET_APP_GEO_COORDINATES',
    'SET_APP_STATE',
    'SET_DEVICE_INFO',
    'SET_DEVICE_COUNTRY',
    'SET_APP_UNLOCK_KEY',
    'SET_APP_WINDOW_SIZE',
    /** Reserved: nothing sends or handles it. */
    'SET_SCREEN_ORIENTATION',
    'SET_CONFIGURATION',
    'PUSH_PERMISSION_LOGGED',
  ],
  requests: ['GET_START_DATA'],
});

/**
 * Restores the session or begins a new one. When the app has a client token already, the start data are
 * requested at once; with `noDataLoading` the tokens are only told again.
 */
export const init = ({ noDataLoading }: { noDataLoading?: boolean } = {}) => ({
  type: types.INIT,
  meta: { noDataLoading },
});
/** `isUrgent`: until they are there, the guest has only the launch picture to look at. */
export const getStartData = ({
  isUrgent = false,
  ...callbacks
}: Callbacks<StartData> & { isUrgent?: boolean } = {}) => ({
  type: types.GET_START_DATA.START,
  meta: { ...metaOf(callbacks), isUrgent },
});

export const manageTokens = (clientToken: string | null, userIdToken: string | null) => ({
  type: types.MANAGE_TOKENS,
  clientToken,
  userIdToken,
});
export const setClientToken = (clientToken: string | null) => ({ type: types.SET_CLIENT_TOKEN, clientToken });
export const setUserToken = (userToken: string | null) => ({ type: types.SET_USER_TOKEN, userToken });
export const setFcmToken = (token: string | null) => ({ type: types.SET_FCM_TOKEN, token });

/** "60.17:24.94". */
export const setAppGeoCoordinates = (coordinates: string | null) => ({
  type: types.SET_APP_GEO_COORDINATES,
  coordinates,
});
export const setAppState = (appState: string, prevAppState: string | null = null) => ({
  type: types.SET_APP_STATE,
  payload: { appState, prevAppState },
});
export const setDeviceInfo = (deviceInfo: string | null) => ({ type: types.SET_DEVICE_INFO, deviceInfo });
export const setDeviceCountry = (deviceCountry: string) => ({
  type: types.SET_DEVICE_COUNTRY,
  deviceCountry,
});
export const setAppUnlockKey = (appUnlockKey: string | null) => ({
  type: types.SET_APP_UNLOCK_KEY,
  appUnlockKey,
});
export const setAppWindowSize = (window: AppState['window']) => ({ type: types.SET_APP_WINDOW_SIZE, window });
export const setPushPermissionLogged = (allowed: boolean) => ({
  type: types.PUSH_PERMISSION_LOGGED,
  allowed,
});

/** Replaces the runtime configuration as a whole. */
export const setConfiguration = (config: AppState['configuration']) => ({
  type: types.SET_CONFIGURATION,
  config,
});

declare module '@/core/state/Actions' {
  interface Actions
    extends
      Made<
        | typeof init
        | typeof manageTokens
        | typeof setClientToken
        | typeof setUserToken
        | typeof setFcmToken
        | typeof setAppGeoCoordinates
        | typeof setAppState
        | typeof setDeviceInfo
        | typeof setDeviceCountry
        | typeof setAppUnlockKey
        | typeof setAppWindowSize
        | typeof setPushPermissionLogged
        | typeof setConfiguration
      >,
      // A reply that names no guest is a failure, so a success always has its data.
      Worked<typeof getStartData, StartData, { success: { response: StartData } }> {}
}
