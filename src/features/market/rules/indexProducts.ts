import type { ProductDataResponse, ShopRecord } from '@/api/records';
import { groupBy, keyBy, mapValues } from '@/core/helpers/keyBy';
import { uppercaseDelivery } from '@/features/dataSource/rules/deliveryTypes';

const byId = <Item extends { id: string }>(items: Item[]) => keyBy(items, ({ id }) => id);

/** Product data in the forms that they are looked up in. Each shop stands under its own delivery type. */
export function indexProducts({ products: sent, features }: ProductDataResponse) {
  const products = sent ?? [];
  const entries = keyBy(features ?? [], ({ featureId }) => featureId);
  const featuresShops = mapValues(entries, ({ categories }): ShopRecord[] => categories ?? []);
  return {
    products,
    productsById: byId(products),
    productsByCategory: groupBy(products, ({ category }) => category),
    shopsById: byId(Object.values(featuresShops).flat()),
    featuresShops,
    featuresById: mapValues(entries, ({ feature, categories }) => {
      const shopsByDeliveryType = groupBy(categories ?? [], shop => uppercaseDelivery(shop.deliveryType));
      return { feature, shopsByDeliveryType, shopsByDeliveryAndId: mapValues(shopsByDeliveryType, byId) };
    }),
  };
}
