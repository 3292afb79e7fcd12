import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { selectAppState } from '@/features/session/state/appSettingsReducer';
import { refreshOrderStatus } from '../state/orderActions';
import { refreshOrder } from '../workers/refreshOrder';

/** What a page needs to be pulled. On iOS it also asks by itself: when it opens, and when the app comes or goes. */
export function useOrderRefresh(orderId: string, languageChange = false) {
  const store = useAppStore();
  const [refreshing, setRefreshing] = useState(false);
  const asksByItself = Platform.OS === 'ios';

  useEffect(() => {
    if (asksByItself && !languageChange) store.dispatch(refreshOrderStatus(orderId));
  }, [asksByItself, languageChange, orderId, store]);
  useStoreChange(selectAppState, () => asksByItself && store.dispatch(refreshOrderStatus(orderId)));

  async function onRefresh() {
    setRefreshing(true);
    await refreshOrder(store, orderId);
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}
