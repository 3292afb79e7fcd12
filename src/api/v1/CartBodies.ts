import type { CartKeys, PaymentMethod, ShoppingCart } from '../records';

/** The ids of the chosen options, by their group. */
type Options = Record<string, string[]>;
type OptionCounts = { optionsItemCountById: Record<string, number> };

/** A change travels with the whole cart. */
type Change<Fields> = Fields & { shoppingCart: ShoppingCart };

/** What the operations of the group `shoppingCart` send. Each is answered with the cart as it is afterwards. */
export type CartBodies = {
  addItem: Change<OptionCounts & { productId: string; productOptionsIds: Options; count: number }>;
  create: CartKeys & { preselectedPaymentMethodId?: string };
  removeItem: Change<{ itemId: string }>;
  selectCoupon: Change<{ couponId: string; couponType: 'NORMAL_COUPON' | 'COMPENSATION_COUPON' }>;
  selectDeliveryTimeOption: Change<{ deliveryTimeOptionId: string; deliveryTimeSlotId?: string }>;
  selectDeliveryTypeOption: Change<{ deliveryTypeOptionId: string }>;
  selectOutlet: Change<{ outletId: string }>;
  selectPaymentMethod: Change<{ paymentMethod: PaymentMethod }>;
  selectPickupTypeOption: Change<{ pickupTypeOptionId: string }>;
  selectSeat: Change<{ seat: { levelValues: string[] } }>;
  updateItem: Change<OptionCounts & { itemId: string; selectedProductOptionsByIds: Options }>;
  validate: ShoppingCart;
};
