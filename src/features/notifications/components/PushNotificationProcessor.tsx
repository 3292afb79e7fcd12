import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { bindActionCreators } from 'redux';
import { selectAppState, setDeviceToken } from '@/core/session/appSettingsReducer';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { unsetNewOrderStatuses, updateOrderStatusByPN } from '@/features/orders/state/orderActions';
import { selectStatusesToUpdate, selectSubmittedOrder } from '@/features/orders/state/orderSelectors';
import { logError } from '@/platform/logError';
import { forgetShownNotifications, setOrderStatusPushNotification } from '../service/localNotifications';
import type { PushNotificationService } from '../service/PushNotificationService';
import { addAppActivePn, addAppBgPn, addUserInteractionPn } from '../state/pushNotificationActions';
import { PushNotificationQueue } from './PushNotificationQueue';

const report = (error: unknown) => logError('Notification', error);

/** Hands what push messages bring to those whom it concerns. On iOS that is the newer layer's work. */
export function PushNotificationProcessor({ service }: { service: PushNotificationService }) {
  const { dispatch } = useAppStore();

  useStoreChange(selectStatusesToUpdate, statuses => {
    if (!statuses.length) return;
    for (const { orderStatus } of statuses) {
      if (orderStatus?.timestamp)
        dispatch(updateOrderStatusByPN({ ...orderStatus, timestamp: orderStatus.timestamp }));
    }
    dispatch(unsetNewOrderStatuses());
  });
  useEffect(() => void forgetShownNotifications().catch(report), []);
  return Platform.OS !== 'ios' && <OlderLayer service={service} />;
}

function OlderLayer({ service }: { service: PushNotificationService }) {
  const { dispatch, getState } = useAppStore();

  const addPnActions = bindActionCreators({ addAppActivePn, addAppBgPn, addUserInteractionPn }, dispatch);
  const setup = (appState: string | null) =>
    service.setup(addPnActions, appState, token => dispatch(setDeviceToken(token)));

  const onMount = useEffectEvent(() => {
    setup(selectAppState(getState()));
    // Android may close the window and keep the script: nobody empties the queues then.
    return () => setup(null);
  });
  useEffect(() => onMount(), []);
  useStoreChange(selectAppState, setup);

  useStoreChange(selectSubmittedOrder, order => {
    if (order.id) setOrderStatusPushNotification(order).catch(report);
  });
  return <PushNotificationQueue />;
}
