import type { Map } from 'immutable';
import { fromJS } from 'immutable';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import type { FirstGenerationSlice } from '@/core/state/slice';
import { types as appTypes } from './appActions';

/** The session as request actions and the first-generation screens see it. It outlives RELOAD_APP. */
type AppSettingsFields = {
  deviceToken: string | null;
  fcmDeviceToken: string | null;
  appState: string | null;
  linkingUrl: string | null;
  startPageRoute: RouteRecord;
  navigator: unknown;
  drawer: unknown;
  isCameraAccess: boolean | null;
  language: string;
  externalDeepLink: string;
  deviceInfo: string | null;
  bluetoothState: string;
  themeVersion: string;
  deviceCountry: string | null;
  appUnlockKey: string;
  /** A deep copy of the configuration as it stands after the start-up steps. */
  configuration: Map<string, unknown>;
};

declare module '@/core/state/RootState' {
  interface RootState {
    appSettingsReducer: MapOf<AppSettingsFields>;
  }
}

const copyOf = (configuration: object) => fromJS({ ...configuration }) as Map<string, unknown>;

export const appSettingsReducer: FirstGenerationSlice<AppSettingsFields> = {
  initial: () =>
    mapOf<AppSettingsFields>({
      deviceToken: null,
      fcmDeviceToken: null,
      appState: null,
      linkingUrl: null,
      startPageRoute: _navPages.LoadingPage,
      navigator: null,
      drawer: null,
      isCameraAccess: null,
      language: 'fi',
      externalDeepLink: '',
      deviceInfo: null,
      bluetoothState: '',
      themeVersion: 'initial',
      deviceCountry: null,
      appUnlockKey: '',
      configuration: copyOf(config),
    }),
  handlers: {
    [actionTypes.SET_DEVICE_TOKEN]: (state, action) => state.set('deviceToken', action.token),
    [actionTypes.SET_FCM_DEVICE_TOKEN]: (state, action) => state.set('fcmDeviceToken', action.fcmDeviceToken),
    [actionTypes.SET_APP_STATE]: (state, action) => state.set('appState', action.appState),
    [actionTypes.SET_LINKING_URL]: (state, action) => state.set('linkingUrl', action.linkingUrl),
    [actionTypes.SET_START_PAGE_ROUTE]: (state, action) => state.set('startPageRoute', action.route),
    [actionTypes.SET_CAMERA_ACCESS]: (state, action) => state.set('isCameraAccess', action.value),
    [actionTypes.SET_APP_LANGUAGE]: (state, action) => state.set('language', action.language),
    [actionTypes.SET_EXTERNAL_DEEP_LINK]: (state, action) => state.set('externalDeepLink', action.link),
    [actionTypes.SET_DEVICE_INFO]: (state, action) => state.set('deviceInfo', action.deviceInfo),
    [actionTypes.SET_BLUETOOTH_STATE]: (state, action) => state.set('bluetoothState', action.state),
    [actionTypes.SET_APP_THEME_VERSION]: (state, action) => state.set('themeVersion', action.version),
    [actionTypes.SET_DEVICE_COUNTRY]: (state, action) => state.set('deviceCountry', action.deviceCountry),
    [actionTypes.SET_APP_UNLOCK_KEY]: (state, action) => state.set('appUnlockKey', action.appUnlockKey),
    [appTypes.SET_CONFIGURATION]: (state, action) => state.set('configuration', copyOf(action.config)),
  },
};

export const setDeviceToken = (token: string | null) => ({ type: actionTypes.SET_DEVICE_TOKEN, token });
export const setFcmDeviceToken = (fcmDeviceToken: string | null) => ({
  type: actionTypes.SET_FCM_DEVICE_TOKEN,
  fcmDeviceToken,
});
export const setAppState = (appState: string) => ({ type: actionTypes.SET_APP_STATE, appState });
export const setLinkingUrl = (linkingUrl: string | null) => ({
  type: actionTypes.SET_LINKING_URL,
  linkingUrl,
});
export const setStartPageRoute = (route: RouteRecord) => ({ type: actionTypes.SET_START_PAGE_ROUTE, route });
export const setCameraAccess = (value: boolean | null) => ({ type: actionTypes.SET_CAMERA_ACCESS, value });
export const setAppLanguage = (language: string) => ({ type: actionTypes.SET_APP_LANGUAGE, language });
export const setExternalDeepLink = (link: string) => ({ type: actionTypes.SET_EXTERNAL_DEEP_LINK, link });
export const setDeviceInfo = (deviceInfo: string | null) => ({
  type: actionTypes.SET_DEVICE_INFO,
  deviceInfo,
});
export const setBluetoothState = (state: string) => ({ type: actionTypes.SET_BLUETOOTH_STATE, state });
export const setAppThemeVersion = (version: string) => ({ type: actionTypes.SET_APP_THEME_VERSION, version });
export const setDeviceCountry = (deviceCountry: string | null) => ({
  type: actionTypes.SET_DEVICE_COUNTRY,
  deviceCountry,
});
export const setAppUnlockKey = (appUnlockKey: string) => ({
  type: actionTypes.SET_APP_UNLOCK_KEY,
  appUnlockKey,
});

const setting = fieldsOf('appSettingsReducer');
export const selectAppState = setting('appState');
export const selectAppLanguage = setting('language');
export const selectAppUnlockKey = setting('appUnlockKey');

declare module '@/core/state/Actions' {
  interface Actions extends Made<
    | typeof setDeviceToken
    | typeof setFcmDeviceToken
    | typeof setAppState
    | typeof setLinkingUrl
    | typeof setStartPageRoute
    | typeof setCameraAccess
    | typeof setAppLanguage
    | typeof setExternalDeepLink
    | typeof setDeviceInfo
    | typeof setBluetoothState
    | typeof setAppThemeVersion
    | typeof setDeviceCountry
    | typeof setAppUnlockKey
  > {}
}
