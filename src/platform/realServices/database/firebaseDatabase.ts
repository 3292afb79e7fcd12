import type { FirebaseApp } from 'firebase/app';
import {
  get,
  getDatabase,
  goOnline,
  onValue,
  ref,
  runTransaction,
  set,
  type DataSnapshot,
} from 'firebase/database';
import { appState } from '../../appState/appState';
import { connectivity } from '../../connectivity/connectivity';
import { logError } from '../../logError';
import type { DatabaseValue, RealtimeDatabase } from '../../realtimeDatabase/contract';

/** The client throws at `undefined` and NaN, and leaves holes in the lists that it gives. */
const asJson = (value: unknown): DatabaseValue => JSON.parse(JSON.stringify(value ?? null));
const textOf = (value: unknown) => JSON.stringify(asJson(value));

/** Nothing when the brand's project has no database. */
export function createFirebaseDatabase(app: FirebaseApp): RealtimeDatabase | undefined {
  if (!app.options.databaseURL) return undefined;
  const database = getDatabase(app);

  // The client hears of neither on a phone, and would wait up to five minutes before it tries again.
  connectivity.onChange(({ isConnected }) => isConnected && goOnline(database));
  appState.onChange(state => state === 'active' && goOnline(database));

  /** The nodes that are listened to, of which the client knows what they hold. */
  const heard = new Set<string>();
  /** The last write that is on its way to such a node, and what it replaces there. */
  const onTheWay = new Map<string, { over?: string }>();

  /**
   * A value may have arrived though the connection broke before the answer. The client's `set` sends it once more, over
   * what another device has made of it since. Here it is repeated only where nothing has changed.
   */
  async function replace(path: string, value: DatabaseValue) {
    const node = ref(database, path);
    const write: { over?: string } = {};
    async function send(isRepeated: boolean): Promise<void> {
      try {
        await runTransaction(node, held => {
          if (isRepeated && textOf(held) !== write.over) return undefined;
          write.over = textOf(held);
          return value;
        });
      } catch (error) {
        if ((error as Error).message !== 'disconnect') throw error;
        await send(true);
      }
    }
    onTheWay.set(path, write);
    await send(false).finally(() => onTheWay.get(path) === write && onTheWay.delete(path));
  }

  return {
    write: async (path, value) =>
      heard.has(path) ? replace(path, asJson(value)) : set(ref(database, path), asJson(value)),
    read: async path => asJson((await get(ref(database, path))).val()),
    listen(path, listener) {
      const report = (error: unknown) => logError('A listener of the realtime database', error);
      let told: string | undefined;
      const tell = (snapshot: DataSnapshot) => {
        heard.add(path);
        const text = textOf(snapshot.val());
        // Before a value is repeated, the client takes it back.
        if (text === told || text === onTheWay.get(path)?.over) return;
        told = text;
        try {
          listener(asJson(snapshot.val()));
        } catch (error) {
          // The client would throw it again from a timer, which ends the app.
          report(error);
        }
      };
      try {
        const stop = onValue(ref(database, path), tell, report);
        return () => {
          heard.delete(path);
          stop();
        };
      } catch (error) {
        report(error);
        return () => {};
      }
    },
    // The client keeps its copies in memory alone.
    leaveDevice: async () => {},
  };
}
