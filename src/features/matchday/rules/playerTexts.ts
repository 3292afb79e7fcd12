import type { LineupPlayer } from '@/api/records';
import { texts } from '@/core/texts/texts';

const missing = '-';
const measure = (value: number | null | undefined, unit: string) => (value && value > 0 ? value + unit : '');

export const twoDigits = (value: number | null | undefined) => String(value ?? 0).padStart(2, '0');

export const isAssistant = (player: LineupPlayer) => Boolean(player.assistant || player.assistantCaptain);

/** The line under a name in the contest's list. */
export function factsLine(player: LineupPlayer) {
  const born = player.birthDate ? `${texts.bornText} ${String(player.birthDate).slice(0, 4)}` : '';
  const facts = [
    measure(player.height, ' cm'),
    measure(player.weight, ' kg'),
    player.captain && 'C',
    isAssistant(player) && 'A',
    player.injured && 'I',
  ];
  return [born, ...facts.filter(Boolean)].join(', ');
}

export function playerSizes({ height, weight }: LineupPlayer) {
  const sizes = [measure(height, 'cm'), measure(weight, 'kg')];
  return sizes.some(Boolean) ? sizes.map(size => size || missing).join(' / ') : missing;
}

/** The day as it is written: read as a moment, it would be another one in some time zones. */
export function playerBirthDate({ birthDate }: LineupPlayer) {
  const [, year = '', month = '', day = ''] = /^(\d{4})-(\d\d)-(\d\d)/.exec(birthDate ?? '') ?? [];
  const exists = new Date(Date.UTC(+year, +month - 1, +day)).getUTCMonth() === +month - 1;
  return exists ? `${day}.${month}.${year}` : missing;
}
