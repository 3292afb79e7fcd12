import { config } from '@/core/config/config';
import { isRecord } from '@/core/helpers/isRecord';
import type { Translation, Translations, TranslationsByLanguage } from './localization';
import { mergeDeep } from './mergeDeep';
import { translationService } from './translationService';

async function loadDocument(project: string, language: string, namespace: string): Promise<Translations> {
  const reply = await fetch([translationService.url, project, 'latest', language, namespace].join('/'));
  return reply.json();
}

/** The texts of one language: the brand's own over the shared ones, those over the common ones. */
export async function loadTranslations(locizeAppId: string, language: string): Promise<Translations> {
  const common = await loadDocument(config.localization.locizeLibId, language, 'tavlero_app_enduser');
  const shared = await loadDocument(translationService.sharedProject, language, 'root');
  const own = await loadDocument(locizeAppId, language, 'tavlero_app_enduser');
  return mergeDeep(mergeDeep(common, shared), own);
}

/** A list and null are values, like a text. */
const isGroup = (value: Translation): value is Translations => isRecord(value);

/** { menu: { title } } becomes { 'menu.title' }. */
const flat = (document: Translations, path = ''): Translations =>
  Object.assign(
    {},
    ...Object.entries(document).map(([key, value]) =>
      isGroup(value) ? flat(value, `${path}${key}.`) : { [path + key]: value },
    ),
  );

/** { 'menu.title' } becomes { menu: { title } }. */
const nested = (document: Translations): Translations =>
  Object.entries(document)
    .map(([key, value]) =>
      key
        .split('.')
        .reduceRight<Translation>(
          (inner, part) => ({ [part]: inner }),
          isGroup(value) ? nested(value) : value,
        ),
    )
    .reduce<Translations>((all, one) => mergeDeep(all, one as Translations), {});

/** Gives every text under its full path and in its group as well, however the document was written. */
export const mergeFlatAndNested = (document: Translations): Translations => ({
  ...flat(document),
  ...nested(document),
});

/** All languages at once; one that can't be loaded fails them all. */
export const loadResourcesData = (locizeAppId: string, languages: string[]): Promise<Translations[]> =>
  Promise.all(
    languages.map(async language => mergeFlatAndNested(await loadTranslations(locizeAppId, language))),
  );

export const mapLanguageToTranslations = (
  languages: string[],
  documents: Translations[],
): TranslationsByLanguage =>
  Object.fromEntries(languages.map((language, position) => [language, documents[position] ?? {}]));
