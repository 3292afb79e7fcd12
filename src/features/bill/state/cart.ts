/*
 * Joins four groups of handlers into the cart slice, which starts from an empty cart; if two
 * groups shared an action type, the later spread would win.
 */
import type { Slice } from '@/core/state/slice';
import { billHandlers } from './billHandlers';
import type { CartState } from './CartState';
import { deliveryHandlers } from './deliveryHandlers';
import { discountHandlers } from './discountHandlers';
import { emptyCart } from './emptyCart';
import { purchaseHandlers } from './purchaseHandlers';

export const cart: Slice<CartState> = {
  initial: emptyCart,
  handlers: { ...billHandlers, ...deliveryHandlers, ...discountHandlers, ...purchaseHandlers },
};
