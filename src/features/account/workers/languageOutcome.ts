import { setAppLanguage } from '@/core/session/appSettingsReducer';
import { actionTypes } from '@/core/state/actionTypes';
import { put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { setLanguage } from '@/core/texts/texts';
import { isProfile } from '../rules/isProfile';
import { selectUserProfile } from '../state/profileSelectors';
import { setUserProfileData } from '../state/userActions';

/** The app speaks the chosen language once the server has saved it, also when the guest has left the settings by then. */
export const languageOutcome: Watcher[] = [
  every(actionTypes.SET_USER_LANGUAGE_SUCCESS, function* ({ serverResponse: saved }) {
    if (!isProfile(saved)) return;
    setLanguage(saved.language);
    // The answer may be late: only the language is news.
    const profile = yield* read(selectUserProfile);
    yield* put(setUserProfileData({ ...saved, ...profile, language: saved.language ?? profile.language }));
    if (saved.language) yield* put(setAppLanguage(saved.language));
  }),
];
