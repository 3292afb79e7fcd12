// The values of fields in the server's booking and point-of-sale records. Those with equal members are still types of
// their own: one record's status doesn't fit another's.

export enum AccommodationBookingDetailsDtoStatusEnum {
  CART = 'CART',
  RESERVED = 'RESERVED',
  CONFIRMED = 'CONFIRMED',
  TIMEOUT = 'TIMEOUT',
  ABORTED = 'ABORTED',
  CANCELLED = 'CANCELLED',
  ERROR = 'ERROR',
  ARRIVED = 'ARRIVED',
  NOSHOW = 'NO_SHOW',
}

export enum ActivityBookingDetailsDtoStatusEnum {
  CART = 'CART',
  RESERVED = 'RESERVED',
  CONFIRMED = 'CONFIRMED',
  TIMEOUT = 'TIMEOUT',
  ABORTED = 'ABORTED',
  CANCELLED = 'CANCELLED',
  ERROR = 'ERROR',
  ARRIVED = 'ARRIVED',
  NOSHOW = 'NO_SHOW',
}

export enum BookingDetailsDtoStatusEnum {
  CART = 'CART',
  RESERVED = 'RESERVED',
  CONFIRMED = 'CONFIRMED',
  TIMEOUT = 'TIMEOUT',
  ABORTED = 'ABORTED',
  CANCELLED = 'CANCELLED',
  ERROR = 'ERROR',
  ARRIVED = 'ARRIVED',
  NOSHOW = 'NO_SHOW',
}

export enum CarRentalBookingDetailsDtoStatusEnum {
  CART = 'CART',
  RESERVED = 'RESERVED',
  CONFIRMED = 'CONFIRMED',
  TIMEOUT = 'TIMEOUT',
  ABORTED = 'ABORTED',
  CANCELLED = 'CANCELLED',
  ERROR = 'ERROR',
  ARRIVED = 'ARRIVED',
  NOSHOW = 'NO_SHOW',
}

export enum RouteBookingDetailsDtoStatusEnum {
  CART = 'CART',
  RESERVED = 'RESERVED',
  CONFIRMED = 'CONFIRMED',
  TIMEOUT = 'TIMEOUT',
  ABORTED = 'ABORTED',
  CANCELLED = 'CANCELLED',
  ERROR = 'ERROR',
  ARRIVED = 'ARRIVED',
  NOSHOW = 'NO_SHOW',
}

export enum AccommodationBookingDetailsDtoPaidTypeEnum {
  PAIDINFULL = 'PAID_IN_FULL',
  DEPOSIT = 'DEPOSIT',
  FREE = 'FREE',
  NOTPAID = 'NOT_PAID',
  OVERPAID = 'OVERPAID',
  REFUND = 'REFUND',
}

export enum ActivityBookingDetailsDtoPaidTypeEnum {
  PAIDINFULL = 'PAID_IN_FULL',
  DEPOSIT = 'DEPOSIT',
  FREE = 'FREE',
  NOTPAID = 'NOT_PAID',
  OVERPAID = 'OVERPAID',
  REFUND = 'REFUND',
}

export enum CarRentalBookingDetailsDtoPaidTypeEnum {
  PAIDINFULL = 'PAID_IN_FULL',
  DEPOSIT = 'DEPOSIT',
  FREE = 'FREE',
  NOTPAID = 'NOT_PAID',
  OVERPAID = 'OVERPAID',
  REFUND = 'REFUND',
}

export enum RouteBookingDetailsDtoPaidTypeEnum {
  PAIDINFULL = 'PAID_IN_FULL',
  DEPOSIT = 'DEPOSIT',
  FREE = 'FREE',
  NOTPAID = 'NOT_PAID',
  OVERPAID = 'OVERPAID',
  REFUND = 'REFUND',
}

export enum ActivityBookingDetailsDtoBookedPickupPricingTypeEnum {
  FREE = 'FREE',
  PERBOOKING = 'PER_BOOKING',
  PERPERSON = 'PER_PERSON',
}

export enum ActivityBookingDetailsDtoBookedDropoffPricingTypeEnum {
  FREE = 'FREE',
  PERBOOKING = 'PER_BOOKING',
  PERPERSON = 'PER_PERSON',
}

export enum ActivityDtoPickupPricingTypeEnum {
  FREE = 'FREE',
  PERBOOKING = 'PER_BOOKING',
  PERPERSON = 'PER_PERSON',
}

export enum ActivityDtoDropoffPricingTypeEnum {
  FREE = 'FREE',
  PERBOOKING = 'PER_BOOKING',
  PERPERSON = 'PER_PERSON',
}

export enum AvailabilityItemCapacityDtoCapacityTypeEnum {
  LIMITED = 'LIMITED',
  UNLIMITED = 'UNLIMITED',
}

export enum BookingNoteDtoTypeEnum {
  GENERAL = 'GENERAL',
  FINANCE = 'FINANCE',
  OPERATIONS = 'OPERATIONS',
}

export enum LineItemDtoTypeEnum {
  ROOMTYPE = 'ROOM_TYPE',
  PRICINGCATEGORY = 'PRICING_CATEGORY',
  DEPARTUREPRICINGCATEGORY = 'DEPARTURE_PRICING_CATEGORY',
  VEHICLETYPE = 'VEHICLE_TYPE',
  PICKUP = 'PICKUP',
  DEPARTUREPICKUP = 'DEPARTURE_PICKUP',
  DROPOFF = 'DROPOFF',
  DEPARTUREDROPOFF = 'DEPARTURE_DROPOFF',
  PICKUPANDDROPOFF = 'PICKUP_AND_DROPOFF',
  PRICINGCATEGORYPEAK = 'PRICING_CATEGORY_PEAK',
  PRICINGCATEGORYFARECLASS = 'PRICING_CATEGORY_FARECLASS',
  PRICINGCATEGORYFARECLASSPEAK = 'PRICING_CATEGORY_FARECLASS_PEAK',
  EXTRA = 'EXTRA',
}

export enum PosDTOPlatformEnum {
  APNS = 'APNS',
  APNSSANDBOX = 'APNS_SANDBOX',
  ADM = 'ADM',
  GCM = 'GCM',
  BAIDU = 'BAIDU',
  WNS = 'WNS',
  MPNS = 'MPNS',
}

export enum PosPosDTOPlatformEnum {
  APNS = 'APNS',
  APNSSANDBOX = 'APNS_SANDBOX',
  ADM = 'ADM',
  GCM = 'GCM',
  BAIDU = 'BAIDU',
  WNS = 'WNS',
  MPNS = 'MPNS',
}

export enum RouteLegDtoDistanceUnitEnum {
  METERS = 'METERS',
  KILOMETERS = 'KILOMETERS',
}
