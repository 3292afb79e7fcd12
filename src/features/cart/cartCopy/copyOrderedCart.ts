import type { SubmitOrderPayload } from '@/api/records';
import { DB_ROUTES, FirebaseDatabase } from '@/core/database/FirebaseDatabase';
import { noop } from '@/core/helpers/noop';
import { withTimeout } from '@/core/requests/withTimeout';
import type { AppStore } from '@/core/state/hooks';
import { getUserId } from '@/features/account/state/profileSelectors';
import { getSelectedEntityId } from '@/features/dataSource/state/mainSelectors';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import { isOrderOf, sourceIdOf } from '../rules/isOrderOf';
import { removePromoCode, setSyncVersion } from '../state/cartActions';
import { selectCartLines, selectPromoCode } from '../state/cartSelectors';
import { readCartCopy } from './readCartCopy';
import { getVersionId } from './SyncedCart';

/** The thanks don't wait longer for a database that is out of reach. */
const PATIENCE = 2000;

/** Takes a cart that has become an order out of its copy at once, wherever the guest is by now. */
export async function copyOrderedCart({ dispatch, getState }: AppStore, order: SubmitOrderPayload) {
  // It may have worked only once, and would still lower the sum of a later cart.
  if (order.promoCode && order.promoCode === selectPromoCode(getState()))
    dispatch(removePromoCode(order.promoCode));
  if (getSelectedEntityId(getState()) === sourceIdOf(order)) {
    // The guest has filled the cart anew.
    if (selectCartLines(getState()).length > 0) return;
    dispatch(setSyncVersion(getVersionId()));
  }
  // Here too: a new version isn't written over a copy that wasn't read yet, as just after a reload.
  await withTimeout(emptyCopy(getUserId(getState()), order), PATIENCE, null).catch(noop);
}

async function emptyCopy(userId: string, order: SubmitOrderPayload) {
  const sourceId = sourceIdOf(order);
  if (!sourceId) return;
  const copy = await readCartCopy(userId, sourceId);
  if (!isOrderOf(order, { sourceId, shopId: copy?.restrictions?.shopId, lines: copy?.products ?? [] }))
    return;

  const emptied: DatabaseValue = {
    syncVersion: getVersionId(),
    deliveryTimeId: copy?.deliveryTimeId ?? null,
    seatsSubmittedRoute: copy?.seatsSubmittedRoute ?? [],
  };
  await FirebaseDatabase.setUserData(userId, `${DB_ROUTES.user.shoppingCart}/${sourceId}`, emptied);
}
