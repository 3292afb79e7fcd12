/*
 * Hands every action on unchanged and returns the next handler's result.
 */
import type { AppMiddleware } from '@/core/state/middleware';

export const filterSyncMiddleware: AppMiddleware = () => next => action => next(action);
