import type { PaymentMethod, SeatValue } from '@/api/records';
import { getRandomId } from '@/core/helpers/getRandomId';
import { plain } from '@/core/state/maps/plain';
import type { RootState } from '@/core/state/RootState';
import { selectSubmittedRoute } from '@/features/seats/state/seatSelectors';
import type { CartLine, CartRestrictions, PromoCodeDiscount } from '../state/CartFields';
import { selectDiscountWaits } from '../state/cartSelectors';

/** The cart copy: what a guest's devices share of the cart at one event or venue. */
export type SyncedCart = {
  summary: number;
  totalItemsCount: number;
  products: CartLine[];
  restrictions: CartRestrictions;
  deliveryTimeId: string | null;
  promoCodeDiscount: PromoCodeDiscount | null;
  promoCode: string | null;
  selectedCreditCard: Partial<PaymentMethod>;
  productsCounter: Record<string, Record<string, number>>;
  syncVersion: string | null;
  seatsSubmittedRoute: (SeatValue | null)[];
};

export const getVersionId = () => `cart_${getRandomId()}`;

export function getSyncedCart(state: RootState): SyncedCart {
  const cart = plain(state.cartReducer);
  const isTied = !selectDiscountWaits(state);
  return {
    summary: cart.userCartSummary,
    totalItemsCount: cart.totalItemsCount,
    products: cart.userCartProducts,
    restrictions: cart.restrictions,
    deliveryTimeId: cart.deliveryTimeId,
    promoCodeDiscount: isTied ? cart.promoCodeDiscount : null,
    promoCode: isTied ? cart.promoCode : null,
    selectedCreditCard: cart.selectedCreditCard,
    productsCounter: cart.productsCounter,
    syncVersion: cart.syncVersion,
    seatsSubmittedRoute: selectSubmittedRoute(state),
  };
}
