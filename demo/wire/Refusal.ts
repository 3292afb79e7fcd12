import type { Id } from '../../src/api/records';

/** An answer that isn't a success. The app reads `status` in the body too, and may show both texts. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly title: string,
    readonly description = '',
  ) {
    super(title);
  }

  get body() {
    return { status: this.status, title: this.title, description: this.description };
  }
}

export const notFound = (what: string) => new Refusal(404, `No such ${what}`);

/** Gives what was looked for, or answers 404. */
export function found<T>(value: T | null | undefined, what: string): T {
  if (value === null || value === undefined) throw notFound(what);
  return value;
}

/** The record with an id, or 404. In a path a number is a text. */
export const withId = <T extends { id: Id }>(records: T[], id: unknown, what: string): T =>
  found(
    records.find(record => String(record.id) === id),
    what,
  );
