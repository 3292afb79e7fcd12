/** All ways in which the platform delivers. A cart knows the first three. */
export const DELIVERY_TYPES = {
  SEAT: 'SEAT',
  PICKUP: 'PICKUP',
  VIRTUAL: 'VIRTUAL',
  HOME: 'HOMEDELIVERY',
} as const;

/** In any letter case; anything but a text is no delivery type. */
export const isHomeDelivery = (value: unknown) =>
  typeof value === 'string' && value.toUpperCase() === DELIVERY_TYPES.HOME;
