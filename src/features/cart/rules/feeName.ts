import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';

/** What the fee is called on the cart page. */
export const feeName = (deliveryType: string | null) =>
  sameDeliveryType(deliveryType, DELIVERY_TYPES.SEAT) ? texts.cartDeliveryPrice : texts.cartPriceForDelivery;
