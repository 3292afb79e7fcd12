/*
 * Builds the starting accounts of the demo world's guests, with times counted from the given now.
 * An account starts in newGuest as an empty one, member lays a signed-in profile over it, and
 * makeAccounts lays the details of four people over that. Later spreads win, so each layer states
 * only what differs from the one below. The orders are made beforehand and handed in; coupons,
 * tickets, stamp cards and the membership come from the neighbouring modules.
 */
import type { PaymentMethod, UserProfile } from '../../../src/api/records';
import { REGULAR_GUESSES } from '../catalogue/matchday';
import { DAY } from '../times';
import type { Account } from '../World';
import { makeCoupons, usedSince } from './coupons';
import { membership } from './membership';
import type { makeOrders } from './orders';
import { makeStampCards, makeTickets } from './tickets';

/** Accepted at the sign-up, and again whenever it rises. */
const TERMS_VERSION = 3;

/**
 * Replaces the percentage that level 30 would give. Both are 10 now, but the text on the
 * membership is built from the level's own percentage, so changing this alone makes text and
 * discount differ.
 */
export const REGULAR_DISCOUNT_PERCENT = 10;

/**
 * A template without an id, so the type checker makes whoever uses it supply one.
 */
const PROFILE: Omit<UserProfile, 'id'> = {
  email: null,
  emailVerifiedByUser: false,
  signedIn: false,
  firstName: null,
  lastName: null,
  phone: null,
  phoneCountryCode: null,
  streetAddress: null,
  postalCode: null,
  city: null,
  country: 'FI',
  gender: null,
  birthYear: null,
  birthMonth: null,
  birthDayOfMonth: null,
  language: null,
  allowMarketing: false,
  allowMarketingByEmail: false,
  allowMarketingBySMS: false,
  allowMarketingByPush: false,
  emailReceiptDisabled: false,
  businessUnitName: null,
  termsAccepted: false,
  currentTermsVersion: TERMS_VERSION,
  referrerRegistered: false,
  imageUrl: null,
  allowManagementView: false,
  discountAccount: [{ currencyCode: 'EUR', currencySymbol: '€', balance: 0, runningNumber: 0 }],
  membership: null,
  studentStatus: null,
};

/**
 * Expiry counts from the current year so that the card does not run out as the demo ages: with now
 * in 2030 this one ends in 9/2034.
 */
const visa = (now: number): PaymentMethod => ({
  id: 'kortti-visa',
  methodCode: 'nets-visa',
  methodName: 'Visa',
  title: 'Visa •••• 4242',
  cardName: 'Oma kortti',
  default: true,
  expiryMonth: 9,
  expiryYear: new Date(now).getFullYear() + 4,
});
const mastercard = (now: number): PaymentMethod => ({
  id: 'kortti-mastercard',
  methodCode: 'nets-master-card',
  methodName: 'Mastercard',
  title: 'Mastercard •••• 4444',
  cardName: '',
  default: false,
  expiryMonth: 2,
  expiryYear: new Date(now).getFullYear() + 2,
});

/** Someone who has just installed the app. */
export function newGuest(now: number): Account {
  // The deep clone gives each guest their own discountAccount array; a plain spread would share it
  // between all accounts. Stamp cards are copied with their count set to 0, because makeStampCards
  // may return cards with stamps on them.
  return {
    profile: { ...structuredClone(PROFILE), id: '' },
    paymentMethods: [],
    starred: [],
    activeOrders: [],
    orderHistory: [],
    tickets: [],
    coupons: makeCoupons(now),
    stampCards: makeStampCards().map(card => ({ ...card, stampCount: 0 })),
    goalGuesses: {},
  };
}

/** Someone with a confirmed e-mail address. */
function member(now: number, profile: Partial<UserProfile> & { id: string }): Account {
  // The given profile is spread last, so it can take back any of these flags, as the guest with
  // termsAccepted false does.
  const guest = newGuest(now);
  return {
    ...guest,
    profile: {
      ...guest.profile,
      emailVerifiedByUser: true,
      signedIn: true,
      termsAccepted: true,
      language: 'fi',
      ...profile,
    },
  };
}

export function makeAccounts(now: number, orders: ReturnType<typeof makeOrders>): Account[] {
  const regular = member(now, {
    id: 'asiakas-vakio',
    email: 'vakio@esimerkki.test',
    firstName: 'Vilja',
    lastName: 'Koskenranta',
    phone: '500000142',
    phoneCountryCode: '+358',
    streetAddress: 'Rantakatu 7 B 12',
    postalCode: '79910',
    city: 'Kuuralahti',
    gender: 'female',
    birthYear: 1991,
    birthMonth: 6,
    birthDayOfMonth: 21,
    allowMarketing: true,
    allowMarketingByEmail: true,
    allowMarketingByPush: true,
    allowManagementView: true,
    discountAccount: [{ currencyCode: 'EUR', currencySymbol: '€', balance: 5, runningNumber: 12 }],
    membership: membership('jasenyys-vakio', 30, now + 120 * DAY, {
      barcode: 'JASEN-30-0142',
      recurringActive: true,
      paymentMethod: visa(now),
      discountPercent: REGULAR_DISCOUNT_PERCENT,
    }),
  });

  // The order arrays are put in as they are, not copied, so they belong to this account from here
  // on. The guesses are cloned because REGULAR_GUESSES is a shared constant.
  return [
    {
      ...regular,
      paymentMethods: [visa(now), mastercard(now)],
      starred: ['ravintola-halla', 'grilli-yokyopeli'],
      activeOrders: orders.active,
      orderHistory: orders.finished,
      tickets: makeTickets(now),
      coupons: usedSince(regular.coupons, 'etu-kakku', now - DAY),
      stampCards: makeStampCards(),
      goalGuesses: structuredClone(REGULAR_GUESSES),
    },
    member(now, {
      id: 'asiakas-uusi',
      email: 'uusi@esimerkki.test',
      firstName: 'Onerva',
      lastName: 'Lumikallio',
    }),
    member(now, {
      id: 'asiakas-ehdot',
      email: 'ehdot@esimerkki.test',
      firstName: 'Tapio',
      lastName: 'Kortesuo',
      phone: '500000143',
      phoneCountryCode: '+358',
      termsAccepted: false,
    }),
    member(now, {
      id: 'asiakas-vanha',
      email: 'vanha@esimerkki.test',
      firstName: 'Helvi',
      lastName: 'Saarenpuro',
      phone: '500000144',
      phoneCountryCode: '+358',
      membership: membership('jasenyys-vanha', 20, now - DAY, {
        barcode: 'JASEN-20-0007',
        discountPercent: 0,
      }),
    }),
  ];
}
