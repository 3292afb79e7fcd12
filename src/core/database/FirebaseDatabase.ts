import { withTimeout } from '@/core/requests/withTimeout';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import { realtimeDatabase } from '@/platform/realtimeDatabase/realtimeDatabase';

/** What the database keeps for a user. Below "cart" stand the cart copies, by event or venue id. */
export const DB_ROUTES = {
  user: { shoppingCart: 'cart' },
  theme: { styles: 'theme', version: 'theme/_version' },
} as const;

type Callback = (value: DatabaseValue) => void;

const READ_TIMEOUT = 3000;

const nodeOf = (userId: string, route: string) => `/user/${userId}/${route}`;

const setUserData = (userId: string, route: string, value: DatabaseValue) =>
  realtimeDatabase.write(nodeOf(userId, route), value);

/** Pages wait for the answer, so there always is one: null when the database fails or stays silent. */
async function readOnce(userId: string, route: string, callback: Callback) {
  const read = withTimeout(realtimeDatabase.read(nodeOf(userId, route)), READ_TIMEOUT, 'Timeout');
  callback(await read.catch(() => null));
}

/** The users' records in the realtime database. */
export const FirebaseDatabase = {
  setUserData,

  /** Tells the value now and at every change, null while there is none. Returns the function that ends it. */
  listenUserData: (userId: string, route: string, callback: Callback) =>
    realtimeDatabase.listen(nodeOf(userId, route), callback),

  /** The cart copy of an event or venue, which holds the seat; null when there is none. */
  getInstanceSeatRoute: (userId: string, instanceId: string, callback: Callback) =>
    readOnce(userId, `${DB_ROUTES.user.shoppingCart}/${instanceId}`, callback),

  setUserTheme: setUserData,

  /** For the life of the app. */
  listenThemeChanges(userId: string, route: string = DB_ROUTES.theme.version, callback: Callback) {
    realtimeDatabase.listen(nodeOf(userId, route), callback);
  },

  getAppTheme: (userId: string, callback: Callback) => readOnce(userId, DB_ROUTES.theme.styles, callback),
};
