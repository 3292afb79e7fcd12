import { useEffectEvent, useLayoutEffect } from 'react';
import { useAppStore } from './hooks';
import type { RootState } from './RootState';

/**
 * Calls `react` whenever an action changes the selected value. Two actions in one moment may be drawn as
 * one, so a component that compares what it draws can miss the first of them; this hook sees both.
 */
export function useStoreChange<Value>(
  select: (state: RootState) => Value,
  react: (now: Value, before: Value) => void,
) {
  const store = useAppStore();
  const compare = useEffectEvent((state: RootState, previous: RootState) => {
    const now = select(state);
    const before = select(previous);
    if (!Object.is(now, before)) react(now, before);
  });

  // Not a plain effect: a request that a page sends as soon as it is shown is already watched.
  useLayoutEffect(() => {
    let known = store.getState();
    return store.subscribe(() => {
      const previous = known;
      known = store.getState();
      if (known !== previous) compare(known, previous);
    });
  }, [store]);
}
