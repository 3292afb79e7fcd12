import type { ImageSourcePropType } from 'react-native';

/** A picture that covers its box. Where it isn't drawn yet, or can't be had, the placeholder shows. */
export interface PictureProps {
  source: ImageSourcePropType;
  placeholder: ImageSourcePropType;
}
