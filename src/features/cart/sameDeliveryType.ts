/** Shops write their delivery type in any letter case. */
export const sameDeliveryType = (one?: string | null, other?: string | null) =>
  one?.toUpperCase() === other?.toUpperCase();
