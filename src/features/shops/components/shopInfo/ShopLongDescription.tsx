/*
 * Shows a shop's long text; without one it returns false, which React draws as nothing.
 */
import type { ShopRecord } from '@/api/records';
import { Text } from '@/ui/Text';
import { stylize } from './shopInfoStyles';

export function ShopLongDescription({ shop: { longDescription } }: { shop: ShopRecord }) {
  return !!longDescription && <Text style={stylize('longDescriptionText')}>{longDescription}</Text>;
}
