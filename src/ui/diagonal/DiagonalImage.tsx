import type { ReactNode, Ref } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { config } from '@/core/config/config';
import { specificImages } from '@/core/config/specificImages';
import { stylize } from './diagonalStyles';

const diagonalTypes = { Image: 'Image', View: 'View' } as const;

type DiagonalImageProps = {
  itemHeight: number;
  /** Without it an image block draws nothing. */
  uri?: ImageSourcePropType | null;
  style?: StyleProp<ViewStyle>;
  diagonalType?: keyof typeof diagonalTypes;
  children?: ReactNode;
  /** The outer box. */
  ref?: Ref<View>;
};

/** A block with a picture, or without one, whose content stands level also on a tilted band. */
export function DiagonalImage({
  itemHeight,
  uri,
  style,
  diagonalType = 'Image',
  children,
  ref,
}: DiagonalImageProps) {
  const box = [style, { height: itemHeight }];
  const { enabled } = config.UI_CONFIG.DiagonalImages;
  const content = <View style={stylize(enabled ? 'diagonalImageContent' : 'imageContent')}>{children}</View>;

  if (diagonalType === 'View') {
    return (
      <View ref={ref} style={box}>
        {content}
      </View>
    );
  }
  if (!uri) return null;
  return (
    <View ref={ref} style={box}>
      <Image source={specificImages.DEFAULT_BACKGROUND} resizeMode="stretch" style={styles.picture} />
      <Image source={isPicture(uri) ? uri : specificImages.DEFAULT_BACKGROUND} style={styles.picture} />
      {content}
    </View>
  );
}

DiagonalImage.diagonalTypes = diagonalTypes;

/** A remote picture, or one that the app carries. */
const isPicture = (source: ImageSourcePropType) =>
  typeof source === 'number' || (!Array.isArray(source) && 'uri' in source && !!source.uri);

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
