import type { ProductRecord } from '@/api/records';

/** Without one, a product can't be sold: nobody could say what it costs. */
export const hasPrice = ({ price }: { price?: unknown }) =>
  !!String(price ?? '').trim() && Number.isFinite(Number(price));

type Priced = Pick<ProductRecord, 'id' | 'price' | 'allowMembershipDiscounts'>;

/** A line as its product is sold now. The very same one, unless what it costs has changed. */
export function atTodaysPrice<Line extends Priced>(line: Line, products: Priced[]): Line {
  const product = products.find(({ id }) => id === line.id);
  if (!product || !hasPrice(product)) return line;
  const { price, allowMembershipDiscounts = false } = product;
  const isSame = price === line.price && allowMembershipDiscounts === !!line.allowMembershipDiscounts;
  return isSame ? line : { ...line, price, allowMembershipDiscounts };
}
