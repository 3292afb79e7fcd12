/*
 * Renders `Icon` to check the empty box that stands in for a missing glyph, the older glyph names,
 * and its role as a button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Icon } from './Icon';
import { IconLibs } from './IconLibs';

/**
 * An icon with neither a label nor a press handler is hidden from screen readers, so the query has
 * to include hidden elements.
 */
const drawn = () => screen.getByTestId('icon', { includeHiddenElements: true });

// Plain objects inherit a `constructor`, so a lookup that took inherited keys would find a set by
// that name.
it.each([
  ['no set', undefined, 'close'],
  ['a set that does not exist', 'constructor', 'close'],
  ['a glyph that the set does not have', IconLibs.MaterialIcon, 'no-such-glyph'],
  ['no glyph', IconLibs.MaterialIcon, undefined],
])('keeps an empty box of its size for %s', (_case, lib, name) => {
  render(<Icon testID="icon" lib={lib} name={name} size={30} />);

  expect(drawn()).toHaveTextContent('');
  expect(StyleSheet.flatten(drawn().props.style)).toMatchObject({ width: 30, height: 30 });
});

it('draws a glyph that is asked for by its older name', () => {
  const glyphs = ['star', 'ios-star'].map(name => {
    render(<Icon testID="icon" lib={IconLibs.IonIcon} name={name} />);
    return drawn().props.children;
  });

  // With the `u` flag the dot matches one whole code point, even one that takes two UTF-16 units.
  expect(glyphs[0]).toMatch(/^.$/u);
  expect(glyphs[1]).toBe(glyphs[0]);
  expect(StyleSheet.flatten(drawn().props.style)).toMatchObject({ fontSize: 18, color: '#000' });
});

it('is a button once it can be pressed', () => {
  const onPress = jest.fn();
  render(<Icon aria-label="Close" lib={IconLibs.MaterialIcon} name="close" onPress={onPress} />);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));

  expect(onPress).toHaveBeenCalledTimes(1);
});
