/*
 * Makes the actions that change the bill, its promo code and its discounts, and adds their types
 * to the app's `Actions`. Most carry all that a handler needs in one step; those with a `START`
 * type begin a request, whose outcomes are typed through `Worked`. Random ids are drawn here and
 * not in the handlers, so a handler given the same state and action gives the same result.
 */
import type {
  CouponRecord,
  OfferedDiscount,
  PagedListResponse,
  ProductRecord,
  PromoCodeRecord,
  ShopRecord,
} from '@/api/records';
import { getRandomId } from '@/core/helpers/getRandomId';
import type { Made, Worked } from '@/core/state/Actions';
import { metaOf, type Callbacks } from '@/core/state/workers/callbacks';
import type { OptionSelection } from '../rules/billLine';
import { types } from './billTypes';
import type { PromoCodeDiscounts } from './CartState';

/**
 * Shared by the actions that add, remove or modify goods and by the one that asks for a promo
 * code.
 */
const meta = { analytics: true };

/**
 * With `options` left out, the empty list makes a new line take the product's defaults. `hashId`
 * becomes part of the line's key when the product has options.
 */
export const addToCart = (
  featureId: string,
  shop: ShopRecord,
  product: ProductRecord,
  options: OptionSelection = [],
) => ({
  type: types.ADD_TO_CART,
  payload: { featureId, shop, product, options, hashId: getRandomId() },
  meta,
});

/**
 * All units are of one product, and the length of `optionsStack` is their number: three entries
 * add three units, and none leaves the bill as it was.
 */
type Batch = {
  featureId: string;
  shop: ShopRecord;
  product: ProductRecord;
  /** One entry a unit; an empty one for a product without options. */
  optionsStack: OptionSelection[];
  /** Before the batch. */
  billProductsCount: number;
};
/**
 * One id serves the whole batch; the handler adds each unit's index to it to keep the keys apart.
 */
export const batchAddToCart = (batch: Batch) => ({
  type: types.BATCH_ADD_TO_CART,
  payload: { ...batch, hashId: getRandomId() },
  meta,
});
/**
 * Takes away one unit, and the line only with its last. `shopId` says in which shop's counts the
 * product goes down.
 */
export const removeFromCart = (shopId: string, productBillKey: string) => ({
  type: types.REMOVE_FROM_CART,
  payload: { shopId, productBillKey },
  meta,
});
/**
 * The line keeps its key and count; only its options and prices change.
 */
export const modifyProduct = (productBillKey: string, options: OptionSelection) => ({
  type: types.MODIFY_PRODUCT,
  payload: { productBillKey, options },
  meta,
});

/** This also selects the stored card again, on the live cart's button too. */
export const clearCart = () => ({ type: types.CLEAR });
/**
 * Empties the goods but keeps the rest of the cart, such as the delivery choices and the coupon.
 */
export const resetProducts = () => ({ type: types.RESET_PRODUCTS });
export const validateCartProducts = () => ({ type: types.VALIDATE_CART_PRODUCTS });
/** Keeps the lines of these products. */
export const checkBillData = (shopProducts: string[]) => ({
  type: types.CHECK_BILL_DATA,
  payload: { shopProducts },
});

export const setDiscountsAndFees = (payload: {
  discountAccountBalance: number;
  membershipDiscountPercent: number;
  promoCodeDiscounts?: PromoCodeDiscounts;
}) => ({ type: types.SET_DISCOUNTS_AND_FEES, payload });

export const getPromoCodeDiscount = (promoCode: string) => ({
  type: types.GET_PROMO_CODE_DISCOUNT.START,
  payload: { promoCode },
  meta,
});
export const resetPromoCodeDiscount = () => ({ type: types.RESET_PROMO_CODE_DISCOUNT });

/**
 * The reply can be a bare list or a page of one, so a reader has to tell them apart.
 */
type Coupons = CouponRecord[] | PagedListResponse<CouponRecord>;
/**
 * The callbacks travel in `meta`, apart from the payload. The outcome types keep the request's
 * `includeConsumed`, so a handler can tell which list was asked for.
 */
export const getDiscountCoupons = (includeConsumed = false, callbacks?: Callbacks<Coupons>) => ({
  type: types.GET_DISCOUNT_COUPONS.START,
  payload: { includeConsumed },
  meta: metaOf(callbacks),
});
/**
 * Null takes the chosen coupon away.
 */
export const selectDiscountCoupon = (discountCoupon: CouponRecord | null) => ({
  type: types.SELECT_DISCOUNT_COUPON,
  payload: { discountCoupon },
});
export const validateDiscountCoupon = () => ({ type: types.VALIDATE_DISCOUNT_COUPON });
export const setDiscountByTypeSelected = (type: 'compensation', discount: OfferedDiscount | null) => ({
  type: types.SET_DISCOUNT_BY_TYPE_SELECTED,
  payload: { type, discount },
});

declare module '@/core/state/Actions' {
  // Merged into the interface declared in the core. The types are taken from the creators
  // themselves, so a changed payload shows up here without a second edit, but a new creator has to
  // be listed.
  interface Actions
    extends
      Made<
        | typeof addToCart
        | typeof batchAddToCart
        | typeof removeFromCart
        | typeof modifyProduct
        | typeof clearCart
        | typeof resetProducts
        | typeof validateCartProducts
        | typeof checkBillData
        | typeof setDiscountsAndFees
        | typeof resetPromoCodeDiscount
        | typeof selectDiscountCoupon
        | typeof validateDiscountCoupon
        | typeof setDiscountByTypeSelected
      >,
      Worked<typeof getPromoCodeDiscount, PromoCodeRecord>,
      Worked<typeof getDiscountCoupons, Coupons, { request: { payload: { includeConsumed: boolean } } }> {}
}
