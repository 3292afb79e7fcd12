import { logError } from '../logError';
import { onStoredElsewhere } from '../otherTabs/otherTabs';
import { linkedServices } from '../realServices/linkedServices';
import { secretBox } from '../secretBox/secretBox';
import { createStorage, standInMark } from '../storage/createStorage';
import { deviceStore } from '../storage/deviceStore';
import { takeTurns } from '../storage/takeTurns';
import type { DatabaseValue, RealtimeDatabase } from './contract';

/** Stands in for the shared database inside the app, on this device alone. */
const storeKey = `${standInMark}realtimeDatabase`;
/** Sealed: its carts tell of guests, their seats and their cards. */
const store = createStorage(deviceStore, secretBox, [storeKey]);

type Branch = { [key: string]: DatabaseValue | undefined };
type Listener = { path: string; listener: (value: DatabaseValue) => void; last?: string };

const listeners = new Set<Listener>();

const namesOf = (path: string) => path.split('/').filter(Boolean);
/** A list is a branch too, with its places as names. */
const isBranch = (value: DatabaseValue | undefined): value is Branch =>
  typeof value === 'object' && value !== null;

/** Without the empty values, and with lists where the real database would see them; null when nothing is left. */
function pruned(value: DatabaseValue | undefined): DatabaseValue {
  if (!isBranch(value)) return value ?? null;
  const kept = Object.entries(value)
    .map(([key, child]) => [key, pruned(child)] as const)
    .filter(([, child]) => child !== null);
  if (kept.length === 0) return null;
  const branch = Object.fromEntries(kept);
  const last = Math.max(...kept.map(([key]) => (/^(0|[1-9]\d*)$/.test(key) ? Number(key) : Infinity)));
  return last < 2 * kept.length ? Array.from({ length: last + 1 }, (_, at) => branch[at] ?? null) : branch;
}

function valueAt(tree: DatabaseValue, names: readonly string[]): DatabaseValue {
  return names.reduce<DatabaseValue>(
    (node, name) => (isBranch(node) && Object.hasOwn(node, name) ? (node[name] ?? null) : null),
    tree,
  );
}

function withValue(
  tree: DatabaseValue,
  [name, ...names]: readonly string[],
  value: DatabaseValue,
): DatabaseValue {
  if (name === undefined) return value;
  const branch = isBranch(tree) ? tree : {};
  return { ...branch, [name]: withValue(valueAt(branch, [name]), names, value) };
}

async function loadTree(): Promise<DatabaseValue> {
  const text = await store.getItem(storeKey);
  return text ? (JSON.parse(text) as DatabaseValue) : null;
}

/** Reads and writes take turns, so that each sees all that was written before it. */
const inTurn = takeTurns();

function tell(entry: Listener, tree: DatabaseValue) {
  if (!listeners.has(entry)) return;
  const value = valueAt(tree, namesOf(entry.path));
  const text = JSON.stringify(value);
  if (text === entry.last) return;
  entry.last = text;
  try {
    entry.listener(value);
  } catch (error) {
    logError('A listener of the realtime database', error);
  }
}

const tellAll = (tree: DatabaseValue) => [...listeners].forEach(entry => tell(entry, tree));

const standIn: RealtimeDatabase = {
  write: (path, value) =>
    inTurn(async () => {
      const tree = pruned(withValue(await loadTree(), namesOf(path), value));
      await store.setItem(storeKey, JSON.stringify(tree));
      tellAll(tree);
    }),
  read: path => inTurn(async () => valueAt(await loadTree(), namesOf(path))),
  listen(path, listener) {
    const entry: Listener = { path, listener };
    listeners.add(entry);
    inTurn(async () => tell(entry, await loadTree())).catch(() => {});
    return () => void listeners.delete(entry);
  },
  leaveDevice: () => inTurn(() => store.removeItem(storeKey)),
};

// Another tab of the browser is like another device.
onStoredElsewhere(storeKey, () => void inTurn(async () => tellAll(await loadTree())).catch(() => {}));

export const realtimeDatabase = linkedServices.database?.() ?? standIn;
