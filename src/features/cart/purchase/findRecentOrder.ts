import type { OrderRecord } from '@/api/records';
import { apiRequest } from '@/core/requests/apiRequest';
import { fetchData } from '@/core/requests/fetchData';
import { path } from '@/core/requests/path';
import { withTimeout } from '@/core/requests/withTimeout';
import type { AppStore } from '@/core/state/hooks';
import { isOrderOf } from '../rules/isOrderOf';
import { selectFilledHere } from '../state/cartSelectors';
import type { FixedOrder } from './fixOrder';
import { PATIENCE } from './priceParts';

const RECENT = 10 * 60 * 1000;

/**
 * An open order of this very cart. Another device may have sent it and got no answer, or this one before a sign-out: the
 * cart's copy then brings the cart back. Whoever fills a cart here wants it, also for the second time.
 */
export async function findRecentOrder({ getState }: AppStore, { sourceId, orderData }: FixedOrder) {
  if (selectFilledHere(getState())) return undefined;
  const cart = { sourceId, shopId: orderData.restrictions.shopId, lines: orderData.productsInCart };
  const { url, options } = apiRequest(getState(), 'GET', path`/activeorders`);
  try {
    const { response } = await withTimeout(fetchData<OrderRecord[] | null>(url, options), PATIENCE, null);
    return response?.find(order => Date.now() - order.creationTime < RECENT && isOrderOf(order, cart));
  } catch {
    return undefined;
  }
}
