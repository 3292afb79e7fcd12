import { combineReducers } from 'redux';
import { routerReducer } from '@/core/navigation/routerReducer';
import { uiReducer } from '@/core/navigation/uiReducer';
import { app } from '@/core/session/app';
import { appSettingsReducer } from '@/core/session/appSettingsReducer';
import { types as authTypes } from '@/core/session/authActions';
import { errorReducer } from '@/core/session/errorReducer';
import { sessionNumber } from '@/core/session/sessionNumber';
import { startGuide } from '@/core/session/startGuide';
import { errorDialog } from '@/core/state/outcomes/errorDialog';
import type { RootState } from '@/core/state/RootState';
import { injectReducer, type Slice } from '@/core/state/slice';
import { localization } from '@/core/texts/localization';
import { user } from '@/features/account/state/user';
import { userReducer } from '@/features/account/state/userReducer';
import { beaconsReducer } from '@/features/beacons/state/beaconsReducer';
import { cart } from '@/features/bill/state/cart';
import { purchase } from '@/features/cart/purchase/purchaseSlice';
import { cartReducer } from '@/features/cart/state/cartReducer';
import { productsReducer } from '@/features/cart/state/productsReducer';
import { codesReducer } from '@/features/codes/state/codesReducer';
import { couponsReducer } from '@/features/coupons/state/couponsReducer';
import { featureReducer } from '@/features/dataSource/state/featureReducer';
import { mainReducer } from '@/features/dataSource/state/mainReducer';
import { eventsReducer } from '@/features/events/state/eventsReducer';
import { cache } from '@/features/market/state/cache';
import { market } from '@/features/market/state/market';
import { products } from '@/features/market/state/products';
import { goalReducer } from '@/features/matchday/state/goalReducer';
import { lineupsReducer } from '@/features/matchday/state/lineupsReducer';
import { membershipReducer } from '@/features/membership/state/membershipReducer';
import { marketingMessagesReducer } from '@/features/messages/state/marketingMessagesReducer';
import { pushNotificationReducer } from '@/features/notifications/state/pushNotificationReducer';
import { instantFeedbackReducer } from '@/features/orders/state/instantFeedbackReducer';
import { orderReducer } from '@/features/orders/state/orderReducer';
import { creditCardReducer } from '@/features/payments/state/creditCardReducer';
import { paymentMethods } from '@/features/payments/state/paymentMethods';
import { siirtoPurchasing } from '@/features/payments/state/siirtoPurchasing';
import { seatReducer } from '@/features/seats/state/seatReducer';
import { seats } from '@/features/seats/state/seats';
import { coupons, shoppingCart } from '@/features/serverCart/state/shoppingCart';
import { signUpReducer } from '@/features/signIn/state/signUpReducer';
import { stampCards } from '@/features/stampCards/state/stampCards';
import { ticketsReducer } from '@/features/tickets/state/ticketsReducer';
import { venuesReducer } from '@/features/venues/state/venuesReducer';

/** Three small records that stand together under one key. */
const appCoreSlices = { coupons, error: errorDialog, shoppingCart };

type AppCoreState = { [K in keyof typeof appCoreSlices]: ReturnType<(typeof appCoreSlices)[K]['initial']> };

declare module '@/core/state/RootState' {
  interface RootState {
    appCore: AppCoreState;
  }
}

/** The first generation, and the session that it shares with the newer one. */
const v1Reducers = {
  app,
  startGuide,
  mainReducer,
  featureReducer,
  eventsReducer,
  venuesReducer,
  cartReducer,
  seatReducer,
  orderReducer,
  productsReducer,
  instantFeedbackReducer,
  userReducer,
  errorReducer,
  appSettingsReducer,
  signUpReducer,
  ticketsReducer,
  couponsReducer,
  membershipReducer,
  codesReducer,
  stampCards,
  goalReducer,
  pushNotificationReducer,
  beaconsReducer,
  marketingMessagesReducer,
  lineupsReducer,
  creditCardReducer,
  siirtoPurchasing,
  routerReducer,
  uiReducer,
};

/** Every slice of the store. The order is that of the root state's keys. */
export const slices: { [K in Exclude<keyof RootState, 'appCore'>]: Slice<RootState[K]> } = {
  user,
  seats,
  cart,
  cache,
  market,
  products,
  ...v1Reducers,
  paymentMethods,
  purchase,
  localization,
  sessionNumber,
};

type Table = Record<string, Slice<unknown>>;

/** What belongs to the device rather than to the guest. */
const outliveSignOut: string[] = [
  'appSettingsReducer',
  'startGuide',
  'routerReducer',
  'localization',
] satisfies (keyof RootState)[];

/** Every other slice begins anew at a sign-out, its loaders too, unless it has a handler of its own for that. */
const handlersOf = (key: string, { initial, handlers }: Slice<unknown>) =>
  outliveSignOut.includes(key) ? handlers : { [authTypes.SIGN_OUT_SUCCESS]: initial, ...handlers };

const reducersOf = (table: Table) =>
  Object.fromEntries(
    Object.entries(table).map(([key, slice]) => [
      key,
      injectReducer(slice.initial(), handlersOf(key, slice)),
    ]),
  );

/** Made when the store is: only then is the configuration complete, which some first values copy. */
export const createRootReducer = () =>
  combineReducers({
    ...reducersOf(slices as Table),
    appCore: combineReducers(reducersOf(appCoreSlices as unknown as Table)),
  });
