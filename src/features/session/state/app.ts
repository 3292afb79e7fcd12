/*
 * Defines the app part of the store: its fields, its place in RootState and the values it has
 * before start-up has filled in anything.
 */
import { config, type Config } from '@/core/config/config';
import { IRequestData, type RequestData } from '@/core/state/requestStatus';
import type { Slice } from '@/core/state/slice';
import type { StartData, SystemSettings } from '@/api/records';

export type AppState = {
  startDataRequest: RequestData<StartData>;
  clientToken: string | null;
  userToken: string | null;
  coordinates: string | null;
  fcmToken: string | null;
  appState: string | null;
  deviceInfo: string | null;
  deviceCountry: string | null;
  orientation: string | null;
  pushPermission: unknown;
  appUnlockKey: string;
  window: { width: number; height: number };
  /** The configuration with the server's settings merged over it. */
  configuration: Config & SystemSettings;
};

/**
 * Merges the field into the shared RootState, so selectors see it typed without that module having
 * to import this one.
 */
declare module '@/core/state/RootState' {
  interface RootState {
    app: AppState;
  }
}

export const app: Slice<AppState> = {
  // Each call copies the request data and the configuration one level deep. Replacing a field in
  // the state leaves the originals alone, but nested objects are still shared with them.
  initial: () => ({
    startDataRequest: { ...IRequestData },
    clientToken: null,
    userToken: null,
    coordinates: null,
    fcmToken: null,
    appState: null,
    deviceInfo: null,
    deviceCountry: null,
    orientation: null,
    pushPermission: null,
    appUnlockKey: '',
    window: { width: 0, height: 0 },
    configuration: { ...config },
  }),
  handlers: {},
};
