import type { AppMiddleware } from '@/core/state/middleware';

export const cartGuardMiddleware: AppMiddleware = () => next => action => next(action);
