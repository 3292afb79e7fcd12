import { View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { WebView } from '@/platform/WebView/WebView';
import { stylize } from '../components/shopInfo/shopInfoStyles';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ShopInfoWebPage: { shop: ShopRecord };
  }
}

/** A shop's own web page. */
export function ShopInfoWebPage({ route: { shop } }: ScreenProps<'ShopInfoWebPage'>) {
  return (
    <View style={stylize('shopInfoScroll')}>
      {!!shop.infoUrl && <WebView source={{ uri: shop.infoUrl }} title={shop.name} />}
    </View>
  );
}
