import { isRecord } from '@/core/helpers/isRecord';
import {
  either,
  given,
  having,
  identified,
  list,
  listOrPage,
  lists,
  optional,
  type Shape,
} from './replyShapes';

/**
 * What a request does at the server. A "fact" tells how things stand, and may be asked again; so does an "offer", which
 * differs from seat to seat. A "change" makes those that are on their way old. After the "farewell" nothing is asked
 * for that guest. Everything else is a "question".
 */
export type Role = 'fact' | 'offer' | 'change' | 'question' | 'farewell';

/** What the app knows of an endpoint. */
type Endpoint = {
  /** By default a GET is a question, not a fact: some use a ticket or cancel an order. All else is a change. */
  role?: Role;
  /**
   * The least that the slices need of a reply. What takes the guest's money has none: its status alone says whether
   * that happened.
   */
  reply?: Shape;
};

/** All fields of a profile are optional, but a record without any of these is none. */
const profile = either(...['id', 'email', 'firstName', 'language'].map(name => having({ [name]: given })));
const productData = lists({ products: optional(list), features: optional(list) });

/** `*` stands for one part of the path, and the first line that fits holds. */
export const endpoints: Record<string, Endpoint> = {
  'GET /initialdata': { role: 'fact', reply: having({ user: having({ id: Boolean }) }) },
  'GET /profile': { role: 'fact', reply: profile },
  'PUT /profile': { reply: profile },
  'PUT /profile/acceptterms': { reply: profile },
  'PUT /profile/consents': { reply: profile },
  'PUT /settings': { reply: profile },
  'GET /recommendation/init': { reply: isRecord },

  'GET /events': { role: 'fact', reply: listOrPage },
  'GET /events/*': { role: 'fact', reply: identified },
  'GET /findevent': { role: 'fact', reply: identified },
  'GET /events/*/productdata': { role: 'offer', reply: productData },
  'GET /events/*/products': { role: 'offer', reply: optional(list) },
  'GET /events/*/productcategories': { reply: optional(list) },
  'GET /events/*/openinggoal': { role: 'fact', reply: having({ players: optional(list) }) },
  'PUT /events/*/goalmaker': { reply: having({ playerId: given }) },
  'GET /events/*/lineups': { reply: having({ players: optional(list) }) },
  'PUT /profile/eventdata': { reply: having({ eventId: given }) },
  'GET /venues': { role: 'fact', reply: listOrPage },
  'GET /venues/*': { role: 'fact', reply: identified },
  'GET /venues/*/productdata': { role: 'offer', reply: productData },
  'GET /venues/*/features/*/productdata': { role: 'offer', reply: productData },
  'GET /venues/*/coupons': { role: 'fact', reply: listOrPage },
  'PUT /profile/venuedata': { reply: having({ venueId: given }) },

  'GET /orders': { role: 'fact', reply: list },
  'GET /activeorders': { role: 'fact', reply: list },
  'GET /orders/*': { role: 'fact', reply: identified },
  'POST /orders/verify': { role: 'question', reply: having({ discounts: optional(list) }) },
  'POST /orders/timeslots': { role: 'question', reply: Array.isArray },
  'POST /orders/resolve/deliveryaddress': { role: 'question', reply: isRecord },
  'GET /paymentmethods': { role: 'fact', reply: optional(list) },
  'PUT /paymentmethods/*': { reply: optional(list) },
  'DELETE /paymentmethods/*': { reply: optional(list) },
  'POST /paymentmethods/afterpay/init': { reply: list },
  'POST /paymentmethods/euroloan/init': { reply: list },

  'GET /tickets': { role: 'fact', reply: list },
  'POST /tickets': { reply: list },
  'PUT /tickets': { reply: list },
  'DELETE /tickets/*': { reply: list },
  // A failure of these two is settled by asking the server: see `lostAnswerMiddleware`.
  'GET /tickets/*/consume': { role: 'change', reply: identified },
  'GET /coupons/*/consume': { role: 'change', reply: having({ couponId: given, consumeTime: given }) },
  'GET /coupons/*/activate': { role: 'change' },
  'GET /orders/*/cancel': { role: 'change' },
  'GET /recommendation/submit/*': { role: 'change' },
  'PUT /actioncode': { reply: isRecord },
  'GET /coupons': { role: 'fact', reply: listOrPage },
  'GET /coupons/ticketed': { role: 'fact', reply: list },
  'GET /stampcards': { role: 'fact', reply: listOrPage },
  'GET /stampcards/*': { role: 'fact', reply: identified },
  'GET /membershipproducts': { reply: list },
  'GET /activemembership': { role: 'fact', reply: optional(identified) },
  'DELETE /membership/*': { reply: identified },
  'PUT /membership/*/update': { reply: identified },
  'PUT /membership/promocode': { reply: identified },

  'GET /pushnotifications': { reply: optional(Array.isArray) },
  'GET /campaigns/messages': { role: 'fact', reply: listOrPage },
  'GET /campaigns/messages/*': { role: 'fact', reply: either(identified, having({ campaignId: given })) },
  'GET /news': { reply: list },
  'GET /venues/*/news': { reply: list },

  'GET /signout': { role: 'farewell' },
  'POST /signout': { role: 'farewell' },
  'POST /beacon': { role: 'question' },
  'POST /feedback': { role: 'question' },
  'PUT /pushnotifications/*/received': { role: 'question' },
};
