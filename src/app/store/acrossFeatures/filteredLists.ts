import { read, put } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { loadAnew, type ListSource } from '@/features/catalogue/state/ListSource';
import { eventsSource } from '@/features/events/state/eventsSource';
import { venuesSource } from '@/features/venues/state/venuesSource';

/** The stars of a filtered list may be another account's after a sign-in, whose start data hold only whole lists. */
function* askAgain<Item>(whole: unknown, source: ListSource<Item>) {
  const state = yield* read();
  if (whole && source.selectQuery(state)) yield* put(loadAnew(state, source));
}

export const filteredLists: Watcher[] = [
  every('SET_EVENTS', ({ events }) => askAgain(events, eventsSource)),
  every('SET_VENUES', ({ venues }) => askAgain(venues, venuesSource)),
];
