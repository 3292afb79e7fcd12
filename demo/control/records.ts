import type { Id } from '../../src/api/records';
import type { Demo } from '../state/Demo';
import type { Guest } from '../state/guests';
import { newestGuest } from '../state/guests';

type Records = [id: string, record: object][];

/** A product that several events sell is one record. */
const byId = <T extends { id: Id }>(records: T[]): Records =>
  [...new Set(records)].map(record => [String(record.id), record]);
const byCode = <T extends { code: string }>(records: T[]): Records =>
  records.map(record => [record.code, record]);
const byPosition = (records: object[]): Records => records.map((record, index) => [String(index), record]);

/** The records of the world, by the kind that a test calls them. */
const ofWorld: Record<string, (demo: Demo) => Records> = {
  events: ({ world }) => byId(world.events),
  venues: ({ world }) => byId(world.venues),
  products: ({ world }) => byId(Object.values(world.productData).flatMap(({ products }) => products)),
  shops: ({ world }) =>
    byId(
      Object.values(world.productData).flatMap(({ features }) =>
        features.flatMap(({ categories }) => categories),
      ),
    ),
  seatmaps: ({ world }) => Object.entries(world.seatMaps),
  lineups: ({ world }) => Object.entries(world.lineups),
  openinggoals: ({ world }) => Object.entries(world.openingGoals),
  news: ({ world }) => byId(world.news),
  messages: ({ world }) => byId(world.messages),
  membershipproducts: ({ world }) => byId(world.membershipProducts),
  promocodes: ({ world }) => byCode(world.promoCodes),
  actioncodes: ({ world }) => byCode(world.actionCodes),
  preload: ({ world }) => byPosition(world.preloadImages),
  settings: ({ world }) => Object.entries(world.systemSettings) as Records,
  transactions: ({ transactions }) => byId(transactions),
  mails: ({ mails }) => byId(mails),
};

/** The records of one guest. */
const ofGuest: Record<string, (guest: Guest) => Records> = {
  users: ({ profile }) => byId([profile]),
  memberships: ({ profile }) => byId(profile.membership ? [profile.membership] : []),
  paymentmethods: ({ paymentMethods }) => byId(paymentMethods),
  orders: ({ activeOrders, orderHistory }) => byId([...activeOrders, ...orderHistory]),
  tickets: ({ tickets }) => byId(tickets),
  coupons: ({ coupons }) => byId(coupons),
  stampcards: ({ stampCards }) => byId(stampCards),
};

/**
 * All records of a kind. Every guest begins with the same coupons and stamp cards, so those of `client` (or else
 * of the newest client) come first.
 */
export function recordsOf(demo: Demo, kind: string, client: string | null): Records | undefined {
  const guestRecords = ofGuest[kind];
  if (!guestRecords) return ofWorld[kind]?.(demo);
  const first = client ? demo.sessions.get(client) : newestGuest(demo);
  const others = demo.guests.filter(guest => guest !== first);
  return [...(first ? [first] : []), ...others].flatMap(guestRecords);
}
