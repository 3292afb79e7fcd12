import type { PaymentMethod, PromoCodeRecord } from '../../src/api/records';
import type { Account } from '../world/World';
import type { Demo } from './Demo';
import type { PendingOrder } from './pendingOrders';

/** An account with what it gathers while the server runs. */
export type Guest = Account & {
  /** Action codes that this guest has used, in capitals. */
  usedCodes: string[];
  /** Discounts from action codes, waiting for an order. */
  discounts: PromoCodeRecord[];
  /** Tracking code → the order that came with it, and the form of its answer. */
  trackedOrders: Map<string, { orderId: string; form: Demo['orderReply'] }>;
  /** The tracking codes of the memberships that were bought. */
  trackedMemberships: Set<number>;
  /** By their ids. */
  pendingOrders: Map<string, PendingOrder>;
};

export const asGuest = (account: Account): Guest => ({
  ...structuredClone(account),
  usedCodes: [],
  discounts: [],
  trackedOrders: new Map(),
  trackedMemberships: new Set(),
  pendingOrders: new Map(),
});

const noClient = ['', 'null', 'undefined'];

/** The guest behind a client token; a new token brings a new guest. */
export function guestOf(demo: Demo, clientToken: string): Guest {
  const known = demo.sessions.get(clientToken);
  if (known) return known;
  let guest: Guest | null = null;
  if (!demo.sessions.has(clientToken) && !noClient.includes(clientToken)) {
    guest = demo.expected;
    demo.expected = null;
    demo.newestClient = clientToken;
  }
  guest ??= addGuest(demo, asGuest(demo.world.guestDefaults), 'vieras');
  demo.sessions.set(clientToken, guest);
  return guest;
}

/** The guest that a test means when it names no client. */
export const newestGuest = (demo: Demo) => demo.sessions.get(demo.newestClient) ?? null;

function addGuest(demo: Demo, guest: Guest, kind: string) {
  guest.profile.id = `${kind}-${++demo.lastId}`;
  demo.guests.push(guest);
  return guest;
}

/** Only a verified address leads to an account: anybody can type one. */
export const findAccount = (guests: Guest[], email: string) =>
  guests.find(
    ({ profile }) => profile.emailVerifiedByUser && profile.email?.toLowerCase() === email.toLowerCase(),
  ) ?? null;

/**
 * A guest has shown that an e-mail address is theirs: from now on the device shows that address's account.
 * That account always has another id than the guest had, by which the app notices that its data changed.
 */
export function signInByEmail(demo: Demo, clientToken: string, email: string, termsVersion?: unknown) {
  const guest = guestOf(demo, clientToken);
  if (guest.profile.emailVerifiedByUser) return guest;
  const account = findAccount(demo.guests, email) ?? addGuest(demo, structuredClone(guest), 'asiakas');
  const { profile } = account;
  Object.assign(profile, { email, emailVerifiedByUser: true, signedIn: true });
  if (termsVersion !== undefined && String(termsVersion) === String(profile.currentTermsVersion)) {
    profile.termsAccepted = true;
  }
  account.starred = [...new Set([...account.starred, ...guest.starred])];
  demo.sessions.set(clientToken, account);
  return account;
}

export const euroAccount = ({ profile }: Guest) =>
  profile.discountAccount?.find(({ currencyCode }) => currencyCode.toUpperCase() === 'EUR');

export const cardOf = ({ paymentMethods }: Guest, id: unknown): PaymentMethod | undefined =>
  paymentMethods.find(card => card.id === id);
