import i18next from 'i18next';
import { runSaga } from 'redux-saga';
import { config } from '@/core/config/config';
import type { AppAction } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { injectReducer } from '@/core/state/slice';
import { deviceFacts } from '@/platform/deviceFacts/deviceFacts';
import { changeTranslationsLanguage, initLocalization } from './initLocalization';
import { getDefaultTexts, loadTexts, localization } from './localization';
import { selectTexts } from './localizationSelectors';
import { translate } from './translate';
import { mergeFlatAndNested } from './translationDocuments';
import { translationService } from './translationService';
import { onUploadTexts } from './translationsWatcher';

const documents = (language: string): Record<string, object> => ({
  [`common/latest/${language}/tavlero_app_enduser`]: { menu: { title: 'common', help: 'common' } },
  [`shared/latest/${language}/root`]: { menu: { title: 'shared', back: 'shared' } },
  [`brand/latest/${language}/tavlero_app_enduser`]: { menu: { title: `brand ${language}` } },
});

/** The service has documents in these languages; for others it answers a page that is not JSON. */
function serve(...languages: string[]) {
  const held = Object.assign({}, ...languages.map(documents));
  jest.spyOn(global, 'fetch').mockImplementation(async url => {
    const document = held[String(url).replace(`${translationService.url}/`, '')];
    return { json: async () => document ?? JSON.parse('<html>') } as Response;
  });
}

beforeEach(() => {
  config.localization = { locizeAppId: 'brand', locizeLibId: 'common', defaultLanguage: 'fi', languages: [] };
  translationService.sharedProject = 'shared';
});

it('gives each text under its path and in its group, however it was written', () => {
  const both = { 'menu.title': 'Menu', menu: { title: 'Menu' } };
  expect(mergeFlatAndNested({ menu: { title: 'Menu' } })).toEqual(both);
  expect(mergeFlatAndNested({ 'menu.title': 'Menu' })).toEqual(both);
});

it('keeps the lists and the nulls of a document as they are', () => {
  const menu = { days: ['ma', 'ti'], note: null };
  const both = { 'menu.days': menu.days, 'menu.note': null, menu };
  expect(mergeFlatAndNested({ menu })).toEqual(both);
  expect(mergeFlatAndNested({ 'menu.days': menu.days, 'menu.note': null })).toEqual(both);
});

async function load(languages: string[]) {
  const reduce = injectReducer(localization.initial(), localization.handlers);
  let state = localization.initial();
  const dispatch = (action: AppAction) => (state = reduce(state, action));
  await runSaga(
    { dispatch },
    onUploadTexts,
    loadTexts('brand', languages, { fi: { own: 'oma' } }),
  ).toPromise();
  return state;
}

it('lays the brand’s texts over the shared ones, and those over the common ones', async () => {
  serve('fi', 'en');
  const { request, texts } = await load(['fi', 'en']);
  expect(request.status).toBe(2);
  expect(texts.fi).toMatchObject({ own: 'oma', menu: { title: 'brand fi', help: 'common', back: 'shared' } });

  const state = { user: { profile: { language: 'en' } }, localization: { texts } } as unknown as RootState;
  expect(selectTexts({ en: { ok: 'OK' } })(state)).toMatchObject({ ok: 'OK', 'menu.title': 'brand en' });
});

it('stays with the given texts when one language can’t be loaded', async () => {
  serve('fi');
  const { request, texts } = await load(['fi', 'en']);
  expect(request).toMatchObject({ status: 3, error: expect.any(SyntaxError) });
  expect(texts).toEqual(getDefaultTexts({ fi: { own: 'oma' } }));
});

it('sets up the translations in the phone’s language', async () => {
  jest.spyOn(deviceFacts, 'getPreferredLocales').mockReturnValue(['en-GB']);
  await changeTranslationsLanguage('fi');
  expect(i18next.language).toBeUndefined();

  serve('fi', 'en');
  await initLocalization({ locizeAppId: 'brand', languages: ['fi', 'en'], defaultLanguage: 'fi' }, {});
  expect(i18next.t('title', { ns: 'menu' })).toBe('brand en');
  await changeTranslationsLanguage('fi');
  expect(i18next.t('title', { ns: 'menu' })).toBe('brand fi');
});

it.each([
  ['$_localize:title', 'Menu'],
  ['See the $_LOCALIZE:title here', 'Menu'],
  ['$_localize:empty', '$_localize:empty'],
  ['$_localize:other', '$_localize:other'],
  ['Plain', 'Plain'],
  [undefined, ''],
])('translates %p to %p', (text, translated) => {
  expect(translate(text, { title: 'Menu', empty: '' })).toBe(translated);
});
