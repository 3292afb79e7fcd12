import { AppEventsLogger } from 'react-native-fbsdk-next';
import type { AnalyticsServices } from '../../analyticsServices/contract';
import { filledParams } from './filledParams';
import { quietly } from './quietly';

export const facebookEvents: AnalyticsServices['facebook'] = {
  logEvent: (name, params) =>
    quietly('Facebook app events', () => {
      // Facebook drops the whole event for one value that is neither a text nor a number.
      const taken = filledParams(params).map(([key, value]) => [
        key,
        typeof value === 'number' ? value : String(value),
      ]);
      AppEventsLogger.logEvent(name, Object.fromEntries(taken));
    }),
};
