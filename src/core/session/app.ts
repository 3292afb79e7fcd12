import type { StartData, SystemSettings } from '@/api/records';
import { config, type Config } from '@/core/config/config';
import { actionTypes } from '@/core/state/actionTypes';
import { IRequestData, RequestStatus, type RequestData } from '@/core/state/outcomes/requestStatus';
import type { Slice } from '@/core/state/slice';
import { types } from './appActions';
import { types as authTypes } from './authActions';

export type AppState = {
  /** A new request leaves the last good `data` and the last `error` in place. */
  startDataRequest: RequestData<StartData>;
  /** Names this installation. */
  clientToken: string | null;
  /** The guest's id. */
  userToken: string | null;
  coordinates: string | null;
  fcmToken: string | null;
  appState: string | null;
  deviceInfo: string | null;
  deviceCountry: string | null;
  orientation: string | null;
  /** No action sets it. */
  startAnimationFinished?: boolean;
  pushPermission: boolean | null;
  /** Opens a platform that is closed to the public. */
  appUnlockKey: string | null;
  window: { width: number; height: number };
  /** The configuration with the server's settings merged over it. */
  configuration: Config & SystemSettings;
};

declare module '@/core/state/RootState' {
  interface RootState {
    app: AppState;
  }
}

const withRequest = (state: AppState, request: Partial<AppState['startDataRequest']>): AppState => ({
  ...state,
  startDataRequest: { ...state.startDataRequest, ...request },
});

const forgetTokens = (state: AppState): AppState => ({ ...state, clientToken: null, userToken: null });

export const app: Slice<AppState> = {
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
  handlers: {
    [types.GET_START_DATA.REQUEST]: state => withRequest(state, { status: RequestStatus.REQUEST }),
    [types.GET_START_DATA.SUCCESS]: (state, { response }) => ({
      ...withRequest(state, { status: RequestStatus.SUCCESS, data: response }),
      userToken: response.user.id,
      configuration: { ...state.configuration, ...response.systemSettings },
    }),
    [types.GET_START_DATA.FAILURE]: (state, { error }) =>
      withRequest(state, { status: RequestStatus.FAILURE, error }),

    [types.MANAGE_TOKENS]: (state, { clientToken, userIdToken }) => ({
      ...state,
      clientToken,
      userToken: userIdToken,
    }),
    // The start data hold the guest's profile, cards and orders.
    [authTypes.SIGN_OUT_SUCCESS]: state => withRequest(forgetTokens(state), IRequestData),
    [actionTypes.RELOAD_APP]: forgetTokens,

    [types.SET_APP_STATE]: (state, { payload }) => ({ ...state, appState: payload.appState }),
    [types.SET_CLIENT_TOKEN]: (state, action) => ({ ...state, clientToken: action.clientToken }),
    [types.SET_USER_TOKEN]: (state, action) => ({ ...state, userToken: action.userToken }),
    [types.SET_FCM_TOKEN]: (state, action) => ({ ...state, fcmToken: action.token }),
    [types.SET_APP_GEO_COORDINATES]: (state, action) => ({ ...state, coordinates: action.coordinates }),
    [actionTypes.SET_USER_GEO_POSITION]: (state, { position }) => ({ ...state, coordinates: position }),
    [types.SET_DEVICE_INFO]: (state, action) => ({ ...state, deviceInfo: action.deviceInfo }),
    [types.SET_DEVICE_COUNTRY]: (state, action) => ({ ...state, deviceCountry: action.deviceCountry }),
    [types.SET_APP_UNLOCK_KEY]: (state, action) => ({ ...state, appUnlockKey: action.appUnlockKey }),
    [types.SET_APP_WINDOW_SIZE]: (state, action) => ({ ...state, window: action.window }),
    [types.SET_CONFIGURATION]: (state, action) => ({ ...state, configuration: action.config }),
    [types.PUSH_PERMISSION_LOGGED]: (state, action) => ({ ...state, pushPermission: action.allowed }),
  },
};
