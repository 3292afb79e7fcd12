import { isRecord } from '@/core/helpers/isRecord';

type Shape = (value: unknown) => boolean;

const given: Shape = value => value !== undefined && value !== null;
const either =
  (...shapes: Shape[]): Shape =>
  value =>
    shapes.some(fits => fits(value));
const optional = (shape: Shape) => either(value => !given(value), shape);
const having =
  (fields: Record<string, Shape>): Shape =>
  value =>
    isRecord(value) && Object.entries(fields).every(([name, fits]) => fits(value[name]));

const list: Shape = value => Array.isArray(value) && value.every(isRecord);
const listOrPage = either(list, having({ items: list }));
const identified = having({ id: given });
const productData = having({ products: list, features: optional(list) });

/**
 * The least that the slices need of an endpoint's reply; `*` stands for one part of the path, and the first line that
 * fits holds. What takes the guest's money has no line: its status alone says whether that happened.
 */
const replyShapes: Record<string, Shape> = {
  'GET /initialdata': having({ user: having({ id: Boolean }) }),
  'GET /profile': identified,
  'PUT /profile': identified,
  'PUT /profile/acceptterms': identified,
  'PUT /profile/consents': identified,
  'PUT /settings': identified,
  'GET /recommendation/init': isRecord,

  'GET /events': listOrPage,
  'GET /events/*': identified,
  'GET /findevent': identified,
  'GET /events/*/productdata': productData,
  'GET /events/*/products': optional(list),
  'GET /events/*/productcategories': optional(list),
  'GET /events/*/openinggoal': having({ players: optional(list) }),
  'PUT /events/*/goalmaker': having({ playerId: given }),
  'GET /events/*/lineups': having({ players: optional(list) }),
  'PUT /profile/eventdata': having({ eventId: given }),
  'GET /venues': listOrPage,
  'GET /venues/*': identified,
  'GET /venues/*/productdata': productData,
  'GET /venues/*/features/*/productdata': productData,
  'GET /venues/*/coupons': listOrPage,
  'PUT /profile/venuedata': having({ venueId: given }),

  'GET /orders': list,
  'GET /activeorders': list,
  'GET /orders/*': identified,
  'POST /orders/verify': having({ discounts: optional(list) }),
  'POST /orders/timeslots': Array.isArray,
  'POST /orders/resolve/deliveryaddress': isRecord,
  'GET /paymentmethods': optional(list),
  'PUT /paymentmethods/*': optional(list),
  'DELETE /paymentmethods/*': optional(list),
  'POST /paymentmethods/afterpay/init': list,
  'POST /paymentmethods/euroloan/init': list,

  'GET /tickets': list,
  'POST /tickets': list,
  'PUT /tickets': list,
  'DELETE /tickets/*': list,
  // A failure of these two is settled by asking the server: see `lostAnswerMiddleware`.
  'GET /tickets/*/consume': identified,
  'GET /coupons/*/consume': having({ couponId: given, consumeTime: given }),
  'PUT /actioncode': isRecord,
  'GET /coupons': listOrPage,
  'GET /coupons/ticketed': list,
  'GET /stampcards': listOrPage,
  'GET /stampcards/*': identified,
  'GET /membershipproducts': list,
  'GET /activemembership': optional(identified),
  'DELETE /membership/*': identified,
  'PUT /membership/*/update': identified,
  'PUT /membership/promocode': identified,

  'GET /pushnotifications': optional(Array.isArray),
  'GET /campaigns/messages': listOrPage,
  'GET /campaigns/messages/*': either(identified, having({ campaignId: given })),
  'GET /news': list,
  'GET /venues/*/news': list,
};

const patterns = Object.entries(replyShapes).map(([endpoint, fits]) => ({
  endpoint,
  fits,
  pattern: new RegExp(`^${endpoint.replace(/\*/g, '[^/]+')}/?$`),
}));

/** Throws when a reply is not what its endpoint promises: the request fails, and the old data stay. */
export function demandShape(method: string | undefined, url: string, reply: unknown) {
  // The server's address ends in "/user".
  const request = `${method ?? 'GET'} ${url.replace(/^.*?\/user(?=\/)|\?.*$/g, '')}`;
  const line = patterns.find(({ pattern }) => pattern.test(request));
  if (line && !line.fits(reply)) throw new Error(`The reply to ${line.endpoint} has the wrong shape`);
}
