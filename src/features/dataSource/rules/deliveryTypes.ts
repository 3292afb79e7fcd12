/** All ways in which the platform delivers. A cart knows the first three. */
export const DELIVERY_TYPES = {
  SEAT: 'SEAT',
  PICKUP: 'PICKUP',
  VIRTUAL: 'VIRTUAL',
  HOME: 'HOMEDELIVERY',
} as const;

/** Shops write their delivery type in any letter case. */
export const sameDeliveryType = (one?: string | null, other?: string | null) =>
  one?.toUpperCase() === other?.toUpperCase();

/** Anything but a text is no delivery type. */
export const uppercaseDelivery = (value: unknown) => (typeof value === 'string' ? value.toUpperCase() : '');

const isDelivery = (type: string) => (value: unknown) => uppercaseDelivery(value) === type;
export const isHomeDelivery = isDelivery(DELIVERY_TYPES.HOME);
export const isPickupDelivery = isDelivery(DELIVERY_TYPES.PICKUP);
export const isSeatDelivery = isDelivery(DELIVERY_TYPES.SEAT);
export const isVirtualDelivery = isDelivery(DELIVERY_TYPES.VIRTUAL);
