/** How a shop brings its products to the guest. A cart has the delivery type of its shop. */
export const DELIVERY_TYPES = { SEAT: 'SEAT', PICKUP: 'PICKUP', VIRTUAL: 'VIRTUAL' } as const;

/** Shops write their delivery type in any letter case. */
export const sameDeliveryType = (one?: string | null, other?: string | null) =>
  one?.toUpperCase() === other?.toUpperCase();
