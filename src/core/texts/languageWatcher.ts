import type { UserProfile } from '@/api/records';
import { types as appTypes } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { createType } from '@/core/state/createType';
import { metaOf } from '@/core/state/workers/callbacks';
import { call, put, read } from '@/core/state/workers/effects';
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
  const languages = yield* read(selectLanguages);
  if (user.language && languages.includes(user.language)) {
    yield* call(changeTranslationsLanguage, user.language);
    return;
  }
  const ofDevice = deviceLanguage();
  const defaultLanguage = yield* read(selectDefaultLanguage);
  const language = ofDevice && languages.includes(ofDevice) ? ofDevice : defaultLanguage;
  yield* put({
    type: createType('SET_USER_LANGUAGE', 'user'),
    payload: { id: user.id, language },
    meta: metaOf({ onSuccess: onSetUserLanguageSuccess }),
  });
}

export const languageWatcher: Watcher[] = [latest(appTypes.GET_START_DATA.SUCCESS, onGetStartDataSuccess)];
