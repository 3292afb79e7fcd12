import type { RouteRecord } from '@/core/navigation/RouteRecord';

/**
 * Goes on, or stays where the target gives the page all that the current route gives it. Of several targets,
 * being on any of these pages is enough.
 */
export function checkOnRoute<Result>(
  current: RouteRecord,
  target: RouteRecord | RouteRecord[],
  onOther: () => Result,
  onSame: () => Result,
): Result {
  const given = new Map<string, unknown>(Object.entries(target));
  const isSame = Array.isArray(target)
    ? target.some(({ title }) => title === current.title)
    : Object.entries(current).every(([field, value]) => value && given.get(field) === value);
  return isSame ? onSame() : onOther();
}
