/*
 * Picks what the page shows from the feature's shops in the store: the delivery type comes from
 * the route, the shops of that type become the pages, and the empty view stands in until there is
 * something to sell. Choosing another delivery type goes through navigation, so the route stays
 * the one place that holds it.
 */
import { Platform, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { useAddRefusedAlert } from '@/features/cart/hooks/useAddRefusedAlert';
import { selectFeatureShops, selectProducts } from '@/features/dataSource/state/featureSelectors';
import { stylize } from '@/features/shops/components/productsPageStyles';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { CategoryPages } from '../components/CategoryPages';
import { DeliveryTypeTabs } from '../components/DeliveryTypeTabs';
import { ProductsEmptyView } from '../components/ProductsEmptyView';
import { useDeliveryChoice } from '../hooks/useDeliveryChoice';
import { useLastPickupPoint } from '../hooks/useLastPickupPoint';
import { categoriesOf, deliveriesOf } from '../rules/productCategories';

/** The restaurants or the merchandise of an event, one delivery type at a time. Its shops are called categories. */
export function Products(page: ScreenProps<'FeaturePage'>) {
  const { route } = page;
  // The fallback stands outside the selector, which would otherwise return a new array at each
  // call and look changed.
  const shops = useAppSelector(state => selectFeatureShops(state, route.selectedFeature.id)) ?? [];
  const productsKnown = useAppSelector(state => selectProducts(state).length > 0);
  const lastPickupPoint = useLastPickupPoint();
  const chooseDelivery = useDeliveryChoice(page);
  useAddRefusedAlert();

  const deliveries = deliveriesOf(shops);
  // An empty delivery type in the route also falls back to the first one: shops with 'seat',
  // 'PICKUP' and 'Pickup' give 'SEAT' and 'PICKUP', so 'SEAT' is shown.
  const delivery = route.delivery || deliveries[0];
  const categories = categoriesOf(shops, delivery);
  // An iPhone keeps its tabs over a delivery type that has no shops.
  const isEmpty = !productsKnown || (Platform.OS !== 'ios' && !categories.length);

  return (
    <View style={stylize('pageContainer')}>
      {!route.defaultToolbar && <AppToolbar {...page} title={route.navTitle} />}
      {isEmpty ? (
        <ProductsEmptyView />
      ) : (
        <CategoryPages
          categories={categories}
          firstId={lastPickupPoint}
          deliveryTabs={
            <DeliveryTypeTabs deliveries={deliveries} selected={delivery} onSelect={chooseDelivery} />
          }
        />
      )}
    </View>
  );
}
