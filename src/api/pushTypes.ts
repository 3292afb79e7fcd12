import type { PushType } from './records';

/* The types that the older push layer knows. It has no handler for the last. */
export const TYPE_ORDERSTATUS = 'orderstatus' satisfies PushType;
export const TYPE_UPDATEPRODUCTS = 'updateproducts' satisfies PushType;
export const TYPE_MARKETINGMESSAGE = 'marketingmessage' satisfies PushType;
export const TYPE_DISCOUNTACCOUNT = 'discountaccount' satisfies PushType;
export const TYPE_PROFILEUPDATED = 'profileupdated' satisfies PushType;
export const TYPE_UPDATE_COUPONS = 'updatecoupons' satisfies PushType;
export const TYPE_UPDATE_TICKETS = 'updatetickets' satisfies PushType;
export const TYPE_UPDATE_STAMPS = 'updatestamps' satisfies PushType;
export const TYPE_UPDATE_SUBMITTED_ORDER = 'updatesubmittedorder' satisfies PushType;
export const TYPE_NEWORDERS = 'neworders' satisfies PushType;

/** The types of the newer layer; `pushWatchers.ts` says which of them it acts on. */
export const newerPushTypes = {
  ORDER_STATUS: 'orderstatus',
  MARKETING_MESSAGE: 'marketingmessage',
  PROFILEUPDATED: 'profileupdated',
  UPDATE_COUPONS: 'updatecoupons',
  UPDATE_TICKETS: 'updatetickets',
  UPDATE_STAMPS: 'updatestamps',
  UPDATE_SUBMITTED_ORDER: 'updatesubmittedorder',
  UPDATE_TICKETED_COUPONS: 'updateticketedcoupons',
} as const satisfies Record<string, PushType>;
