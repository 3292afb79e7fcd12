import type {
  ActionCodeResult,
  CampaignMessage,
  CouponRecord,
  EventRecord,
  FeatureRecord,
  HighlightRecord,
  LineupPlayer,
  LineupTeam,
  ListFilter,
  MembershipProductRecord,
  MembershipRecord,
  NewsRecord,
  OpeningGoalData,
  OpeningGoalGuess,
  OrderRecord,
  PaymentMethod,
  ProductRecord,
  PromoCodeRecord,
  SeatMap,
  ShopRecord,
  StampCardRecord,
  SystemSettings,
  TicketRecord,
  UserProfile,
  VenueRecord,
} from '../../src/api/records';

/**
 * Everything that the demo server knows at its start. The server may change it in place.
 * A record that stands in several places (an event in its venue's programme, a performance under its
 * grouping event, a product in two shops) is one and the same object: change it once, it shows everywhere.
 *
 * Addresses beginning with "/" are our own: "/img/…" are the files of the folder `img`, the others are served
 * by `pageAt` of `pages.ts`. The server makes them absolute, wherever they stand: as a whole text, inside the
 * JSON text of a feature's `target`, and in HTML (`src="/…"`, `href="/…"`).
 */
export type World = {
  /** All events, also those that are in no list. Without anyone's stars. */
  events: WorldEvent[];
  venues: WorldVenue[];
  /** Ids of the events that no list shows: performances, and the one that only a link finds. */
  unlisted: string[];
  eventFilters: WorldFilter[];
  venueFilters: WorldFilter[];
  /** The filter options that an event or a venue matches, by its id. Option ids are unique among all filters. */
  filterOptions: Record<string, string[]>;
  /** By event or venue id. One without shops has no entry. */
  productData: Record<string, WorldProducts>;
  /** Products that a shop doesn't deliver to a sector: shop id, then the seat's first level, then product ids. */
  undelivered: Record<string, Record<string, string[]>>;
  /** By event or venue id. */
  seatMaps: Record<string, SeatMap>;

  accounts: Account[];
  /** What a new guest has. The server copies it and gives the copy its own `profile.id`. */
  guestDefaults: Account;
  promoCodes: PromoCode[];
  actionCodes: ActionCode[];
  membershipProducts: MembershipProductRecord[];
  /** The membership that a code of `PUT /membership/promocode` gives. */
  membershipCodes: { code: string; membership: MembershipRecord }[];

  highlights: HighlightRecord[];
  news: NewsRecord[];
  messages: CampaignMessage[];
  /** By event id. */
  lineups: Record<string, Lineups>;
  /** By event id, without a guess: guesses are in the accounts. */
  openingGoals: Record<string, Omit<OpeningGoalData, 'guess'>>;

  preloadImages: { url: string; mandatory: boolean }[];
  systemSettings: SystemSettings;
};

/** Here nothing is missing that another server may leave out. */
type With<Fields extends keyof Whole, Whole> = Whole & { [Field in Fields]-?: NonNullable<Whole[Field]> };

export type WorldEvent = With<'name' | 'startTime', EventRecord>;
export type WorldVenue = With<'name', VenueRecord>;
export type WorldFilter = With<'options', ListFilter>;
export type WorldShop = With<'name' | 'deliveryType' | 'products', ShopRecord>;
export type WorldProducts = {
  products: ProductRecord[];
  features: { featureId: string; feature?: FeatureRecord; categories: WorldShop[] }[];
};

export type Account = {
  profile: UserProfile;
  paymentMethods: PaymentMethod[];
  /** Ids of starred events and venues. */
  starred: string[];
  activeOrders: OrderRecord[];
  /** Finished orders. */
  orderHistory: OrderRecord[];
  tickets: TicketRecord[];
  coupons: CouponRecord[];
  stampCards: StampCardRecord[];
  /** By event id. */
  goalGuesses: Record<string, OpeningGoalGuess>;
};

/** `once`: used up by an order. `refused`: known, but no longer accepted. */
export type PromoCode = PromoCodeRecord & { once?: boolean; refused?: boolean };

/** Works once for each guest. */
export type ActionCode = { code: string; result: ActionCodeResult };

export type Lineups = { players: LineupPlayer[]; homeTeam: LineupTeam; awayTeam: LineupTeam };
