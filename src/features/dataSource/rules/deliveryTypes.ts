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
export const isHomeDelivery = (value: unknown) =>
  typeof value === 'string' && sameDeliveryType(value, DELIVERY_TYPES.HOME);
