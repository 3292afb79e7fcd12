/*
 * Assembles the whole demo world from the catalogue and guest modules for a given time and seed.
 * Order matters: venues come before events, which copy their place, seats and town from them;
 * orders need both, accounts need the orders, and the highlights look up finished records.
 * Products and shops are kept in maps and shared by reference between the pages that sell them.
 * References that go through found() throw on an unknown id, so a mistyped one stops the building
 * at once.
 */
import type { FeatureRecord, ProductRecord } from '../../src/api/records';
import { DELIVERY_TIMES, KINDS, makeEvents, type EventEntry } from './catalogue/events';
import type { Offer } from './catalogue/features';
import { makeMatchday } from './catalogue/matchday';
import { makeProducts } from './catalogue/products';
import { SEAT_MAPS } from './catalogue/seatMaps';
import { makeShops, UNDELIVERED } from './catalogue/shops';
import { makeVenues, TOWNS, type VenueEntry } from './catalogue/venues';
import { makeAccounts, newGuest, REGULAR_DISCOUNT_PERCENT } from './guest/accounts';
import { actionCodes, PROMO_CODES } from './guest/codes';
import { MEMBERSHIP_PRODUCTS, membershipCodes } from './guest/membership';
import { makeMessages, makeNews } from './guest/messages';
import { makeOrders } from './guest/orders';
import { seededRandom, type Random } from './random';
import { HOUR } from './times';
import type { World, WorldEvent, WorldFilter, WorldProducts, WorldShop, WorldVenue } from './World';

type WorldOptions = {
  /** The start of the evening: all times are counted from it. */
  now: number;
  /** Same seed, same codes, stocks and players' measures. */
  seed: number;
};

export function createWorld({ now, seed }: WorldOptions): World {
  // Serves the stock counts first and makeOrders later, so an added product shifts the draws for
  // the orders too. makeMatchday gets the bare seed and is not affected.
  const random = seededRandom(seed);
  const products = byId<ProductRecord>(productRecords(now, random));
  const shops = byId<WorldShop>(Object.entries(makeShops(now)).map(([id, shop]) => ({ id, ...shop })));
  const counters = { products, shops };

  // Constants of the modules are cloned, as changes to this world would otherwise reach the next
  // one built in the same process.
  const world: World = {
    events: [],
    venues: [],
    unlisted: [],
    eventFilters: [townFilter(), kindFilter()],
    venueFilters: [townFilter()],
    filterOptions: {},
    productData: {},
    undelivered: structuredClone(UNDELIVERED) as World['undelivered'],
    seatMaps: structuredClone(SEAT_MAPS),
    accounts: [],
    guestDefaults: newGuest(now),
    promoCodes: structuredClone(PROMO_CODES),
    actionCodes: actionCodes(now),
    membershipProducts: structuredClone(MEMBERSHIP_PRODUCTS),
    membershipCodes: membershipCodes(now),
    highlights: [],
    news: makeNews(now),
    messages: makeMessages(now),
    ...makeMatchday(now, seed),
    preloadImages: [
      { url: '/img/venues/revontulihalli.jpg', mandatory: true },
      { url: '/img/venues/halla.jpg', mandatory: false },
    ],
    systemSettings: {
      network: { secret: '5b0d7c1e-6f3a-4c28-9e47-d2a1f08b36c5' },
      startDataRequest: { paginated: true, events: true, venues: true, coupons: true, highlights: true },
    },
  };

  // Venues must all be in place first: addEvent looks its venue up and throws if it is not there.
  for (const entry of makeVenues(now)) addVenue(world, entry, counters);
  for (const entry of makeEvents(now)) addEvent(world, entry, counters);

  const orders = makeOrders({
    now,
    random,
    products,
    shops,
    // Events and venues are searched as one list, which works because no id is used by both.
    source: id => find([...world.events, ...world.venues], id),
    discount: REGULAR_DISCOUNT_PERCENT / 100,
  });
  world.accounts = makeAccounts(now, orders);
  // Targets are the very objects in the world's lists, not copies.
  world.highlights = [
    { type: 'event', target: find(world.events, 'revontulet-korpit') },
    { type: 'news', target: find(world.news, 'uutinen-jaa') },
    { type: 'venue', target: find(world.venues, 'ravintola-halla') },
    { type: 'coupon', target: find(world.guestDefaults.coupons, 'etu-kahvi') },
    { type: 'news', target: find(world.news, 'uutinen-laituri') },
    ...world.guestDefaults.stampCards.map(target => ({ type: 'stampcard' as const, target })),
  ];
  return world;
}

/**
 * Records by id. Pages that sell the same product hold the same object, so a change to its stock
 * shows on all of them.
 */
type Counters = { products: Map<string, ProductRecord>; shops: Map<string, WorldShop> };

/**
 * Fields of the entry win over the defaults before them, but not over events and features, which
 * are set after the spread. The events start empty and are filled by addEvent.
 */
function addVenue(world: World, { town, at, offers = [], ...fields }: VenueEntry, counters: Counters): void {
  const { name: city, postalCode } = TOWNS[town];
  const venue: WorldVenue = {
    published: true,
    highlighted: false,
    starred: false,
    city,
    postalCode,
    geoLatitude: at?.[0] ?? null,
    geoLongitude: at?.[1] ?? null,
    deliveryFee: 2,
    pickupFee: 0.5,
    deliveryTimeOptions: structuredClone(DELIVERY_TIMES.slice(0, 1)),
    ...fields,
    events: [],
    features: openCounters(world, fields.id, offers, counters),
  };
  world.venues.push(venue);
  // addEvent takes these over for events that name no town themselves.
  world.filterOptions[venue.id] = [town];
}

