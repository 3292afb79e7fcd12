/*
 * Passes events to the linked services, and keeps them in a list in memory for a service that
 * isn't linked.
 */
import { linkedServices } from '../realServices/linkedServices';
import type { AnalyticsServices, EventParams } from './contract';

interface LoggedEvent {
  service: 'facebook' | 'firebase';
  name: string;
  params: EventParams;
  userId: string | null;
}

const mostKept = 200;
let userId: string | null = null;

/** What the stand-ins were told last, for whoever wants to see it. */
export const loggedEvents: LoggedEvent[] = [];

const logTo =
  (service: LoggedEvent['service']) =>
  (name: string, params: EventParams = {}) => {
    // The id is the one set at this moment; later changes leave older entries alone. Facebook's
    // entries carry it too.
    loggedEvents.push({ service, name, params, userId });
    // The 201st event pushes out the oldest.
    if (loggedEvents.length > mostKept) loggedEvents.shift();
  };

const standIns: AnalyticsServices = {
  facebook: { logEvent: logTo('facebook') },
  firebase: {
    logEvent: logTo('firebase'),
    setUserId(id) {
      userId = id;
    },
  },
};

export const analyticsServices: AnalyticsServices = {
  // Looked up at each access, so don't keep the result.
  get facebook() {
    return linkedServices.facebookEvents?.() ?? standIns.facebook;
  },
  get firebase() {
    return linkedServices.firebaseAnalytics?.() ?? standIns.firebase;
  },
};
