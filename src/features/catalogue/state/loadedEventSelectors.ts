import { fieldsOf } from '@/core/state/maps/fieldsOf';

const field = fieldsOf('eventsReducer');

/** The event that was asked for by its id, the id while it is being loaded, and why it couldn't be. */
export const selectLoadedEvent = field('event');
export const selectLoadingEventId = field('loadEvent');
export const selectLoadEventError = field('loadEventError');
