import { call, put, select } from 'redux-saga/effects';
import type { UserProfile } from '@/api/records';
import { keepOnDevice } from '@/core/helpers/keepOnDevice';
import { actionTypes } from '@/core/state/actionTypes';
import { plain } from '@/core/state/plain';
import type { AppAction } from '@/core/state/slice';
import { every, type Watcher } from '@/core/state/watch';
import { asyncStorage } from '@/core/helpers/asyncStorage';
import { types as appTypes } from '@/features/session/state/appActions';
import * as newer from './userActions';
import * as older from './userReducerActions';
import { selectUserProfile } from './userSelectors';

const { types } = newer;

/**
 * The `user` slice and `userReducer` both hold the guest's profile, each fed by actions of its own. When one of them
 * gets something new, an extra action brings it to the other. Its mark keeps it from coming back.
 *
 * An empty or missing value is not passed on: it tells nothing about the guest. A restart empties `userReducer`,
 * and an order may come back without the discount account.
 */
const mirror = (
  changes: string[],
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each action brings its own value
  read: (action: AppAction) => any,
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  pass: (value: any, profile: Partial<UserProfile>) => AppAction,
) =>
  every(changes, function* (action: AppAction) {
    const value = plain(read(action));
    if (action.mirrored || !value || !Object.keys(value).length) return;
    const profile: Partial<UserProfile> = yield select(selectUserProfile);
    yield put({ ...pass(value, profile), mirrored: true });
  });

/** The screens save through `userReducer`, which leaves the device's copy to us. */
function* keepMirroredProfile({ mirrored }: AppAction) {
  if (!mirrored) return;
  const profile: Partial<UserProfile> = yield select(selectUserProfile);
  yield call(keepOnDevice, asyncStorage.PROFILE, JSON.stringify(profile));
}

/** The `user` slice adds the language where a reply has none. */
const asHeld = (_: unknown, profile: Partial<UserProfile>) => older.setUserProfileData(profile);

export const profileMirror: Watcher[] = [
  mirror([appTypes.GET_START_DATA.SUCCESS], ({ response }) => response.user, asHeld),
  mirror(
    [
      types.GET_USER_PROFILE.SUCCESS,
      types.SAVE_USER_PROFILE.SUCCESS,
      types.SET_USER_LANGUAGE.SUCCESS,
      types.CHANGE_CONSENTS.SUCCESS,
      types.UPDATE_USER_ACCEPTED_TERMS.SUCCESS,
    ],
    ({ response }) => response,
    asHeld,
  ),
  mirror([types.SET_USER_PROFILE_DATA, types.SET_FB_PROFILE], ({ profile }) => profile, asHeld),
  mirror([types.SET_DISCOUNT_ACCOUNT], ({ payload }) => payload.discountAccount, older.setDiscountAccount),

  mirror(
    [
      actionTypes.GET_USER_PROFILE_DATA_SUCCESS,
      actionTypes.SAVE_PROFILE_SUCCESS,
      actionTypes.UPDATE_USER_ACCEPTED_TERMS_SUCCESS,
    ],
    ({ serverResponse }) => serverResponse,
    newer.setUserProfileData,
  ),
  mirror([actionTypes.SET_USER_PROFILE_DATA], ({ profile }) => profile, newer.setUserProfileData),
  mirror(
    [actionTypes.SET_DISCOUNT_ACCOUNT],
    ({ discountAccount }) => discountAccount,
    newer.setDiscountAccount,
  ),
  mirror(
    [actionTypes.SET_ACTIVE_MEMBERSHIP],
    ({ membership }) => membership,
    (membership, profile) => newer.setUserProfileData({ ...profile, membership }),
  ),
  every([types.SET_USER_PROFILE_DATA, types.SET_DISCOUNT_ACCOUNT], keepMirroredProfile),
];
