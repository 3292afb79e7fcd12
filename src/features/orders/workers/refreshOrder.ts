import { Platform } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { fetchPlainly } from '@/core/requests/fetchPlainly';
import { path, serverUrl } from '@/core/requests/path';
import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { refreshOrderStatus } from '../state/orderActions';
import { selectOrder } from '../state/orderSelectors';

const underWay = new Map<string, Promise<unknown>>();

/** The refresh that the guest asks for, by pulling or in the app bar. Who asks again meanwhile joins it. */
export function refreshOrder(store: AppStore, orderId: string) {
  // An answer to an earlier guest's tells this one nothing.
  const key = `${store.getState().sessionNumber}/${orderId}`;
  const refresh = underWay.get(key) ?? ask(store, orderId).then(() => underWay.delete(key));
  underWay.set(key, refresh);
  return refresh;
}

const tell = (text: string) => toast.show(text, { position: Platform.OS === 'ios' ? 'CENTER' : 'BOTTOM' });

function ask(store: AppStore, orderId: string) {
  const isHeld = Boolean(selectOrder(store.getState(), orderId));
  const fail = () => tell(texts.orderStatusRefreshError);
  return fetchPlainly<OrderRecord | null>(store, {
    url: serverUrl(path`/orders/${orderId}`),
    method: 'GET',
    successCallback(order) {
      if (!order?.id) return fail();
      store.dispatch(refreshOrderStatus(null, order));
      if (isHeld) tell(texts.orderStatusRefreshSuccess);
    },
    errorCallback: fail,
  });
}
