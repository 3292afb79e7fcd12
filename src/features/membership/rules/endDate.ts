const partsOf = (endDateString: string) => endDateString.slice(0, 10).split('-');

/** "31.05.2024" for "2024-05-31". */
export const endDateText = (endDateString: string) => partsOf(endDateString).reverse().join('.');

/** A card ends as its end date begins, in local time: `Date` would read the text as UTC. */
export function hasEnded(endDateString: string | null | undefined, now: number) {
  if (!endDateString) return false;
  const [year = NaN, month = NaN, day] = partsOf(endDateString).map(Number);
  return now >= new Date(year, month - 1, day).getTime();
}
