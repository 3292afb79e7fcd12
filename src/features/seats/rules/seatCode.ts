import type { SeatValue } from '@/api/records';
import { seatValuesAt, type SeatTree } from './seatTree';

/** "feldraven://seat/match/A/12/7" names a place and one label a level. Null for any other text. */
export function parseSeatCode(text: string, prefix: string) {
  const path = text.replace(/\/$/, '').split(prefix)[1];
  if (!path) return null;
  const [placeId, ...labels] = path.split('/');
  return { placeId, labels };
}

/** The map's own values for these labels, up to the first that it lacks: "a" is A, and "7" the number 7. */
export function matchSeat(tree: SeatTree, labels: string[]) {
  const seat: SeatValue[] = [];
  for (const label of labels) {
    const value = seatValuesAt(tree, seat).find(other => String(other).toLowerCase() === label.toLowerCase());
    if (value === undefined) break;
    seat.push(value);
  }
  return seat;
}
