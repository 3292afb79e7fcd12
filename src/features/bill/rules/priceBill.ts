import { round as asWritten } from '@/core/helpers/round';
import type { CartState } from '../state/CartState';

type Item = { price: number; count?: number; allowMembershipDiscounts?: boolean };
type Recorded = 'membershipDiscount' | 'promoCodeDiscount' | 'discountAccount';

/** The dust of binary fractions goes first: it makes half a cent a little less than that. */
const round = (amount: number) => asWritten(asWritten(amount, 6));

const sumOf = <Entry>(entries: Iterable<Entry>, amountOf: (entry: Entry) => number) =>
  [...entries].reduce((sum, entry) => round(sum + amountOf(entry)), 0);
const priceOfItem = ({ price, count = 1 }: Item) => price * count;
const membershipShare = ({ discounts }: CartState, item: Item) =>
  item.allowMembershipDiscounts ? (priceOfItem(item) * discounts.membershipDiscountPercent) / 100 : 0;

/** No discount takes more than is left to pay. */
function takeOff(state: CartState, amount: number, recordedAs?: Recorded): CartState {
  const taken = Math.min(amount, state.billActualPrice);
  return {
    ...state,
    billActualPrice: round(state.billActualPrice - taken),
    discounts: recordedAs ? { ...state.discounts, [recordedAs]: taken } : state.discounts,
  };
}

export const considerDeliveryFee = (state: CartState): CartState => ({
  ...state,
  billActualPrice: round(state.billTotalPrice + (state.verifyRequest.data?.deliveryFee || 0)),
});

export function considerMembershipDiscountForProduct(state: CartState, item: Item, adding = true) {
  const change = (adding ? 1 : -1) * membershipShare(state, item);
  return takeOff(state, round(state.discounts.membershipDiscount + change), 'membershipDiscount');
}

export const considerPromoCodeDiscounts = (state: CartState, percent: number, amount: number) =>
  takeOff(state, round((state.billActualPrice * percent) / 100 + amount), 'promoCodeDiscount');

export const considerDiscountAccountDiscount = (state: CartState) =>
  takeOff(state, state.discounts.discountAccountBalance, 'discountAccount');

/** A coupon counts from the full price of the goods, or of those with one of its tags. */
export function considerDiscountCoupon(state: CartState) {
  if (!state.discountCoupon) return state;
  const { discountPrice, discountPercent, productFilteringTagsArray: wanted } = state.discountCoupon;
  const base = sumOf(state.bill.values(), line => {
    const tags = typeof line.tags === 'string' ? line.tags.toLowerCase().split(',') : [];
    return !wanted?.length || wanted.some(tag => tags.includes(tag)) ? priceOfItem(line) : 0;
  });
  return takeOff(
    state,
    discountPrice ? Math.min(discountPrice, base) : (base * (discountPercent || 0)) / 100,
  );
}

export function considerCompensationDiscount(state: CartState) {
  const { available, amount } = state.discountsByTypeSelected.compensation ?? {};
  return available && typeof amount === 'number' ? takeOff(state, amount) : state;
}

function considerAfterMembership(state: CartState) {
  const { totalDiscountPercent, totalDiscountPrice } = state.promoCode;
  return [considerDiscountAccountDiscount, considerDiscountCoupon, considerCompensationDiscount].reduce(
    (priced, step) => step(priced),
    considerPromoCodeDiscounts(state, totalDiscountPercent, totalDiscountPrice),
  );
}

/** The price after one item has come or gone. Its running membership discount can drift by a cent. */
export const considerDiscountsAndFees = (state: CartState, { product }: { product: Item }, adding = true) =>
  considerAfterMembership(considerMembershipDiscountForProduct(considerDeliveryFee(state), product, adding));

/** Counts and prices the whole bill from its lines. An empty one has no fee, and so no discount. */
export function priceBill(state: CartState): CartState {
  const lines = [...state.bill.values()];
  const goods = {
    ...state,
    billProductsCount: sumOf(lines, ({ count }) => count),
    billTotalPrice: sumOf(lines, priceOfItem),
    billActualPrice: 0,
  };
  const membership = sumOf(lines, line => membershipShare(state, line));
  const withFee = lines.length > 0 ? considerDeliveryFee(goods) : goods;
  return considerAfterMembership(takeOff(withFee, membership, 'membershipDiscount'));
}
