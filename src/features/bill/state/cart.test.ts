/*
 * Plays sequences of actions into the cart slice and checks the priced bill, the line keys and
 * shop counters, the coupon and delivery choices, and the values sent with a purchase. The
 * builders at the top make products and actions, and after() dispatches them in the order given to
 * a store of its own, so cases share no state. The last two tests call text helpers without a
 * store.
 */
import type { CouponRecord, ProductRecord, ShopRecord } from '@/api/records';
import type { AppAction } from '@/core/state/Actions';
import { testStore } from '@/core/state/testStore';
import { selectFirstProductId } from '@/features/payments/state/newerCartSelectors';
import { setCcNumberSpacing } from '../rules/cardNumberText';
import { formatMoney } from '../rules/formatMoney';
import { considerDiscountsAndFees } from '../rules/priceBill';
import * as bill from './billActions';
import { types } from './billTypes';
import * as view from './billViewSelectors';
import { cart } from './cart';
import { selectDeliveryPlace, selectDeliveryTime, setDeliveryTimeOptionData } from './deliveryActions';
import { purchaseSuccess } from './purchaseActions';
import * as purchase from './purchaseSelectors';

const shop: ShopRecord = { id: 's', name: 'Grill', deliveryType: 'pickup', products: [] };
/**
 * Only the meal is open to the membership discount. The tags differ in case, yet a coupon for
 * 'food' fits both the meal's 'Food' and the bun's 'food'.
 */
const meal = { id: '500', name: 'Meal', price: 12.5, allowMembershipDiscounts: true, tags: 'Food,Drink' };
const bun = { id: '20', name: 'Bun', price: 5, tags: 'food' };
const bacon = { name: 'Bacon', price: 1.5 };
const burger = {
  id: 'b',
  name: 'Burger',
  price: 9,
  optionsList: [{ name: 'Extras', items: [bacon, { name: 'Cheese', price: 1, defaultOption: true }] }],
};

function after(...actions: AppAction[]) {
  const store = testStore({ cart });
  actions.forEach(action => store.dispatch(action));
  return store.getState();
}
const add = (product: ProductRecord) => bill.addToCart('f', shop, product);
const guest = (membershipDiscountPercent = 0, discountAccountBalance = 0) =>
  bill.setDiscountsAndFees({ membershipDiscountPercent, discountAccountBalance });
/**
 * The fee reaches the price through the stored verify reply. As this reply has no discounts field,
 * it leaves the compensation choice alone.
 */
const fee: AppAction = { type: types.VERIFY.SUCCESS, response: { deliveryFee: 2.9 } };
const promo = (discounts: object): AppAction => ({
  type: types.GET_PROMO_CODE_DISCOUNT.SUCCESS,
  response: { code: 'X', ...discounts },
});
const couponOf = (fields: Partial<CouponRecord>) => ({ id: 'c', couponId: 'c', name: '', ...fields });
const coupon = (fields: Partial<CouponRecord>) => bill.selectDiscountCoupon(couponOf(fields));
const tagged = (...productFilteringTagsArray: string[]) =>
  coupon({ discountPercent: 20, productFilteringTagsArray });
const compensation = (amount: number, available = true) =>
  bill.setDiscountByTypeSelected('compensation', { amount, available });
const tenAndOne = promo({ totalDiscountPercent: 10, totalDiscountPrice: 1 });

