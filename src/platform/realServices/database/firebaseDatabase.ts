import type { FirebaseApp } from 'firebase/app';
import { get, getDatabase, goOnline, onValue, ref, set, type DataSnapshot } from 'firebase/database';
import { appState } from '../../appState/appState';
import { connectivity } from '../../connectivity/connectivity';
import { logError } from '../../logError';
import type { DatabaseValue, RealtimeDatabase } from '../../realtimeDatabase/contract';

/** The client throws at `undefined` and NaN, and leaves holes in the lists that it gives. */
const asJson = (value: unknown): DatabaseValue => JSON.parse(JSON.stringify(value ?? null));

/** Nothing when the brand's project has no database. */
export function createFirebaseDatabase(app: FirebaseApp): RealtimeDatabase | undefined {
  if (!app.options.databaseURL) return undefined;
  const database = getDatabase(app);

  // The client hears of neither on a phone, and would wait up to five minutes before it tries again.
  connectivity.onChange(({ isConnected }) => isConnected && goOnline(database));
  appState.onChange(state => state === 'active' && goOnline(database));

  return {
    write: async (path, value) => set(ref(database, path), asJson(value)),
    read: async path => asJson((await get(ref(database, path))).val()),
    listen(path, listener) {
      const report = (error: unknown) => logError('A listener of the realtime database', error);
      const tell = (snapshot: DataSnapshot) => {
        try {
          listener(asJson(snapshot.val()));
        } catch (error) {
          // The client would throw it again from a timer, which ends the app.
          report(error);
        }
      };
      try {
        return onValue(ref(database, path), tell, report);
      } catch (error) {
        report(error);
        return () => {};
      }
    },
    // The client keeps its copies in memory alone.
    leaveDevice: async () => {},
  };
}
