import type { Size } from '@/platform/windowSize/contract';

/** From large to small: the share of the grid's width that a position takes, and how many stand in a row. */
const SIZE_CLASSES = [
  { share: 0.23, perRow: 4 },
  { share: 0.17, perRow: 5 },
  { share: 0.15, perRow: 6 },
  { share: 0.1, perRow: 7 },
];

/** The positions' numbers in rows, at the largest size that fits; nothing when none does. */
export function layOutStamps(maxStamps: number, { width, height }: Size) {
  const fitting = SIZE_CLASSES.find(
    ({ share, perRow }) => height >= Math.ceil(maxStamps / perRow) * share * width,
  );
  if (!fitting) return undefined;
  const { share, perRow } = fitting;
  const rows = Array.from({ length: Math.ceil(maxStamps / perRow) }, (_, row) =>
    Array.from({ length: Math.min(perRow, maxStamps - row * perRow) }, (_, at) => row * perRow + at + 1),
  );
  return { rows, room: share * width };
}
