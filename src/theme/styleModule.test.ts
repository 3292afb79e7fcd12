/*
 * Checks when a style module reads the theme: on first use, again after other tables are loaded,
 * and on each call in design mode. The module under test is created once, before a theme is
 * loaded, which works because `styleModule` reads nothing until a style or value is asked for.
 */
import { baseStyles } from './baseStyles';
import { styleModule } from './styleModule';
import { loadTestTheme } from './testTheme';
import { ThemeManager } from './ThemeManager';

const { stylize, stylizeConst } = styleModule('EmptyPage', theme => ({
  text: {
    ...baseStyles().textPageError,
    fontSize: theme('TEXT_FONT_SIZE__ERROR'),
    margin: theme('TEXT_MARGIN_ERROR'),
  },
  box: {
    width: theme.size(['TEXT_FONT_SIZE__ERROR', 'TEXT_MARGIN_ERROR'], (size, margin) => size + 2 * margin),
    height: theme.size(['NO_SUCH_KEY'], size => size / 2),
  },
}));

it('is made from the theme of the build, and again from the next one', () => {
  loadTestTheme('Tavlero');
  expect(stylize('text')).toMatchObject({ fontSize: 16, margin: 12, color: '#020054' });
  loadTestTheme('Moravel');
  expect(stylize('text').color).toBe('#000000');
});

it('leaves a property unset where the brand has no value, but computes sizes', () => {
  loadTestTheme();
  expect(stylize('text')).not.toHaveProperty('fontSize');
  expect(stylizeConst('TEXT_FONT_SIZE__ERROR')).toBeUndefined();
  // The brand lacks the font size, so `size` takes the platform's 16 and gives 16 + 2 * 12 = 40.
  // `NO_SUCH_KEY` has no number anywhere, so `height` is dropped.
  expect(stylize('box')).toEqual({ width: 40 });
});

it('follows later changes of the tables in design mode only', () => {
  loadTestTheme();
  // This first use fills the cache before the override; without it the tables would first be read
  // after the change.
  stylize('text');
  ThemeManager.overrideTheme({ EmptyPage: { TEXT_MARGIN_ERROR: 99 } });
  expect([stylize('text').margin, stylizeConst('TEXT_MARGIN_ERROR')]).toEqual([12, 12]);
  ThemeManager.designMode = true;
  expect([stylize('text').margin, stylizeConst('TEXT_MARGIN_ERROR')]).toEqual([99, 99]);
});

it('says so when it is used before the start', () => {
  jest.isolateModules(() => {
    const fresh: typeof import('./styleModule') = require('./styleModule');
    // Creating the module does not throw yet; the first read does.
    const { stylizeConst: early } = fresh.styleModule('MAIN', () => ({}));
    expect(() => early('COLOR_ACCENT')).toThrow('ThemeManager.init');
  });
});