// Each row starts from 2 × 12.5 + 5 + 2.9 = 32.9. Membership takes 10% of the meals, 2.5. The
// promo code counts the fee in: 32.9 - 3.29 - 1 = 28.61. A coupon works on the goods alone, so 40
// off takes 30 and leaves the fee; its amount wins over its percentage, which is taken of the full
// goods price even beside a membership. For everything: 32.9 - 2.5 - 4.04 - 5 - 5 - 1.5 = 14.86.
it.each<[string, AppAction[], number]>([
  ['nothing', [], 32.9],
  ['a membership', [guest(10)], 30.4],
  ['a promo code', [tenAndOne], 28.61],
  ['a promo code above the price', [promo({ totalDiscountPrice: 40 })], 0],
  ['a promo code for items', [promo({ itemDiscountPrice: 2 })], 32.9],
  ['a balance', [guest(0, 5)], 27.9],
  ['a balance above the price', [guest(0, 50)], 0],
  ['a coupon with amount and percent', [coupon({ discountPrice: 4, discountPercent: 50 })], 28.9],
  ['a coupon above the goods', [coupon({ discountPrice: 40 })], 2.9],
  ['a coupon for drinks', [tagged('drink')], 27.9],
  ['a coupon for drinks and food', [tagged('drink', 'food')], 26.9],
  ['a coupon whose tag has a capital', [tagged('Drink')], 32.9],
  ['a membership and a coupon', [guest(10), coupon({ discountPercent: 50 })], 15.4],
  ['a compensation', [compensation(1.5)], 31.4],
  ['a compensation above the price', [compensation(40)], 0],
  ['a compensation that is not available', [compensation(1.5, false)], 32.9],
  ['everything', [guest(10, 5), tenAndOne, tagged('drink'), compensation(1.5)], 14.86],
  ['a balance, and a coupon above the rest', [guest(0, 30), coupon({ discountPrice: 10 })], 0],
])('prices a bill with %s', (_, inputs, price) => {
  // The products come last because the promo code, coupon and compensation actions only store
  // their input; adding a line then prices the bill with them. toBe compares exactly, so the price
  // must come out rounded.
  expect(after(fee, ...inputs, add(meal), add(meal), add(bun)).cart.billActualPrice).toBe(price);
});

it('comes to the price of the whole bill when it goes by one item', () => {
  const inputs = [fee, guest(10, 5), tenAndOne, tagged('drink'), compensation(1.5)];
  const billOf = (...products: ProductRecord[]) => after(...inputs, ...products.map(add)).cart;
  const whole = billOf(meal, meal, bun);
  // A row holds the bill before the change, the product and whether it is added. The cart passed
  // in has the final lines but the old discounts, so the membership discount must move by the item
  // alone: 1.25 + 1.25, 0 + 2 × 1.25 and 3.75 - 1.25 all give 2.5.
  for (const [before, product, adding] of [
    [billOf(meal, bun), meal, true],
    [billOf(bun), { ...meal, count: 2 }, true],
    [billOf(meal, meal), bun, true],
    [billOf(meal, meal, meal, bun), meal, false],
    [billOf(meal, meal, bun, bun), bun, false],
  ] as const)
    expect(considerDiscountsAndFees({ ...whole, discounts: before.discounts }, { product }, adding)).toEqual(
      whole,
    );
  // The promo code takes its 10% after the membership discount: 32.9 - 2.5 = 30.4, so 3.04 + 1 =
  // 4.04.
  expect(whole.discounts).toMatchObject({
    membershipDiscount: 2.5,
    promoCodeDiscount: 4.04,
    discountAccount: 5,
  });
});

it.each([bill.removeFromCart('s', '500'), bill.resetProducts(), bill.checkBillData([])])(
  'has neither fee nor discount when $type has emptied it',
  empty => {
    // The fee of 2.9 is still stored, yet an empty bill must cost 0. Removing the last line also
    // frees the shop, while the other two ways keep it.
    expect(after(fee, guest(10, 1), tenAndOne, add({ ...meal, price: 4.75 }), empty).cart).toMatchObject({
      billActualPrice: 0,
      billProductsCount: 0,
      discounts: { membershipDiscount: 0, promoCodeDiscount: 0, discountAccount: 0 },
      restrictions: { shop: empty.type === types.REMOVE_FROM_CART ? null : shop },
    });
  },
);

/**
 * Each unit gets one empty choice of options. The fixed hashId makes the line keys predictable,
 * such as b_h_0.
 */
const batch = (product: ProductRecord, units: number): AppAction => {
  const optionsStack = Array.from({ length: units }, () => ({ Extras: [] }));
  const action = bill.batchAddToCart({ featureId: 'f', shop, product, optionsStack, billProductsCount: 0 });
  return { ...action, payload: { ...action.payload, hashId: 'h' } };
};

