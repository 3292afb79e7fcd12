import type { Dispatch } from 'redux';
import { constants } from '@/core/helpers/constants';
import { reportError } from '@/platform/reportError';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { texts } from '@/core/texts/texts';
import { setDeviceToken, setFcmDeviceToken } from '@/features/session/state/appSettingsReducer';
import { storage } from '@/platform/storage/storage';
import { toast } from '@/platform/toast/toast';

const { deviceToken, fcmDeviceToken, appUnlockKey, recommendCodeCreationTime, startGuide } =
  constants.asyncStorageKeys;
/** What belongs to the phone rather than to the guest. */
const keptKeys: string[] = [deviceToken, fcmDeviceToken, appUnlockKey, recommendCodeCreationTime, startGuide];

/** Removes the guest's data from the device and starts the app anew. */
export async function cleanUpAfterSignOut(dispatch: Dispatch, navigator: Navigator) {
  try {
    const keys = await storage.getAllKeys();
    await storage.multiRemove(keys.filter(key => !keptKeys.includes(key)));
    const [[, device], [, fcm]] = (await storage.multiGet([deviceToken, fcmDeviceToken])) as [
      [string, string | null],
      [string, string | null],
    ];
    if (device) dispatch(setDeviceToken(device));
    if (fcm) dispatch(setFcmDeviceToken(fcm));
    navigator.resetTo(routeTo('LoadingPage', { signOut: true }));
  } catch (error) {
    reportError('Sign-out', error);
    toast.show(texts.signOutRequestFail);
  }
}
