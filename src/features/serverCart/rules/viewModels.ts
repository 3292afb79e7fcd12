import type { CartCoupon, CartDeliveryType, PaymentMethod } from '@/api/records';
import { DeliveryTypes, type ShoppingCartCouponType } from './cartKinds';

/* The choices of a cart as a screen would list them: each knows how it is selected. */

export function ShoppingCartDeliveryTypeOption(
  shoppingCartId: string,
  data: CartDeliveryType,
  onSelect: (shoppingCartId: string, optionId: string) => void,
) {
  const { id, name, type, description, selected } = data;
  return {
    shoppingCartId,
    data,
    onSelect,
    id,
    name,
    type,
    description,
    selected,
    isPickup: type === DeliveryTypes.PICKUP,
    isSeatDelivery: type === DeliveryTypes.SEAT,
    isVirtual: type === DeliveryTypes.VIRTUAL,
    isHomeDelivery: type === DeliveryTypes.HOMEDELIVERY,
    select: () => onSelect(shoppingCartId, id),
  };
}

export const ShoppingCartCoupon = (
  shoppingCartId: string,
  data: CartCoupon,
  onSelect: (shoppingCartId: string, couponId: string, couponType: ShoppingCartCouponType) => void,
  couponType: ShoppingCartCouponType,
) => ({
  ...data,
  shoppingCartId,
  data,
  onSelect,
  couponType,
  select() {
    if (data.available && !data.selected) onSelect(shoppingCartId, data.id, couponType);
  },
});

export const ShoppingCartPaymentMethod = (
  data: PaymentMethod,
  onSelect: (method: PaymentMethod) => void,
) => ({
  ...data,
  data,
  select: () => onSelect(data),
});

export const isLimitedMultipleOptions = ({
  maximumSelectedCount,
}: {
  maximumSelectedCount?: number | null;
}) => (maximumSelectedCount ?? 0) > 0;

export const isToday = (date: Date | number = Date.now()) =>
  new Date(date).toDateString() === new Date().toDateString();