// A product without options gathers under its id with a count; one with options gets a line for
// each unit. A batch unit with nothing chosen takes the default cheese, 9 + 1 = 10, while a plain
// add stays at 9. Changed options replace the old ones under the same key: 9 + 1.5 = 10.5.
it.each<[string, AppAction[], unknown[], object, number]>([
  ['a product twice', [add(bun), add(bun)], ['20'], { s: { 20: 2 } }, 10],
  [
    'one with options twice',
    [add(burger), add(burger)],
    Array(2).fill(expect.stringMatching(/^b_/)),
    { s: { b: 2 } },
    18,
  ],
  ['a batch with default options', [batch(burger, 2)], ['b_h_0', 'b_h_1'], { s: { b: 2 } }, 20],
  [
    'other options',
    [batch(burger, 1), bill.modifyProduct('b_h_0', [bacon])],
    ['b_h_0'],
    { s: { b: 1 } },
    10.5,
  ],
  ['a batch less one', [batch(bun, 3), bill.removeFromCart('s', '20')], ['20'], { s: { 20: 2 } }, 10],
  ['an empty batch, an unknown key', [batch(bun, 0), bill.removeFromCart('s', 'x')], [], {}, 0],
  ['a product that is gone', [add(meal), add(bun), bill.checkBillData(['20'])], ['20'], { s: { 20: 1 } }, 5],
  ['another counter', [add(bun), selectDeliveryPlace({ ...shop, id: 't' })], ['20'], { t: { 20: 1 } }, 5],
  ['a purchase', [add(bun), purchaseSuccess({} as never, {})], [], {}, 0],
])('keeps keys and counters after %s', (_, actions, keys, counts, total) => {
  const { bill: lines, productCountByShop, billTotalPrice } = after(...actions).cart;
  expect([[...lines.keys()], productCountByShop, billTotalPrice]).toEqual([keys, counts, total]);
});

it("offers the coupons of the first line's merchant in order, and drops a chosen one that is gone", () => {
  // The coupon with a discount of 0 and the one for merchant 8 are left out; a missing or empty
  // merchant list fits any merchant. Within a category names sort without regard to case, so d,
  // named 'a', precedes b, named 'B'. The one without a category comes last.
  const response = [
    { id: 'b', name: 'B', sortingCategory: 'x' },
    { id: 'a', acceptableMerchantIds: [] },
    { id: 'foreign', acceptableMerchantIds: ['8'] },
    { id: 'no discount', discountPrice: 0 },
    { id: 'd', name: 'a', sortingCategory: 'x', acceptableMerchantIds: ['7'] },
  ].map(fields => couponOf({ discountPrice: 1, ...fields }));
  // The chosen coupon has the id c, which the reply lacks, so it is dropped and the price returns
  // to 12.5 + 5 = 17.5.
  const state = after(tagged(), add({ ...meal, merchantId: '7' }), add(bun), {
    type: types.GET_DISCOUNT_COUPONS.SUCCESS,
    response,
  });
  expect(view.selectDiscountCouponsByMerchantId(state).map(({ id }) => id)).toEqual(['d', 'b', 'a']);
  expect(state.cart).toMatchObject({ discountCoupon: null, billActualPrice: 17.5 });
  expect(selectFirstProductId(state)).toBe('20');
});

it('lists numbered lines first, counts lines apart from units, and names one discount of a coupon', () => {
  const state = after(
    add(meal),
    add(burger),
    add(bun),
    add(bun),
    coupon({ discountPrice: 4, discountPercent: 50 }),
  );
  expect(purchase.selectBillProductsList(state).map(({ productId }) => productId)).toEqual([
    '20',
    '500',
    'b',
  ]);
  expect(view.selectShopCartItemsCount(state)).toBe(3);
  expect(view.selectShopCartProductsCount('s')(state)).toEqual({ 20: 2, 500: 1, b: 1 });
  expect(purchase.selectPurchaseCoupon(state)).toEqual({ id: 'c', discountPrice: 4 });
  expect(purchase.selectPurchaseCoupon(after(tagged()))).toEqual({ id: 'c', discountPercent: 20 });
  expect(purchase.selectPurchaseCoupon(after(coupon({})))).toBeNull();
});

