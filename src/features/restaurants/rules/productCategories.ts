import type { ProductRecord, ShopRecord } from '@/api/records';
import { sortByAlphabet } from '@/core/helpers/helpers';
import { sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';

/** The delivery types of these shops, in capitals, as they first appear. */
export const deliveriesOf = (shops: ShopRecord[]) => [
  ...new Set(shops.flatMap(({ deliveryType }) => (deliveryType ? [deliveryType.toUpperCase()] : []))),
];

/** The shops that deliver in this way: each is one page. */
export const categoriesOf = (shops: ShopRecord[], delivery: string | undefined) =>
  shops
    .filter(({ deliveryType }) => sameDeliveryType(deliveryType, delivery))
    .sort((one, other) => sortByAlphabet(one.name ?? '', other.name ?? ''));

export const hasProducts = (category: ShopRecord) => Boolean(category.products?.length);
export const hasTab = (category: ShopRecord) => Boolean(category.name) && hasProducts(category);

/** Only what is known to be sold out is left out. */
export function productsOf(category: ShopRecord, products: ProductRecord[]) {
  const ids = new Set(category.products);
  return products.filter(({ id, stockCount }) => ids.has(id) && stockCount !== 0);
}
