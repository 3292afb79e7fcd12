import type {
  CouponRecord,
  DataSourceRecord,
  OptionItem,
  ProductRecord,
  PromoCodeRecord,
} from '../../src/api/records';
import { REGULAR_CUSTOMER } from './Demo';
import { euroAccount, type Guest } from './guests';
import { centsOfLines, inCents } from './orderPrice';

type Line = ProductRecord & { count: number };

const COMPENSATION = { type: 'compensation', couponId: 'hyvitys-jonotus', available: true, amount: 1.5 };

/** The regular customer once had to wait, and gets something off one order. */
export const compensationsOf = ({ profile, usedCodes }: Guest) =>
  profile.email === REGULAR_CUSTOMER && !usedCodes.includes(COMPENSATION.couponId) ? [COMPENSATION] : [];

export const discountCouponsOf = ({ coupons }: Guest) =>
  coupons.filter(coupon => !coupon.consumed && (coupon.discountPrice || coupon.discountPercent));

export const feeOf = (source: DataSourceRecord, deliveryType: string) =>
  ({ SEAT: source.deliveryFee, PICKUP: source.pickupFee, HOMEDELIVERY: source.homeDeliveryFee })[
    deliveryType
  ] ?? 0;

/** One of a product's options, by its id or, where it has none, its name. */
export const findOption = (
  { optionsList }: ProductRecord,
  group: string,
  id: string,
): OptionItem | undefined =>
  optionsList?.find(({ name }) => name === group)?.items?.find(item => (item.id ?? item.name) === id);

const percentOf = (cents: number, percent = 0) => Math.round((cents * percent) / 100);

/** A percentage may give parts of a cent. */
function couponCents(
  lines: Line[],
  { productFilteringTagsArray: tags, discountPrice, discountPercent }: CouponRecord,
) {
  const tagged = (line: Line) =>
    line.tags
      ?.toLowerCase()
      .split(',')
      .some(tag => tags?.includes(tag));
  const base = centsOfLines(tags?.length ? lines.filter(tagged) : lines);
  return discountPrice ? Math.min(inCents(discountPrice), base) : (base * (discountPercent ?? 0)) / 100;
}

type Parts = { lines: Line[]; fee: number; promo?: PromoCodeRecord | null; couponIds: unknown[] };

/** The price of a bill or a server's cart, in cents: fee, membership, code, balance, coupon, compensation. */
export function billPrice(guest: Guest, { lines, fee, promo, couponIds }: Parts) {
  const coupon = discountCouponsOf(guest).find(({ id }) => couponIds.includes(id));
  const compensation = compensationsOf(guest).find(({ couponId }) => couponIds.includes(couponId));
  let toPay = centsOfLines(lines) + inCents(fee);
  function takeOff(cents: number) {
    const taken = Math.min(cents, toPay);
    // Of a coupon's half a cent the guest pays the whole.
    toPay = Math.round(toPay - taken);
    return taken;
  }

  for (const line of lines.filter(({ allowMembershipDiscounts }) => allowMembershipDiscounts))
    takeOff(percentOf(centsOfLines([line]), guest.profile.membership?.discountPercent));
  takeOff(percentOf(toPay, promo?.totalDiscountPercent) + inCents(promo?.totalDiscountPrice ?? 0));
  const fromBalance = takeOff(inCents(euroAccount(guest)?.balance ?? 0));
  if (coupon) takeOff(couponCents(lines, coupon));
  if (compensation) takeOff(inCents(compensation.amount));

  function spend() {
    if (coupon?.type === 'onetime') Object.assign(coupon, { consumed: true, consumeTime: Date.now() });
    if (compensation) guest.usedCodes.push(compensation.couponId);
  }
  return { fee, toPay, fromBalance, spend };
}
