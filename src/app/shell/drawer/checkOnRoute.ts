import type { RouteRecord } from '@/core/navigation/RouteRecord';

/** Goes on, or stays where the target gives the page all that the current route gives it. */
export function checkOnRoute<Result>(
  current: RouteRecord,
  target: RouteRecord,
  onOther: () => Result,
  onSame: () => Result,
): Result {
  const isSame = Object.entries(current).every(([field, value]) => target[field] && target[field] === value);
  return isSame ? onSame() : onOther();
}
