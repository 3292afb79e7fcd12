import type { RootState } from '@/core/state/RootState';

export const APP_START_DATA_DEFAULT = null;

export const getClientToken = (state: RootState) => state.app.clientToken || null;
export const getUserToken = (state: RootState) => state.app.userToken;
export const getFcmToken = (state: RootState) => state.app.fcmToken;
export const getAppState = (state: RootState) => state.app.appState || null;
export const getDeviceInfo = (state: RootState) => state.app.deviceInfo || null;
export const getDeviceCountry = (state: RootState) => state.app.deviceCountry || null;
export const getDeviceCoordinates = (state: RootState) => state.app.coordinates;
export const selectCoordinates = getDeviceCoordinates;
export const getAppUnlockKey = (state: RootState) => state.app.appUnlockKey;
export const getStartDataRequest = (state: RootState) => state.app.startDataRequest;
export const selectStartDataRequestStatus = (state: RootState) => getStartDataRequest(state)?.status;
export const getAppStartData = (state: RootState) =>
  getStartDataRequest(state)?.data || APP_START_DATA_DEFAULT;
export const selectUser = (state: RootState) => getStartDataRequest(state)?.data?.user;
export const getAnimationFinished = (state: RootState) => state.app.startAnimationFinished;
