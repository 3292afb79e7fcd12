import { appStateWorkers } from '@/core/session/appStateWorkers';
import { all } from '@/core/state/workers/effects';
import type { Watcher } from '@/core/state/workers/watch';
import { languageWatcher } from '@/core/texts/languageWatcher';
import { translationsWatcher } from '@/core/texts/translationsWatcher';
import { languageOutcome } from '@/features/account/workers/languageOutcome';
import { submitRecommendCodeCallback } from '@/features/account/workers/submitRecommendCodeCallback';
import { userWorkers } from '@/features/account/workers/userWorkers';
import { geolocationWorkers } from '@/features/beacons/workers/geolocationWorkers';
import { cartWorkers } from '@/features/bill/workers/cartWorkers';
import { cartFollowsProducts } from '@/features/cart/workers/cartFollowsProducts';
import { waitingDiscount } from '@/features/cart/workers/waitingDiscount';
import { starOutcomes } from '@/features/catalogue/workers/starOutcomes';
import { actionCodeWorkers } from '@/features/codes/workers/actionCodeWorkers';
import { codeOutcomes } from '@/features/codes/workers/codeOutcomes';
import { consumeOutcomes } from '@/features/coupons/workers/consumeOutcomes';
import { couponWorkers } from '@/features/coupons/workers/couponWorkers';
import { productsWorkers } from '@/features/market/workers/productsWorkers';
import { venueWorkers } from '@/features/market/workers/venueWorkers';
import { membershipWorkers } from '@/features/membership/workers/membershipWorkers';
import { messagesWorkers } from '@/features/messages/workers/messagesWorkers';
import { newsWorkers } from '@/features/news/workers/newsWorkers';
import { initPushNotifications } from '@/features/notifications/workers/initPushNotifications';
import { notificationPollWorkers } from '@/features/notifications/workers/notificationPollWorkers';
import {
  couponsPushWatcher,
  marketingMessagePushWatcher,
  orderStatusPushWatcher,
  profileUpdatedPushWatcher,
  ticketedCouponsPushWatcher,
} from '@/features/notifications/workers/pushWatchers';
import { newerOrderWorkers } from '@/features/orders/workers/newerOrderWorkers';
import { ordersWorkers } from '@/features/orders/workers/ordersWorkers';
import { cardSettingsWorkers } from '@/features/payments/workers/cardSettingsWorkers';
import { paymentMethodWorkers } from '@/features/payments/workers/paymentMethodWorkers';
import { seatsWorkers } from '@/features/seats/workers/seatsWorkers';
import { shoppingCartWorkers } from '@/features/serverCart/workers/shoppingCartWorkers';
import { authWorkers } from '@/features/signIn/workers/authWorkers';
import { keepPendingAddress } from '@/features/signIn/workers/keepPendingAddress';
import { ticketOutcomes } from '@/features/tickets/workers/ticketOutcomes';
import { ticketWorkers } from '@/features/tickets/workers/ticketWorkers';
import { venueCacheWorkers } from '@/features/venues/workers/venueCacheWorkers';
import { startUpWorkers } from '../start/startUpWorkers';
import { dataSourceWorkers } from './acrossFeatures/dataSourceWorkers';
import { filteredLists } from './acrossFeatures/filteredLists';
import { marketWorkers } from './acrossFeatures/marketWorkers';

/**
 * All groups of watchers. Of two that wait for the same action, the one that stands first starts first:
 * after the start data, say, the language is settled last.
 */
export const workerGroups: Watcher[][] = [
  startUpWorkers,
  appStateWorkers,
  authWorkers,
  keepPendingAddress,
  seatsWorkers,
  dataSourceWorkers,
  venueCacheWorkers,
  starOutcomes,
  filteredLists,
  actionCodeWorkers,
  marketWorkers,
  codeOutcomes,
  venueWorkers,
  productsWorkers,
  cartWorkers,
  couponWorkers,
  consumeOutcomes,
  ordersWorkers,
  newerOrderWorkers,
  notificationPollWorkers,
  paymentMethodWorkers,
  cardSettingsWorkers,
  cartFollowsProducts,
  waitingDiscount,
  newsWorkers,
  ticketWorkers,
  ticketOutcomes,
  userWorkers,
  languageOutcome,
  submitRecommendCodeCallback,
  membershipWorkers,
  messagesWorkers,
  translationsWatcher,
  geolocationWorkers,
  shoppingCartWorkers,
  initPushNotifications,
  orderStatusPushWatcher,
  profileUpdatedPushWatcher,
  ticketedCouponsPushWatcher,
  couponsPushWatcher,
  marketingMessagePushWatcher,
  languageWatcher,
];

export function* rootWatchers() {
  yield* all(workerGroups.flat().map(watch => watch()));
}
