import { storageSet } from '@/core/helpers/storage/storageSet';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppMiddleware } from '@/core/state/middleware';
import { storage } from '@/platform/storage/storage';
import { selectTickets } from './ticketsSelectors';

const KEY = 'tickets';

const readCopy = async () => JSON.parse((await storage.getItem(KEY)) ?? 'null');

/**
 * A guest stands at the gate without a connection: the device keeps the tickets as they were seen last, and they
 * take the place of a list that doesn't come. An action without its list waits for the copy.
 */
export const ticketsStorageMiddleware: AppMiddleware =
  ({ getState }) =>
  next =>
  action => {
    if (action.type === actionTypes.SET_TICKETS && !action.tickets) {
      return readCopy().then(
        tickets => next({ ...action, tickets }),
        () => next(action),
      );
    }
    if (action.type === actionTypes.GET_ALL_TICKETS_FAILURE) {
      return readCopy().then(
        localTickets => next({ ...action, localTickets }),
        error => next({ ...action, error }),
      );
    }
    const before = selectTickets(getState());
    const result = next(action);
    const tickets = selectTickets(getState());
    // A restart of the app empties the list, but not the copy.
    if (tickets !== before && action.type !== actionTypes.RELOAD_APP) {
      void storageSet(KEY, JSON.stringify(tickets));
    }
    return result;
  };
