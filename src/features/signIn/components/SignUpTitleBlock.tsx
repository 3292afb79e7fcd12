/*
 * Draws a page's title with an optional description under it.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { stylize } from './signUpStyles';

type SignUpTitleBlockProps = { title: string; description?: string; style?: StyleProp<ViewStyle> };

export function SignUpTitleBlock({ title, description, style }: SignUpTitleBlockProps) {
  // The double negation turns an empty description into false, since React Native can't draw a
  // bare string inside a View.
  return (
    <View style={[stylize('titleContainer'), style]}>
      <Text style={stylize('signUpPageTitle')}>{title}</Text>
      {!!description && <Text style={stylize('textPageDescription')}>{description}</Text>}
    </View>
  );
}
