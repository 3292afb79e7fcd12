import type { DataSourceRecord, DiscountAccount } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import { round } from '@/core/helpers/round';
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

/** Amounts as the cart page shows them. `price` is what the guest pays: it is charged and sent as it is. */
export type CartPrice = {
  cartTotal: number;
  fee: number;
  membershipDiscount: number;
  promoDiscount: number;
  /** Taken from the guest's discount account. */
  accountDiscount: number;
  price: number;
};

export function priceOf(input: PriceInput): CartPrice {
  const cartTotal = round(input.cartTotal);
  const fee = feeOf(input);
  const membershipDiscount = membershipDiscountOf(input);
  const promo = withPromoCode(cartTotal, fee, cartTotal + fee - membershipDiscount, input.promoCodeDiscount);
  const accountDiscount = Math.min(promo.price, balanceOf(input.discountAccount));
  return {
    cartTotal,
    fee: round(fee),
    membershipDiscount: round(membershipDiscount),
    promoDiscount: round(promo.discount),
    accountDiscount: round(accountDiscount),
    price: round(promo.price - accountDiscount),
  };
}

function feeOf({ deliveryType, fees }: PriceInput) {
  if (!deliveryType) return 0;
  const fee = sameDeliveryType(deliveryType, DELIVERY_TYPES.SEAT) ? fees?.deliveryFee : fees?.pickupFee;
  return Number(fee ?? 0);
}

const membershipDiscountOf = ({ products, membershipPercent }: PriceInput) =>
  products
    .filter(product => product.allowMembershipDiscounts)
    .reduce((sum, { price, count }) => sum + (price * count * Math.max(membershipPercent, 0)) / 100, 0);

const balanceOf = (account: PriceInput['discountAccount']) =>
  account.find(({ currencyCode }) => currencyCode?.toUpperCase() === constants.currencyCode)?.balance ?? 0;

/** Of several rules only one counts. Those for items replace the membership discount and keep the fee. */
function withPromoCode(cartTotal: number, fee: number, full: number, code: PromoCodeDiscount | null) {
  const off = (sum: number, amount: number) => {
    const discount = Math.min(round(amount), sum);
    return { price: sum - discount, discount };
  };
  const offItems = (amount: number) => {
    const { price, discount } = off(cartTotal, amount);
    return { price: price + fee, discount };
  };
  if (code?.code) {
    if (code.totalDiscountPercent) return off(full, (full * code.totalDiscountPercent) / 100);
    if (code.totalDiscountPrice) return off(full, code.totalDiscountPrice);
    if (code.itemDiscountPercent) return offItems((cartTotal * code.itemDiscountPercent) / 100);
    if (code.itemDiscountPrice) return offItems(code.itemDiscountPrice);
  }
  return { price: full, discount: 0 };
}
