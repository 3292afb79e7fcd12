import { call, put } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import {
  getDefaultTexts,
  loadTextsFailure,
  loadTextsRequest,
  loadTextsSuccess,
  loadTextsTypes,
  type loadTexts,
} from './localization';
import { mergeDeep } from './mergeDeep';
import { loadResourcesData, mapLanguageToTranslations } from './translationDocuments';

/** Until the translations have arrived, and when they can't be had, the given texts serve. */
export function* onUploadTexts({ payload }: ReturnType<typeof loadTexts>) {
  const { locizeAppId, languages, defaultTexts } = payload;
  try {
    const defaults = getDefaultTexts(defaultTexts);
    yield* put(loadTextsRequest(defaults));
    const documents = yield* call(loadResourcesData, locizeAppId, languages);
    yield* put(loadTextsSuccess(mergeDeep(defaults, mapLanguageToTranslations(languages, documents))));
  } catch (error) {
    yield* put(loadTextsFailure(error));
  }
}

export const translationsWatcher: Watcher[] = [latest(loadTextsTypes.START, onUploadTexts)];