const now = { id: 'now', name: '', acceptedDeliveryTypes: ['pickup', 'SEAT', 'virtual'] };
const later = { id: 'later', name: '', acceptedDeliveryTypes: ['PICKUP', 'seat'], defaultItem: true };
const pause = { id: 'pause', name: '', acceptedDeliveryTypes: ['seat'] };

// Pause is chosen beforehand. SEAT still accepts it; pickup does not and falls back to later, the
// default; VIRTUAL is left with now alone.
it.each([
  ['SEAT', 3, pause],
  ['pickup', 2, later],
  ['VIRTUAL', 1, now],
  ['HOMEDELIVERY', 0, null],
])('offers %s its %i times: the chosen one, else the default, else the first', (type, count, expected) => {
  const venue = { id: 'v', name: '', deliveryTimeOptions: [now, later, pause] };
  const state = after(selectDeliveryTime(pause), setDeliveryTimeOptionData(venue, type));
  const { options, selected } = view.getDeliveryTimeOptions(state);
  expect([options.length, selected]).toEqual([count, expected]);
});

it('orders for a delivery time and for coordinates of zero', () => {
  const address = { formattedAddress: '', geoLatitude: 0, geoLongitude: 0 };
  const resolved: AppAction = { type: types.VERIFY_DELIVERY_ADDRESS.SUCCESS, response: address };
  const state = after(selectDeliveryTime({ ...now, value: 0 }), resolved);
  const sent = [
    purchase.getSelectedDeliveryTimeValue,
    purchase.getDeliveryAddressGeoLatitude,
    purchase.getDeliveryAddressGeoLongitude,
  ].map(select => select(state));
  // Zero is a real value here; a fallback with || in these selectors would replace it with null or
  // an empty string.
  expect(sent).toEqual([0, 0, 0]);
});

it('keeps a compensation while the server offers it, and tells only of an unusual wait', () => {
  const offer = { type: 'compensation', couponId: 'sorry', amount: 1, available: true };
  const chosen = bill.setDiscountByTypeSelected('compensation', offer);
  const verified = (available: boolean, timeEstimates: object): AppAction => ({
    type: types.VERIFY.SUCCESS,
    response: { discounts: [{ ...offer, amount: 2, available }], timeEstimates },
  });
  const shown = (...actions: AppAction[]) => {
    const state = after(chosen, ...actions);
    return [
      view.selectCompensationDiscount(state).length,
      view.selectCompensationDiscountSelected(state)?.amount,
      view.selectOrderPreparingTime(state),
    ];
  };
  const slow = verified(true, { preparingTime: 20, defaultPreparingTime: 10 });
  expect(shown(slow)).toEqual([1, 2, 20]);
  expect(shown(verified(true, { preparingTime: 20 }))).toEqual([1, 2, 0]);
  expect(shown(verified(false, { preparingTime: 10, defaultPreparingTime: 10 }))).toEqual([0, undefined, 0]);
  // A failed check empties the offers and drops the reply with its times, but the chosen
  // compensation stays at 2.
  expect(shown(slow, { type: types.VERIFY.FAILURE, error: {} })).toEqual([0, 2, 0]);
});

it('writes a card number in fours', () => {
  expect(['41 111', '41111111'].map(setCcNumberSpacing)).toEqual(['4111 1', '4111 1111']);
});

// The number 1.005 is stored slightly below its decimal value, so toFixed(2) alone would give
// 1.00. Rounding comes before grouping: 999999.999 gains a digit and with it a second separator.
it.each<[Parameters<typeof formatMoney>, string]>([
  [[1234.5, 'EUR'], '1\u202f234.50 €'],
  [[999999.999], '1\u202f000\u202f000.00'],
  [[1.005, ''], '1.01'],
  [[-0.05], '-0.05'],
  [[-123], '-123.00'],
  [[12.3, 'NOK', ','], '12,30 kr'],
  [[5, 'USD'], '5.00 USD'],
])('writes %j as %s', (args, text) => expect(formatMoney(...args)).toBe(text));
