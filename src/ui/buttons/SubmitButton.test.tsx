/*
 * Checks which handler a press on the button reaches in each of its states, what label it falls
 * back to, and which colour wins while it is held. Buttons are found by role and name, as a screen
 * reader would find them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { texts } from '@/core/texts/texts';
import { loadTestTheme } from '@/theme/testTheme';
import { SubmitButton } from './SubmitButton';

const onPress = jest.fn();
const notActivePress = jest.fn();
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Pay' }));

// The handlers are shared by the tests, so their counts must start from zero for the exact numbers
// below to hold.
beforeEach(() => {
  loadTestTheme();
  jest.clearAllMocks();
});

it('does what it says, or tells why not while it is inactive', () => {
  render(<SubmitButton buttonText="Pay" onPress={onPress} notActivePress={notActivePress} />);
  press();
  expect([onPress.mock.calls.length, notActivePress.mock.calls.length]).toEqual([1, 0]);

  screen.rerender(
    <SubmitButton buttonText="Pay" onPress={onPress} notActivePress={notActivePress} notActive />,
  );
  press();
  // Counts add up over both presses: `onPress` staying at 1 shows that the inactive press went
  // only to the other handler.
  expect([onPress.mock.calls.length, notActivePress.mock.calls.length]).toEqual([1, 1]);
});

it('takes no press while it is loading, active or not', () => {
  render(<SubmitButton buttonText="Pay" onPress={onPress} isLoading notActive />);

  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('Pay')).toBeNull();
});

it('says "save" for want of a label', () => {
  render(<SubmitButton buttonText="" />);
  expect(screen.getByRole('button', { name: texts.saveButton })).toBeOnTheScreen();
});

it.each([
  ['its own colour', { underlayColor: 'red', style: { underlayColor: 'blue' } }, 'red'],
  ["its style's colour", { style: { underlayColor: 'blue' } }, 'blue'],
  ["the brand's colour", {}, '#04DCC9'],
])('shows %s while it is held', (_case, props, color) => {
  render(<SubmitButton {...props} />);
  const button = screen.getByRole('button');

  // Begins a press and never ends it, so the button is still held when its style is read;
  // `fireEvent.press` would only call the handler.
  fireEvent(button, 'responderGrant', {
    persist: () => {},
    nativeEvent: {},
    currentTarget: { measure: () => {} },
  });

  expect(StyleSheet.flatten(screen.getByRole('button').props.style)).toMatchObject({
    backgroundColor: color,
  });
});
