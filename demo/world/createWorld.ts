import type { Account, World } from './World';

export type WorldOptions = {
  /** The start of the evening: all times are counted from it. */
  now: number;
  /** Same seed, same world. */
  seed: number;
};

export function createWorld({ now }: WorldOptions): World {
  return {
    events: [
      {
        id: 'revontulet-korpit',
        name: 'Revontulet – Korpit',
        startTime: now + 2 * 3_600_000,
        endTime: now + 5 * 3_600_000,
        imageUrl: 'file://event1',
        published: true,
        features: [],
      },
    ],
    venues: [],
    unlisted: [],
    eventFilters: [],
    venueFilters: [],
    filterOptions: {},
    productData: {},
    undelivered: {},
    seatMaps: {},
    accounts: [{ ...emptyAccount(), profile: { id: 'vakio', email: 'vakio@esimerkki.test' } }],
    guestDefaults: emptyAccount(),
    promoCodes: [],
    actionCodes: [],
    membershipProducts: [],
    membershipCodes: [],
    highlights: [],
    news: [],
    messages: [],
    lineups: {},
    openingGoals: {},
    preloadImages: [],
    systemSettings: {},
  };
}

function emptyAccount(): Account {
  return {
    profile: { id: '', email: null },
    paymentMethods: [],
    starred: [],
    activeOrders: [],
    orderHistory: [],
    tickets: [],
    coupons: [],
    stampCards: [],
    membership: null,
    goalGuesses: {},
  };
}
