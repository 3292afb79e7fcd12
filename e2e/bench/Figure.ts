/** One row of the table. */
export type Figure = {
  what: string;
  measured: number;
  /** What it must not exceed. */
  limit: number;
  unit: string;
  /** What it was made from. */
  details: string;
};

export type Benchmark = () => Promise<Figure[]>;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;
