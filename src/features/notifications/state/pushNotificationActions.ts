import type { Made } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { PageRequest, QueuedPush } from './pushNotificationReducer';

const queue = <Type extends string>(type: Type, pn: QueuedPush) => ({ type, pn, analytics: true });

export const addAppActivePn = (pn: QueuedPush) => queue(actionTypes.ADD_APP_ACTIVE_PN, pn);
export const addAppBgPn = (pn: QueuedPush) => queue(actionTypes.ADD_APP_BG_PN, pn);
/** The guest has tapped the notification. */
export const addUserInteractionPn = (pn: QueuedPush) =>
  queue(actionTypes.ADD_USER_INTERACTION_PN, { ...pn, userInteraction: true });
export const addIosPn = (pn: QueuedPush) => ({ type: actionTypes.ADD_IOS_PN, pn });

export const removeAppActivePn = () => ({ type: actionTypes.REMOVE_APP_ACTIVE_PN });
export const removeAppBgPn = () => ({ type: actionTypes.REMOVE_APP_BG_PN });
export const removeUserInteractionPn = () => ({ type: actionTypes.REMOVE_USER_INTERACTION_PN });
export const removeIosPn = () => ({ type: actionTypes.REMOVE_IOS_PN });

/** Asks for a page, unless the guest is on it or on one of its `subRoutes`. */
export const navigateByPn = (route: PageRequest | null) => ({ type: actionTypes.NAVIGATE_BY_PN, route });
/** A tapped push that waits for its page. */
export const setUserRedirectPn = (pn: QueuedPush | null = null) => ({
  type: actionTypes.SET_USER_REDIRECT_PN,
  pn,
});
export const sendPNtoAnalytics = (pn: QueuedPush) => queue(actionTypes.SEND_PN_TO_ANALYTICS, pn);

declare module '@/core/state/Actions' {
  interface Actions extends Made<
    | typeof addAppActivePn
    | typeof addAppBgPn
    | typeof addUserInteractionPn
    | typeof addIosPn
    | typeof removeAppActivePn
    | typeof removeAppBgPn
    | typeof removeUserInteractionPn
    | typeof removeIosPn
    | typeof navigateByPn
    | typeof setUserRedirectPn
    | typeof sendPNtoAnalytics
  > {}
}
