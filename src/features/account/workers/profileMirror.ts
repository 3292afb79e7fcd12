import type { UserProfile } from '@/api/records';
import { types as appTypes } from '@/core/session/appActions';
import type { ActionOf, ActionType } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { plain } from '@/core/state/maps/plain';
import { call, put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { withSavedFields } from '../rules/withSavedFields';
import * as profileActions from '../state/profileActions';
import { selectUserProfile } from '../state/profileSelectors';
import * as copyActions from '../state/userActions';
import { saveProfileOnDevice } from './saveProfileOnDevice';

const { types } = profileActions;

type Change = ActionOf<
  | 'SET_USER_PROFILE_DATA'
  | 'SET_DISCOUNT_ACCOUNT'
  | typeof types.SET_USER_PROFILE_DATA
  | typeof types.SET_DISCOUNT_ACCOUNT
>;

const MARK = { mirrored: true };
const isMirrored = (action: unknown) => typeof action === 'object' && action !== null && 'mirrored' in action;

const isAccount = ({ type }: { type: string }) =>
  type === types.SET_DISCOUNT_ACCOUNT || type === actionTypes.SET_DISCOUNT_ACCOUNT;

/**
 * The `user` slice holds the guest's profile, and `userReducer` a copy of it, each fed by actions of its own. When one of
 * them gets something new, an extra action brings it to the other. Its mark keeps it from coming back.
 *
 * A missing value or an empty record is not passed on: it tells nothing about the guest. A restart empties
 * `userReducer`, and an order may come back without the discount account. An empty account says that it is spent.
 */
const mirror = <Type extends ActionType, Value>(
  changes: Type[],
  valueOf: (action: ActionOf<NoInfer<Type>>) => Value,
  pass: (value: NonNullable<NoInfer<Value>>, profile: Partial<UserProfile>) => Change,
) =>
  every<Type>(changes, function* (action) {
    const value = valueOf(action);
    if (isMirrored(action) || !value || !(isAccount(action) || Object.keys(value).length)) return;
    const profile = yield* read(selectUserProfile);
    yield* put({ ...pass(value, profile), ...MARK });
  });

/** The screens save through `userReducer`, which leaves the device's copy to us. */
function* keepMirroredProfile(action: Change) {
  if (!isMirrored(action)) return;
  const profile = yield* read(selectUserProfile);
  yield* call(saveProfileOnDevice, profile);
}

/** The `user` slice adds the language where a reply has none. */
const asHeld = (_: unknown, profile: Partial<UserProfile>) => copyActions.setUserProfileData(profile);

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
  mirror(
    [types.SET_DISCOUNT_ACCOUNT],
    ({ payload }) => payload.discountAccount,
    account => copyActions.setDiscountAccount(account),
  ),

  mirror(
    [actionTypes.GET_USER_PROFILE_DATA_SUCCESS, actionTypes.UPDATE_USER_ACCEPTED_TERMS_SUCCESS],
    ({ serverResponse }) => serverResponse,
    profileActions.setUserProfileData,
  ),
  mirror(
    [actionTypes.SAVE_PROFILE_SUCCESS],
    ({ serverResponse }) => serverResponse,
    (saved, profile) => profileActions.setUserProfileData(withSavedFields(profile, saved)),
  ),
  mirror([actionTypes.SET_USER_PROFILE_DATA], ({ profile }) => profile, profileActions.setUserProfileData),
  mirror(
    [actionTypes.SET_DISCOUNT_ACCOUNT],
    ({ discountAccount }) => discountAccount,
    account => profileActions.setDiscountAccount(account),
  ),
  mirror(
    [actionTypes.SET_ACTIVE_MEMBERSHIP],
    ({ membership }) => plain(membership),
    (membership, profile) => profileActions.setUserProfileData({ ...profile, membership }),
  ),
  every([types.SET_USER_PROFILE_DATA, types.SET_DISCOUNT_ACCOUNT], keepMirroredProfile),
];
