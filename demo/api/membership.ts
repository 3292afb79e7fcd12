import type { MembershipRecord } from '../../src/api/records';
import { sameCode } from '../state/codes';
import { newId } from '../state/Demo';
import { cardOf, type Guest } from '../state/guests';
import type { Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, Refusal, withId } from '../wire/Refusal';
import { number, object, record } from '../wire/shape';

/** What a guest gets who has never been a member. Others keep their level. */
const firstLevel = { memberLevel: 10, levelDescription: 'Tervetuloa jäseneksi!', discountPercent: 5 };

export const membershipEndpoints: Endpoints = {
  'GET /activemembership': ({ guest: { profile } }) => {
    const today = new Date().toISOString().slice(0, 10);
    const ended = (profile.membership?.endDateString ?? today) < today;
    return ended ? null : (profile.membership ?? null);
  },

  'GET /membershipproducts': ({ demo }) => demo.world.membershipProducts,

  // Paid with the stored card; the price is that of our own product.
  'POST /membership/start': withBody(
    object({ trackingCode: number, creationTime: number, paymentMethod: record, membership: record }),
    ({ demo, guest, body }) => {
      const product = withId(demo.world.membershipProducts, body.membership.id, 'membership');
      if (product.disabled) throw new Refusal(400, 'Jäsenyyttä ei voi ostaa', product.disabledText ?? '');
      const id = newId(demo, 'jasenyys');
      guest.profile.membership = {
        ...(guest.profile.membership ?? { ...firstLevel, barcode: id }),
        id,
        endDateString: dateAfter(product.billingPeriodInMonths),
        recurringActive: true,
        paymentMethod: found(cardOf(guest, body.paymentMethod.id), 'card'),
      };
      return { profile: guest.profile };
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
    return (guest.profile.membership = { ...given.membership });
  },
};

function membershipOf({ profile }: Guest, id: string): MembershipRecord {
  return found(profile.membership?.id === id ? profile.membership : null, 'membership');
}

function dateAfter(months: number) {
  const date = new Date();
  date.setMonth(date.getMonth() + months);
  return date.toISOString().slice(0, 10);
}
