import type { SeatMap } from '@/api/records';
import { parseIntervalSeats } from '@/core/helpers/seatValues';

export type SeatOption = { value: string; label?: string; sortIndex: number };

/** Heads every level's list: nothing is chosen there. */
export const CHOOSE_ITEM: SeatOption = { value: 'DEFAULT', sortIndex: 0 };

const childOf = (node: unknown, key: string): unknown =>
  node && typeof node === 'object' && Object.hasOwn(node, key) ? Reflect.get(node, key) : undefined;

/** Here an entry with a dash is a range, or nothing. */
const labelsOf = (entry: string) =>
  entry.includes('-')
    ? parseIntervalSeats([entry.split('-', 2).join('-')])
        .filter(seat => typeof seat === 'number')
        .map(String)
    : [entry];

function optionsOf(node: unknown): SeatOption[] {
  const list = Array.isArray(node) ? node : childOf(node, 'values');
  if (Array.isArray(list)) {
    const labels = list.map(String).flatMap(labelsOf);
    return labels.map((value, index) => ({ value, label: value, sortIndex: index + 1 }));
  }
  return Object.keys(node && typeof node === 'object' ? node : {})
    .filter(key => key !== 'sortIndex')
    .map(value => ({
      value,
      label: value,
      sortIndex: Number(childOf(childOf(node, value), 'sortIndex')) || 0,
    }))
    .sort((one, other) => one.sortIndex - other.sortIndex);
}

/** What can be chosen at each level, as far as the path leads. */
export function prepareSeatLevelsLists(values: unknown, levelNames: string[], seatPath: string[]) {
  let node = values;
  return levelNames.map((_, level) => {
    const options = [CHOOSE_ITEM, ...optionsOf(node)];
    const chosen = seatPath[level];
    node = chosen === undefined ? undefined : childOf(node, chosen);
    return options;
  });
}

/** The stored path as far as the map still has it. A level without a choice to make is filled in. */
export function fitSeatPath({ values, levelNames }: SeatMap, stored: string[]) {
  const path = [...stored];
  let node: unknown = values;
  let intact = true;
  for (const level of (levelNames ?? []).keys()) {
    const offered = optionsOf(node).map(({ value }) => value);
    const kept: string | undefined = intact ? offered.find(value => value === stored[level]) : undefined;
    const value: string = (offered.length === 1 ? offered[0] : kept) ?? CHOOSE_ITEM.value;
    intact = value === kept;
    path[level] = value;
    node = childOf(node, value);
  }
  return path;
}
