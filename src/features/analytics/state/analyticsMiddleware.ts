import { config } from '@/core/config/config';
import { getUserToken } from '@/core/session/selectors';
import type { AppAction } from '@/core/state/Actions';
import type { AppMiddleware } from '@/core/state/middleware';
import { analyticsServices } from '@/platform/analyticsServices/analyticsServices';
import { logError } from '@/platform/logError';
import { analyticsEventMap, type AnalyticsEvent } from '../rules/analyticsEventMap';

function log(action: AppAction, userId: string) {
  const eventOf = analyticsEventMap[action.type] as ((action: AppAction) => AnalyticsEvent) | undefined;
  if (!eventOf) return;
  const enabled = [
    config.enableFBAnalytics && analyticsServices.facebook,
    config.enableFirebase && analyticsServices.firebase,
  ];
  for (const service of enabled) {
    try {
      const [name, params] = eventOf(action);
      if (service) service.logEvent(name, { ...params, user_id: userId });
    } catch (error) {
      logError('Analytics', error);
    }
  }
}

/** The one place that tells the analytics services what guests do. What they do on a test server doesn't count. */
export const analyticsMiddleware: AppMiddleware =
  ({ getState }) =>
  next =>
  action => {
    const flagged = 'analytics' in action && action.analytics === true;
    const userId = flagged && getUserToken(getState());
    if (userId && !config.apiUrl.includes('api-test')) log(action, userId);
    return next(action);
  };
