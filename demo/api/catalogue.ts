/*
 * Answers what a guest browses: events, venues, their products and seat maps, and the stars that
 * the guest gives them. Entries pass through the catalogue state together with the guest before
 * they are returned. The routes for products, features and shops all build on `productData`, so a
 * rule added there reaches each of them.
 */
import { asAsked, eventFor, eventsFor, venueFor, venuesFor } from '../state/catalogue';
import type { ApiRequest, Endpoints } from '../wire/endpoint';
import { withBody } from '../wire/endpoint';
import { found, withId } from '../wire/Refusal';
import { flag, object, text } from '../wire/shape';
import type { WorldShop } from '../world/World';

export const catalogueEndpoints: Endpoints = {
  'GET /events': ({ demo, guest, query }) =>
    asAsked(eventsFor(demo, guest, query), query, { filters: demo.world.eventFilters }),
  'GET /venues': ({ demo, guest, query }) =>
    asAsked(venuesFor(demo, guest, query), query, { filters: demo.world.venueFilters }),

  'GET /events/{id}': ({ demo, guest, id }) => eventFor(guest, withId(demo.world.events, id, 'event')),
  'GET /venues/{id}': ({ demo, guest, id }) => venueFor(guest, withId(demo.world.venues, id, 'venue')),

  // A link that opened the app, such as "feldraven://event/17".
  'GET /findevent': ({ demo, guest, query }) => {
    const id = /:\/\/event\/([^/?#]+)/.exec(query.get('url') ?? '')?.[1] ?? '';
    return eventFor(guest, withId(demo.world.events, id, 'event'));
  },

  'PUT /profile/eventdata': withBody(object({ eventId: text, starred: flag }), request => {
    // Called only to refuse an unknown id before it gets into the guest's list; the result isn't
    // needed.
    withId(request.demo.world.events, request.body.eventId, 'event');
    return star(request, request.body.eventId);
  }),
  'PUT /profile/venuedata': withBody(object({ venueId: text, starred: flag }), request => {
    withId(request.demo.world.venues, request.body.venueId, 'venue');
    return star(request, request.body.venueId);
  }),

  'GET /events/{id}/productdata': productData,
  'GET /venues/{id}/productdata': productData,
  'GET /venues/{id}/features/{code}/productdata': request => {
    const { products, features } = productData(request);
    const feature = found(
      features.find(({ featureId }) => featureId === request.code),
      'feature',
    );
    // Collected after the shops were cut down for the seat, so a product that none of them brings
    // there is missing from `products` too. The route for a whole venue keeps it in that list.
    const sold = feature.categories.flatMap(shop => shop.products);
    return { products: products.filter(({ id }) => sold.includes(id)), features: [feature] };
  },
  'GET /events/{id}/seatmap': ({ demo, id }) => demo.world.seatMaps[id] ?? {},
  'GET /venues/{id}/seatmap': ({ demo, id }) => demo.world.seatMaps[id] ?? {},

  'GET /events/{id}/products': request => productData(request).products,
  // The shops of all features of a kind: "product" is merchandise, "food,drink" the rest.
  'GET /events/{id}/productcategories': request => {
    // Any other type, or none at all, asks for the shops that aren't merchandise.
    const merchandise = request.query.get('type') === 'product';
    const event = withId(request.demo.world.events, request.id, 'event');
    // Compares two booleans: merchandise features are kept when they were asked for, and all
    // others when they weren't.
    const ofKind = (event.features ?? [])
      .filter(({ type }) => (type === 'core/merchandise') === merchandise)
      .map(({ id }) => id);
    return productData(request)
      .features.filter(({ featureId }) => ofKind.includes(featureId))
      .flatMap(({ categories }) => categories);
  },
};

function star<Body extends { starred: boolean }>({ guest, body }: ApiRequest<Body>, id: string) {
  // Removing the id first keeps it from being listed twice when it is starred again. For `starred:
  // false` this is the whole job.
  guest.starred = guest.starred.filter(other => other !== id);
  if (body.starred) guest.starred.push(id);
  return body;
}

/** Some products aren't carried to every sector: the shops then leave them out for a guest who sits there. */
function productData({ demo: { world }, id, seat: [sector = ''] }: ApiRequest) {
  // An id without product data gives empty lists instead of a refusal.
  const { products, features } = world.productData[id] ?? { products: [], features: [] };
  const forSeat = (shop: WorldShop): WorldShop => {
    // The sector is the first part of the guest's seat, or an empty text without one. A shop with
    // no entry for it keeps all its products.
    const left = world.undelivered[shop.id]?.[sector];
    // The shop is copied because `world` serves all guests of the demo: filtering it in place
    // would take the products from the others too.
    return left ? { ...shop, products: shop.products.filter(product => !left.includes(product)) } : shop;
  };
  return {
    products,
    features: features.map(feature => ({ ...feature, categories: feature.categories.map(forSeat) })),
  };
}
