/*
 * Runs the coupons reducer without a store: each case folds a row of actions over a fresh initial
 * state and looks at the plain result. The cases cover how lists and pages replace or extend each
 * other, when a newer list overrules what the guest did to a coupon, and how activation and
 * consumption show up in the records.
 */
import type { CouponRecord } from '@/api/records';
import { reloadApp } from '@/core/navigation/uiReducer';
import type { AppAction } from '@/core/state/Actions';
import { plain } from '@/core/state/maps/plain';
import { injectReducer } from '@/core/state/slice';
import { answer, begin } from '@/core/state/testStore';
import {
  activateCoupon,
  consumeCoupon,
  getAllCoupons,
  loadCouponsPage,
  setCoupons,
  updateConsumedCoupon,
} from './couponActions';
import { couponsReducer } from './couponsReducer';

const reducer = injectReducer(couponsReducer.initial(), couponsReducer.handlers);
/**
 * Every call starts from a new initial state, so no case sees the actions of another.
 */
const after = (...steps: AppAction[]) => plain(steps.reduce(reducer, couponsReducer.initial()));

const coupon = (id: string): CouponRecord => ({
  id,
  couponId: id,
  name: id,
  releaseTime: 9,
  scratchable: true,
});
/**
 * The page count is 3 whatever the ids are, so a count of 0 in a result comes from a whole list or
 * a restart.
 */
const page = (...ids: string[]) => ({ items: ids.map(coupon), pageSize: 2, pageCount: 3 });
const loaded = (number: number, ...ids: string[]) => answer(loadCouponsPage(number), page(...ids));
const first = setCoupons(page('a', 'b'));

// Page 2 brings "d" a second time, and the list still holds it once. A restart keeps the coupons,
// but sets the page and the page count back to 0.
it.each<[string, AppAction[], [ids: string, page: number, pageCount: number]]>([
  ['a first page', [first], ['ab', 0, 3]],
  ['a whole list', [first, setCoupons([coupon('c')])], ['c', 0, 0]],
  ['no list', [first, setCoupons()], ['ab', 0, 3]],
  ['further pages', [first, loaded(1, 'c', 'd'), loaded(2, 'd', 'e')], ['abcde', 2, 3]],
  ['the first page again', [first, loaded(1, 'c'), loaded(0, 'x')], ['x', 0, 3]],
  ['new start data after further pages', [first, loaded(1, 'c'), first], ['ab', 0, 3]],
  ['a restart of the app', [first, loaded(1, 'c'), reloadApp()], ['abc', 0, 0]],
])('keeps the list and its pages in step: %s', (_, steps, expected) => {
  const { coupons, couponsPage, couponsMaxPage } = after(...steps);
  expect([coupons.map(({ id }) => id).join(''), couponsPage, couponsMaxPage]).toEqual(expected);
});

it.each<[string, AppAction]>([
  ['start data', first],
  ['the whole list', answer(getAllCoupons(), page('a', 'b'))],
  ['a page of it', loaded(0, 'a', 'b')],
])('believes %s that a used coupon was given back, and keeps what became of others', (_, list) => {
  // Both coupons are used, but the list that follows holds only "a" and "b". So the change of "a"
  // is dropped, while "highlighted", which no list has shown, keeps its own.
  const use = (couponId: string) => answer(consumeCoupon(couponId), { couponId, consumeTime: 5 });
  const { coupons, changes } = after(first, use('a'), use('highlighted'), list);
  expect(coupons[0]).toEqual(coupon('a'));
  expect(changes).toEqual({ highlighted: { consumeTime: 5 } });
});

// Object keys are texts: the change is kept under "7" and must still be matched with the listed id
// 7.
it('believes it of a coupon with a number for its id, too', () => {
  const numbered = { ...coupon('7'), id: 7 as never };
  const used = answer(consumeCoupon(7 as never), { couponId: 7, consumeTime: 5 });
  expect(after(setCoupons([numbered]), used, setCoupons([numbered])).changes).toEqual({});
});

it('shows what became of a coupon, also of one that has left the list', () => {
  const reply = (couponId: string) => ({ couponId, consumeTime: 5 });
  const { coupons, isConsumed } = after(
    first,
    answer(activateCoupon('a'), reply('a')),
    answer(consumeCoupon('b'), reply('b')),
    updateConsumedCoupon('b'),
    begin(consumeCoupon('gone')),
    answer(consumeCoupon('gone'), reply('gone')),
  );
  // `toEqual` passes over undefined fields, so the cleared `releaseTime` of "a" needs no mention
  // here.
  expect(coupons).toEqual([
    { id: 'a', couponId: 'a', name: 'a', scratchable: false },
    { ...coupon('b'), consumeTime: 5, consumed: true },
  ]);
  // The request for "gone" took the flag back after "b" had set it; the answer for "gone" set it
  // again, although the list has no such coupon.
  expect(isConsumed).toBe(true);
});
