import { List, Map } from 'immutable';
import type { ProductRecord, ShopRecord } from '@/api/records';
import { getRandomId } from '@/core/helpers/getRandomId';
import { round } from '@/core/helpers/round';
import { actionTypes } from '@/core/state/actionTypes';
import { setFields } from '@/core/state/maps/setFields';
import type { Handlers } from '@/core/state/slice';
import { atTodaysPrice } from '../rules/atTodaysPrice';
import { TAKE_PRICES } from './cartActions';
import type { Cart, CartLine, CartProduct, ProductsCounter } from './CartFields';
import { tieDiscount } from './cartPromoCode';

type Piece = Pick<CartLine, 'id' | 'subId'>;

/** Counts and sums are always those of the lines, which are what an order sends. */
const withLines = (cart: Cart, lines: List<CartLine>) =>
  setFields(cart, {
    userCartProducts: lines,
    totalItemsCount: lines.reduce((count, line) => count + line.count, 0),
    userCartSummary: lines.reduce((sum, line) => round(sum + line.price * line.count), 0),
  });

const indexOf = (lines: List<CartLine>, { id, subId = '' }: Piece) =>
  lines.findIndex(line => line.id === id && (line.subId ?? '') === subId);

function withPieces(lines: List<CartLine>, index: number, change: number) {
  const line = lines.get(index)!;
  return lines.set(index, { ...line, count: line.count + change });
}

function countPiece(counter: ProductsCounter, shopId: string | null, productId: string, change: number) {
  if (!shopId) return counter;
  const products = counter.get(shopId, Map<string, number>());
  const count = products.get(productId, 0) + change;
  return counter.set(shopId, count > 0 ? products.set(productId, count) : products.delete(productId));
}

function add(cart: Cart, product: CartProduct, shop?: ShopRecord): Cart {
  const { id } = product;
  const lines = cart.get('userCartProducts');
  const shopId = shop?.id ?? cart.get('restrictions').get('shopId');
  const counted = cart.update('productsCounter', counter => countPiece(counter, shopId, id, 1));
  const line = { ...product, count: 1 };

  if (product.selectedOption != null) {
    const withOption = { ...line, subId: `${id}_${getRandomId()}` };
    return withLines(counted, lines.push(withOption)).set('productWithOptions', null);
  }
  const index = indexOf(lines, { id });
  return withLines(counted, index < 0 ? lines.push(line) : withPieces(lines, index, 1));
}

function remove(cart: Cart, piece: Piece): Cart {
  const lines = cart.get('userCartProducts');
  const index = indexOf(lines, piece);
  if (index < 0) return cart;

  const restrictions = cart.get('restrictions');
  const counted = cart.update('productsCounter', counter =>
    countPiece(counter, restrictions.get('shopId'), piece.id, -1),
  );
  const left = lines.get(index)!.count > 1 ? withPieces(lines, index, -1) : lines.delete(index);
  const next = withLines(counted, left);
  return left.isEmpty()
    ? next.set('restrictions', setFields(restrictions, { deliveryCategory: null, shopId: null }))
    : next;
}

/** A new choice of options for a line. Its `subId` outweighs its place, which another device may have changed. */
function update(cart: Cart, product: Partial<CartLine>, place: number): Cart {
  const lines = cart.get('userCartProducts');
  const index = product.subId ? lines.findIndex(({ subId }) => subId === product.subId) : place;
  const line = index < 0 ? undefined : lines.get(index);
  const updated = line ? lines.set(index, { ...line, ...product, count: line.count }) : lines;
  return withLines(cart, updated).set('productWithOptions', null);
}

function reprice(cart: Cart, products: ProductRecord[]): Cart {
  const lines = cart.get('userCartProducts');
  const repriced = lines.map(line => atTodaysPrice(line, products));
  // The window that asks for its options has a copy of it.
  const next = cart.update('productWithOptions', open => open && atTodaysPrice(open, products));
  return repriced === lines ? next : withLines(next, repriced);
}

export const lineHandlers: Handlers<Cart> = {
  [actionTypes.ADD_TO_CART]: (cart, { product, shop }) =>
    tieDiscount(add(cart, product, shop)).set('filledHere', true),
  [actionTypes.REMOVE_FROM_CART]: (cart, { product }) => remove(cart, product),
  [actionTypes.UPDATE_CART_PRODUCT]: (cart, { product, index }) => update(cart, product, index),
  [TAKE_PRICES]: (cart, { products }) => reprice(cart, products),
  [actionTypes.CLEAR_CART]: cart => withLines(cart, List()).set('productsCounter', Map()),
  [actionTypes.SET_PRODUCT_WITH_OPTIONS]: (cart, { product }) =>
    cart.set('productWithOptions', product ?? null),
};
