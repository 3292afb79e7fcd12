import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, View, ViewStyle } from 'react-native';

/** A box that a picture covers. Where it isn't drawn yet, or can't be had, the placeholder shows. */
export interface PictureProps {
  source: ImageSourcePropType;
  placeholder: ImageSourcePropType;
  /** A gradient over the picture, as in style sheets: texts on it stay legible. */
  shade?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}
