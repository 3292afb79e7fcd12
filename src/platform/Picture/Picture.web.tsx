import { StyleSheet, View, type ImageSourcePropType, type ViewStyle } from 'react-native';
import type { PictureProps } from './contract';

/**
 * All layers are backgrounds of one box. An image of react-native-web is four elements that are measured and
 * drawn several times: too much for a long list.
 */
export function Picture({ source, placeholder, shade = 'none', style, children, ref }: PictureProps) {
  const layers = { backgroundImage: [shade, addressOf(source), addressOf(placeholder)].join() };
  return (
    <View ref={ref} style={[style, styles.layers, layers as ViewStyle]}>
      {children}
    </View>
  );
}

const addressOf = (source: ImageSourcePropType) => `url(${JSON.stringify((source as { uri: string }).uri)})`;

const styles = StyleSheet.create({
  layers: {
    backgroundSize: 'cover, cover, 100% 100%',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  } as ViewStyle,
});
