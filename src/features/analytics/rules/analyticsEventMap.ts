import type { UserProfile } from '@/api/records';
import type { ActionOf, ActionType } from '@/core/state/Actions';
import type { EventParams } from '@/platform/analyticsServices/contract';
import { EVENTS } from './events';

/* The events that the newer generation doesn't share. */
const STAR_VENUE = 'star_venue';
const STAR_EVENT = 'star_event';
const USING_COUPONS = 'using_coupon';
const SUBMITTING_PURCHASE_ORDER = 'submitting_purchase_order';
const BUY_MEMBERSHIP_PURCHASE = 'buy_membership_purchase';
const CURRENT_MEMBERSHIP_PURCHASE = 'current_membership_purchase';
const REMOVING_PAYMENT_METHOD = 'removing_payment_method';
const ADDING_PAYMENT_METHOD = 'adding_payment_method';
const ADDING_TO_SHOPPING_CART = 'adding_to_shopping_cart';
const INSERTING_PROMOCODE = 'inserting_promocode';

export type AnalyticsEvent = [name: string, params?: EventParams];

const pushEvent = ({ pn }: Pick<ActionOf<'ADD_APP_ACTIVE_PN'>, 'pn'>): AnalyticsEvent => [
  pn.userInteraction ? EVENTS.PN_IS_OPENED : EVENTS.PN_IS_RECEIVED,
  { type: pn.data?.tavlero?.type, alert: pn.data?.tavlero?.alert },
];

/** The event that an action stands for, if it has the flag `analytics`. A request hands the flag to its outcomes. */
export const analyticsEventMap: { [Type in ActionType]?: (action: ActionOf<Type>) => AnalyticsEvent } = {
  SET_ROUTE: ({ route }) => {
    const featureType = 'feature' in route ? route.feature?.type : undefined;
    return [EVENTS.VIEW_OPENED, { scene_title: route.analyticsName, ...(featureType && { featureType }) }];
  },

  LOG_IN_SUCCESS: () => [EVENTS.LOGIN_WITH_FACEBOOK],
  VERIFY_EMAIL_SUCCESS: ({ serverResponse }) => [EVENTS.LOGIN_WITH_EMAIL, { email: serverResponse?.email }],
  SIGN_OUT_SUCCESS: () => [EVENTS.SIGN_OUT],

  STAR_VENUE_SUCCESS: ({ serverResponse }) => [STAR_VENUE, { venue_id: serverResponse?.venueId }],
  STAR_EVENT_SUCCESS: ({ serverResponse }) => [
    STAR_EVENT,
    { event_id: serverResponse?.eventId, starred: String(serverResponse?.starred) },
  ],

  CONSUME_COUPON_REQUEST: ({ couponId }) => [USING_COUPONS, { coupon_id: couponId }],
  BUY_MEMBERSHIP_SUCCESS: ({ serverResponse }) => {
    const profile: (UserProfile & { memberLevel?: number }) | undefined = serverResponse?.profile;
    return [
      BUY_MEMBERSHIP_PURCHASE,
      { memberLevel: profile?.memberLevel ?? profile?.membership?.memberLevel },
    ];
  },
  GET_ACTIVE_MEMBERSHIP_SUCCESS: ({ serverResponse }) => [
    CURRENT_MEMBERSHIP_PURCHASE,
    { active_memberShip_level: serverResponse?.memberLevel },
  ],

  REGISTER_STRIPE_CARD_SUCCESS: ({ serverResponse: reply }) => [
    ADDING_PAYMENT_METHOD,
    { payment_code: reply && 'methodCode' in reply ? reply.methodCode : undefined },
  ],
  REMOVE_CREDIT_CARD_SUCCESS: ({ cardId }) => [REMOVING_PAYMENT_METHOD, { cardId }],

  ADD_TO_CART: ({ product }) => [ADDING_TO_SHOPPING_CART, { product_id: product.id }],
  GET_PROMO_CODE_REQUEST: ({ promoCode }) => [INSERTING_PROMOCODE, { promocode: promoCode }],
  SUBMIT_ORDER_SUCCESS: ({ serverResponse: reply }) => [
    SUBMITTING_PURCHASE_ORDER,
    { order_id: (reply && 'submittedOrder' in reply ? reply.submittedOrder : reply)?.id },
  ],

  // Only an order whose answer was lost has the flag here.
  SET_ORDER_INFO: ({ orderInfo }) => [SUBMITTING_PURCHASE_ORDER, { order_id: orderInfo.id }],

  ADD_APP_ACTIVE_PN: pushEvent,
  ADD_APP_BG_PN: pushEvent,
  ADD_USER_INTERACTION_PN: pushEvent,
  SEND_PN_TO_ANALYTICS: pushEvent,
};
