import { Image, View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { mapPoint } from '../../rules/mapPoint';
import { MapMarker } from './MapMarker';
import { stylize } from './shopInfoStyles';

/** The shop's coordinates refer to the box, not to the picture that is fitted into it. */
export function ShopMapImage({ shop }: { shop: ShopRecord }) {
  if (!shop.mapImageUrl) return null;
  const point = mapPoint(shop.mapImageCoordinates);
  return (
    <View style={stylize('mapImageContainer')}>
      <Image source={{ uri: shop.mapImageUrl }} resizeMode="contain" style={stylize('mapImage')} />
      {point && <MapMarker {...point} />}
    </View>
  );
}
