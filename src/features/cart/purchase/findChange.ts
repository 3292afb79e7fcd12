import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectProducts } from '@/features/dataSource/state/featureSelectors';
import { atTodaysPrice } from '../rules/atTodaysPrice';
import { selectCartPrice } from '../state/cartSelectors';
import { selectUndeliverable } from '../state/undeliverable';
import type { FixedOrder } from './fixOrder';
import { failed, stopped, type PurchaseOutcome } from './PurchaseOutcome';
import { refreshPrice } from './refreshPrice';

/**
 * Nobody pays for what would then be refused: what isn't brought to this seat, or costs something else by now. Gives
 * nothing when all is as the guest saw it. Else the cart is put right when the purchase has ended.
 */
export async function findChange(store: AppStore, order: FixedOrder): Promise<PurchaseOutcome | undefined> {
  await refreshPrice(store);
  const state = store.getState();
  const undeliverable = selectUndeliverable(state);
  if (!undeliverable) return failed({ title: texts.eventDataNotLoadTitle, description: texts.loadDataError });
  if (undeliverable.length > 0) return stopped;

  const products = selectProducts(state);
  const isAsShown =
    order.orderData.productsInCart.every(line => atTodaysPrice(line, products) === line) &&
    selectCartPrice(state).price === order.price;
  if (isAsShown) return undefined;
  return failed({ title: texts.productInSeatMistakeTitle, description: texts.priceChangedText });
}
