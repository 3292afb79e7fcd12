import type { List } from 'immutable';

/** One request for this record has ended; a second one for it may still run. */
export const withoutOne = (ids: List<string>, id: string) =>
  ids.includes(id) ? ids.delete(ids.indexOf(id)) : ids;
