import type { CartItem, ProductRecord, ShoppingCart } from '@/api/records';
import type { Slice } from '@/core/state/slice';
import * as routines from './shoppingCartRoutines';

/** The coupon that a new server cart applies when it has none. */
type PreselectedCoupon = { preselectedCouponId: string | null };

export const coupons: Slice<PreselectedCoupon> = {
  initial: () => ({ preselectedCouponId: null }),
  handlers: {
    [routines.preselectCoupon.type]: (_, { payload }) => ({ preselectedCouponId: payload.couponId }),
  },
};

/** The carts that the server keeps. No screen of this build makes one. */
type ShoppingCartState = {
  carts: ShoppingCart[];
  /** While there is one, every card payment charges its total. */
  selectedCart: ShoppingCart | null;
  addItemToCart: { mainProduct: ProductRecord | null; recommendedProducts: ProductRecord[] };
  productOptionsDialog: { edit: boolean; product: ProductRecord | null; item: CartItem | null };
  deliveryFreeText: string;
};

const initial = (): ShoppingCartState => ({
  carts: [],
  selectedCart: null,
  addItemToCart: { mainProduct: null, recommendedProducts: [] },
  productOptionsDialog: { edit: false, product: null, item: null },
  deliveryFreeText: '',
});

const without = ({ carts }: ShoppingCartState, cartId: string) => carts.filter(({ id }) => id !== cartId);
const take = (state: ShoppingCartState, cart: ShoppingCart) => ({
  ...state,
  carts: [...without(state, cart.id), cart],
  selectedCart: cart,
});

export const shoppingCart: Slice<ShoppingCartState> = {
  initial,
  handlers: {
    [routines.createCartSuccess.type]: (state, { payload }) => take(state, payload.shoppingCart),
    [routines.updateCart.type]: (state, { payload }) => take(state, payload.updatedShoppingCart),
    [routines.selectCartSuccess.type]: (state, { payload }) => ({
      ...state,
      selectedCart: payload.shoppingCart,
    }),
    [routines.removeCart.type]: (state, { payload }) => ({
      ...state,
      carts: without(state, payload.shoppingCartId),
    }),
    [routines.setDeliveryFreeText.type]: (state, { payload }) => ({ ...state, ...payload }),

    [routines.selectProduct.type]: (state, { payload: { product } }) => ({
      ...state,
      productOptionsDialog: { edit: false, product, item: null },
    }),
    [routines.editItem.type]: (state, { payload }) => ({
      ...state,
      productOptionsDialog: { edit: true, ...payload },
    }),
    [routines.clearSelectedProduct.type]: state => ({
      ...state,
      productOptionsDialog: initial().productOptionsDialog,
    }),
    [routines.showAddItemToCart.type]: (state, { payload }) => ({ ...state, addItemToCart: payload }),
    [routines.closeAddItemToCart.type]: state => ({ ...state, addItemToCart: initial().addItemToCart }),
  },
};
