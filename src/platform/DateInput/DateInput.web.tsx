import { useState, type ChangeEvent, type CSSProperties } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { DateInputProps } from './contract';

/** The browser's own date input lies unseen over the field, so that keys, fingers and mice work as usual. */
export function DateInput({ date, onPick, label, style, children }: DateInputProps) {
  const [isFocused, setIsFocused] = useState(false);

  const pick = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const [year, month, day] = target.value.split('-').map(Number);
    if (year && month && day) onPick(dateOf(year, month, day));
  };

  return (
    <View style={[style, isFocused && focusRing]}>
      {children}
      <input
        type="date"
        aria-label={label}
        value={date ? toInputValue(date) : ''}
        style={overField}
        onChange={pick}
        onClick={event => event.currentTarget.showPicker?.()}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </View>
  );
}

/** Also for years below 100, which come up while a year is being typed. */
function dateOf(year: number, month: number, day: number) {
  const date = new Date(2000, month - 1, day);
  date.setFullYear(year, month - 1, day);
  return date;
}

const toInputValue = (date: Date) =>
  [
    String(date.getFullYear()).padStart(4, '0'),
    String(date.getMonth() + 1).padStart(2, '0'),
    String(date.getDate()).padStart(2, '0'),
  ].join('-');

const overField: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
};

const focusRing: ViewStyle = { outlineStyle: 'solid', outlineWidth: 2, outlineOffset: 2 };
