import { createSelector } from 'reselect';
import type { DataSourceRecord, EventRecord, VenueRecord } from '@/api/records';
import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { askOnce } from '@/core/requests/lostAnswer';
import { path } from '@/core/requests/path';
import { actionTypes } from '@/core/state/actionTypes';
import type { AppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { loadProductsData } from './featureActions';
import { selectProductsSource } from './featureSelectors';
import { setCurrentEvent } from './mainReducer';
import { selectCurrentEvent, selectDataSource, selectDataSourceType } from './mainSelectors';

type ProductsSource = { type: 'EVENT' | 'VENUE'; id: string; record: DataSourceRecord };

const selectVenue = (state: RootState) => state.venuesReducer.get('venue');

/**
 * The event or venue whose products are shown: it names the fees, is reloaded and goes with the order. The
 * slice forgets it while products are loaded anew; then it is what the guest is shopping at.
 */
export const getProductsSourceEntity = createSelector(
  [selectProductsSource, selectCurrentEvent, selectVenue, selectDataSource, selectDataSourceType],
  (loadedFrom, event, venue, dataSource, dataSourceType): ProductsSource | null => {
    const type = loadedFrom.type === 'VENUE' ? 'VENUE' : 'EVENT';
    const record = type === 'VENUE' ? venue : event;
    if (record && record.id === loadedFrom.id) return { type, id: record.id, record };
    if (!dataSource) return null;
    return { type: dataSourceType === 'VENUE' ? 'VENUE' : 'EVENT', id: dataSource.id, record: dataSource };
  },
);

/** Asks anew for what the guest's seat can buy where the guest is shopping. */
export function reloadProducts({ getState, dispatch }: AppStore, silent = false) {
  const state = getState();
  const source = getProductsSourceEntity(state);
  const seat = state.seatReducer.get('submittedRoute').toArray();
  return source && dispatch(loadProductsData(source.id, PRODUCT_SOURCE_ENTITY[source.type], silent, seat));
}

/** Asks anew for the record of where the guest is shopping, which names the fees and the times of delivery. */
export async function reloadPlace({ getState, dispatch }: AppStore) {
  const source = getProductsSourceEntity(getState());
  if (!source) return;
  const { type, id } = source;
  const record = await askOnce<EventRecord | VenueRecord>(
    getState(),
    path`/${PRODUCT_SOURCE_ENTITY[type].urlParam}/${id}`,
  );
  const now = getProductsSourceEntity(getState());
  if (!record || now?.id !== id || now.type !== type) return;
  dispatch(type === 'EVENT' ? setCurrentEvent(record) : { type: actionTypes.SET_VENUE, venue: record });
}
