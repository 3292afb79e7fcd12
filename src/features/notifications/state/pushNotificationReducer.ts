import type { Map } from 'immutable';
import { fromJS, List } from 'immutable';
import type { PushPayload } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { plain } from '@/core/state/maps/plain';
import type { RootState } from '@/core/state/RootState';
import type { FirstGenerationSlice } from '@/core/state/slice';
import type { PushNotification } from '@/platform/pushService/contract';

export type QueuedPush = Omit<PushNotification, 'data'> & { data: { tavlero: PushPayload } };
export type PageRequest = { route: RouteRecord; subRoutes: RouteRecord[] };

/** Each field holds one push at most: one that comes while another waits takes its place. */
type PushNotificationFields = {
  appUserInteractionPn: QueuedPush | null;
  appBgPn: QueuedPush | null;
  appActivePn: QueuedPush | null;
  iosPn: QueuedPush | null;
  marketingPn: null;
  marketingPnList: List<never>;
  navigateTo: PageRequest | null;
  userRedirectPn: Map<string, unknown> | null;
  startPageRoute: RouteRecord | null;
};

declare module '@/core/state/RootState' {
  interface RootState {
    pushNotificationReducer: MapOf<PushNotificationFields>;
  }
}

const initial = () =>
  mapOf<PushNotificationFields>({
    appUserInteractionPn: null,
    appBgPn: null,
    appActivePn: null,
    iosPn: null,
    marketingPn: null,
    marketingPnList: List(),
    navigateTo: null,
    userRedirectPn: null,
    startPageRoute: null,
  });

export const pushNotificationReducer: FirstGenerationSlice<PushNotificationFields> = {
  initial,
  handlers: {
    [actionTypes.ADD_APP_ACTIVE_PN]: (state, { pn }) => state.set('appActivePn', pn),
    [actionTypes.ADD_APP_BG_PN]: (state, { pn }) => state.set('appBgPn', pn),
    [actionTypes.ADD_USER_INTERACTION_PN]: (state, { pn }) => state.set('appUserInteractionPn', pn),
    [actionTypes.ADD_IOS_PN]: (state, { pn }) => state.set('iosPn', pn),
    [actionTypes.REMOVE_APP_ACTIVE_PN]: state => state.set('appActivePn', null),
    [actionTypes.REMOVE_APP_BG_PN]: state => state.set('appBgPn', null),
    [actionTypes.REMOVE_USER_INTERACTION_PN]: state => state.set('appUserInteractionPn', null),
    [actionTypes.REMOVE_IOS_PN]: state => state.set('iosPn', null),

    [actionTypes.NAVIGATE_BY_PN]: (state, { route }) => state.set('navigateTo', route),
    [actionTypes.SET_USER_REDIRECT_PN]: (state, { pn }) =>
      state.set('userRedirectPn', fromJS(pn) as Map<string, unknown> | null),
    [actionTypes.SET_START_PAGE_BY_PN]: (state, { startPageRoute }) =>
      state.set('startPageRoute', startPageRoute),

    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};

export const selectNavigateTo = (state: RootState) => state.pushNotificationReducer.get('navigateTo');
export const selectUserRedirectPn = (state: RootState) =>
  plain(state.pushNotificationReducer.get('userRedirectPn')) as QueuedPush | null;
export const selectStartPageRoute = (state: RootState) => state.pushNotificationReducer.get('startPageRoute');
