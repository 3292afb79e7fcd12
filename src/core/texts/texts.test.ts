import { config } from '@/core/config/config';
import { fi } from '@texts/fi';
import { overrideTranslations } from './overrideTranslations';
import { setLanguage, textOf, texts } from './texts';

const read = (key: string) => (texts as unknown as Record<string, unknown>)[key];

beforeEach(() => {
  config.languagesStack = ['fi'];
  overrideTranslations({ fi }, { fi });
});

it('reads every kind of key, and nothing for a missing one', () => {
  expect(texts.startGuideNext).toBe('Seuraava');
  expect(texts.ui_button.accept).toBe('Hyväksyn');
  expect(textOf('orderStatus_ready')).toBe('Tilaus käsitelty');
  for (const key of ['startguide_title_1', 'memberLevel_0', 'constructor', 'ui_button.accept']) {
    expect(textOf(key)).toBeUndefined();
  }
});

it('lays one content over another, language by language', () => {
  overrideTranslations({ fi: { a: '1' } }, { fi: { a: '0', b: '2' }, en: { a: '3' } });
  expect(texts._props).toEqual({ fi: { a: '1', b: '2' } });

  overrideTranslations({ fi: { group: { a: '1' } } }, { fi: { group: { a: '0', b: '2' } } }, ['fi', 'en']);
  expect(texts._props).toEqual({ fi: { group: { a: '1' } }, en: {} });

  config.languagesStack = ['en'];
  overrideTranslations({}, { fi: { a: '1' }, en: { a: '3' } });
  expect(texts._props).toEqual({ en: { a: '3' } });
});

it('speaks the chosen language, and the first one where that has no text', () => {
  expect(texts.getLanguage()).toBe('fi');
  overrideTranslations({}, { fi: { a: 'yksi', b: 'kaksi' }, en: { a: 'one' } }, ['fi', 'en']);
  setLanguage('en');
  expect([texts.getLanguage(), read('a'), read('b')]).toEqual(['en', 'one', 'kaksi']);
  setLanguage(undefined);
  expect(texts.getLanguage()).toBe('en');
  setLanguage('sv');
  expect([texts.getLanguage(), read('a')]).toEqual(['fi', 'yksi']);
});
