/*
 * Reads and changes the coupons and stamp cards held on the guest. Activating or consuming looks a
 * coupon up by id and edits it in place, so the next listing shows the change.
 */
import { asAsked } from '../state/catalogue';
import type { Guest } from '../state/guests';
import type { Endpoints } from '../wire/endpoint';
import { Refusal, withId } from '../wire/Refusal';

export const couponsEndpoints: Endpoints = {
  'GET /coupons': ({ guest, query }) => asAsked(guest.coupons, query),

  // Its release time has come, or the guest has scratched it open.
  'GET /coupons/{id}/activate': ({ guest, id }) => {
    const coupon = findCoupon(guest, id);
    coupon.scratchable = false;
    delete coupon.releaseTime;
    return { couponId: coupon.id };
  },

  'GET /coupons/{id}/consume': ({ guest, id }) => {
    const coupon = findCoupon(guest, id);
    if (coupon.consumeTime) throw new Refusal(400, 'Etu on jo käytetty');
    // The time is also the mark of use: the check above refuses a coupon that has one, so it has
    // to run before this line.
    coupon.consumeTime = Date.now();
    return { couponId: coupon.id, consumeTime: coupon.consumeTime, coupon };
  },

  'GET /coupons/ticketed': () => [],
  'GET /venues/{id}/coupons': ({ guest }) => guest.coupons,

  'GET /stampcards': ({ guest, query }) => asAsked(guest.stampCards, query),
  'GET /stampcards/{id}': ({ guest, id }) => withId(guest.stampCards, id, 'stamp card'),
};

const findCoupon = ({ coupons }: Guest, id: string) => withId(coupons, id, 'coupon');
