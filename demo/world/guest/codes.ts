/*
 * Holds the codes a guest can type in: fixed promo codes that lower a price, and action codes
 * whose result type says which payload comes along.
 */
import { DAY } from '../times';
import type { ActionCode, PromoCode } from '../World';
import { membership } from './membership';

export const PROMO_CODES: PromoCode[] = [
  { code: 'PROSENTTI10', totalDiscountPercent: 10 },
  { code: 'VIITONEN', totalDiscountPrice: 5 },
  { code: 'TUOTE25', itemDiscountPrice: 25 },
  { code: 'KERRAN', totalDiscountPercent: 50, once: true },
  { code: 'KAYTETTY', totalDiscountPrice: 5, refused: true },
];

export function actionCodes(now: number): ActionCode[] {
  // Built on each call because the membership ends 90 days after now. It passes no overrides, so
  // level 20 gives a 5 % discount and no payment method.
  return [
    {
      code: 'ETU',
      result: {
        type: 'discount',
        response: { description: 'Seuraavasta tilauksestasi lähtee 3 €.' },
        discount: { code: 'ETU', totalDiscountPrice: 3 },
      },
    },
    {
      code: 'SUOSITUS',
      result: { type: 'recommendation', response: { description: 'Kaverisi kiittää suosituksesta!' } },
    },
    {
      code: 'JASEN',
      result: {
        type: 'membership',
        response: { description: 'Tervetuloa jäseneksi!' },
        membership: membership('jasenyys-lahja', 20, now + 90 * DAY),
      },
    },
  ];
}
