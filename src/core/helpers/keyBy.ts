/** The items by their key; of two with the same key the later one stays. */
export const keyBy = <Item>(items: readonly Item[], keyOf: (item: Item) => string): Record<string, Item> =>
  Object.fromEntries(items.map(item => [keyOf(item), item]));

/** The items of each key, in their order. Those without a key are left out. */
export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string | null | undefined) {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    if (key && !groups.get(key)?.push(item)) groups.set(key, [item]);
  }
  return Object.fromEntries(groups);
}

/** The same keys, each with its value changed. */
export const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
