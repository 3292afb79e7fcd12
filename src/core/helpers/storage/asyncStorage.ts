/**
 * Keys of the device's storage. Where a key stands in `constants.asyncStorageKeys` too, both mean the same value.
 * Values are texts, JSON where there is more than one.
 */
export const asyncStorage = {
  START_GUIDE_REVIEWED: 'startGuideReviewed',
  DEVICE_TOKEN: 'deviceToken',
  RECOMMEND_CODE_CREATION_TIME: 'recommendCodeCreationTime',
  APP_UNLOCK_KEY: 'appUnlockKey',
  USER_ID: 'userId',
  PROFILE: 'profile',
  CLIENT_TOKEN: 'clientToken',
  VERIFIED_EMAIL_SENT: 'verifiedEmailSent',
  VENUE_ID: 'VENUE_ID',
  SEAT_TO_VENUE: 'SEAT_TO_VENUE',
  LAST_PICKUP_POINT: 'LAST_PICKUP_POINT',
  PAYMENT_METHOD: 'PAYMENT_METHOD',
  UNSETTLED_ORDERS: 'UNSETTLED_ORDERS',
  UNSETTLED_MEMBERSHIP: 'UNSETTLED_MEMBERSHIP',
  WAITING_DISCOUNT: 'WAITING_DISCOUNT',
  CONFIGURATION: 'CONFIGURATION',
  USER_TICKETS: 'USER_TICKETS',
  TICKETS: 'TICKETS',
  ONGOING_NOTIFICATIONS: 'ONGOING_NOTIFICATIONS',
  READ_MESSAGES: 'READ_MESSAGES',
  DELIVERY_ADDRESS: 'DELIVERY_ADDRESS',
  READ_NEWS_BY_USER: 'READ_NEWS_BY_USER',
} as const;
