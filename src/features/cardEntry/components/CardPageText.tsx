import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { stylize } from './cardEntryStyles';

type CardPageTextProps = {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A text of the card entry page: a title, unless it is given other styles. */
export function CardPageText({ text, textStyle, containerStyle }: CardPageTextProps) {
  return (
    <View style={containerStyle ?? stylize('pageTitleContainer')}>
      <Text style={textStyle ?? stylize('pageTitle')}>{text}</Text>
    </View>
  );
}
