/*
 * Sells, changes and ends the guest's membership, which lives in a single place,
 * `profile.membership`. Buying or entering a promo code puts a new record there, while updating
 * the card and stopping the renewal edit the record in place.
 */
import type { MembershipRecord } from '../../src/api/records';
import { sameCode } from '../state/codes';
import { newId } from '../state/Demo';
import { cardOf, type Guest } from '../state/guests';
import type { Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import { number, object, record } from '../wire/shape';
import { membership } from '../world/guest/membership';
import { isoDate } from '../world/times';

export const membershipEndpoints: Endpoints = {
  'GET /activemembership': ({ guest: { profile } }) => {
    const today = isoDate(Date.now());
    // Dates are compared as text. A membership that ends today still counts, and one without an
    // end date is taken to end today, so it doesn't lapse.
    const ended = (profile.membership?.endDateString ?? today) < today;
    return ended ? null : (profile.membership ?? null);
  },

  'GET /membershipproducts': ({ demo }) => demo.world.membershipProducts,

  // Paid with the stored card; the price is that of our own product. Who has been a member keeps the level.
  'POST /membership/start': withBody(
    object({ trackingCode: number, creationTime: number, paymentMethod: record, membership: record }),
    ({ demo, guest, body }) => {
      const { profile } = guest;
      // Sent again by a browser or a phone itself, as an order may be.
      if (guest.trackedMemberships.has(body.trackingCode)) return { profile };
      const product = withId(demo.world.membershipProducts, body.membership.id, 'membership');
      if (product.disabled) throw new Refusal(400, 'Jäsenyyttä ei voi ostaa', product.disabledText ?? '');
      const id = newId(demo, 'jasenyys');
      // An earlier membership hands on its barcode too, even if it has ended. A first one gets
      // level 10 and its own id as the barcode.
      const { memberLevel = 10, barcode = id } = profile.membership ?? {};
      profile.membership = membership(id, memberLevel, monthsFromNow(product.billingPeriodInMonths), {
        barcode,
        recurringActive: true,
        paymentMethod: found(cardOf(guest, body.paymentMethod.id), 'card'),
      });
      // Marked last, after the steps that can refuse, so a purchase that failed can be tried again
      // with the same code.
      guest.trackedMemberships.add(body.trackingCode);
      return { profile };
    },
  ),

  'PUT /membership/{id}/update': withBody(
    object({ trackingCode: number, creationTime: number, paymentMethod: record }),
    ({ guest, id, body }) =>
      Object.assign(membershipOf(guest, id), {
        paymentMethod: found(cardOf(guest, body.paymentMethod.id), 'card'),
      }),
  ),

  // It isn't renewed any more, and lasts to its end.
  'DELETE /membership/{id}': ({ guest, id }) =>
    Object.assign(membershipOf(guest, id), { recurringActive: false }),

  'PUT /membership/promocode': ({ demo, guest, query }) => {
    const given = demo.world.membershipCodes.find(({ code }) => sameCode(code, query.get('promoCode')));
    if (!given) throw new Refusal(400, 'Tuntematon koodi');
    // A copy, because the update and delete endpoints write into the guest's record and would
    // otherwise change the world's own.
    return (guest.profile.membership = { ...given.membership });
  },
};

function membershipOf({ profile }: Guest, id: string): MembershipRecord {
  // Compared as text, since the id in the path is text. An id other than that of the current
  // membership counts as not found.
  return found(String(profile.membership?.id) === id ? profile.membership : null, 'membership');
}

/**
 * In milliseconds. Months past December roll over into the next year: three months from November
 * is February.
 */
const monthsFromNow = (months: number) => new Date().setMonth(new Date().getMonth() + months);
