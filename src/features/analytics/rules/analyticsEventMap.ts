import type { UserProfile } from '@/api/records';
import type { ActionOf, ActionType } from '@/core/state/Actions';
import type { EventParams } from '@/platform/analyticsServices/contract';
import { EVENTS } from './events';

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

  STAR_VENUE_SUCCESS: ({ serverResponse }) => ['star_venue', { venue_id: serverResponse?.venueId }],
  STAR_EVENT_SUCCESS: ({ serverResponse }) => [
    'star_event',
    { event_id: serverResponse?.eventId, starred: String(serverResponse?.starred) },
  ],

  CONSUME_COUPON_REQUEST: ({ couponId }) => ['using_coupon', { coupon_id: couponId }],
  BUY_MEMBERSHIP_SUCCESS: ({ serverResponse }) => {
    const profile: (UserProfile & { memberLevel?: number }) | undefined = serverResponse?.profile;
    return [
      'buy_membership_purchase',
      { memberLevel: profile?.memberLevel ?? profile?.membership?.memberLevel },
    ];
  },
  GET_ACTIVE_MEMBERSHIP_SUCCESS: ({ serverResponse }) => [
    'current_membership_purchase',
    { active_memberShip_level: serverResponse?.memberLevel },
  ],

  REGISTER_STRIPE_CARD_SUCCESS: ({ serverResponse: reply }) => [
    'adding_payment_method',
    { payment_code: reply && 'methodCode' in reply ? reply.methodCode : undefined },
  ],
  REMOVE_CREDIT_CARD_SUCCESS: ({ cardId }) => ['removing_payment_method', { cardId }],

  ADD_TO_CART: ({ product }) => ['adding_to_shopping_cart', { product_id: product.id }],
  GET_PROMO_CODE_REQUEST: ({ promoCode }) => ['inserting_promocode', { promocode: promoCode }],
  SUBMIT_ORDER_SUCCESS: ({ serverResponse: reply }) => [
    'submitting_purchase_order',
    { order_id: (reply && 'submittedOrder' in reply ? reply.submittedOrder : reply)?.id },
  ],

  ADD_APP_ACTIVE_PN: pushEvent,
  ADD_APP_BG_PN: pushEvent,
  ADD_USER_INTERACTION_PN: pushEvent,
  SEND_PN_TO_ANALYTICS: pushEvent,
};
