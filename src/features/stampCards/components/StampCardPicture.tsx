/*
 * Draws a card's picture with the given children on it, under the shade that all stamp card
 * pictures share. Style and children pass through to Picture untouched.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { StampCardRecord } from '@/api/records';
import { specificImages } from '@/core/config/specificImages';
import { Picture } from '@/platform/Picture/Picture';
import { pictureShade } from './stampCardStyles';

type Props = { card: StampCardRecord; style: StyleProp<ViewStyle>; children: ReactNode };

/** The card's picture over the brand's own, with texts on it. */
export function StampCardPicture({ card: { imageUrl }, ...box }: Props) {
  const placeholder = specificImages.DEFAULT_BACKGROUND;
  // A null, missing or empty imageUrl gives the default background, so no request is made for an
  // empty address.
  const source = imageUrl ? { uri: imageUrl } : placeholder;
  return <Picture source={source} placeholder={placeholder} shade={pictureShade} {...box} />;
}
