import { List, Map } from 'immutable';
import type { SeatValue } from '@/api/records';
import { parseIntervalSeats, sorting } from '@/core/helpers/seatValues';

/** Labels hold the labels of the next level; those of the last level but one hold a list, `values`. */
export type SeatTree = Map<string, unknown>;

/** What a guest can choose next after the labels of `path`. */
export function seatValuesAt(tree: SeatTree, path: SeatValue[]): SeatValue[] {
  const node = tree.getIn(path);
  if (!Map.isMap(node)) return [];
  const seats = node.get('values');
  if (List.isList(seats)) return parseIntervalSeats(seats as List<string>);
  return sorting(tree, (node as SeatTree).keys(), path as string[]);
}

/** Whether `route` names one seat. The number 3 and the text "3" are different labels. */
export const isSeat = (tree: SeatTree, levels: number, route: (SeatValue | null)[]) =>
  route.length === levels &&
  route.every((value, level) => {
    const path = route.slice(0, level) as SeatValue[];
    return value !== null && seatValuesAt(tree, path).includes(value);
  });
