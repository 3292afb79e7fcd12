import type { PushPayload } from '@/api/records';
import { createType } from '@/core/state/createType';
import { EVENTS } from './events';

type Registered = { notification: { type: string; payload: PushPayload } | null };

/** The events that actions of the newer generation stand for. This app sends none of them. */
export const defaultEvents = {
  [createType('LOG_IN_SUCCESS', 'auth')]: () => ({ event: EVENTS.LOGIN_WITH_FACEBOOK }),
  [createType('VERIFY_EMAIL_SUCCESS', 'auth')]: ({ response }: { response: { email: string } | null }) => ({
    event: EVENTS.LOGIN_WITH_EMAIL,
    params: { email: response?.email },
  }),
  [createType('SIGN_OUT_SUCCESS', 'auth')]: () => ({ event: EVENTS.SIGN_OUT }),
  [createType('REGISTER_PUSH_NOTIFICATION', 'notifications')]: ({ notification }: Registered) => ({
    event: EVENTS.PN_IS_RECEIVED,
    params: { type: notification?.type, alert: notification?.payload.alert },
  }),
};
