import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { takeTurns } from '@/platform/storage/takeTurns';
import { getRandomId } from '../getRandomId';

const keyOf = new WeakMap<object, string>();
/** The keys of what was removed here. A device that is full may keep it all the same. */
const removedKeys = new Set<string>();

/** A text that is damaged is none, and hides no other record. */
function parse<Value>(text: string): Value | null {
  try {
    return JSON.parse(text) as Value;
  } catch (error) {
    logError('A record of the device', error);
    return null;
  }
}

/**
 * Records of a guest that the device keeps, each under a key of its own, which never holds another one. Tabs of a
 * browser share the storage but not their memory: one list would lose what a tab adds while another changes it. A lock
 * doesn't help, since what a tab has written reaches the others a little later.
 *
 * `fromOlder` finds the records in the one text that older versions kept under `name`, beside the guest's id.
 */
export function deviceRecords<Kept extends object, Older>(name: string, fromOlder: (older: Older) => Kept[]) {
  const inTurn = takeTurns();
  const placeOf = (userId: string) => `${name}/${userId}/`;

  async function open(key: string): Promise<Kept | null> {
    const text = await storage.getItem(key);
    const record = text === null ? null : parse<Kept>(text);
    // Removed by now, damaged, or sealed with a key that the device has lost.
    if (!record) return storage.removeItem(key).then(() => null);
    keyOf.set(record, key);
    return record;
  }

  /** Turns `before`, which was read just now, into `after`. */
  async function change(userId: string, before: readonly Kept[], after: readonly Kept[]) {
    const added = after
      .filter(record => !keyOf.has(record) || !before.includes(record))
      .map(record => ({ record, key: `${placeOf(userId)}${Date.now()}-${getRandomId()}` }));
    const removed = before
      .filter(record => !after.includes(record))
      .flatMap(record => keyOf.get(record) ?? []);
    removed.forEach(key => removedKeys.add(key));
    // First what is new: the app may be gone before the rest.
    if (added.length > 0)
      await storage.multiSet(added.map(({ record, key }) => [key, JSON.stringify(record)]));
    for (const { record, key } of added) keyOf.set(record, key);
    if (removed.length > 0) await storage.multiRemove(removed);
  }

  async function takeOlder(userId: string) {
    const text = await storage.getItem(name);
    if (text === null) return;
    const older = parse<Older & { userId?: string }>(text);
    if (older && older.userId !== userId) return;
    if (older) await change(userId, [], fromOlder(older));
    await storage.removeItem(name);
  }

  /**
   * The guest's records as they are now. One of `known` is the same object again, also when the device had no room for
   * it, unless another tab has removed it.
   */
  async function read(userId: string, known: readonly Kept[]): Promise<Kept[]> {
    await inTurn(() => takeOlder(userId));
    const held = new Map(known.map(record => [keyOf.get(record), record]));
    const keys = (await storage.getAllKeys())
      .filter(key => key.startsWith(placeOf(userId)) && !removedKeys.has(key))
      .sort();
    const kept = await Promise.all(keys.map(async key => held.get(key) ?? (await open(key))));
    return [...kept.filter(record => record !== null), ...known.filter(record => !keyOf.has(record))];
  }

  return { read, change };
}
