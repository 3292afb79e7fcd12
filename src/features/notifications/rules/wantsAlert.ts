import { Platform } from 'react-native';
import { TYPE_PROFILEUPDATED } from '@/api/pushTypes';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import type { QueuedPush } from '../state/pushNotificationReducer';
import { isSilent } from './isSilent';

/** Whether a push that comes with the app in front is shown in an alert. The sign-in page tells its news itself. */
export function wantsAlert(push: QueuedPush, focused: RouteRecord | null) {
  const { type, message, alert } = push.data.tavlero;
  if (!message || !alert || (Platform.OS !== 'ios' && isSilent(push))) return false;
  return type !== TYPE_PROFILEUPDATED || (focused !== null && focused.title !== 'SignInPage');
}
