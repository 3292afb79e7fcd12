import type { Watcher } from '@/core/state/watch';

export const newsWorkers: Watcher[] = [];
