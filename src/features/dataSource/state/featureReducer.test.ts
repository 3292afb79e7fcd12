/*
 * Tests the feature slice in a small store, together with the main reducer that knows which event
 * is open. Prepared requests are begun, answered or failed in the order in which a case lists
 * them, and the slice is then compared with the expected fields. Covered are the loading of all
 * products, of one feature and of several features at once, and a push that brings nothing new.
 */
import type { FeatureRecord, ShopRecord } from '@/api/records';
import type { AppAction } from '@/core/state/Actions';
import { plain } from '@/core/state/maps/plain';
import { selectorsMiddleware } from '@/core/state/selectorsMiddleware';
import { answer, begin, fail, testStore } from '@/core/state/testStore';
import * as actions from './featureActions';
import { featureReducer } from './featureReducer';
import { mainReducer, setDataSourceInstance } from './mainReducer';

const food: FeatureRecord = { id: 'food', name: 'Food', type: 'core/products' };
const bar: ShopRecord = { id: 'bar', name: 'Bar', deliveryType: 'SEAT', products: ['beer'] };
const beer = { id: 'beer', name: 'Beer', price: 5 };
/**
 * The reply groups shops under a `featureId`; the slice is expected to hold them as a map from
 * that id to its shops.
 */
const data = { products: [beer], features: [{ featureId: 'food', categories: [bar] }] };

const load = actions.loadProductsData('match');
/**
 * The undefined argument picks the default entity, the event; the third one makes the request
 * silent.
 */
const silently = actions.loadProductsData('match', undefined, true);
const single = actions.loadSingleFeature('match', 'food,drink', food);
const all = actions.setEventProducts('match');
/**
 * The index also names the feature: `update(1)` is the request for "f1", the second of 3.
 */
const update = (index: number) => actions.updateFeatures('match', 'food,drink', `f${index}`, 3, index);
/**
 * All three are begun before the first answer, as requests that run side by side would be.
 */
const updating = [0, 1, 2].map(index => begin(update(index)));

function start(...steps: AppAction[]) {
  const store = testStore({ featureReducer, mainReducer }, [selectorsMiddleware]);
  // The event is opened before the steps run, under the id "match" that the requests carry as
  // well.
  store.dispatch(setDataSourceInstance({ id: 'match', name: 'Match', startTime: 0 }, 'EVENT'));
  steps.forEach(store.dispatch);
  return store;
}

// A second start for the same feature lists it once. Loading all products empties the shops but
// leaves "food" among the loading features, as its own request still runs. Of the three renewals,
// one answer and one failure make `uploadedFeatures` 2, so a failure counts as well; the third
// turns `featuresUpdating` off, and "f1", which failed, gets no shops.
it.each<[string, AppAction[], object]>([
  ['the products are being loaded', [begin(load)], { productsLoading: true }],
  [
    'they are there',
    [begin(load), answer(load, data)],
    {
      products: [beer],
      featureToProducts: { food: [bar] },
      productsSourceEntity: { id: 'match', type: 'EVENT' },
      productsLoading: false,
    },
  ],
  [
    'they could not be loaded',
    [begin(load), fail(load)],
    { productsLoading: false, productsLoadingError: true },
  ],
  [
    'a refresh in the background fails',
    [answer(load, data), begin(silently), fail(silently)],
    { products: [beer], productsLoading: false, productsLoadingError: false },
  ],

  ['one feature is being loaded', [begin(single), begin(single)], { loadingFeatures: ['food'] }],
  [
    'its shops are there',
    [begin(single), answer(single, [bar])],
    { loadingFeatures: [], featureToProducts: { food: [bar] }, singleLoadedFeature: food },
  ],
  [
    'the server has none',
    [begin(single), answer(single, null)],
    { loadingFeatures: [], featureToProducts: {}, singleLoadedFeature: null },
  ],
  [
    'they could not be loaded for it',
    [begin(single), fail(single)],
    { loadingFeatures: [], failedFeature: 'Food' },
  ],

  [
    'all products of the event are loaded anew',
    [actions.setLastVisitedShop('bar'), answer(load, data), begin(single), begin(all)],
    {
      products: [],
      featureToProducts: {},
      lastVisitedShop: null,
      loadingFeatures: ['food'],
      productsLoading: true,
    },
  ],
  [
    'some of several features are renewed',
    [...updating, answer(update(0), [bar]), fail(update(1))],
    { updatingFeatures: { maxFeatures: 3, uploadedFeatures: 2, featuresUpdating: true } },
  ],
  [
    'the last of them is',
    [...updating, answer(update(0), [bar]), fail(update(1)), answer(update(2), [bar])],
    {
      updatingFeatures: { maxFeatures: 3, uploadedFeatures: 2, featuresUpdating: false },
      featureToProducts: { f0: [bar], f2: [bar] },
    },
  ],
])('knows that %s', (_, steps, expected) => {
  // `toMatchObject` checks only the fields that a case names; nested objects may hold more as
  // well, but arrays must match in length.
  expect(plain(start(...steps).getState().featureReducer)).toMatchObject(expected);
});

// The pushed product is a copy with equal fields, so `toBe` proves that the reducer compares
// contents and returns the very same slice, which spares its readers a new render. An empty list
// does differ from the known one and clears the products.
it('stays the same when a push brings the products that it has', () => {
  const store = start(answer(load, data));
  const slice = () => store.getState().featureReducer;
  const known = slice();
  const push = actions.setEventProducts('match', true, false);
  store.dispatch(answer(push, [{ ...beer }]));
  expect(slice()).toBe(known);
  store.dispatch(answer(push, []));
  expect(plain(slice()).products).toEqual([]);
});
