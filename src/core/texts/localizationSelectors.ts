import { createSelector } from 'reselect';
import { getAppConfiguration } from '@/core/config/selectors';
import type { RootState } from '@/core/state/RootState';
import { Languages } from './Languages';
import type { TranslationsByLanguage } from './localization';

const NO_LANGUAGES: string[] = [];

export const selectLanguages = createSelector(
  getAppConfiguration,
  (settings): string[] => settings?.localization?.languages ?? NO_LANGUAGES,
);

export const selectDefaultLanguage = createSelector(
  getAppConfiguration,
  (settings): string => settings?.localization?.defaultLanguage || Languages.EN,
);

/** Makes a selector of the texts in the guest's language: the loaded ones over the given ones. */
export const selectTexts = (defaults: TranslationsByLanguage) =>
  createSelector(
    (state: RootState) => state.user.profile.language ?? '',
    (state: RootState) => state.localization.texts,
    (language, loaded) => ({ ...defaults[language], ...loaded[language] }),
  );
