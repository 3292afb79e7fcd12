import { getAnalytics } from '@react-native-firebase/analytics';
import type { AnalyticsServices } from '../../analyticsServices/contract';
import { filledParams } from './filledParams';
import { quietly } from './quietly';

const service = 'Firebase Analytics';

// The instance's own methods: the package's `logEvent` function drops the promise, and its failure would go unhandled.
export const firebaseAnalytics: AnalyticsServices['firebase'] = {
  logEvent: (name, params) =>
    quietly(service, () => getAnalytics().logEvent(name, Object.fromEntries(filledParams(params)))),
  setUserId: userId => quietly(service, () => getAnalytics().setUserId(userId || null)),
};
