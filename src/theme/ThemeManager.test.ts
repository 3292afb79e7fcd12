/*
 * Tests how a brand's table is laid over the default brand's, how references are resolved and how
 * an override works. The manager's state is static, so the tests that read sections first call
 * `init`, with 'Generic' as the default and 'Zef' as the brand.
 */
import { ThemeManager } from './ThemeManager';
import { main } from './themeTable';

/**
 * Each table gets an empty `MAIN` unless the test brings its own.
 */
const table = (sections: object) => ({ MAIN: {}, ...sections });

function init(generic: object, brand: object) {
  ThemeManager.init({
    tables: { Generic: table(generic), Zef: table(brand) },
    defaultTheme: 'Generic',
    appTheme: 'Zef',
  });
}

it('lays the brand over the default brand, key by key', () => {
  init(
    { MAIN: { COLOR_ACCENT: 'red' }, Page: { WIDTH: 1, HEIGHT: 2, MARGIN: 3 }, Old: { WIDTH: 9 } },
    { MAIN: { COLOR_PRIMARY: '#fff' }, Page: { HEIGHT: 0, MARGIN: null, COLOR: '' } },
  );
  // Only a key that the brand lacks falls back, as WIDTH does. The brand's 0 and null win over 2
  // and 3.
  expect(ThemeManager.getThemeSection('Page')).toEqual({ WIDTH: 1, HEIGHT: 0, MARGIN: null, COLOR: '' });
  expect(ThemeManager.getThemeSection('Old')).toEqual({ WIDTH: 9 });
  expect(ThemeManager.getThemeSection()).toEqual({ COLOR_ACCENT: 'red', COLOR_PRIMARY: '#fff' });
  expect(ThemeManager.getThemeSection('NoSuchPage')).toEqual({});
  expect(ThemeManager.getThemeSection('toString')).toEqual({});
});

it("resolves references in the brand's own MAIN only, one level deep", () => {
  init(
    {
      MAIN: { FONT_SIZE_LINK: 16 },
      Page: { LINK: main('FONT_SIZE_LINK'), TITLE: main('FONT_SIZE_PAGE_TITLE') },
    },
    {
      MAIN: {
        FONT_SIZE_PAGE_TITLE: 20,
        MARGIN_BASIC: 0,
        FONT_LIGHT: '',
        COLOR_STATUS_BAR: main('COLOR_ACCENT'),
      },
      Page: {
        ZERO: main('MARGIN_BASIC'),
        EMPTY: main('FONT_LIGHT'),
        FLAG: false,
        CHAIN: main('COLOR_STATUS_BAR'),
      },
    },
  );
  // LINK is null although the default brand's `MAIN` has 16, because only the brand's own is
  // asked. A reference that finds 0 or an empty text gives null as well, and so does a plain
  // false. CHAIN finds another reference, which comes back as it is.
  expect(ThemeManager.getThemeSection('Page')).toEqual({
    LINK: null,
    TITLE: 20,
    ZERO: null,
    EMPTY: null,
    FLAG: null,
    CHAIN: { path: 'COLOR_ACCENT' },
  });
});

it('replaces whole sections on an override', () => {
  init({}, { Page: { OLD: 1 }, Other: { KEPT: 1 } });
  expect(ThemeManager.overrideTheme(null)).toBeNull();
  // The override is written into the brand's own table, so the same object comes back.
  expect(ThemeManager.overrideTheme({ Page: { NEW: 2 } })).toBe(ThemeManager.customTheme);
  expect(ThemeManager.getThemeSection('Page')).toEqual({ NEW: 2 });
  expect(ThemeManager.getThemeSection('Other')).toEqual({ KEPT: 1 });
});

it('leaves out of a text style what the brand lacks, so that the base style shows', () => {
  // Null and undefined both count as lacking, while a margin of 0 is a value and stays.
  const lacking = { fontSize: null, fontWeight: undefined };
  const style = ThemeManager.provideTextStyle({ ...lacking, color: 'red', margin: 0 });
  expect(Object.keys(style)).toEqual(['color', 'margin']);
});
