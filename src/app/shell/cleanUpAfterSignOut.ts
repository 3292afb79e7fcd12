import type { Dispatch } from 'redux';
import { constants } from '@/core/helpers/constants';
import type { Navigator } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { setDeviceToken, setFcmDeviceToken } from '@/core/session/appSettingsReducer';
import { texts } from '@/core/texts/texts';
import { logError } from '@/platform/logError';
import { pushService } from '@/platform/pushService/pushService';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';
import { storage } from '@/platform/storage/storage';
import { toast } from '@/platform/toast/toast';

const { deviceToken, fcmDeviceToken, appUnlockKey, recommendCodeCreationTime, startGuide } =
  constants.asyncStorageKeys;
/** What belongs to the phone rather than to the guest. */
const keptKeys: string[] = [deviceToken, fcmDeviceToken, appUnlockKey, recommendCodeCreationTime, startGuide];

/** Removes the guest's data from the device and starts the app anew. */
export async function cleanUpAfterSignOut(dispatch: Dispatch, navigator: Navigator) {
  // Notifications name the guest's orders. A phone that won't take them down doesn't keep the guest from leaving.
  pushService.dismissAll().catch(error => logError('Sign-out', error));
  try {
    const keys = await storage.getAllKeys();
    await storage.multiRemove(keys.filter(key => !keptKeys.includes(key)));
    await realtimeDatabase.leaveDevice();
    const [[, device], [, fcm]] = (await storage.multiGet([deviceToken, fcmDeviceToken])) as [
      [string, string | null],
      [string, string | null],
    ];
    if (device) dispatch(setDeviceToken(device));
    if (fcm) dispatch(setFcmDeviceToken(fcm));
    navigator.resetTo(routeTo('LoadingPage', { signOut: true }));
  } catch (error) {
    logError('Sign-out', error);
    toast.show(texts.signOutRequestFail);
  }
}
