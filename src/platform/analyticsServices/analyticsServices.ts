import type { AnalyticsServices, EventParams } from './contract';

export interface LoggedEvent {
  service: 'facebook' | 'firebase';
  name: string;
  params: EventParams;
  userId: string | null;
}

const mostKept = 200;
let userId: string | null = null;

/** What was logged last, for whoever wants to see it. A build with real services has adapters here. */
export const loggedEvents: LoggedEvent[] = [];

const logTo =
  (service: LoggedEvent['service']) =>
  (name: string, params: EventParams = {}) => {
    loggedEvents.push({ service, name, params, userId });
    if (loggedEvents.length > mostKept) loggedEvents.shift();
  };

export const analyticsServices: AnalyticsServices = {
  facebook: { logEvent: logTo('facebook') },
  firebase: {
    logEvent: logTo('firebase'),
    setUserId(id) {
      userId = id;
    },
  },
};
