import type { Task } from 'redux-saga';
import { getAppState } from '@/core/session/selectors';
import type { AppAction } from '@/core/state/Actions';
import { call, cancel, fork, put, read, take } from '@/core/state/workers/effects';
import type { Watcher } from '@/core/state/workers/watch';
import { getUserProfile } from '@/features/account/state/profileActions';
import { getCoupons } from '@/features/coupons/state/newerCouponActions';
import { getMessage } from '@/features/messages/state/messagesActions';
import { selectMessagesById } from '@/features/messages/state/messagesSelectors';
import { updateStatusByNotification } from '@/features/orders/state/newerOrderActions';
import { getTicketedCoupons } from '@/features/tickets/state/newerTicketActions';
import { appIsActive } from '@/platform/appState/appStateChanges';
import { logError } from '@/platform/logError';
import * as kinds from '../rules/notificationKinds';
import type { ParsedNotification } from '../rules/parseRemoteMessage';
import { onBeforeCreate, showLocalNotification } from '../service/showLocalNotification';
import { types } from '../state/notificationActions';

/** A newer push ends the work on an older one of its own type, and of no other. */
function onNotification(
  isOwn: (notification: ParsedNotification) => boolean,
  worker: (notification: ParsedNotification) => unknown,
): Watcher[] {
  function* guarded(notification: ParsedNotification) {
    try {
      yield* call(worker, notification);
    } catch (error) {
      logError(`Push "${notification.type}"`, error);
    }
  }

  function* watch() {
    let running: Task | undefined;
    while (true) {
      const { notification } = yield* take(types.REGISTER_PUSH_NOTIFICATION);
      if (!notification || !isOwn(notification)) continue;
      if (running) yield* cancel(running);
      running = yield* fork(guarded, notification);
    }
  }
  return [watch];
}

const asksFor = (create: () => AppAction) =>
  function* ask() {
    yield* put(create());
  };

function* showInFront(notification: ParsedNotification) {
  const appState = yield* read(getAppState);
  if (!appIsActive(appState)) return;
  const shown = yield* call(onBeforeCreate, notification);
  yield* call(showLocalNotification, shown);
}

export const orderStatusPushWatcher = onNotification(
  kinds.isOrderStatusNotification,
  function* (notification) {
    const orderId = notification.payload.orderStatus?.orderId;
    if (!orderId) return;
    yield* put(updateStatusByNotification(String(orderId)));
    yield* call(showInFront, notification);
  },
);

export const marketingMessagePushWatcher = onNotification(
  kinds.isMarketingMessageNotification,
  function* (notification) {
    const messageId = notification.payload.marketingMessage?.id;
    const loaded = yield* read(selectMessagesById);
    // Without an id the address would be the list's.
    if (messageId && !loaded[messageId]) yield* put(getMessage(messageId));
    yield* call(showInFront, notification);
  },
);

export const profileUpdatedPushWatcher = onNotification(
  kinds.isProfileUpdatedNotification,
  asksFor(getUserProfile),
);
export const ticketedCouponsPushWatcher = onNotification(
  kinds.isTicketedCouponsNotification,
  asksFor(getTicketedCoupons),
);
export const couponsPushWatcher = onNotification(kinds.isCouponsNotification, asksFor(getCoupons));
