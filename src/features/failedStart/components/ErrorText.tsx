/*
 * Draws an error icon above the given text; both take their styles from the failed start's style
 * module, and the text is shown as it comes.
 */
import { View } from 'react-native';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './networkErrorStyles';

/** Why the app can't start, under a warning sign. */
export function ErrorText({ text }: { text: string }) {
  return (
    <View style={stylize('errorTextWrapper')}>
      <Icon {...iconsOf(stylizeConst)('ERROR')} style={stylize('errorIcon')} />
      <Text style={stylize('errorText')}>{text}</Text>
    </View>
  );
}
