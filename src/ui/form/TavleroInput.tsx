import type { Ref } from 'react';
import { Platform, TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import { stylize } from './formStyles';

type TavleroInputProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** The line under it on iOS, where fields have none. */
  frame?: StyleProp<ViewStyle>;
};

/** A text field of the account forms; takes everything that the platform's text input takes. */
export function TavleroInput({ ref, frame = stylize('inputBorderIos'), ...input }: TavleroInputProps) {
  return (
    <View style={[frame, underline(input)]}>
      <TextInput ref={ref} aria-label={input.placeholder} style={stylize('textField')} {...input} />
    </View>
  );
}

/** Android draws this line itself, also when it is given no colour. Browsers don't. */
function underline({ underlineColorAndroid }: TextInputProps) {
  if (Platform.OS !== 'web') return undefined;
  return underlineColorAndroid
    ? { borderBottomWidth: 1, borderBottomColor: underlineColorAndroid }
    : stylize('inputBorder');
}
