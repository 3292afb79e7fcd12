import type { Watcher } from '@/core/state/workers/watch';
import { addressWorkers } from './addressWorkers';
import { billWorkers } from './billWorkers';
import { discountWorkers } from './discountWorkers';
import { purchaseWorkers } from './purchaseWorkers';
import { verifyWorkers } from './verifyWorkers';

export const cartWorkers: Watcher[] = [
  ...billWorkers,
  ...discountWorkers,
  ...addressWorkers,
  ...verifyWorkers,
  ...purchaseWorkers,
];
