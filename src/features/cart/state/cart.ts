import type { Slice } from '@/core/state/slice';

/** The newer cart. The screens of this build use `cartReducer`; this one stays empty. */
export type CartState = {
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
    restrictions: { featureId: null, shop: null },
    options: { deliveryTime: { options: [], selected: null } },
  }),
  handlers: {},
};
