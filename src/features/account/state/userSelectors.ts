import { createSelector } from 'reselect';
import type { UserProfile } from '@/api/records';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { statusOfFlags } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('userReducer');

export const selectProfileCopy = (state: RootState): Partial<UserProfile> => field('profile')(state);
export const selectProfileValues = field('profileValues');
export const selectIsSaving = field('isSaving');
export const selectOlderLanguageRequest = field('languageRequest');
export const selectIsRefresh = field('isRefresh');
export const selectShareDataLoading = field('shareDataLoading');
export const selectShareDataError = field('setShareDataError');

/** A request that has no flag for its success. A store that began anew has no profile, and nothing has succeeded. */
const statusOf = (state: RootState, running: boolean, failed: unknown) =>
  statusOfFlags(running, !failed && Object.keys(selectProfileCopy(state)).length, failed);

export const selectSaveProfileStatus = (state: RootState) =>
  statusOf(state, selectIsSaving(state), field('error')(state));
export const selectRefreshStatus = (state: RootState) =>
  statusOf(state, selectIsRefresh(state), field('getProfileError')(state));

/** The guest's own recommendation code and the invitation around it. */
export const selectShareData = createSelector(field('shareData'), (data = {}) => {
  const text = (name: string) => String(data[name] ?? '');
  return {
    title: text('title'),
    shortDescription: text('shortDescription'),
    code: text('code'),
    shareTitle: text('shareTitle'),
    linkUrl: text('linkUrl'),
  };
});

/** A friend's code is taken once, and only for a time. */
export const selectMayEnterCode = (state: RootState) =>
  !field('isExpiredRecommendLink')(state) && !selectProfileCopy(state).referrerRegistered;
