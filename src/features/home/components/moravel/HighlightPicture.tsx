import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getLocalImageUrl } from '@/features/catalogue/rules/getLocalImageUrl';
import { pictureShade } from '@/features/stampCards/components/stampCardStyles';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './moravelStyles';

type HighlightPictureProps = {
  imageUrl?: string | null;
  height: number;
  onPress: () => void;
  children: ReactNode;
};

/** Texts on a picture that can be pressed. */
export function HighlightPicture({ imageUrl, height, onPress, children }: HighlightPictureProps) {
  return (
    <Touchable activeOpacity={0.85} onPress={onPress}>
      <DiagonalImage itemHeight={height} uri={getLocalImageUrl(imageUrl)} shade={pictureShade}>
        <View style={stylize('itemContent')}>{children}</View>
      </DiagonalImage>
    </Touchable>
  );
}
