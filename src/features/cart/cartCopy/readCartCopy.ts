import { FirebaseDatabase } from '@/core/database/FirebaseDatabase';
import type { DatabaseValue } from '@/platform/realtimeDatabase/contract';
import type { SyncedCart } from './SyncedCart';

/** Of a list or a record alike, without the gaps. */
const entriesOf = <Value>(node: Record<string, Value> | Value[] | undefined) =>
  Object.entries(node ?? {}).filter((entry): entry is [string, NonNullable<Value>] => entry[1] != null);

/**
 * The cart copy as it was written. The database guesses lists from keys: counts under ids like "1" come back as a list,
 * and a seat with only its last level as a record.
 */
export function cartCopyOf(value: DatabaseValue): Partial<SyncedCart> | null {
  if (!value || typeof value !== 'object') return null;
  const copy = value as Partial<SyncedCart>;

  const seat: SyncedCart['seatsSubmittedRoute'] = [];
  for (const [level, label] of entriesOf(copy.seatsSubmittedRoute)) seat[Number(level)] = label;
  const counters = entriesOf(copy.productsCounter).map(([shopId, counts]) => [
    shopId,
    Object.fromEntries(entriesOf(counts)),
  ]);
  return {
    ...copy,
    seatsSubmittedRoute: Array.from(seat, label => label ?? null),
    productsCounter: Object.fromEntries(counters),
  };
}

/** Answers in any case, after a while with nothing. */
export const readCartCopy = (userId: string, sourceId: string) =>
  new Promise<DatabaseValue>(resolve =>
    FirebaseDatabase.getInstanceSeatRoute(userId, sourceId, resolve),
  ).then(cartCopyOf);
