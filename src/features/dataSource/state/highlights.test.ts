/*
 * Checks that the highlights in the start data follow the guest's stamp cards and coupons. Each
 * case gives an action and the highlights expected after it, running through the real
 * `mainReducer`.
 */
import type { AppAction } from '@/core/state/Actions';
import { answer, testStore } from '@/core/state/testStore';
import { getAllCoupons, updateConsumedCoupon } from '@/features/coupons/state/couponActions';
import { updateStampCard } from '@/features/stampCards/state/stampCardsActions';
import { getStartData, mainReducer } from './mainReducer';

const coupon = { id: 'c1', couponId: 'c1', name: 'Coffee' };
const card = { id: 's1', name: 'Stamps', stampCount: 1, maxCount: 10 };
/**
 * Has the same id as the coupon, so a handler that compared ids without the type would change it
 * and fail the case.
 */
const news = { type: 'news', target: { id: 'c1' } };
const highlights = [{ type: 'coupon', target: coupon }, { type: 'stampcard', target: card }, news];

it.each<[string, AppAction, object[]]>([
  [
    'a new stamp',
    answer(updateStampCard('s1'), { ...card, stampCount: 2 }),
    [highlights[0]!, { type: 'stampcard', target: { ...card, stampCount: 2 } }, news],
  ],
  [
    'a used coupon',
    updateConsumedCoupon('c1'),
    [{ type: 'coupon', target: { ...coupon, consumed: true } }, ...highlights.slice(1)],
  ],
  [
    'new coupons',
    answer(getAllCoupons(), [{ id: 'c2', highlighted: true }, { id: 'c3' }]),
    [...highlights.slice(1), { type: 'coupon', target: { id: 'c2', couponId: 'c2', highlighted: true } }],
  ],
])('show %s', (_, action, expected) => {
  const store = testStore({ mainReducer });
  // Without start data there are no highlights to change: this first dispatch must pass without an
  // error and leave nothing behind.
  store.dispatch(action);
  store.dispatch(answer(getStartData(), { highlights }));
  store.dispatch(action);
  expect(store.getState().mainReducer.get('appStartData')?.highlights).toEqual(expected);
});
