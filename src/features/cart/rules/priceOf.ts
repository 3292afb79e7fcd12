import type { DataSourceRecord, DiscountAccount } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { inCents } from '@/core/helpers/money';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import type { CartLine, PromoCodeDiscount } from '../state/CartFields';

export type PriceInput = {
  /** The sum of the lines. */
  cartTotal: number;
  products: Pick<CartLine, 'price' | 'count' | 'allowMembershipDiscounts'>[];
  /** Without one nothing is delivered, and there is no fee. */
  deliveryType: string | null;
  /** The event or venue names the fees. */
  fees: Pick<DataSourceRecord, 'deliveryFee' | 'pickupFee'> | null;
  membershipPercent: number;
  promoCodeDiscount: PromoCodeDiscount | null;
  discountAccount: Pick<DiscountAccount, 'currencyCode' | 'balance'>[];
};

/**
 * Amounts as the cart page shows them, each of whole cents. `price` is what the guest pays: the first two less
 * the three discounts. It is charged and sent as it is.
 */
export type CartPrice = {
  cartTotal: number;
  fee: number;
  membershipDiscount: number;
  promoDiscount: number;
  /** Taken from the guest's discount account. */
  accountDiscount: number;
  price: number;
};

/** Counts in cents: in binary fractions, dust would decide which way half a cent goes. */
export function priceOf(input: PriceInput): CartPrice {
  const cartTotal = inCents(input.cartTotal);
  const fee = inCents(feeOf(input));
  const { membership, promo } = discountsOf(input, cartTotal, fee);
  const due = cartTotal + fee - membership - promo;
  const account = Math.min(due, inCents(balanceOf(input.discountAccount)));
  return {
    cartTotal: cartTotal / 100,
    fee: fee / 100,
    membershipDiscount: membership / 100,
    promoDiscount: promo / 100,
    accountDiscount: account / 100,
    price: (due - account) / 100,
  };
}

function feeOf({ deliveryType, fees }: PriceInput) {
  if (!deliveryType) return 0;
  const fee = sameDeliveryType(deliveryType, DELIVERY_TYPES.SEAT) ? fees?.deliveryFee : fees?.pickupFee;
  return Number(fee ?? 0);
}

const balanceOf = (account: PriceInput['discountAccount']) =>
  account.find(({ currencyCode }) => currencyCode?.toUpperCase() === constants.currencyCode)?.balance ?? 0;

/** Of a code's rules only one counts. Those for items replace the membership discount and keep the fee. */
function discountsOf(input: PriceInput, cartTotal: number, fee: number) {
  const membership = membershipDiscountOf(input);
  const total = cartTotal + fee - membership;
  const offTotal = (cents: number) => ({ membership, promo: Math.min(cents, total) });
  const offItems = (cents: number) => ({ membership: 0, promo: Math.min(cents, cartTotal) });

  const code = input.promoCodeDiscount;
  if (code?.code) {
    if (code.totalDiscountPercent) return offTotal(percentOf(total, code.totalDiscountPercent));
    if (code.totalDiscountPrice) return offTotal(inCents(code.totalDiscountPrice));
    if (code.itemDiscountPercent) return offItems(percentOf(cartTotal, code.itemDiscountPercent));
    if (code.itemDiscountPrice) return offItems(inCents(code.itemDiscountPrice));
  }
  return { membership, promo: 0 };
}

/** It is what the member pays that is rounded, and the discount is the rest. */
function membershipDiscountOf({ products, membershipPercent }: PriceInput) {
  const discounted = products
    .filter(product => product.allowMembershipDiscounts)
    .reduce((sum, { price, count }) => sum + inCents(price) * count, 0);
  return membershipPercent > 0 ? discounted - percentOf(discounted, 100 - membershipPercent) : 0;
}

/** In whole cents, halves up. A percentage counts to four decimals, which makes it whole millionths. */
function percentOf(cents: number, percent: number) {
  const millionths = Math.round(Math.max(percent, 0) * 10_000);
  return Math.floor((cents * millionths + 500_000) / 1_000_000);
}
