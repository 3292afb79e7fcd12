/*
 * Checks how `text` and `textOver` combine a section's keys with the style below. One small table
 * serves as both default and app theme, so the expected values come from it alone.
 */
import { themeOf } from './theme';
import { ThemeManager } from './ThemeManager';

it("gives a text the platform's font where its section names none, or leaves it as the style below has it", () => {
  const table = {
    MAIN: { FONT_IOS: 'Phone', FONT_ANDROID: 'Robot' },
    Page: { COLOR_TITLE: 'red', FONT_SIZE_TITLE: 20, FONT_COLOR_LINK: 'blue', FONT_FAMILY_LINK: 'Own' },
  };
  ThemeManager.init({ tables: { Generic: table }, defaultTheme: 'Generic', appTheme: 'Generic' });
  const theme = themeOf('Page');
  const transparent = { backgroundColor: 'transparent' };

  expect(theme.text('TITLE')).toEqual({ ...transparent, color: 'red', fontSize: 20, fontFamily: 'Phone' });
  // `COLOR_LINK` is missing, so `FONT_COLOR_LINK` supplies the colour, and the section's own font
  // replaces 'Phone'.
  expect(theme.text('LINK')).toEqual({ ...transparent, color: 'blue', fontFamily: 'Own' });
  expect(theme.textOver({ color: 'green', fontSize: 12, fontFamily: 'Base' }, 'LINK')).toEqual({
    color: 'blue',
    fontSize: 12,
    fontFamily: 'Own',
  });
  expect(theme.textOver({ color: 'green' }, 'NO_SUCH_TEXT')).toEqual({ color: 'green' });
});
