import type { CartKeys } from '@/api/records';
import type { RootState } from '@/core/state/RootState';
import {
  getCurrentShopProducts,
  selectProductsById,
  selectProductsList,
} from '@/features/market/state/products';

const KEYS = ['merchantId', 'venueId', 'featureId', 'userId', 'outletId'] as const;
const cartsOf = ({ appCore }: RootState) => appCore.shoppingCart.carts;

export const getCart = (cartId: string) => (state: RootState) =>
  cartsOf(state).find(({ id }) => String(id) === cartId);
export const getCartByIds = (ids: CartKeys) => (state: RootState) =>
  cartsOf(state).find(cart => KEYS.every(key => cart[key] === ids[key]));
export const getDeliveryFreeText = ({ appCore }: RootState) => appCore.shoppingCart.deliveryFreeText;
export const getPreselectedCouponId = ({ appCore }: RootState) => appCore.coupons.preselectedCouponId;
export { getSelectedPaymentMethodId as getPreselectedPaymentMethodId } from '@/features/payments/state/paymentMethodSelectors';

export const getOutletProducts = (outletId: string) => (state: RootState) =>
  getCurrentShopProducts(outletId)(state).flatMap(id => selectProductsById(state)[id] ?? []);

/* No cart can be made without these two, so they throw. */

export function getMerchantId(state: RootState) {
  const merchantId = selectProductsList(state)[0]?.merchantId;
  if (!merchantId) throw new Error('No merchant id found from products.');
  return merchantId;
}

export function getUserId({ user }: RootState) {
  if (!user.profile.id) throw new Error('No user id found.');
  return user.profile.id;
}
