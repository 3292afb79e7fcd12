/*
 * Follows the source of the cart's products through a load and the start of the next one, with the
 * three reducers in a test store. The source must keep its type, id and record even while the
 * reducer's own `productsSourceEntity` has been emptied.
 */
import { actionTypes } from '@/core/state/actionTypes';
import { testStore } from '@/core/state/testStore';
import { featureReducer } from '@/features/dataSource/state/featureReducer';
import { mainReducer, setCurrentEvent, setDataSourceInstance } from '@/features/dataSource/state/mainReducer';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import { getProductsSourceEntity } from './productsSource';

it('knows what the products belong to, also while they are loaded anew', () => {
  const store = testStore({ featureReducer, mainReducer, venuesReducer });
  // Reads the state anew at each call, so one helper serves before and after every dispatch.
  const source = () => getProductsSourceEntity(store.getState());
  expect(source()).toBeNull();

  const match = { id: 'match', name: 'Match', startTime: 0, deliveryFee: 2 };
  store.dispatch(setCurrentEvent(match));
  store.dispatch(setDataSourceInstance(match, 'EVENT'));
  store.dispatch({
    type: actionTypes.LOAD_PRODUCTS_DATA_SUCCESS,
    entityId: 'match',
    entityType: { id: 'EVENT' },
    selectors: { payload: { getSelectedEntityId: 'match', getSelectedEntityType: 'EVENT' } },
    serverResponse: { products: [], features: [] },
  });
  expect(source()).toEqual({ type: 'EVENT', id: 'match', record: match });

  store.dispatch({ type: actionTypes.SET_EVENT_PRODUCTS_REQUEST });
  // Makes sure that the request did clear the id. Without this line the last expectation would
  // also pass if nothing had been reset, and would prove nothing about reloading.
  expect(store.getState().featureReducer.get('productsSourceEntity').get('id')).toBeNull();
  expect(source()).toEqual({ type: 'EVENT', id: 'match', record: match });
});
