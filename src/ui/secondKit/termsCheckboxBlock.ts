import { StyleSheet } from 'react-native';

/** The row that holds a check box and the terms that it accepts. */
export const { termsCheckboxBlock } = StyleSheet.create({
  termsCheckboxBlock: { flexDirection: 'row', alignItems: 'center' },
});
