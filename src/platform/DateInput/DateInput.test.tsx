/*
 * Checks both ways of asking for a date with the picker module mocked: the iOS wheel as a
 * component, the Android dialog as a call to `open`. Each test starts from a freshly rendered
 * field and calls `onValueChange` itself, as no real picker runs.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { DateInput } from './DateInput';

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: () => null,
  DateTimePickerAndroid: { open: jest.fn() },
}));

/**
 * Months count from 0, so this is 24 December 1990, as the field's text says.
 */
const date = new Date(1990, 11, 24);
const onPick = jest.fn();
const pressField = () => fireEvent.press(screen.getByRole('button', { name: 'Birthday' }));

beforeEach(() => {
  onPick.mockClear();
  render(
    <DateInput label="Birthday" date={date} onPick={onPick}>
      <Text>24/12/1990</Text>
    </DateInput>,
  );
});

it('shows and hides a wheel on iOS, where each turn counts', () => {
  pressField();
  const wheel = screen.UNSAFE_getByType(DateTimePicker);
  expect(wheel.props.value).toBe(date);
  wheel.props.onValueChange({}, new Date(1991, 0, 1));
  expect(onPick).toHaveBeenCalledWith(new Date(1991, 0, 1));

  pressField();
  expect(screen.UNSAFE_queryByType(DateTimePicker)).toBeNull();
});

it('asks in a dialog on Android', () => {
  // The platform is read at the press, so replacing it after rendering is early enough.
  jest.replaceProperty(Platform, 'OS', 'android');
  pressField();
  const dialog = jest.mocked(DateTimePickerAndroid.open).mock.calls[0]![0];
  expect(dialog.value).toBe(date);
  dialog.onValueChange?.({} as never, new Date(1991, 0, 1));
  expect(onPick).toHaveBeenCalledWith(new Date(1991, 0, 1));
});
