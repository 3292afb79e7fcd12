import { StyleSheet, View, type ImageSourcePropType, type ViewStyle } from 'react-native';
import type { PictureProps } from './contract';

/**
 * Both pictures as backgrounds of one box. An image of react-native-web is four elements that are measured and
 * drawn several times: too much for a long list.
 */
export const Picture = ({ source, placeholder }: PictureProps) => (
  <View style={[styles.picture, { backgroundImage: `${addressOf(source)}, ${addressOf(placeholder)}` } as ViewStyle]} />
);

const addressOf = (source: ImageSourcePropType) => `url(${JSON.stringify((source as { uri: string }).uri)})`;

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    inset: 0,
    backgroundSize: 'cover, 100% 100%',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  } as ViewStyle,
});
