import { List, Map, type MapOf } from 'immutable';
import type { FirstGenerationSlice } from '@/core/state/slice';

export type PushNotificationFields = {
  appUserInteractionPn: unknown;
  appBgPn: unknown;
  appActivePn: unknown;
  iosPn: unknown;
  marketingPn: unknown;
  marketingPnList: List<unknown>;
  navigateTo: unknown;
  userRedirectPn: unknown;
  startPageRoute: unknown;
};

declare module '@/core/state/RootState' {
  interface RootState {
    pushNotificationReducer: MapOf<PushNotificationFields>;
  }
}

export const pushNotificationReducer: FirstGenerationSlice<PushNotificationFields> = {
  initial: () =>
    Map<PushNotificationFields>({
      appUserInteractionPn: null,
      appBgPn: null,
      appActivePn: null,
      iosPn: null,
      marketingPn: null,
      marketingPnList: List(),
      navigateTo: null,
      userRedirectPn: null,
      startPageRoute: null,
    }),
  handlers: {},
};
