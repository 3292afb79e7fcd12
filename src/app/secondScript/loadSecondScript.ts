import { untilLoaded } from '@/platform/untilLoaded';
import { useWatched, watched } from '@/platform/watched';

const script = watched<typeof import('./secondScript') | null>(null);
let loading: Promise<void> | undefined;

export const loadSecondScript = () =>
  (loading ??= untilLoaded(() => import('./secondScript')).then(script.set));

/** Null until it is there. Drawing doesn't ask for it: the launch picture goes first. */
export const useSecondScript = () => useWatched(script);
