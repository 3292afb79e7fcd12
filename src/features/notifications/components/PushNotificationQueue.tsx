import { useLayoutEffect } from 'react';
import { useAppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';
import { logError } from '@/platform/logError';
import { createPnProcessor } from '../service/createPnProcessor';
import { removeAppActivePn, removeAppBgPn, removeUserInteractionPn } from '../state/pushNotificationActions';

const field = fieldsOf('pushNotificationReducer');
const queues = [
  ['appUserInteractionPn', removeUserInteractionPn],
  ['appBgPn', removeAppBgPn],
  ['appActivePn', removeAppActivePn],
] as const;

/** Empties the queues. It follows each action, not each drawing: a queue has one place, and two pushes can come at once. */
export function PushNotificationQueue() {
  const store = useAppStore();

  useLayoutEffect(() => {
    const pnProcessor = createPnProcessor(store);
    const takeWaiting = () => {
      for (const [queue, remove] of queues) {
        const push = field(queue)(store.getState());
        if (!push) continue;
        // First, because the handler's own actions lead here again.
        store.dispatch(remove());
        try {
          pnProcessor(push, { inFront: queue === 'appActivePn' });
        } catch (error) {
          logError('Push', error);
        }
      }
    };
    takeWaiting();
    return store.subscribe(takeWaiting);
  }, [store]);

  return null;
}
