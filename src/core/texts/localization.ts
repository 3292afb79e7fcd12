import type { Made } from '@/core/state/Actions';
import { createRequestTypes } from '@/core/state/createType';
import {
  IRequestData,
  requestAt,
  RequestStatus,
  type RequestData,
} from '@/core/state/outcomes/requestStatus';
import type { Slice } from '@/core/state/slice';
import { Languages } from './Languages';

/** Text key → text, or a group of keys, to any depth. */
export type Translations = { [key: string]: Translation };
export type Translation = string | null | Translation[] | Translations;
export type TranslationsByLanguage = Record<string, Translations>;

/** The texts of the translation service. The screens don't read them: they read `texts`. */
type LocalizationState = { request: RequestData; texts: TranslationsByLanguage };

declare module '@/core/state/RootState' {
  interface RootState {
    localization: LocalizationState;
  }
}

/** A table for every language that the app knows, empty where none is given. */
export const getDefaultTexts = (texts: TranslationsByLanguage): TranslationsByLanguage => ({
  ...Object.fromEntries(Object.values(Languages).map(language => [language, {}])),
  ...texts,
});

export const loadTextsTypes = createRequestTypes('LOAD_TEXTS', 'localization');

export const loadTexts = (
  locizeAppId: string,
  languages: string[],
  defaultTexts: TranslationsByLanguage,
) => ({
  type: loadTextsTypes.START,
  payload: { locizeAppId, languages, defaultTexts },
});
export const loadTextsRequest = (defaultTexts: TranslationsByLanguage) => ({
  type: loadTextsTypes.REQUEST,
  payload: { defaultTexts },
});
export const loadTextsSuccess = (response: TranslationsByLanguage) => ({
  type: loadTextsTypes.SUCCESS,
  response,
});
export const loadTextsFailure = (error: unknown) => ({ type: loadTextsTypes.FAILURE, error });

export const localization: Slice<LocalizationState> = {
  initial: () => ({ request: { ...IRequestData }, texts: getDefaultTexts({}) }),
  handlers: {
    [loadTextsTypes.REQUEST]: (_, { payload }) => ({
      request: requestAt(RequestStatus.REQUEST),
      texts: payload.defaultTexts,
    }),
    [loadTextsTypes.SUCCESS]: (_, { response }) => ({
      request: requestAt(RequestStatus.SUCCESS),
      texts: response,
    }),
    [loadTextsTypes.FAILURE]: (state, { error }) => ({
      ...state,
      request: requestAt(RequestStatus.FAILURE, { error }),
    }),
  },
};

declare module '@/core/state/Actions' {
  interface Actions extends Made<
    typeof loadTexts | typeof loadTextsRequest | typeof loadTextsSuccess | typeof loadTextsFailure
  > {}
}
