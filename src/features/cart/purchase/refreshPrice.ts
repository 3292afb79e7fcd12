import { noop } from '@/core/helpers/noop';
import { withTimeout } from '@/core/requests/withTimeout';
import type { AppStore } from '@/core/state/hooks';
import { getUserProfileData } from '@/features/account/state/userActions';
import { reloadProducts } from '@/features/dataSource/state/productsSource';

/** The guest doesn't wait longer. */
const PATIENCE = 5000;

/** The sum is made of the products' prices, and of the guest's membership and balance: asks for the newest ones. */
export async function refreshPrice(store: AppStore) {
  const answers = Promise.all([reloadProducts(store, true), store.dispatch(getUserProfileData())]);
  await withTimeout(answers, PATIENCE, null).catch(noop);
}
