/*
 * Draws a pressable text in the cart's label style with the link style laid over it; `onPress` and
 * `style` go to the touchable around the text, not to the text.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../shoppingCartStyles';

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Words of the bottom block that can be pressed. */
export function CartLink({ text, ...touchable }: Props) {
  return (
    <Touchable {...touchable}>
      <Text style={[stylize('cartBottomBlockLabel'), stylize('cartBottomBlockLabelLink')]}>{text}</Text>
    </Touchable>
  );
}
