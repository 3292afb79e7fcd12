import type { Slice } from '@/core/state/slice';

/** The coupon that a new server cart applies when it has none. */
export type PreselectedCoupon = { preselectedCouponId: string | null };

export const coupons: Slice<PreselectedCoupon> = {
  initial: () => ({ preselectedCouponId: null }),
  handlers: {},
};

/** The carts that the server keeps. No screen of this build makes one. */
export type ShoppingCartState = {
  carts: Record<string, unknown>[];
  selectedCart: Record<string, unknown> | null;
  addItemToCart: { mainProduct: unknown; recommendedProducts: unknown[] };
  productOptionsDialog: { edit: boolean; product: unknown; item: unknown };
  deliveryFreeText: string;
};

export const shoppingCart: Slice<ShoppingCartState> = {
  initial: () => ({
    carts: [],
    selectedCart: null,
    addItemToCart: { mainProduct: null, recommendedProducts: [] },
    productOptionsDialog: { edit: false, product: null, item: null },
    deliveryFreeText: '',
  }),
  handlers: {},
};
