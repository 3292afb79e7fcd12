import type { Watcher } from '@/core/state/watch';
import { addressWorkers } from './addressWorkers';
import { billWorkers } from './billWorkers';
import { discountWorkers } from './discountWorkers';

export const cartWorkers: Watcher[] = [...billWorkers, ...discountWorkers, ...addressWorkers];
