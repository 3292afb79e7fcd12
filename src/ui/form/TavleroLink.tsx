import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { stylize } from './formStyles';

type TavleroLinkProps = {
  onPress: () => void;
  isShow: boolean;
  linkText: string;
  linkDescription?: string;
  styleContainer?: StyleProp<ViewStyle>;
  /** For a page other than the profile's: it takes the place of the ground that the explanation has there. */
  styleDescription?: StyleProp<TextStyle>;
  styleText?: StyleProp<TextStyle>;
};

/** A link of the account forms, with an explanation above it. */
export function TavleroLink({
  onPress,
  isShow,
  linkText,
  linkDescription,
  styleContainer,
  styleDescription = stylize('linkDescriptionGround'),
  styleText,
}: TavleroLinkProps) {
  if (!isShow) return null;
  return (
    <View style={[stylize('linkContainer'), styleContainer]}>
      {!!linkDescription && (
        <Text style={[stylize('linkDescription'), styleDescription]}>{linkDescription}</Text>
      )}
      <Touchable style={stylize('linkButton')} onPress={onPress}>
        <Text style={[stylize('linkText'), styleText]}>{linkText}</Text>
      </Touchable>
    </View>
  );
}
