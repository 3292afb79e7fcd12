import { plain } from '@/core/state/maps/plain';
import type { RootState } from '@/core/state/RootState';

/*
 * What payments ask of the newer cart and of the carts that the server keeps. No screen of this build fills
 * them, so payments go by the price and the product that their caller names.
 */
export const getBillActualPrice = (state: RootState) => state.cart.billActualPrice;
export const selectFirstProductId = (state: RootState) =>
  Object.values(plain(state.cart.bill))[0]?.productId ?? null;
/** The server's cart that the guest is filling. */
export const getSelectedCart = (state: RootState) => state.appCore.shoppingCart.selectedCart;
