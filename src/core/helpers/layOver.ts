import { isRecord } from './isRecord';

/** Some of a value's entries, at any depth. */
export type Changes<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: Changes<Value[Key]> }
    : Value;

/** A copy of `base` with the changes: records key by key, lists as a whole. */
export function layOver<Base extends Record<string, unknown>>(
  base: Base,
  changes: NoInfer<Changes<Base>> & object,
): Base {
  const entries = Object.entries(changes).map(([key, value]) => {
    const below = base[key];
    return [key, isRecord(below) && isRecord(value) ? layOver(below, value) : value];
  });
  return { ...base, ...Object.fromEntries(entries) };
}
