/*
 * Fills the page with a web view for the shop that the route carries; what is loaded for that shop
 * is up to ShopWebView.
 */
import { View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { stylize } from '../components/shopInfo/shopInfoStyles';
import { ShopWebView } from '../components/shopInfo/ShopWebView';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ShopInfoWebPage: { shop: ShopRecord };
  }
}

/** A shop's own web page. */
export function ShopInfoWebPage({ route: { shop } }: ScreenProps<'ShopInfoWebPage'>) {
  return (
    <View style={stylize('shopInfoScroll')}>
      <ShopWebView shop={shop} />
    </View>
  );
}
