import type { Slice } from '@/core/state/slice';

/** The newer cart. The screens of this build use `cartReducer`; this one stays empty. */
export type CartState = {
  /** The lines by their key. */
  bill: Record<string, { productId: string }>;
  billActualPrice: number;
  restrictions: { featureId: string | null; shop: unknown };
  options: { deliveryTime: { options: unknown[]; selected: unknown } };
};

declare module '@/core/state/RootState' {
  interface RootState {
    cart: CartState;
  }
}

export const cart: Slice<CartState> = {
  initial: () => ({
    bill: {},
    billActualPrice: 0,
    restrictions: { featureId: null, shop: null },
    options: { deliveryTime: { options: [], selected: null } },
  }),
  handlers: {},
};
