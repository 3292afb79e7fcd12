/*
 * Checks how the date picker, the radio buttons and the check box show a given value and report a
 * change. The date field is mocked: a render leaves its props in `field`, where a test can read
 * the date passed down or call `onPick` itself, so rendering has to come first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { textOf } from '@/core/texts/texts';
import type { DateInputProps } from '@/platform/DateInput/contract';
import { loadTestTheme } from '@/theme/testTheme';
import { TavleroDatePicker } from './TavleroDatePicker';
import { TavleroRadioButtons } from './TavleroRadioButtons';
import { UI_Checkbox } from './UI_Checkbox';

let field: DateInputProps;
jest.mock('@/platform/DateInput/DateInput', () => ({
  DateInput(props: DateInputProps) {
    field = props;
    return props.children;
  },
}));

beforeEach(() => loadTestTheme());

// Months count from 1 in the value and from 0 in `Date`: [24, 12, 1990] becomes `new Date(1990,
// 11, 24)`. With a month of 0 or no year there is no date, and the placeholder shows.
it.each([
  [[24, 12, 1990], '24/12/1990', new Date(1990, 11, 24)],
  [[24, 0, 1990], 'Birthday', undefined],
  [[24, 12], 'Birthday', undefined],
  [undefined, 'Birthday', undefined],
])('shows the date %j as %s', (value, shown, date) => {
  render(<TavleroDatePicker value={value} placeholder="Birthday" />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(field.date).toEqual(date);
});

it('reports a date by day, month and year', () => {
  const onChange = jest.fn();
  render(<TavleroDatePicker onChange={onChange} />);
  // January is month 0 here and is reported as 1.
  act(() => field.onPick(new Date(2001, 0, 31)));
  expect(onChange.mock.calls).toEqual([[31, 1, 2001]]);
});

it('asks to clear the choice when the chosen entry is pressed again', () => {
  const onValueChange = jest.fn();
  const buttons = [
    { value: 'M', label: 'male' },
    { value: 'F', label: 'female' },
  ];
  render(<TavleroRadioButtons buttons={buttons} selected="F" onValueChange={onValueChange} />);

  buttons.forEach(({ label }) => fireEvent.press(screen.getByRole('radio', { name: textOf(label) })));

  // `selected` stays "F" through both presses, so M is reported as chosen and F as cleared.
  expect(onValueChange.mock.calls).toEqual([
    [true, 'M'],
    [false, 'F'],
  ]);
});

it('leaves the state of a check box to its owner', () => {
  const onChange = jest.fn();
  render(<UI_Checkbox name="terms" aria-label="Terms" checked onChange={onChange} fillColor="" />);
  const box = screen.getByRole('checkbox', { name: 'Terms' });

  fireEvent.press(box);

  expect(onChange.mock.calls).toEqual([[false, 'terms']]);
  // Still ticked after the press, because nobody rendered it with a new `checked`.
  expect(box).toBeChecked();
});
