import type { EventRecord, VenueRecord } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { types as appTypes } from '@/core/session/appActions';
import type { ActionOf } from '@/core/state/Actions';
import { call, put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { getUserId } from '@/features/account/state/profileSelectors';
import { readCartCopy } from '@/features/cart/cartCopy/readCartCopy';
import { synchronizeCart } from '@/features/cart/state/cartActions';
import { loadProductsData } from '@/features/dataSource/state/featureActions';
import { setHighlights } from '@/features/dataSource/state/highlights';
import {
  setCurrentEvent,
  setDataSourceInstance,
  type DataSourceType,
} from '@/features/dataSource/state/mainReducer';
import {
  selectCurrentEvent,
  selectDataSource,
  selectIsDataSource,
} from '@/features/dataSource/state/mainSelectors';
import { OPEN_DATA_SOURCE } from '@/features/dataSource/state/openDataSource';
import { selectEvents } from '@/features/events/state/eventsSelectors';
import {
  loadSeatsData,
  restoreUserSeatToEvent,
  storeUserSeatToEvent,
} from '@/features/seats/state/seatActions';
import {
  selectParkedSeat,
  selectSeatSubmitted,
  selectSubmittedRoute,
} from '@/features/seats/state/seatSelectors';
import { _findCachedVenue } from '@/features/venues/state/venueCache';
import { loadVenue, loadVenueFromCache, setVenue } from '@/features/venues/state/venuesActions';
import { selectVenue } from '@/features/venues/state/venuesSelectors';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each step gets something else
type Steps = Generator<unknown, void, any>;

function* open({ record, entityType }: ActionOf<typeof OPEN_DATA_SOURCE>): Steps {
  const state = yield* read();
  if (!record.id || selectIsDataSource(state, entityType, record.id)) return;

  const left = selectDataSource(state);
  if (left) yield* put(storeUserSeatToEvent(left.id, record.id));
  // What an empty cart copy leaves: no products, promo code or delivery time.
  yield* put(synchronizeCart());
  yield* put(setDataSourceInstance(record, entityType));
  if (entityType === 'EVENT') yield* showEvent(record as EventRecord);
  else yield* showVenue(record);
  yield* loadShops(entityType, record.id);
}

/** The record that was shown last can be newer than the one that opens the page. */
const lastShown = <Item extends { id: string }>(shown: Item | null, opened: Item) =>
  shown?.id === opened.id ? shown : opened;

/** Of all records of an event, the list's is the one that is kept fresh. */
function* showEvent(event: EventRecord): Steps {
  const state = yield* read();
  const listed = selectEvents(state).find(({ id }) => id === event.id);
  yield* put(setCurrentEvent(listed ?? lastShown(selectCurrentEvent(state), event)));
}

function* showVenue(venue: VenueRecord): Steps {
  yield* put(setVenue(lastShown(selectVenue(yield* read()), venue)));
  const cached = _findCachedVenue(venue.id);
  yield* put(cached ? loadVenueFromCache(cached) : loadVenue(venue.id));
}

/** The seat comes first: what the shops sell depends on it. */
function* loadShops(entityType: DataSourceType, id: string): Steps {
  const state = yield* read();
  const userId = getUserId(state);
  const copy = !userId || selectParkedSeat(state, id) ? null : yield* call(readCartCopy, userId, id);
  if (!selectIsDataSource(yield* read(), entityType, id)) return;

  const entity = PRODUCT_SOURCE_ENTITY[entityType];
  // The cart's copy may have brought it meanwhile, or the guest chosen one.
  if (!selectSeatSubmitted(yield* read())) yield* put(restoreUserSeatToEvent(id, copy));
  yield* put(loadProductsData(id, entity, false, selectSubmittedRoute(yield* read())));
  yield* put(loadSeatsData(id, entity));
}

/** The main slice keeps them in step with the guest's coupons and stamp cards. */
function* handOverHighlights({ response }: ActionOf<typeof appTypes.GET_START_DATA.SUCCESS>) {
  yield* put(setHighlights(response.highlights));
}

export const dataSourceWorkers: Watcher[] = [
  every(OPEN_DATA_SOURCE, open),
  every(appTypes.GET_START_DATA.SUCCESS, handOverHighlights),
];
