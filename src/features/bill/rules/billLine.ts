/*
 * Makes a bill line from a product and the options chosen for it, and prices the line anew when
 * the choice changes. A selection of either shape first becomes a list of option groups, and the
 * line's price is summed from those groups on top of the bare unit price. That bare price stays on
 * the line, so a later change starts from it and not from a price that already holds options.
 */
import type { OptionItem, ProductRecord, ShopRecord } from '@/api/records';

export type OptionGroup = { optionName: string; optionItems: OptionItem[] };
/** The chosen items of a product's only group, or those of each group by its name. None chosen: the defaults. */
export type OptionSelection = OptionItem[] | Record<string, OptionItem[] | undefined>;

export type BillLine = ProductRecord & {
  productBillKey: string;
  productId: string;
  productName: string;
  /** Of one unit, without options; `price` is with them. */
  originalPrice: number;
  count: number;
  selectedOptions: OptionGroup[];
  optionsLinkName: string;
  deliveryCategory: string;
  /** The shop's id. */
  productCategoryId: string;
};

/**
 * A missing or null list of items counts as one without defaults, so callers get an array in every
 * case.
 */
const defaultsOf = (items: OptionItem[] | null | undefined) =>
  items?.filter(({ defaultOption }) => defaultOption) ?? [];

export const doesProductWithOptions = (product: ProductRecord) => !!product.optionsList?.length;
export const findDefaultOption = (product: ProductRecord) => defaultsOf(product.options?.items);

/**
 * Only the groups named in the selection come out, in the order of its keys. A name with no items
 * gets that group's defaults, and a name the product doesn't list gets an empty group.
 */
export const prepareListOptions = (
  selection: Record<string, OptionItem[] | undefined>,
  { optionsList }: ProductRecord,
): OptionGroup[] =>
  Object.entries(selection).map(([optionName, items]) => ({
    optionName,
    optionItems: items?.length
      ? items
      : defaultsOf(optionsList?.find(({ name }) => name === optionName)?.items),
  }));

/**
 * Takes whole groups and bare items mixed; an item without a price adds nothing. A base of 10 with
 * items of 2 and 0.5 gives 12.5. Nothing is rounded here.
 */
export const getProductPriceWithOptionsPrice = (basePrice: number, options: (OptionGroup | OptionItem)[]) =>
  options
    .flatMap(option => ('optionItems' in option ? option.optionItems : option))
    .reduce((sum, { price }) => sum + (price || 0), basePrice);

/**
 * A list speaks for `product.options`, a record for the groups of `optionsList`; that is why only
 * the list takes its name from the product.
 */
function groupsOf(selection: OptionSelection, product: ProductRecord): OptionGroup[] {
  if (!Array.isArray(selection)) return prepareListOptions(selection, product);
  const optionItems = selection.length > 0 ? selection : findDefaultOption(product);
  return [{ optionName: product.options?.name ?? '', optionItems }];
}

/**
 * `product.price` must be the price without options: passing a finished line would count its
 * options twice.
 */
export function createBillProduct(
  product: ProductRecord & { count?: number },
  productBillKey: string,
  selection: OptionSelection | undefined,
  shop: ShopRecord,
): BillLine {
  const hasOptions = doesProductWithOptions(product);
  const selectedOptions = hasOptions ? groupsOf(selection ?? [], product) : [];
  return {
    ...product,
    productBillKey,
    productId: product.id,
    productName: product.name,
    originalPrice: product.price,
    price: getProductPriceWithOptionsPrice(product.price, selectedOptions),
    count: product.count || 1,
    selectedOptions,
    optionsLinkName: (hasOptions && product.options?.linkName) || '',
    deliveryCategory: shop.deliveryType ?? '',
    productCategoryId: shop.id,
  };
}

/** A list replaces the items of the first group, a record all groups. The price is that of all that stay. */
export function withOptions(line: BillLine, selection: OptionSelection): BillLine {
  const [first, ...others] = line.selectedOptions;
  const selectedOptions = Array.isArray(selection)
    ? [{ optionName: first?.optionName ?? '', optionItems: selection }, ...others]
    : prepareListOptions(selection, line);
  // Starting from `originalPrice` keeps repeated changes from piling up: a unit of 10 with an
  // option of 2 costs 12, and with one of 3 instead it costs 13, not 15.
  return {
    ...line,
    selectedOptions,
    price: getProductPriceWithOptionsPrice(line.originalPrice, selectedOptions),
  };
}
