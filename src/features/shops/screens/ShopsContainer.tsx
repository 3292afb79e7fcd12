/*
 * Shows a feature's shops as cards, or an empty view with a way to reload when there are none. The
 * route's shops are the starting list, and useFeatureShops gives the one that is drawn. A press on
 * a card and the late arrival of a lone shop both end in openShop, which puts ProductsContainer in
 * this page's place. Pulling the list down and the empty view share one reload.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { useReloadProducts } from '@/features/dataSource/hooks/useReloadProducts';
import {
  selectFeatureToProducts,
  selectProductsLoading,
  selectUpdatingFeatures,
} from '@/features/dataSource/state/featureSelectors';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { refreshColorsOf } from '@/theme/refreshColorsOf';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { NoShopsView } from '../components/shopList/NoShopsView';
import { ShopCard } from '../components/shopList/ShopCard';
import { stylize, stylizeConst } from '../components/shopList/shopsListStyles';
import { useFeatureShops } from '../hooks/useFeatureShops';
import type { ShopRouteParams } from '../navigation/shopsRoute';
import { prepareShops } from '../rules/prepareShops';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ShopsContainer: ShopRouteParams;
  }
}

/**
 * Compared strictly with the vertical offset: at 40 the bar still has its sponsors, at 41 it
 * doesn't.
 */
const SCROLLED = 40;

/** The shops of a feature, to pick one from. */
export function ShopsContainer(screen: ScreenProps<'ShopsContainer'>) {
  const { route, navigator } = screen;
  const { feature } = route;
  const shops = useFeatureShops(feature, route.shops);
  const productsLoading = useAppSelector(selectProductsLoading);
  const { featuresUpdating } = useAppSelector(selectUpdatingFeatures);
  const reloadProducts = useReloadProducts();
  // Once the shops' names come up to the bar, it hides them: its title would mix with them.
  const [isScrolled, setScrolled] = useState(false);

  // In this page's place: the way back from a shop leads to the event or venue.
  const openShop = (among: ShopRecord[], page: number) => {
    // The store can call this without a press, even while another page lies over this one. That
    // page must not be the one replaced.
    if (!isOnTop(screen)) return;
    // The shop goes along with its index because ProductsContainer prefers it; the index counts
    // when the shop is null.
    navigator.replace(
      routeTo('ProductsContainer', { shops: among, page, shop: among[page] ?? null, feature }),
    );
  };

  // An only shop that comes late leaves nothing to choose.
  useStoreChange(selectFeatureToProducts, (now, before) => {
    // Shops that aren't known yet give false, which counts here like an empty list.
    const arrived = prepareShops(feature, now) || [];
    // Going from none to one opens the shop. Going from two to one doesn't, since the guest
    // already had a list before them.
    if (arrived.length === 1 && (prepareShops(feature, before) || []).length === 0) openShop(arrived, 0);
  });

  // This return has to stay below the hooks, which React needs in the same number at each drawing.
  // The page stays mounted while empty, so a late shop is still noticed.
  if (shops.length === 0) {
    return (
      <>
        <AppToolbar {...screen} title={texts.noProductsNavTitle} />
        <NoShopsView loadProducts={reloadProducts} productsLoading={productsLoading} />
      </>
    );
  }
  return (
    <View style={stylize('shopsListPageContainer')}>
      <ScrollView
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > SCROLLED)}
        scrollEventThrottle={16}
        refreshControl={
          <RefreshControl
            refreshing={productsLoading || featuresUpdating}
            onRefresh={reloadProducts}
            {...refreshColorsOf(stylizeConst)}
          />
        }
      >
        {shops.map((shop, index) => (
          <ShopCard key={shop.id} shop={shop} onPress={() => openShop(shops, index)} />
        ))}
      </ScrollView>
      <View pointerEvents="box-none" style={stylize('shopsListNavBar')}>
        <AppToolbar {...screen} sponsorsPage={!isScrolled} title={texts.shopsContainerPage} />
      </View>
    </View>
  );
}
