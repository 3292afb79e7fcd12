/*
 * Checks the second kit's theme store, text transformation, save button and check box. The store
 * is static and nothing here empties it between tests, so its contents last until the end of the
 * run of this module.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { loadTestTheme } from '@/theme/testTheme';
import { KitCheckBox } from './KitCheckBox';
import { kitDefaults } from './kitDefaults';
import { KitThemeStore } from './KitThemeStore';
import { SaveButton } from './SaveButton';
import { transformText } from './transformText';

beforeEach(() => loadTestTheme());

it('keeps a theme of its own, empty at first, with colours for one that brings none', () => {
  // Holds only before the first `overrideTheme`, so a test that fills the store can't go ahead of
  // this one.
  expect(KitThemeStore.getThemeSection()).toEqual({});

  // No `MAIN` is handed in, so the store makes one from the defaults alone.
  KitThemeStore.overrideTheme({ Page: { A: { path: 'SIZE' }, B: { path: 'NONE' }, C: true } });
  expect(KitThemeStore.getThemeSection()).toEqual(kitDefaults);

  // An empty `colors` object still counts as colours, so no defaults are added. `MAIN` is replaced
  // as a whole, which drops the earlier fonts and variables.
  KitThemeStore.overrideTheme({ MAIN: { SIZE: 4, colors: {} } });
  expect(KitThemeStore.getThemeSection()).toEqual({ SIZE: 4, colors: {} });
  // `Page` survives from the first call, and its references are resolved on reading: `SIZE` now
  // gives 4, the unknown `NONE` gives null, and plain `true` passes through.
  expect(KitThemeStore.getThemeSection('Page')).toEqual({ A: 4, B: null, C: true });
});

it.each([
  ['READ TERMS', 'capitalize', 'Read terms'],
  ['read terms', 'uppercase', 'READ TERMS'],
  ['Read Terms', 'lowercase', 'read terms'],
  ['Read Terms', undefined, 'Read Terms'],
  [7, 'uppercase', 7],
] as const)('writes %s in %s as %s', (text, mode, expected) => {
  expect(transformText(text, mode)).toBe(expected);
});

it('saves, or tells why not while it is inactive, and does neither while it is loading', () => {
  const called: string[] = [];
  const button = {
    buttonText: 'Save',
    onPress: () => called.push('onPress'),
    notActivePress: () => called.push('notActivePress'),
  };
  render(<SaveButton {...button} />);
  fireEvent.press(screen.getByRole('button'));
  screen.rerender(<SaveButton {...button} notActive />);
  fireEvent.press(screen.getByRole('button'));
  expect(called).toEqual(['onPress', 'notActivePress']);

  // Both flags are set to show that loading wins.
  screen.rerender(<SaveButton {...button} notActive isLoading />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});

// `checked` is left out and stays false during both presses, so the second call's false comes from
// the box's own state.
it('ticks its box by itself and takes over a new value', () => {
  const onChange = jest.fn();
  render(<KitCheckBox name="terms" onChange={onChange} />);
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange.mock.calls).toEqual([
    [true, 'terms'],
    [false, 'terms'],
  ]);

  screen.rerender(<KitCheckBox name="terms" checked onChange={onChange} />);
  expect(screen.getByRole('checkbox')).toBeChecked();
});
