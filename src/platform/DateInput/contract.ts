import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Makes its children a field at which the system asks for a date. */
export interface DateInputProps {
  /** Without a date the picker opens at today. */
  date: Date | undefined;
  onPick: (date: Date) => void;
  /** What screen readers call the field. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /** For the picker that iOS shows below the field. */
  pickerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}
