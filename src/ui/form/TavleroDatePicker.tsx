/*
 * Shows a date as day/month/year, or a placeholder until it is complete, and hands a picked date
 * back as three numbers in the same order.
 */
import { DateInput } from '@/platform/DateInput/DateInput';
import { Text } from '../Text';
import { stylize } from './formStyles';

type TavleroDatePickerProps = {
  /** Day, month (from 1) and year; complete when none is missing or zero. */
  value?: readonly (number | null | undefined)[];
  placeholder?: string;
  onChange?: (day: number, month: number, year: number) => void;
};

export function TavleroDatePicker({ value = [], placeholder = '', onChange }: TavleroDatePickerProps) {
  const [day, month, year] = value;
  // `Date` counts months from 0, so [5, 3, 2024] becomes `new Date(2024, 2, 5)`, and `onPick` adds
  // the 1 again. A zero or missing part leaves the date undefined, which also brings up the
  // placeholder.
  const date = day && month && year ? new Date(year, month - 1, day) : undefined;
  return (
    <DateInput
      date={date}
      label={placeholder}
      style={[stylize('datePickerBorder'), stylize('inputBorder')]}
      pickerStyle={stylize('datePickerIOS')}
      onPick={picked => onChange?.(picked.getDate(), picked.getMonth() + 1, picked.getFullYear())}
    >
      <Text style={[stylize('datePickerField'), !date && stylize('datePlaceholder')]}>
        {date ? `${day}/${month}/${year}` : placeholder}
      </Text>
    </DateInput>
  );
}
