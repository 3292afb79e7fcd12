import type { Ref } from 'react';
import { Platform, TextInput, View, type TextInputProps } from 'react-native';
import { stylize } from './formStyles';

type TavleroInputProps = TextInputProps & { ref?: Ref<TextInput> };

/** A text field of the account forms; takes everything that the platform's text input takes. */
export function TavleroInput({ ref, ...input }: TavleroInputProps) {
  return (
    <View style={[stylize('inputBorderIos'), underline(input)]}>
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
