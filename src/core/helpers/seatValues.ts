import type { Map } from 'immutable';

/** Seats as they are offered: "1-3" stands for 1, 2 and 3; any other text is a seat's name. */
export const parseIntervalSeats = (values: Iterable<string>): (string | number)[] =>
  [...values].flatMap((value): (string | number)[] => {
    const ends = /^\s*(\d+)\s*-\s*(\d+)\s*$/.exec(value);
    if (!ends) return [value];
    const first = Number(ends[1]);
    return Array.from({ length: Math.max(0, Number(ends[2]) - first + 1) }, (_, index) => first + index);
  });

/** The labels of a seat level in the order that the seat map gives them. */
export function sorting(map: Map<string, unknown>, keys: Iterable<string>, path: string[] = []) {
  const place = (key: string) => Number(map.getIn([...path, key, 'sortIndex'], 0));
  return [...keys].filter(key => key !== 'sortIndex').sort((a, b) => place(a) - place(b));
}
