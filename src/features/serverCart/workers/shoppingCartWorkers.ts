import type { Watcher } from '@/core/state/watch';

export const shoppingCartWorkers: Watcher[] = [];
