/*
 * Draws one shop's header, long description, map picture and web link in a scroll view, with the
 * toolbar after it. The shop comes whole with the route, so nothing is looked up in the store
 * here.
 */
import { ScrollView, View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { ShopInfoHeader } from '../components/shopInfo/ShopInfoHeader';
import { stylize } from '../components/shopInfo/shopInfoStyles';
import { ShopLongDescription } from '../components/shopInfo/ShopLongDescription';
import { ShopMapImage } from '../components/shopInfo/ShopMapImage';
import { ShopWebPageLink } from '../components/shopInfo/ShopWebPageLink';

/**
 * Merged into the app-wide RouteParams, so that ScreenProps knows the type of this page's route.
 */
declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ShopInfoPage: { shop: ShopRecord };
  }
}

/** What a shop tells of itself, and where to find it. */
export function ShopInfoPage(page: ScreenProps<'ShopInfoPage'>) {
  const { shop } = page.route;

  // The map needs its flag in the config; without a ShopInfoPage section it stays hidden.
  return (
    <View style={stylize('pageContainer')}>
      <ScrollView tabIndex={0} style={stylize('shopInfoScroll')}>
        <ShopInfoHeader shop={shop} />
        <ShopLongDescription shop={shop} />
        {config.UI_CONFIG.ShopInfoPage?.isShowMapImage && <ShopMapImage shop={shop} />}
        <ShopWebPageLink shop={shop} />
      </ScrollView>
      <AppToolbar {...page} mainPage style={stylize('shopsListNavBar')} />
    </View>
  );
}
