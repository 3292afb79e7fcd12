import type { CouponRecord } from '@/api/records';
import { reloadApp } from '@/core/navigation/uiReducer';
import { actionTypes } from '@/core/state/actionTypes';
import { plain } from '@/core/state/plain';
import { injectReducer, type AppAction } from '@/core/state/slice';
import { setCoupons, updateConsumedCoupon } from './couponsActions';
import { couponsReducer } from './couponsReducer';

const reducer = injectReducer(couponsReducer.initial(), couponsReducer.handlers);
const after = (...steps: AppAction[]) => plain(steps.reduce(reducer, couponsReducer.initial()));

const coupon = (id: string): CouponRecord => ({
  id,
  couponId: id,
  name: id,
  releaseTime: 9,
  scratchable: true,
});
const page = (...ids: string[]) => ({ items: ids.map(coupon), pageSize: 2, pageCount: 3 });
const loaded = (number: number, ...ids: string[]) => ({
  type: actionTypes.LOAD_COUPONS_PAGE_SUCCESS,
  page: number,
  serverResponse: page(...ids),
});
const first = setCoupons(page('a', 'b'));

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

it('shows what became of a coupon, also of one that has left the list', () => {
  const reply = (type: string, couponId: string) => ({ type, serverResponse: { couponId, consumeTime: 5 } });
  const { coupons, isConsumed } = after(
    first,
    reply(actionTypes.ACTIVATE_COUPON_SUCCESS, 'a'),
    reply(actionTypes.CONSUME_COUPON_SUCCESS, 'b'),
    updateConsumedCoupon('b'),
    { type: actionTypes.CONSUME_COUPON_REQUEST },
    reply(actionTypes.CONSUME_COUPON_SUCCESS, 'gone'),
  );
  expect(coupons).toEqual([
    { id: 'a', couponId: 'a', name: 'a', scratchable: false },
    { ...coupon('b'), consumeTime: 5, consumed: true },
  ]);
  expect(isConsumed).toBe(true);
});
