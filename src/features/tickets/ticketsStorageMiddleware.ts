import type { AppMiddleware } from '@/core/state/middleware';

export const ticketsStorageMiddleware: AppMiddleware = () => next => action => next(action);
