import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { types as appTypes } from '@/core/session/appActions';
import { inSession } from '@/core/session/sessionNumber';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { call, put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { getUserId } from '@/features/account/state/profileSelectors';
import { storage } from '@/platform/storage/storage';
import { setPromoCodeDiscount } from '../state/cartActions';
import type { PromoCodeDiscount } from '../state/CartFields';
import { selectPromoCode, selectWaitingDiscount } from '../state/cartSelectors';

const KEY = asyncStorage.WAITING_DISCOUNT;

type Kept = { userId?: string; code?: string | null; discount?: PromoCodeDiscount | null };

const settling = [
  actionTypes.SET_PROMO_CODE_DISCOUNT,
  actionTypes.REMOVE_PROMO_CODE,
  actionTypes.ADD_TO_CART,
] as const;

function* readKept() {
  const text = yield* inSession(call(storage.getItem, KEY));
  return (text ? JSON.parse(text) : {}) as Kept;
}

/** The server gives such a code's discount only once, and no cart holds it yet: the device has to. */
function* keep(action: ActionOf<(typeof settling)[number]>) {
  const state = yield* read();
  const waiting = selectWaitingDiscount(state);
  if (!waiting) {
    const settled = 'promoCode' in action ? action.promoCode : selectPromoCode(state);
    // Another tab of the browser may have kept one that this one doesn't know.
    if (settled && settled === (yield* readKept()).code) yield* call(storage.removeItem, KEY);
    return;
  }
  const { promoCode: code, promoCodeDiscount: discount } = waiting;
  const kept: Kept = { userId: getUserId(state), code, discount };
  yield* call(storageSet, KEY, JSON.stringify(kept));
}

function* restore() {
  const { userId, code, discount } = yield* readKept();
  const state = yield* read();
  if (!code || !discount || userId !== getUserId(state) || selectPromoCode(state)) return;
  yield* put(setPromoCodeDiscount(code, discount, true));
}

/** A discount for the next order waits for its cart, also over a restart. */
export const waitingDiscount: Watcher[] = [
  every(appTypes.GET_START_DATA.SUCCESS, restore),
  every([...settling], keep),
];
