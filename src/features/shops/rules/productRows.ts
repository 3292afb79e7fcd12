import type { ProductRecord, ShopRecord } from '@/api/records';

/** A category's heading, or a product. */
export type ProductRow = { key: string } & ({ text: string } | { product: ProductRecord });

/** Categories named "0" or "12" go before the others. */
const rankOf = (category: string) => {
  if (category === '') return -1;
  return /^(0|[1-9]\d*)$/.test(category) ? Number(category) : Number.MAX_SAFE_INTEGER;
};

/** What a shop has for sale: first the products without a category, then each category as it first comes up. */
export function productRows(shop: Partial<Pick<ShopRecord, 'products'>>, products: ProductRecord[]) {
  const sold = new Set(shop.products);
  const categories = new Map<string, ProductRow[]>();
  for (const product of products) {
    if (!sold.has(product.id) || !product.stockCount || !product.published) continue;
    const text = product.category ?? '';
    const rows = categories.get(text) ?? (text ? [{ key: `category_${text}`, text }] : []);
    rows.push({ key: `product_${product.id}`, product });
    categories.set(text, rows);
  }
  return [...categories].sort(([one], [other]) => rankOf(one) - rankOf(other)).flatMap(([, rows]) => rows);
}
