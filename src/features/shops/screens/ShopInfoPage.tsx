import { ScrollView, View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { texts } from '@/core/texts/texts';
import { AppToolbar } from '@/ui/AppToolbar';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../components/shopInfo/shopInfoStyles';
import { ShopMapImage } from '../components/shopInfo/ShopMapImage';
import { ShopPicture } from '../components/ShopPicture';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ShopInfoPage: { shop: ShopRecord };
  }
}

/** What a shop tells of itself, and where to find it. */
export function ShopInfoPage(page: ScreenProps<'ShopInfoPage'>) {
  const { shop } = page.route;
  const open = useOpenPage();

  return (
    <View style={stylize('pageContainer')}>
      <ScrollView style={stylize('shopInfoScroll')}>
        <ShopPicture shop={shop} style={stylize('header')}>
          <Text role="heading" style={stylize('shopName')}>
            {shop.name}
          </Text>
          <Text style={stylize('shopDescription')}>{shop.shortDescription}</Text>
        </ShopPicture>
        {!!shop.longDescription && <Text style={stylize('longDescriptionText')}>{shop.longDescription}</Text>}
        {config.UI_CONFIG.ShopInfoPage?.isShowMapImage && <ShopMapImage shop={shop} />}
        {!!shop.infoUrl && (
          <Touchable
            role="link"
            onPress={() => open(routeTo('ShopInfoWebPage', { navTitle: shop.name, shop }))}
          >
            <Text style={stylize('webPageLink')}>{texts.shopInfoWebPageLink}</Text>
          </Touchable>
        )}
      </ScrollView>
      <AppToolbar {...page} mainPage style={stylize('shopsListNavBar')} />
    </View>
  );
}
