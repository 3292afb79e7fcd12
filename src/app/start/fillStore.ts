import type { Dispatch } from 'redux';
import type { StartData } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { getDeviceCountry, getDeviceInfoHeader } from '@/core/requests/device';
import {
  setAppLanguage,
  setAppUnlockKey,
  setDeviceCountry,
  setDeviceInfo,
} from '@/core/session/appSettingsReducer';
import type { AppStore } from '@/core/state/hooks';
import { setLanguage, texts } from '@/core/texts/texts';
import { setUserProfileData } from '@/features/account/state/profileActions';
import { setStartGuideFlag } from '@/features/account/state/userActions';
import { setLastPickupPoint } from '@/features/cart/state/productsReducer';
import { applyStartData } from '@/features/signIn/state/applyStartData';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { cacheMandatoryImages } from './cacheImages';

const keys = constants.asyncStorageKeys;

/** Hands the start data to the slices that the screens read, and waits for the pictures that have to be there. */
export async function fillStore(dispatch: Dispatch, data: StartData) {
  applyStartData(dispatch, data);
  await cacheMandatoryImages(data.preload);
}

/** What the older slices keep of the session, which requests of their screens are signed with. */
export async function restoreOlderSession(dispatch: Dispatch) {
  const stored = new Map(await storage.multiGet([keys.appUnlockKey, keys.startGuide, keys.lastPickupPoint]));
  const unlockKey = stored.get(keys.appUnlockKey);
  const pickupPoint = stored.get(keys.lastPickupPoint);
  if (unlockKey) dispatch(setAppUnlockKey(unlockKey));
  dispatch(setStartGuideFlag(stored.get(keys.startGuide) === 'true'));
  if (pickupPoint) dispatch(setLastPickupPoint(pickupPoint));
  dispatch(setDeviceInfo(getDeviceInfoHeader()));
  dispatch(setDeviceCountry(getDeviceCountry()));
}

/** Without a connection the guest is still who it was. */
export async function restoreProfile(dispatch: Dispatch) {
  try {
    const profile = JSON.parse((await storage.getItem(keys.profile)) ?? 'null');
    if (profile) dispatch(setUserProfileData(profile));
  } catch (error) {
    logError('Stored profile', error);
  }
}

/** From the first page on, the app speaks the language of the profile, or the phone's where a new guest has none yet. */
export function speakAsProfile({ getState, dispatch }: AppStore) {
  setLanguage(getState().user.profile.language);
  dispatch(setAppLanguage(texts.getLanguage()));
}
