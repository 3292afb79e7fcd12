/*
 * Changes the lines of the bill in answer to actions and keeps the count per shop in step with
 * them. The handlers that change goods end in `priceBill`, which works out totals and discounts
 * anew from the lines, so none of them adjusts a price by itself. State is copied, never changed
 * in place. The first unit ties the bill to a shop, and removing the last one unties it.
 */
import type { ProductRecord, ShopRecord } from '@/api/records';
import type { Handlers } from '@/core/state/slice';
import {
  createBillProduct,
  doesProductWithOptions,
  withOptions,
  type OptionSelection,
} from '../rules/billLine';
import { priceBill } from '../rules/priceBill';
import { types } from './billTypes';
import type { CartState } from './CartState';
import { emptyCart } from './emptyCart';

type Counts = CartState['productCountByShop'];

/**
 * A shop or product not counted yet starts from 0, and a count never falls below 0.
 */
const counted = (counts: Counts, shopId: string, productId: string, change: number): Counts => ({
  ...counts,
  [shopId]: { ...counts[shopId], [productId]: Math.max(0, (counts[shopId]?.[productId] ?? 0) + change) },
});

/** A product without options has one line; of one with options each unit has its own. */
function addUnit(
  state: CartState,
  { shop, product }: { shop: ShopRecord; product: ProductRecord },
  options: OptionSelection,
  unitId: string,
): CartState {
  // Only a product without options is stored under its bare id, so this finds nothing for one with
  // options. Product "7" with unit id "ab" gets the key "7_ab".
  const held = state.bill.get(product.id);
  const key = !held && doesProductWithOptions(product) ? `${product.id}_${unitId}` : product.id;
  // A line already held keeps its own price and data; those of the newly added product are not
  // used.
  const line = held ?? createBillProduct(product, key, options, shop);
  // The count is set here whatever `product.count` says, so a new line starts at 1.
  return {
    ...state,
    bill: state.bill.set(key, { ...line, count: (held?.count ?? 0) + 1 }),
    productCountByShop: counted(state.productCountByShop, shop.id, product.id, 1),
  };
}

/** The first unit binds the bill. Keeping out the products of other shops is the caller's matter. */
const bound = (state: CartState, unitsBefore: number, { featureId, shop }: CartState['restrictions']) =>
  unitsBefore === 0 ? { ...state, restrictions: { featureId, shop } } : state;

export const billHandlers: Handlers<CartState> = {
  [types.ADD_TO_CART]: (state, { payload }) =>
    priceBill(
      addUnit(bound(state, state.billProductsCount, payload), payload, payload.options, payload.hashId),
    ),

  // An empty stack must not bind the bill to a shop, so it returns early. The index keeps the
  // units apart: a batch with id "h" gives "7_h_0" and "7_h_1".
  [types.BATCH_ADD_TO_CART]: (state, { payload }) =>
    payload.optionsStack.length === 0
      ? state
      : priceBill(
          payload.optionsStack.reduce<CartState>(
            (cart, options, index) => addUnit(cart, payload, options, `${payload.hashId}_${index}`),
            bound(state, payload.billProductsCount, payload),
          ),
        ),

  [types.REMOVE_FROM_CART]: (state, { payload: { shopId, productBillKey: key } }) => {
    const line = state.bill.get(key);
    // An unknown key, such as that of a line already gone, changes nothing.
    if (!line) return state;
    const bill =
      line.count > 1 ? state.bill.set(key, { ...line, count: line.count - 1 }) : state.bill.delete(key);
    // Counts go by the line's `productId`, since the key may have a unit id attached.
    return priceBill({
      ...state,
      bill,
      productCountByShop: counted(state.productCountByShop, shopId, line.productId, -1),
      restrictions: bill.isEmpty() ? emptyCart().restrictions : state.restrictions,
    });
  },

  [types.MODIFY_PRODUCT]: (state, { payload: { productBillKey: key, options } }) => {
    const line = state.bill.get(key);
    return line ? priceBill({ ...state, bill: state.bill.set(key, withOptions(line, options)) }) : state;
  },

  [types.CHECK_BILL_DATA]: (state, { payload }) => {
    const bill = state.bill.filter(({ productId }) => payload.shopProducts.includes(productId));
    // Counted from nothing, so products that were dropped leave no entry behind. The bound shop's
    // id comes first, and a line's own shop is used when there is none.
    const productCountByShop = [...bill.values()].reduce<Counts>(
      (counts, line) =>
        counted(counts, state.restrictions.shop?.id ?? line.productCategoryId, line.productId, line.count),
      {},
    );
    return priceBill({ ...state, bill, productCountByShop });
  },

  [types.RESET_PRODUCTS]: state => priceBill({ ...state, bill: state.bill.clear(), productCountByShop: {} }),
  [types.CLEAR]: emptyCart,
};
