import type { AppMiddleware } from '@/core/state/middleware';

export const analyticsMiddleware: AppMiddleware = () => next => action => next(action);
