/*
 * Builds the seat maps of the venues from row counts, nested as sector, row and seat; createWorld
 * clones them and hands them on to the events.
 */
import type { SeatMap, SeatMapNode } from '../../../src/api/records';

/** By venue. The events of a venue have its seats. */
export const SEAT_MAPS: Record<string, SeatMap> = {
  revontulihalli: seatMap({ A: rows(16), B: rows(12), C: rows(16), D: rows(8) }),
  musiikkitalo: seatMap({ Permanto: rows(14), Parvi: rows(4) }),
  // One table, one bench, one seat.
  'hoyrylaiva-ulpukka': {
    levelCodes: ['sector', 'row', 'seat'],
    levelNames: ['Kansi', 'Pöytä', 'Paikka'],
    values: { Keula: { sortIndex: 0, '1': { sortIndex: 0, values: ['1'] } } },
  },
};

/**
 * Sectors sort in the order they are written: A gets 0, B gets 1.
 */
function seatMap(sectors: Record<string, SeatMapNode>): SeatMap {
  return {
    levelCodes: ['sector', 'row', 'seat'],
    levelNames: ['Katsomo', 'Rivi', 'Paikka'],
    values: Object.fromEntries(
      Object.entries(sectors).map(([name, sector], sortIndex) => [name, { ...sector, sortIndex }]),
    ),
  };
}

/**
 * Row names count from 1 but sort indexes from 0, so rows(4) ends with row '4' at index 3.
 */
function rows(count: number): SeatMapNode {
  return Object.fromEntries(
    Array.from({ length: count }, (_, index) => [
      String(index + 1),
      { sortIndex: index, values: ['1-20', '21A'] },
    ]),
  ) as SeatMapNode;
}
