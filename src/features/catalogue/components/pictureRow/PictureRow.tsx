/*
 * Lays a row's texts over a shaded picture and makes the whole row pressable. The place in the
 * list decides the outer styles: in tilted brands the first and the last row get margins of their
 * own, which `rowLayout` in the styles counts on.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { Touchable } from '@/ui/Touchable';
import { getLocalImageUrl } from '../../rules/getLocalImageUrl';
import { stylize, stylizeConst } from './pictureRowStyles';

export type RowPlace = {
  /**
   * Counted from 0, so the last row has `totalCount - 1`. A single row is both first and last.
   */
  index: number;
  /** The number of rows. */
  totalCount: number;
  /** In a list that scrolls sideways. */
  horizontal?: boolean;
};

type PictureRowProps = RowPlace & {
  /** Without one the brand's default picture shows. */
  imageUrl?: string | null;
  highlighted?: boolean;
  /**
   * Without it the row can't be pressed.
   */
  onPress?: () => void;
  children: ReactNode;
};

/**
 * Darkens towards 45% of the height and stays equally dark below.
 */
const shade = 'linear-gradient(rgba(0, 0, 0, 0.25), rgba(0, 0, 0, 0.55) 45%)';

/** The row of a coupon or a ticket: texts on a picture, tilted in brands whose lists are. */
export function PictureRow({
  index,
  totalCount,
  horizontal,
  imageUrl,
  highlighted,
  onPress,
  children,
}: PictureRowProps) {
  const height = stylizeConst<number>(
    horizontal ? 'HEIGHT_COUPON_HORIZONTAL_LIST_ITEM' : 'HEIGHT_COUPON_LIST_ITEM',
  );
  // Lies outside the picture, which gives up as much height: 200 with a border of 4 leaves a
  // picture of 196, so highlighted rows are no higher than others.
  const border = highlighted ? stylizeConst<number>('BORDER_WIDTH_HIGHLIGHTED_LIST_ITEM') : 0;
  return (
    <View
      style={[
        config.UI_CONFIG.DiagonalImages.enabled && [
          stylize('tilted'),
          index === 0 && stylize('firstTilted'),
          index + 1 === totalCount && stylize('lastTilted'),
        ],
        horizontal && stylize('horizontal'),
        highlighted && stylize('highlightedItem'),
      ]}
    >
      <Touchable activeOpacity={0.85} disabled={!onPress} onPress={onPress}>
        <DiagonalImage
          itemHeight={(height ?? 0) - (border ?? 0)}
          uri={getLocalImageUrl(imageUrl)}
          shade={shade}
        >
          <View style={stylize('content')}>{children}</View>
        </DiagonalImage>
      </Touchable>
    </View>
  );
}
