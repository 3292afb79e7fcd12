/*
 * Hands the shop's name and short description to its picture as children. The header style keeps
 * them at the foot and sets only a least height.
 */
import type { ShopRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { ShopPicture } from '../ShopPicture';
import { stylize } from './shopInfoStyles';

export function ShopInfoHeader({ shop }: { shop: ShopRecord }) {
  return (
    <ShopPicture shop={shop} style={stylize('header')}>
      <Text role="heading" style={stylize('shopName')}>
        {shop.name}
      </Text>
      <Text style={stylize('shopDescription')}>{shop.shortDescription}</Text>
    </ShopPicture>
  );
}
