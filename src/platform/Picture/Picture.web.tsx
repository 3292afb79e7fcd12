import { useEffect, useReducer } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type ViewStyle } from 'react-native';
import type { PictureProps } from './contract';

/**
 * All layers are backgrounds of one box. An image of react-native-web is four elements that are measured and
 * drawn several times: too much for a long list.
 */
export function Picture({ source, placeholder, shade = 'none', style, children, ref }: PictureProps) {
  const isCovered = useCovers(addressOf(source));
  const layers = [shade, layerOf(source), isCovered ? 'none' : layerOf(placeholder)];
  return (
    <View ref={ref} style={[style, styles.layers, { backgroundImage: layers.join() } as ViewStyle]}>
      {children}
    </View>
  );
}

const addressOf = (source: ImageSourcePropType) => (source as { uri: string }).uri;
const layerOf = (source: ImageSourcePropType) => `url(${JSON.stringify(addressOf(source))})`;

/** The addresses of pictures that have come and let nothing shine through. */
const covering = new Set<string>();

/** Whether nothing of the placeholder is seen any more: browsers would draw it all the same, at every scroll. */
function useCovers(address: string) {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (covering.has(address) || !/\.jpe?g$/i.test(address)) return;
    const picture = new Image();
    picture.onload = () => {
      covering.add(address);
      drawAnew();
    };
    picture.src = address;
    return () => void (picture.onload = null);
  }, [address]);
  return covering.has(address);
}

const styles = StyleSheet.create({
  layers: {
    backgroundSize: 'cover, cover, 100% 100%',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  } as ViewStyle,
});