/**
 * Adds one event and, by calling itself with the event as group, its performances.
 */
function addEvent(world: World, entry: EventEntry, counters: Counters, group?: WorldEvent): WorldEvent {
  // Takes out what only steers the building, so that it doesn't end up in the record.
  const { kind, venue: venueId, town, offers = [], performances = [], hidden, ...fields } = entry;
  const venue = venueId ? find(world.venues, venueId) : null;
  // Coordinates come from the venue alone; without one they are null.
  const place = { geoLatitude: venue?.geoLatitude ?? null, geoLongitude: venue?.geoLongitude ?? null };
  // Venue and group are cut down to a few fields on purpose: the venue lists its events and the
  // group its performances, so whole references would form cycles.
  const event: WorldEvent = {
    published: true,
    highlighted: false,
    starred: false,
    venueLinkEnabled: false,
    deliveryFee: 2,
    pickupFee: 0.5,
    deliveryTimeOptions: structuredClone(DELIVERY_TIMES),
    ...fields,
    ...place,
    venue: venue && { id: venue.id, name: venue.name, ...place },
    features: openCounters(world, fields.id, offers, counters),
    groupingEvent: group ? { id: group.id } : null,
  };
  world.events.push(event);

  const seats = venueId && world.seatMaps[venueId];
  // The events of a venue share one seat map object with it; a change for one is a change for all.
  if (seats) world.seatMaps[event.id] = seats;

  if (group || hidden) {
    world.unlisted.push(event.id);
  } else {
    // The event's own town wins over the venue's. With neither, only the kind is left to filter
    // by.
    world.filterOptions[event.id] = [
      kind,
      ...(town ? [town] : (venueId && world.filterOptions[venueId]) || []),
    ];
    // Unpublished events stay in world.events but are not listed at their venue.
    if (event.published) venue?.events?.push(event);
  }
  // The empty list stops a performance from inheriting the show's performances and recursing
  // forever. As the performance is spread last, it can still bring its own list or end time;
  // otherwise one that starts at 19.00 ends at 21.30.
  event.groupedEvents = performances.map(performance =>
    // A performance is the whole show at a time of its own.
    addEvent(
      world,
      { ...entry, performances: [], endTime: performance.startTime + 2.5 * HOUR, ...performance },
      counters,
      event,
    ),
  );
  return event;
}

/** The features of a page. Opens the shops behind them, so that the server can sell there. */
function openCounters(world: World, ownerId: string, offers: Offer[], counters: Counters): FeatureRecord[] {
  // The owner's id in front keeps feature ids unique when several pages have the same offer.
  const features = offers.map(({ shops: _shops, ...feature }) => ({
    ...feature,
    id: `${ownerId}-${feature.id}`,
  }));
  // Offers without shops drop out through the empty array. The index still fits features, as both
  // run over the same offers.
  const selling = offers.flatMap(({ id, shops }, index) =>
    shops
      ? [
          {
            featureId: `${ownerId}-${id}`,
            feature: features[index],
            categories: shops.map(shop => found(counters.shops, shop)),
          },
        ]
      : [],
  );
  // A page that sells nothing gets no entry at all.
  if (selling.length > 0) {
    // The set lists a product once even if several shops of the page sell it.
    const sold = new Set(selling.flatMap(({ categories }) => categories.flatMap(shop => shop.products)));
    const data: WorldProducts = {
      products: [...counters.products.values()].filter(({ id }) => sold.has(id)),
      features: selling,
    };
    world.productData[ownerId] = data;
  }
  return features;
}

/**
 * Stock is drawn from 40 to 239. A product's own fields come last and win, yet the draw is made
 * all the same, so fixing one stock leaves the others as they were.
 */
function productRecords(now: number, random: Random): ProductRecord[] {
  return Object.entries(makeProducts(now)).map(([id, product]) => ({
    id,
    published: true,
    stockCount: 40 + Math.floor(random() * 200),
    allowMembershipDiscounts: true,
    merchantId: 'feldraven-demo',
    tags: 'category' in product ? product.category : null,
    ...product,
  }));
}

/**
 * Option ids are the keys of TOWNS, the same ones that addVenue and addEvent store in
 * filterOptions.
 */
function townFilter(): WorldFilter {
  const options = Object.entries(TOWNS).map(([id, { name }]) => ({ id, name }));
  return { id: 'kaupunki', name: 'Kaupunki', multiSelect: true, options };
}

function kindFilter(): WorldFilter {
  const options = Object.entries(KINDS).map(([id, name]) => ({ id, name }));
  return { id: 'laji', name: 'Laji', multiSelect: false, options };
}

/**
 * If two items share an id, the later one wins.
 */
function byId<Item extends { id: string }>(items: Item[]): Map<string, Item> {
  return new Map(items.map(item => [item.id, item]));
}

function find<Item extends { id: string }>(items: Item[], id: string): Item {
  return found(byId(items), id);
}

function found<Value>(map: Map<string, Value>, id: string): Value {
  const value = map.get(id);
  // Throws instead of returning undefined, so callers need no check of their own.
  if (!value) throw new Error(`The demo world has no "${id}"`);
  return value;
}
