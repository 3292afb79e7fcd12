import type { Watcher } from '@/core/state/watch';

export const orderStatusPushWatcher: Watcher[] = [];
export const profileUpdatedPushWatcher: Watcher[] = [];
export const ticketedCouponsPushWatcher: Watcher[] = [];
export const couponsPushWatcher: Watcher[] = [];
export const marketingMessagePushWatcher: Watcher[] = [];
