import { isRecord } from '@/core/helpers/isRecord';

/**
 * What a request does at the server. A "fact" tells how things stand, and may be asked again; so does an "offer", which
 * differs from seat to seat. A "change" makes those that are on their way old. After the "farewell" nothing is asked for
 * that guest.
 */
type Role = 'fact' | 'offer' | 'change' | 'question' | 'farewell';
type Shape = ((value: unknown) => boolean) & { role?: Role };

const as =
  (role: Role) =>
  (fits: Shape = () => true): Shape =>
    Object.assign((value: unknown) => fits(value), { role });
const [fact, offer, change] = [as('fact'), as('offer'), as('change')];
const [question, farewell] = [as('question'), as('farewell')];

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
/** A record of lists, each of which may be absent or null; but one of them is named. */
const lists = (fields: Record<string, Shape>, ...names: string[]): Shape => {
  const fits = having(fields);
  return value => fits(value) && [...Object.keys(fields), ...names].some(name => name in (value as object));
};
const listOrPage = either(list, lists({ items: optional(list) }, 'pageSize'));
const identified = having({ id: given });
const productData = lists({ products: optional(list), features: optional(list) });

/**
 * What the app knows of an endpoint: the least that the slices need of its reply, and its role. Without a word about
 * that, a GET is a question and all else a change: not every GET may be repeated, some use a ticket or cancel an order.
 * `*` stands for one part of the path, and the first line that fits holds. What takes the guest's money has no shape:
 * its status alone says whether that happened.
 */
const endpoints: Record<string, Shape> = {
  'GET /initialdata': fact(having({ user: having({ id: Boolean }) })),
  'GET /profile': fact(identified),
  'PUT /profile': identified,
  'PUT /profile/acceptterms': identified,
  'PUT /profile/consents': identified,
  'PUT /settings': identified,
  'GET /recommendation/init': isRecord,

  'GET /events': fact(listOrPage),
  'GET /events/*': fact(identified),
  'GET /findevent': fact(identified),
  'GET /events/*/productdata': offer(productData),
  'GET /events/*/products': offer(optional(list)),
  'GET /events/*/productcategories': optional(list),
  'GET /events/*/openinggoal': fact(having({ players: optional(list) })),
  'PUT /events/*/goalmaker': having({ playerId: given }),
  'GET /events/*/lineups': having({ players: optional(list) }),
  'PUT /profile/eventdata': having({ eventId: given }),
  'GET /venues': fact(listOrPage),
  'GET /venues/*': fact(identified),
  'GET /venues/*/productdata': offer(productData),
  'GET /venues/*/features/*/productdata': offer(productData),
  'GET /venues/*/coupons': fact(listOrPage),
  'PUT /profile/venuedata': having({ venueId: given }),

  'GET /orders': fact(list),
  'GET /activeorders': fact(list),
  'GET /orders/*': fact(identified),
  'POST /orders/verify': question(having({ discounts: optional(list) })),
  'POST /orders/timeslots': question(Array.isArray),
  'POST /orders/resolve/deliveryaddress': question(isRecord),
  'GET /paymentmethods': fact(optional(list)),
  'PUT /paymentmethods/*': optional(list),
  'DELETE /paymentmethods/*': optional(list),
  'POST /paymentmethods/afterpay/init': list,
  'POST /paymentmethods/euroloan/init': list,

  'GET /tickets': fact(list),
  'POST /tickets': list,
  'PUT /tickets': list,
  'DELETE /tickets/*': list,
  // A failure of these two is settled by asking the server: see `lostAnswerMiddleware`.
  'GET /tickets/*/consume': change(identified),
  'GET /coupons/*/consume': change(having({ couponId: given, consumeTime: given })),
  'GET /coupons/*/activate': change(),
  'GET /orders/*/cancel': change(),
  'GET /recommendation/submit/*': change(),
  'PUT /actioncode': isRecord,
  'GET /coupons': fact(listOrPage),
  'GET /coupons/ticketed': fact(list),
  'GET /stampcards': fact(listOrPage),
  'GET /stampcards/*': fact(identified),
  'GET /membershipproducts': list,
  'GET /activemembership': fact(optional(identified)),
  'DELETE /membership/*': identified,
  'PUT /membership/*/update': identified,
  'PUT /membership/promocode': identified,

  'GET /pushnotifications': optional(Array.isArray),
  'GET /campaigns/messages': fact(listOrPage),
  'GET /campaigns/messages/*': fact(either(identified, having({ campaignId: given }))),
  'GET /news': list,
  'GET /venues/*/news': list,

  'GET /signout': farewell(),
  'POST /signout': farewell(),
  'POST /beacon': question(),
  'POST /feedback': question(),
  'PUT /pushnotifications/*/received': question(),
};

const patterns = Object.entries(endpoints).map(([endpoint, fits]) => ({
  endpoint,
  fits,
  pattern: new RegExp(`^${endpoint.replace(/\*/g, '[^/]+')}/?$`),
}));

const find = (method = 'GET', url: string) => {
  // The server's address ends in "/user".
  const request = `${method} ${url.replace(/^.*?\/user(?=\/)|\?.*$/g, '')}`;
  return patterns.find(({ pattern }) => pattern.test(request));
};

/** Throws when a reply is not what its endpoint promises: the request fails, and the old data stay. */
export function demandShape(method: string | undefined, url: string, reply: unknown) {
  const line = find(method, url);
  if (line && !line.fits(reply)) throw new Error(`The reply to ${line.endpoint} has the wrong shape`);
}

export const roleOf = (method: string | undefined, url: string): Role =>
  find(method, url)?.fits.role ?? ((method ?? 'GET') === 'GET' ? 'question' : 'change');
