/*
 * Draws one shop of the list as a picture that can be pressed, with its name and short description
 * as children. Where a press leads is up to the parent, through onPress.
 */
import type { ShopRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ShopPicture } from '../ShopPicture';
import { stylize, stylizeConst } from './shopsListStyles';

export function ShopCard({ shop, onPress }: { shop: ShopRecord; onPress: () => void }) {
  return (
    <Touchable activeOpacity={stylizeConst('ACTIVE_OPACITY_SHOP_LIST_IMAGE')} onPress={onPress}>
      <ShopPicture shop={shop} style={stylize('shopsListImage')}>
        <Text style={stylize('shopImageTitle')}>{shop.name}</Text>
        <Text style={stylize('shopImageText')}>{shop.shortDescription}</Text>
      </ShopPicture>
    </Touchable>
  );
}
