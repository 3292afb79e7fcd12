import type { StartData } from '../../src/api/records';
import { eventsFor, highlightsFor, pageOf, venueFor, venuesFor } from '../state/catalogue';
import type { ApiRequest, Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { anything, object, text } from '../wire/shape';

/** What the app asks when it starts, and what it says when the guest leaves. */
export const sessionEndpoints: Endpoints = {
  'GET /initialdata': startData,

  'PUT /settings': withBody(object({ id: text, language: text }), ({ guest: { profile }, body }) => {
    profile.language = body.language;
    return profile;
  }),

  // The device's guest stays who it is: the demo world has no passwords and no accounts of other services.
  'POST /signin': { body: anything, answer: startData },
  'PUT /profile/socialauth': {
    body: anything,
    answer: request =>
      request.query.get('initialData') === 'true' ? startData(request) : request.guest.profile,
  },

  'GET /signout': signOut,
  'POST /signout': { body: anything, answer: signOut },
};

/** The account stays, and comes back with its e-mail address. */
function signOut({ demo, clientToken }: ApiRequest) {
  demo.sessions.set(clientToken, null);
  return {};
}

export function startData({ demo, guest }: ApiRequest): StartData {
  const { world } = demo;
  return {
    user: guest.profile,
    systemSettings: world.systemSettings,
    preload: { images: world.preloadImages },
    paymentMethods: guest.paymentMethods,
    events: { ...pageOf(eventsFor(demo, guest), 0), filters: world.eventFilters },
    venues: { ...pageOf(venuesFor(demo, guest), 0), filters: world.venueFilters },
    starredVenues: world.venues
      .filter(({ id }) => guest.starred.includes(id))
      .map(venue => venueFor(guest, venue)),
    coupons: pageOf(guest.coupons, 0),
    stampcards: pageOf(guest.stampCards, 0),
    tickets: guest.tickets,
    activeOrders: guest.activeOrders,
    highlights: highlightsFor(demo, guest),
  };
}
