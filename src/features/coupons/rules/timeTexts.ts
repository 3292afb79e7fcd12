import type { CouponRecord } from '@/api/records';
import { formatDateTime } from '@/core/helpers/time/formatDateTime';
import { texts } from '@/core/texts/texts';

const part = (value: number, unit: string) => `${String(Math.floor(value)).padStart(2, '0')}${unit}`;

/** "01m 59s" */
export const visibleTimeText = (ms: number) =>
  `${part((ms / 60_000) % 60, 'm')} ${part((ms / 1000) % 60, 's')}`;

/** "03d 07h 05m 09s". Never all zeros while time is left. */
export function releaseTimeText(timeLeft: number) {
  const ms = Math.ceil(timeLeft / 1000) * 1000;
  return `${part(ms / 86_400_000, 'd')} ${part((ms / 3_600_000) % 24, 'h')} ${visibleTimeText(ms)}`;
}

/** Nothing for a coupon that doesn't expire. */
export const expiryText = ({ expirationTime }: CouponRecord) =>
  expirationTime ? `${texts.membershipExpires} ${formatDateTime(expirationTime)}` : undefined;

/** The second line of a coupon's or a ticket's row. */
export const rowDescription = ({
  consumeTime,
  shortDescription,
}: Pick<CouponRecord, 'consumeTime' | 'shortDescription'>) =>
  consumeTime ? `${texts.consumeCouponDatePrefix} ${formatDateTime(consumeTime)}` : shortDescription;
