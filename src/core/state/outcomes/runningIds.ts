import type { List } from 'immutable';

/** One request for this record has ended; a second one for it may still run. */
export const withoutOne = <Id>(ids: List<Id>, id: Id) =>
  ids.includes(id) ? ids.delete(ids.indexOf(id)) : ids;
