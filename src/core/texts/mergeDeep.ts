import { isRecord } from '@/core/helpers/isRecord';

function merged(base: unknown, over: unknown): unknown {
  if (Array.isArray(base) && Array.isArray(over)) return [...base, ...over];
  if (!isRecord(base) || !isRecord(over)) return over;
  const entries = Object.entries(over).map(([key, value]) => [
    key,
    Object.hasOwn(base, key) ? merged(base[key], value) : value,
  ]);
  return { ...base, ...Object.fromEntries(entries) };
}

/** Records are merged key by key, lists are joined, and any other value of `over` wins. */
export const mergeDeep = <T extends object>(base: T, over: T) => merged(base, over) as T;
