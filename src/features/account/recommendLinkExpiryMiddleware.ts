import type { AppMiddleware } from '@/core/state/middleware';

export const recommendLinkExpiryMiddleware: AppMiddleware = () => next => action => next(action);
