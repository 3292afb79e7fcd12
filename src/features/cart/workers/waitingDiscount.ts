import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { types as appTypes } from '@/core/session/appActions';
import { inSession } from '@/core/session/sessionNumber';
import { actionTypes } from '@/core/state/actionTypes';
import { call, put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { getUserId } from '@/features/account/state/newerUserSelectors';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { storage } from '@/platform/storage/storage';
import { setPromoCodeDiscount } from '../state/cartActions';
import type { PromoCodeDiscount } from '../state/CartFields';
import { selectDiscountWaits, selectPromoCode, selectPromoCodeDiscount } from '../state/cartSelectors';

const KEY = asyncStorage.WAITING_DISCOUNT;

type Kept = { userId?: string; code?: string | null; discount?: PromoCodeDiscount | null };

/** The server gives such a code's discount only once, and no cart holds it yet: the device has to. */
function* keep() {
  const state = yield* read();
  if (!selectDiscountWaits(state)) return void (yield* call(storage.removeItem, KEY));
  const waiting: Kept = {
    userId: getUserId(state),
    code: selectPromoCode(state),
    discount: selectPromoCodeDiscount(state),
  };
  yield* call(storageSet, KEY, JSON.stringify(waiting));
}

function* restore() {
  const text = yield* inSession(call(storage.getItem, KEY));
  const { userId, code, discount }: Kept = text ? JSON.parse(text) : {};
  const state = yield* read();
  if (!code || !discount || userId !== getUserId(state) || selectPromoCode(state)) return;
  yield* put(setPromoCodeDiscount(code, discount, !getSelectedEntityId(state)));
}

/** A discount that was typed in outside the pages of a place waits for its cart, also over a restart. */
export const waitingDiscount: Watcher[] = [
  every(appTypes.GET_START_DATA.SUCCESS, restore),
  every(
    [
      actionTypes.SET_PROMO_CODE_DISCOUNT,
      actionTypes.GET_PROMO_CODE_SUCCESS,
      actionTypes.REMOVE_PROMO_CODE,
      actionTypes.SYNCHRONIOZE_CART,
    ],
    keep,
  ),
];
