import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { selectAppState } from '@/core/session/appSettingsReducer';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { refreshOrderStatus } from '../state/orderActions';
import { selectOrder } from '../state/orderSelectors';
import { refreshOrder } from '../workers/refreshOrder';

/**
 * What a page needs to be pulled. It asks by itself for an order that this device doesn't hold, such as a tapped push
 * message's. On iOS it also asks when it opens, and when the app comes or goes.
 */
export function useOrderRefresh(orderId: string, languageChange = false) {
  const store = useAppStore();
  const [isMissing] = useState(() => !selectOrder(store.getState(), orderId));
  const [refreshing, setRefreshing] = useState(isMissing);
  const asksByItself = Platform.OS === 'ios';

  const onMount = useEffectEvent(() => {
    if (isMissing) void onRefresh();
    else if (asksByItself && !languageChange) store.dispatch(refreshOrderStatus(orderId));
  });
  useEffect(() => onMount(), []);
  useStoreChange(selectAppState, () => asksByItself && store.dispatch(refreshOrderStatus(orderId)));

  async function onRefresh() {
    setRefreshing(true);
    await refreshOrder(store, orderId);
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}
