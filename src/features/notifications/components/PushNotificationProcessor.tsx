import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { unsetNewOrderStatuses, updateOrderStatusByPN } from '@/features/orders/state/orderActions';
import { selectStatusesToUpdate } from '@/features/orders/state/orderSelectors';

/** Hands what push messages bring to those whom it concerns. */
export function PushNotificationProcessor() {
  const { dispatch } = useAppStore();

  useStoreChange(selectStatusesToUpdate, statuses => {
    if (!statuses.length) return;
    statuses.forEach(({ orderStatus }) => orderStatus && dispatch(updateOrderStatusByPN(orderStatus)));
    dispatch(unsetNewOrderStatuses());
  });
  return null;
}
