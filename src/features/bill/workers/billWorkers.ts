import type { ShopRecord } from '@/api/records';
import type { ActionOf } from '@/core/state/Actions';
import type { RootState } from '@/core/state/RootState';
import { put, read } from '@/core/state/workers/effects';
import { every, latest, throttled, type Watcher } from '@/core/state/workers/watch';
import { getMarketInstance, types as marketTypes } from '@/features/market/state/market';
import { selectShopsByFeatureAndDeliveryType } from '@/features/market/state/products';
import { setDisabledPaymentMethods } from '@/features/payments/state/paymentMethodActions';
import { checkBillData, clearCart } from '../state/billActions';
import * as bill from '../state/billSelectors';
import { types } from '../state/billTypes';
import {
  restoreDeliveryAddress,
  setDeliveryPlaceOptionData,
  setDeliveryTimeOptionData,
} from '../state/deliveryActions';

const selectShopsOfBill = (state: RootState) =>
  selectShopsByFeatureAndDeliveryType(bill.getFeatureId(state), bill.getDeliveryType(state))(state);

function* beginAt(shop: ShopRecord) {
  yield* put(setDeliveryTimeOptionData(yield* read(getMarketInstance), shop.deliveryType));
  yield* put(setDisabledPaymentMethods(shop.disabledPaymentMethods ?? []));
}

function* onAdded({ payload }: ActionOf<typeof types.ADD_TO_CART>) {
  if ((yield* read(bill.getBillProductsCount)) === 1) yield* beginAt(payload.shop);
}

function* onBatchAdded({ payload }: ActionOf<typeof types.BATCH_ADD_TO_CART>) {
  if (payload.billProductsCount === 0 && payload.optionsStack.length > 0) yield* beginAt(payload.shop);
}

function* onRemoved() {
  if (yield* read(bill.getBillProductsCount)) return;
  yield* put(setDeliveryTimeOptionData());
  yield* put(setDisabledPaymentMethods([]));
}

function* onCleared() {
  yield* put(setDeliveryTimeOptionData());
  yield* put(restoreDeliveryAddress());
  yield* put(setDisabledPaymentMethods([]));
}

function* offerDeliveryPlaces() {
  yield* put(setDeliveryPlaceOptionData(yield* read(selectShopsOfBill)));
}

/** Only what the bill's shop still sells stays. */
function* checkProducts() {
  const shopId = yield* read(bill.getShopIdFromRestrictions);
  if (!shopId) return;
  const shop = (yield* read(selectShopsOfBill)).find(({ id }) => id === shopId);
  yield* put(shop ? checkBillData(shop.products ?? []) : clearCart());
}

function* onMarket({ payload }: ActionOf<typeof marketTypes.SET_MARKET>) {
  if (payload.prevMarketId !== payload.marketId && (yield* read(bill.selectIsCartNotEmpty)))
    yield* put(clearCart());
}

export const billWorkers: Watcher[] = [
  every(types.ADD_TO_CART, onAdded),
  every(types.REMOVE_FROM_CART, onRemoved),
  throttled(1000, [types.ADD_TO_CART, types.REMOVE_FROM_CART], offerDeliveryPlaces),
  every(types.CLEAR, onCleared),
  every(types.VALIDATE_CART_PRODUCTS, checkProducts),
  latest(types.BATCH_ADD_TO_CART, onBatchAdded),
  latest(marketTypes.SET_MARKET, onMarket),
];
