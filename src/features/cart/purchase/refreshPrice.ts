import { noop } from '@/core/helpers/noop';
import { withTimeout } from '@/core/requests/withTimeout';
import type { AppStore } from '@/core/state/hooks';
import { getUserProfileData } from '@/features/account/state/userReducerActions';
import { reloadProducts } from '@/features/dataSource/state/productsSource';
import { selectCartPrice } from '../state/cartSelectors';
import type { FixedOrder } from './fixOrder';

/** The guest doesn't wait longer to hear of the refusal. */
const PATIENCE = 5000;

/**
 * The sum may be why an order was refused. It is made of the products' prices and of the guest's membership and
 * balance: with the newest ones, the next press shows and pays the right sum.
 */
export async function refreshPrice(store: AppStore) {
  const answers = Promise.all([reloadProducts(store, true), store.dispatch(getUserProfileData())]);
  await withTimeout(answers, PATIENCE, null).catch(noop);
}

/** An earlier order that may have arrived has then spent what still seems to lower this one's price. */
export async function isPriceRight(store: AppStore, { price }: FixedOrder) {
  await refreshPrice(store);
  return selectCartPrice(store.getState()).price === price;
}
