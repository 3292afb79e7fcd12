import { call, put, select } from 'redux-saga/effects';
import type { UserProfile } from '@/api/records';
import type { ActionOf } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { deviceLanguage } from './deviceLanguage';
import { changeTranslationsLanguage } from './initLocalization';
import { selectDefaultLanguage, selectLanguages } from './localizationSelectors';

export const onSetUserLanguageSuccess = (profile: UserProfile) =>
  changeTranslationsLanguage(profile.language);

/** A guest whose language the app doesn't offer gets one that it does, on the server too. */
export function* onGetStartDataSuccess({ response }: ActionOf<'app::GET_START_DATA_SUCCESS'>) {
  const { user } = response;
  if (!user) return;
  const languages: string[] = yield select(selectLanguages);
  if (user.language && languages.includes(user.language)) {
    yield call(changeTranslationsLanguage, user.language);
    return;
  }
  const ofDevice = deviceLanguage();
  const defaultLanguage: string = yield select(selectDefaultLanguage);
  const language = ofDevice && languages.includes(ofDevice) ? ofDevice : defaultLanguage;
  yield put({
    type: createType('SET_USER_LANGUAGE', 'user'),
    payload: { id: user.id, language },
    meta: { onSuccess: onSetUserLanguageSuccess },
  });
}

export const languageWatcher: Watcher[] = [
  latest(createType('GET_START_DATA_SUCCESS', 'app'), onGetStartDataSuccess),
];
