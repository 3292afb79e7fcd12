import { is } from 'immutable';
import type { RootState } from '@/core/state/RootState';
import { selectDiscountWaits, selectPromoCodeDiscount } from './cartSelectors';

const linesOf = (state: RootState) => state.cartReducer.get('userCartProducts');
const chosen = ['id', 'subId', 'count', 'selectedOption'] as const;

/** Each device takes the prices from its shop. Were they a change, two that disagree would never come to rest. */
function hasNewLines(before: RootState, now: RootState) {
  const [old, lines] = [linesOf(before), linesOf(now)];
  if (old === lines) return false;
  return (
    old.size !== lines.size ||
    lines.some((line, at) => chosen.some(name => line[name] !== old.get(at)![name]))
  );
}

const hasNewSeat = (before: RootState, now: RootState) =>
  !is(before.seatReducer.get('submittedRoute'), now.seatReducer.get('submittedRoute'));

/** What is brought, and where to. */
export const hasNewChoice = (before: RootState, now: RootState) =>
  hasNewLines(before, now) || hasNewSeat(before, now);

const terms = ['deliveryTimeId', 'selectedCreditCard'] as const;
/** One that waits for its cart is in no copy. */
const discountOf = (state: RootState) => (selectDiscountWaits(state) ? null : selectPromoCodeDiscount(state));
const shopOf = (state: RootState) => state.cartReducer.get('restrictions').get('shopId');

/** How the lines are delivered and paid. What the shop itself demands is like its prices. */
export const hasNewTerms = (before: RootState, now: RootState) =>
  shopOf(before) !== shopOf(now) ||
  discountOf(before) !== discountOf(now) ||
  terms.some(name => !is(before.cartReducer.get(name), now.cartReducer.get(name)));
