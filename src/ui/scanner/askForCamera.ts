import { setCameraAccess } from '@/core/session/appSettingsReducer';
import type { AppStore } from '@/core/state/hooks';
import { cameraPermission } from '@/platform/cameraPermission/cameraPermission';
import { _showAlertCameraAccess } from '../system/_showAlertCameraAccess';

let asking = false;

/** Whether a scanner may be opened now. A second press while the guest is being asked opens none. */
export async function askForCamera(dispatch: AppStore['dispatch']) {
  if (asking) return false;
  asking = true;
  const granted = await cameraPermission.request();
  asking = false;
  dispatch(setCameraAccess(granted));
  if (!granted) _showAlertCameraAccess();
  return granted;
}
