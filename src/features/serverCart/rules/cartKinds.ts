export const DeliveryTypes = {
  PICKUP: 'PICKUP',
  SEAT: 'SEAT',
  VIRTUAL: 'VIRTUAL',
  HOMEDELIVERY: 'HOMEDELIVERY',
} as const;

export const ShoppingCartCouponTypes = {
  NORMAL_COUPON: 'NORMAL_COUPON',
  COMPENSATION_COUPON: 'COMPENSATION_COUPON',
} as const;
export type ShoppingCartCouponType = keyof typeof ShoppingCartCouponTypes;
