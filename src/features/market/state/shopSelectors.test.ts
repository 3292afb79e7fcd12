import { testStore } from '@/core/state/testStore';
import { getParams } from '../rules/marketLists';
import { products, selectShopsByFeatureAndDeliveryType } from './products';
import { getProductsRequest, getProductsSuccess } from './productsActions';
import {
  selectProductsGroupedByCategory,
  selectProductsRequestMarketId,
  selectShopByShopId,
} from './shopSelectors';

const soup = { id: '1', name: 'Soup', price: 5, category: 'food' };
const cap = { id: '3', name: 'Cap', price: 9 };
const counter = { id: 'counter', name: '', deliveryType: 'Pickup', products: ['1', '2', '3'] };
const waiter = { id: 'waiter', name: '', deliveryType: 'SEAT', products: ['1'] };
const data = { products: [soup, cap], features: [{ featureId: 'f', categories: [counter, waiter] }] };
const at = (marketId: string) => ({ marketId, marketUrlParam: 'venues' as const });

function loaded() {
  const store = testStore({ products });
  store.dispatch(getProductsRequest(at('hall')));
  store.dispatch(getProductsSuccess(data, at('hall')));
  return store;
}

it('finds a shop under its own delivery type in any letter case, and groups its known products', () => {
  const state = loaded().getState();
  expect(selectShopsByFeatureAndDeliveryType('f', 'pickup')(state)).toEqual([counter]);
  expect(selectShopsByFeatureAndDeliveryType('other', 'pickup')(state)).toEqual([]);
  expect(selectProductsGroupedByCategory('f', 'pickup', 'counter')(state)).toEqual({
    '': [soup, cap],
    food: [soup],
  });
  expect(selectProductsGroupedByCategory('f', 'seat', 'counter')(state)).toEqual({ '': [] });
});

it('forgets a market when another is asked for, and takes no late answer for it', () => {
  const store = loaded();
  store.dispatch(getProductsRequest(at('hall')));
  expect(selectShopByShopId('waiter')(store.getState())).toBe(waiter);
  store.dispatch(getProductsRequest(at('cafe')));
  store.dispatch(getProductsSuccess(data, at('hall')));
  expect(selectShopByShopId('waiter')(store.getState())).toBeUndefined();
  expect(selectProductsRequestMarketId(store.getState())).toBe('cafe');
});

it('makes a query of the filters that have a choice', () => {
  const filters = [{ id: 'town' }, {}, { id: 'day' }, { id: 'kind' }];
  expect(getParams(filters, { town: ['a', 'b'], day: [], kind: ['c'] })).toBe(
    'filter_town=a,b&filter_kind=c',
  );
});
