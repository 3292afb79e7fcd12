import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectProducts } from '@/features/dataSource/state/featureSelectors';
import { reloadProducts } from '@/features/dataSource/state/productsSource';
import { atTodaysPrice } from '../rules/atTodaysPrice';
import { selectUndeliverable } from '../state/undeliverable';
import type { FixedOrder } from './fixOrder';
import { failed, stopped, type PurchaseOutcome } from './PurchaseOutcome';

/**
 * Nobody pays for what the shop would refuse: what it doesn't bring to this seat, or sells at another price by now.
 * Gives nothing when the order may go on. Else the cart is put right when the purchase has ended.
 */
export async function checkGoods(
  store: AppStore,
  { orderData }: FixedOrder,
): Promise<PurchaseOutcome | undefined> {
  if (!selectUndeliverable(store.getState())) await reloadProducts(store, true);
  const state = store.getState();
  const undeliverable = selectUndeliverable(state);
  if (!undeliverable) return failed({ title: texts.eventDataNotLoadTitle, description: texts.loadDataError });
  if (undeliverable.length > 0) return stopped;

  const products = selectProducts(state);
  const isAsShown = orderData.productsInCart.every(line => atTodaysPrice(line, products) === line);
  if (isAsShown) return undefined;
  return failed({ title: texts.productInSeatMistakeTitle, description: texts.pricesChangedText });
}
