import type { i18n, LanguageDetectorModule, Resource } from 'i18next';
import { deviceLanguage } from './deviceLanguage';
import type { Translations } from './localization';
import { loadResourcesData } from './translationDocuments';

export const deviceLanguageDetector: LanguageDetectorModule = {
  type: 'languageDetector',
  init: () => {},
  detect: deviceLanguage,
  cacheUserLanguage: () => {},
};

/** Loaded when the translations are set up: no page needs the library. */
let translations: i18n | undefined;

/** Every group of a document becomes a namespace of its language; a text outside a group has none. */
export function addResourceBundles(documents: Translations[], languages: string[]): null {
  documents.forEach((document, position) => {
    for (const [namespace, texts] of Object.entries(document)) {
      if (texts !== null && typeof texts !== 'string')
        translations?.addResourceBundle(languages[position]!, namespace, texts, true, true);
    }
  });
  return null;
}

/** Sets up the translations. It never fails: without the service the given resources serve. */
export async function initLocalization(
  settings: { locizeAppId: string; languages: string[]; defaultLanguage: string },
  resources: Resource,
): Promise<void> {
  const { locizeAppId, languages, defaultLanguage } = settings;
  try {
    translations = (await import('i18next')).default;
    translations.use(deviceLanguageDetector);
    await translations.init({ resources: { ...resources }, fallbackLng: defaultLanguage });
    addResourceBundles(await loadResourcesData(locizeAppId, languages), languages);
    await translations.changeLanguage(translations.language);
  } catch {
    // The guest loses nothing: the screens take their words from `texts`.
  }
}

/** Before the translations are set up there is nothing to switch. */
export async function changeTranslationsLanguage(language?: string | null): Promise<void> {
  if (translations?.isInitialized) await translations.changeLanguage(language ?? undefined);
}
