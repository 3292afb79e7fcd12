/*
 * Draws an icon followed by the given text in one wrapper. The icon's library, name, size and
 * colour, like the styles, come from networkErrorStyles, so the caller passes only the text.
 */
import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './networkErrorStyles';

/** Why the app can't start, under a warning sign. */
export function ErrorText({ text }: { text: string }) {
  return (
    <View style={stylize('errorTextWrapper')}>
      <Icon
        lib={stylizeConst('ICON_ERROR_LIB')}
        name={stylizeConst('ICON_ERROR_NAME')}
        size={stylizeConst('ICON_ERROR_SIZE')}
        color={stylizeConst('ICON_ERROR_COLOR')}
        style={stylize('errorIcon')}
      />
      <Text style={stylize('errorText')}>{text}</Text>
    </View>
  );
}
