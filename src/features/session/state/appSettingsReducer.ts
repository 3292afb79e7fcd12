/*
 * Defines the appSettingsReducer part of the store, an Immutable Map of settings of the device and
 * the app. Fields are read with get, and set returns a new Map instead of changing this one.
 */
import { fromJS, Map, type MapOf } from 'immutable';
import { config } from '@/core/config/config';
import { _navPages } from '@/core/navigation/_navPages';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type AppSettingsFields = {
  deviceToken: string | null;
  fcmDeviceToken: string | null;
  appState: string | null;
  linkingUrl: string | null;
  startPageRoute: RouteRecord;
  navigator: unknown;
  drawer: unknown;
  /**
   * Starts as null, which keeps "not set yet" apart from false.
   */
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

export const appSettingsReducer: FirstGenerationSlice<AppSettingsFields> = {
  // The configuration is read when this runs, not when the module loads. fromJS turns its nested
  // objects and arrays into Maps and Lists, to be read with getIn, while startPageRoute is stored
  // as it is, since Map converts only the outer object.
  initial: () =>
    Map<AppSettingsFields>({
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
      configuration: fromJS({ ...config }) as Map<string, unknown>,
    }),
  handlers: {},
};
