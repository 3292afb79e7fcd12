import type { Made } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import type { ParsedNotification } from '../rules/parseRemoteMessage';

export const types = {
  REGISTER_PUSH_NOTIFICATION: createType('REGISTER_PUSH_NOTIFICATION', 'notifications'),
};

/** The newer layer has got a message; null when it couldn't be read. No slice keeps it. */
export const registerPushNotification = (notification: ParsedNotification | null) => ({
  type: types.REGISTER_PUSH_NOTIFICATION,
  notification,
});

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof registerPushNotification> {}
}
