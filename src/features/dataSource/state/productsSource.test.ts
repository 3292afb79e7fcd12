/*
 * Follows `getProductsSourceEntity` through three stages: nowhere, products loaded for an event,
 * and the same products being loaded anew.
 */
import { selectorsMiddleware } from '@/core/state/selectorsMiddleware';
import { answer, begin, testStore } from '@/core/state/testStore';
import { venuesReducer } from '@/features/venues/state/venuesReducer';
import { loadProductsData, setEventProducts } from './featureActions';
import { featureReducer } from './featureReducer';
import { mainReducer, setCurrentEvent, setDataSourceInstance } from './mainReducer';
import { getProductsSourceEntity } from './productsSource';

it('knows what the products belong to, also while they are loaded anew', () => {
  // `ofDataSource` compares a request with the selectors' payload, so the store needs the
  // middleware, and the event has to be set before its products are answered.
  const store = testStore({ featureReducer, mainReducer, venuesReducer }, [selectorsMiddleware]);
  const source = () => getProductsSourceEntity(store.getState());
  expect(source()).toBeNull();

  const match = { id: 'match', name: 'Match', startTime: 0, deliveryFee: 2 };
  store.dispatch(setCurrentEvent(match));
  store.dispatch(setDataSourceInstance(match, 'EVENT'));
  store.dispatch(answer(loadProductsData('match'), { products: [], features: [] }));
  expect(source()).toEqual({ type: 'EVENT', id: 'match', record: match });

  // The request empties the slice's own source, so the same result now comes from the data source
  // instead.
  store.dispatch(begin(setEventProducts('match')));
  expect(store.getState().featureReducer.get('productsSourceEntity').get('id')).toBeNull();
  expect(source()).toEqual({ type: 'EVENT', id: 'match', record: match });
});
