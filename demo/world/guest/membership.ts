/*
 * Turns a level number and an end time into a complete membership record, and lists the products
 * and the code through which a membership can be had. The wording, colour and discount of a record
 * come from the LEVELS table, and the caller's fields are laid on top.
 */
import type { MembershipProductRecord, MembershipRecord } from '../../../src/api/records';
import { levels } from '../../../texts/brand';
import { DAY, isoDate } from '../times';

/**
 * Checked against LEVELS with satisfies, which keeps the exact level numbers as keys for the cast
 * in membership.
 */
type Level = { name: string; benefits: string; background: string; percent: number };

/** The app has a card for each; the colour is that of the page around it. */
export const LEVELS = {
  10: {
    name: levels[10],
    benefits: 'Viestit eduista ensimmäisten joukossa.',
    background: '#1b2333',
    percent: 0,
  },
  20: { name: levels[20], benefits: 'Syntymäpäivänä kahvi ja munkki.', background: '#3d4a66', percent: 5 },
  30: {
    name: levels[30],
    benefits: 'Oma jono narikkaan, syntymäpäiväkahvit.',
    background: '#12443c',
    percent: 10,
  },
  40: {
    name: levels[40],
    benefits: 'Lipunmyynti vuorokautta ennen muita.',
    background: '#5a3417',
    percent: 15,
  },
  50: { name: levels[50], benefits: 'Pysäköinti hallin pihassa.', background: '#33305e', percent: 15 },
  60: {
    name: levels[60],
    benefits: 'Lehteribaarin pöytä odottaa joka pelissä.',
    background: '#0f4c75',
    percent: 20,
  },
  70: {
    name: levels[70],
    benefits: 'Kaikki edut, ja nimi hallin seinään.',
    background: '#0b3b3a',
    percent: 25,
  },
} satisfies Record<number, Level>;

export function membership(
  id: string,
  level: number,
  endsAt: number,
  fields: Partial<MembershipRecord> = {},
): MembershipRecord {
  // The cast silences the type checker, so level must be one of the table's keys, 10 to 70 in
  // tens; for any other number the destructuring throws.
  const { benefits, background, percent }: Level = LEVELS[level as keyof typeof LEVELS];
  // Level 20 gives a text starting with −5 %, while level 10, with percent 0, shows its benefits
  // alone. The given fields come last and win, but overriding discountPercent does not alter the
  // text, which is already built from the level.
  return {
    id,
    memberLevel: level,
    endDateString: isoDate(endsAt),
    levelDescription: percent > 0 ? `−${percent} % ruoista ja fanituotteista. ${benefits}` : benefits,
    backgroundColor: background,
    backgroundImageUrl: `/img/cards/taso${level}.jpg`,
    recurringActive: false,
    paymentMethod: null,
    discountPercent: percent,
    ...fields,
  };
}

/**
 * A price covers the whole billing period: 89 for twelve months is about 7.42 a month, against
 * 9.90 for the single month.
 */
export const MEMBERSHIP_PRODUCTS: MembershipProductRecord[] = [
  {
    id: 'jasenyys-1kk',
    name: 'Kuukausi',
    shortDescription: 'Kokeile rauhassa, jatkuu kuukauden kerrallaan.',
    billingPeriodInMonths: 1,
    price: 9.9,
  },
  {
    id: 'jasenyys-6kk',
    name: 'Puoli vuotta',
    shortDescription: 'Koko kausi syksystä kevääseen.',
    billingPeriodInMonths: 6,
    price: 49,
  },
  {
    id: 'jasenyys-12kk',
    name: 'Vuosi',
    shortDescription: 'Edullisin, ja kesän konsertit kuuluvat mukaan.',
    billingPeriodInMonths: 12,
    price: 89,
  },
  {
    id: 'jasenyys-kanta',
    name: 'Kantajäsen',
    shortDescription: 'Seuran perustajille.',
    billingPeriodInMonths: 12,
    price: 69,
    disabled: true,
    disabledText: 'Tätä tasoa ei enää myydä.',
  },
];

export function membershipCodes(now: number): { code: string; membership: MembershipRecord }[] {
  return [{ code: 'TASO40', membership: membership('jasenyys-taso40', 40, now + 365 * DAY) }];
}
