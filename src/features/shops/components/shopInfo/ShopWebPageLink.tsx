/*
 * Links to the shop's web page inside the app, handing the route the whole shop, and its name as
 * the title.
 */
import type { ShopRecord } from '@/api/records';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './shopInfoStyles';

export function ShopWebPageLink({ shop }: { shop: ShopRecord }) {
  const open = useOpenPage();
  // Must stay below the hook: React needs the same hooks on each drawing, with or without an
  // address.
  if (!shop.infoUrl) return null;
  return (
    <Touchable role="link" onPress={() => open(routeTo('ShopInfoWebPage', { navTitle: shop.name, shop }))}>
      <Text style={stylize('webPageLink')}>{texts.shopInfoWebPageLink}</Text>
    </Touchable>
  );
}
