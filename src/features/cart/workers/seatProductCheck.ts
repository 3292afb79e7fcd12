import { put, select, take } from 'redux-saga/effects';
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import type { RootState } from '@/core/state/RootState';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import { showAlert } from '@/platform/alert/alert';
import { selectRunningPurchase } from '../purchase/purchaseSlice';
import { removeFromCart } from '../state/cartActions';
import { selectCartLines, selectCartRestrictions } from '../state/cartSelectors';

type Loaded = ActionOf<'LOAD_PRODUCTS_DATA_SUCCESS'>;

function* removeUnsold({ serverResponse }: Loaded) {
  const state: RootState = yield select();
  const { shopId, deliveryCategory } = selectCartRestrictions(state);
  if (!serverResponse?.features || !sameDeliveryType(deliveryCategory, DELIVERY_TYPES.SEAT)) return;
  if (selectRunningPurchase(state)) return;

  // A shop can stand under several features, each time with other products.
  const sold = serverResponse.features
    .flatMap(feature => feature.categories)
    .flatMap(shop => (shop.id === shopId ? shop.products : []));
  const unsold = selectCartLines(state).filter(line => !sold.includes(line.id));
  for (const line of unsold) {
    for (let piece = 0; piece < line.count; piece++) yield put(removeFromCart(line));
  }
  if (unsold.length > 0) showAlert(texts.productInSeatMistakeTitle, texts.productInSeatMistakeText);
}

/** Every answer counts, not only the first: that one may still be to a request from the old seat. */
function* followProducts() {
  const sourceId: string | null = yield select(getSelectedEntityId);
  while (true) {
    const loaded: Loaded = yield take(actionTypes.LOAD_PRODUCTS_DATA_SUCCESS);
    const now: string | null = yield select(getSelectedEntityId);
    if (now !== sourceId) return;
    if (loaded.entityId === sourceId) yield* removeUnsold(loaded);
  }
}

/** Not everything is carried to every seat: after a change of seat the cart keeps what its shop still brings. */
export const seatProductCheck: Watcher[] = [latest(actionTypes.SUBMIT_SEAT, followProducts)];
