/**
 * Makes something of each entry, under the same names and in the same order. The compiler can't follow a loop from
 * each row to its own signature, so the caller names what comes out.
 */
export const mapTable = <Made, Entry>(
  table: Record<string, Entry>,
  make: (entry: Entry, name: string) => unknown,
) => Object.fromEntries(Object.entries(table).map(([name, entry]) => [name, make(entry, name)])) as Made;
