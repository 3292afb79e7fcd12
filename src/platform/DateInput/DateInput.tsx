/*
 * Wraps the caller's children in a pressable field that opens the system's date picker. The same
 * `picker` settings go to the wheel as props and to the dialog as options, so a picked date
 * reaches `onPick` by one path.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform, Pressable } from 'react-native';
import type { DateInputProps } from './contract';

/** Android asks in a dialog; iOS shows a wheel below the field, where each turn counts. */
export function DateInput({ date, onPick, label, style, pickerStyle, children }: DateInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const picker = {
    mode: 'date' as const,
    value: date ?? new Date(),
    onValueChange: (_event: unknown, picked: Date) => onPick(picked),
  };
  // A second press closes the wheel; outside iOS `isOpen` stays false, so no wheel is rendered.
  const open = () => (Platform.OS === 'ios' ? setIsOpen(!isOpen) : DateTimePickerAndroid.open(picker));

  return (
    <>
      <Pressable role="button" aria-label={label} style={style} onPress={open}>
        {children}
      </Pressable>
      {isOpen && <DateTimePicker {...picker} display="spinner" style={pickerStyle} />}
    </>
  );
}
