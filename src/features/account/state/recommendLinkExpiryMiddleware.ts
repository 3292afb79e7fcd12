import type { Dispatch } from 'redux';
import { config } from '@/core/config/config';
import { constants } from '@/core/helpers/constants';
import { _navPages } from '@/core/navigation/_navPages';
import type { AppAction } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';

const recommendCodeCreationTimeKey = constants.asyncStorageKeys.recommendCodeCreationTime;

/** A new guest has an e-mail address, or sees the profile: now a friend's code may be entered. */
export const isFireMiddleware = (action: AppAction) =>
  action.type === actionTypes.LOG_IN_SUCCESS ||
  action.type === actionTypes.VERIFY_EMAIL_SUCCESS ||
  (action.type === actionTypes.SET_ROUTE && action.route?.title === _navPages.UserProfilePage.title);

/**
 * A friend's code can be entered for some time after the first occasion on this device, and only once. The device
 * keeps when that time began, whoever signs in.
 */
export const recommendLinkExpiryMiddleware: AppMiddleware =
  ({ dispatch }) =>
  next =>
  action => {
    const result = next(action);
    if (config.enableRecommendation) {
      followEntryTime(action, dispatch).catch(error => logError('Recommendation code', error));
    }
    return result;
  };

async function followEntryTime(action: AppAction, dispatch: Dispatch<AppAction>) {
  const now = Date.now();
  const allowed = config.recommendationExpirationTime;
  const begin = (time: number) => storage.setItem(recommendCodeCreationTimeKey, JSON.stringify(time));
  const tell = (isExpired: boolean) =>
    dispatch({ type: actionTypes.SET_EXPIRE_RECOMMEND_CODE_LINK, isExpired });

  if (isFireMiddleware(action)) {
    const begun = await storage.getItem(recommendCodeCreationTimeKey);
    if (begun === null) await begin(now);
    tell(begun !== null && now > Number(begun) + allowed);
  } else if (action.type === actionTypes.SUBMIT_RECOMMEND_CODE_SUCCESS) {
    await begin(now - allowed);
    tell(true);
  }
}
