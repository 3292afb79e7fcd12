import type { LinkedServices } from './contract';

export const linkedServices: LinkedServices = {};
