import { createHash } from 'node:crypto';
import type { PromoCodeRecord } from '../../src/api/records';
import type { PromoCode } from '../world/World';
import type { Demo } from './Demo';
import type { Guest } from './guests';

/** Browsers on a desk send codes as typed; a phone's keyboard sends capitals. */
export const sameCode = (one: string | null, other: string | null) =>
  one?.trim().toUpperCase() === other?.trim().toUpperCase();

/** The code that a guest gives to friends. */
export const recommendCodeOf = ({ profile }: Guest) =>
  createHash('sha256').update(profile.id).digest('hex').slice(0, 6).toUpperCase();

export const findPromoCode = (demo: Demo, code: string | null): PromoCode | undefined =>
  demo.world.promoCodes.find(promo => sameCode(promo.code, code) && !promo.refused);

/** What a code gives this guest: a discount from an action code, else a promo code that is still accepted. */
export const findDiscount = (demo: Demo, guest: Guest, code: string | null): PromoCode | undefined =>
  guest.discounts.find(discount => sameCode(discount.code, code)) ?? findPromoCode(demo, code);

export function spendDiscount(guest: Guest, discount: PromoCode) {
  guest.discounts = guest.discounts.filter(other => other !== discount);
  if (discount.once) discount.refused = true;
}

export const withoutOurMarks = ({ once: _once, refused: _refused, ...record }: PromoCode): PromoCodeRecord =>
  record;
