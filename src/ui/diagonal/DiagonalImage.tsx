import type { ReactNode, Ref } from 'react';
import { View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { config } from '@/core/config/config';
import { specificImages } from '@/core/config/specificImages';
import { Picture } from '@/platform/Picture/Picture';
import { stylize } from './diagonalStyles';

const diagonalTypes = { Image: 'Image', View: 'View' } as const;

type DiagonalImageProps = {
  itemHeight: number;
  /** Without it an image block draws nothing. */
  uri?: ImageSourcePropType | null;
  /** A gradient between the picture and its content. */
  shade?: string;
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
  shade,
  style,
  diagonalType = 'Image',
  children,
  ref,
}: DiagonalImageProps) {
  const box = [style, { height: itemHeight }];
  const { enabled } = config.UI_CONFIG.DiagonalImages;
  const content = children && (
    <View style={stylize(enabled ? 'diagonalImageContent' : 'imageContent')}>{children}</View>
  );

  if (diagonalType === 'View') {
    return (
      <View ref={ref} style={box}>
        {content}
      </View>
    );
  }
  if (!uri) return null;
  const placeholder = specificImages.DEFAULT_BACKGROUND;
  return (
    <Picture
      ref={ref}
      source={isPicture(uri) ? uri : placeholder}
      placeholder={placeholder}
      shade={shade}
      style={box}
    >
      {content}
    </Picture>
  );
}

DiagonalImage.diagonalTypes = diagonalTypes;

/** A remote picture, or one that the app carries. */
const isPicture = (source: ImageSourcePropType) =>
  typeof source === 'number' || (!Array.isArray(source) && 'uri' in source && !!source.uri);
