import { read, put } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { loadAnew, type ListSource } from '@/features/catalogue/state/ListSource';
import { eventsSource } from '@/features/events/state/eventsSource';
import { venuesSource } from '@/features/venues/state/venuesSource';

/** The stars of a filtered list may be another account's after a sign-in, whose start data hold only whole lists. */
const askAgain = <Item>(type: 'SET_EVENTS' | 'SET_VENUES', source: ListSource<Item>) =>
  every(type, function* () {
    const state = yield* read();
    if (source.selectQuery(state)) yield* put(loadAnew(state, source));
  });

export const filteredLists: Watcher[] = [
  askAgain('SET_EVENTS', eventsSource),
  askAgain('SET_VENUES', venuesSource),
];
