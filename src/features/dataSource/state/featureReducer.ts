/*
 * Holds the products and shops on sale where the guest is shopping, and how far their loading has
 * come. A request raises a flag or puts a feature's id into `loadingFeatures`; its success or
 * failure takes that back, and a success stores the lists. Product actions pass through
 * `ofDataSource`, which drops those for another event or venue. Actions for a feature's shops
 * check this only in `withShops`, so that their loading marks are cleared even after the guest has
 * moved on. `seatOffer` depends on order: the request has to store `askedSeat` before its answer
 * is handled.
 */
import { fromJS, is, List, Map } from 'immutable';
import type { FeatureRecord, ProductDataResponse, ProductRecord, SeatValue, ShopRecord } from '@/api/records';
import { reloadAppHelper } from '@/core/helpers/reloadAppHelper';
import { actionTypes } from '@/core/state/actionTypes';
import { mapOf, type MapOf } from '@/core/state/maps/MapOf';
import { setFields } from '@/core/state/maps/setFields';
import type { FirstGenerationSlice } from '@/core/state/slice';
import type { DataSourceType } from './mainReducer';
import { isOfDataSource, ofDataSource, type ForEntity } from './ofDataSource';

type UpdatingFeatures = { maxFeatures: number; uploadedFeatures: number; featuresUpdating: boolean };
type ProductsSource = { id: string | null; type: DataSourceType | null };
/** What the server answered for one seat. */
type SeatOffer = {
  /**
   * Seats are compared by their joined values in `seatOfferAfter`, so the order of the parts
   * counts.
   */
  seat: (SeatValue | null)[];
  /**
   * The lists of all features in one row; a shop that two features list stands here twice.
   */
  shops: ShopRecord[];
  /** Some features came without a list: they may have further shops. */
  lacksShops: boolean;
};

type FeatureFields = {
  selectedFeature: FeatureRecord | null;
  /** The features whose shops are being loaded, by id. */
  loadingFeatures: List<string>;
  /** Feature id → its shops. */
  featureToProducts: Map<string, ShopRecord[]>;
  /**
   * Null at first and after products have loaded, false once a feature's shops have loaded, true
   * when event products or a feature's shops failed. `LOAD_PRODUCTS_DATA_FAILURE` reports through
   * `productsLoadingError` instead.
   */
  loadingError: boolean | null;
  updatingFeatures: MapOf<UpdatingFeatures>;
  /** The shop's id. */
  lastVisitedShop: string | null;
  /** The name of the feature whose shops couldn't be loaded. */
  failedFeature: string | null;
  singleLoadedFeature: FeatureRecord | null;
  products: List<ProductRecord>;
  productsLoading: boolean;
  productsLoadingError: boolean;
  /** The event or venue whose products these are. */
  productsSourceEntity: MapOf<ProductsSource>;
  /** The seat that these products are for; null as long as that isn't known. */
  seatOffer: SeatOffer | null;
  /** The seat that products were last asked for. */
  askedSeat: SeatOffer['seat'] | undefined;
};

type Features = MapOf<FeatureFields>;

declare module '@/core/state/RootState' {
  interface RootState {
    featureReducer: Features;
  }
}

const initial = (): Features =>
  mapOf<FeatureFields>({
    selectedFeature: null,
    loadingFeatures: List(),
    featureToProducts: Map(),
    loadingError: null,
    updatingFeatures: mapOf<UpdatingFeatures>({
      maxFeatures: 0,
      uploadedFeatures: 0,
      featuresUpdating: false,
    }),
    lastVisitedShop: null,
    failedFeature: null,
    singleLoadedFeature: null,
    products: List(),
    productsLoading: false,
    productsLoadingError: false,
    productsSourceEntity: mapOf<ProductsSource>({ id: null, type: null }),
    seatOffer: null,
    askedSeat: undefined,
  });

/**
 * Starts over for a new load. The two named fields belong to requests that may still be running:
 * `endLoading` has to find their ids, and `seatOfferAfter` has to know which seat was asked for.
 */
const anew = (state: Features) => reloadAppHelper(state, initial(), ['loadingFeatures', 'askedSeat']);

/**
 * An id stands in the list once, however often it is requested, so the first answer already ends
 * the loading of that feature.
 */
const startLoading = (state: Features, id: string) =>
  state.update('loadingFeatures', ids => (ids.includes(id) ? ids : ids.push(id)));
const endLoading = (state: Features, id: string) =>
  state.update('loadingFeatures', ids => (ids.includes(id) ? ids.filter(other => other !== id) : ids));

/**
 * Stores a feature's shops only if there is an answer and the guest is still shopping at the place
 * it was asked for. Otherwise the shops already known stay.
 */
const withShops = (
  state: Features,
  featureId: string,
  action: ForEntity & { serverResponse: ShopRecord[] | null },
) =>
  action.serverResponse && isOfDataSource(action)
    ? state.set('featureToProducts', state.get('featureToProducts').set(featureId, action.serverResponse))
    : state;

/** The last of several features ends their run. */
const countUpdated = (state: Features) =>
  state.update('updatingFeatures', run => {
    const uploadedFeatures = run.get('uploadedFeatures') + 1;
    // With `maxFeatures` 3 the first two answers store 1 and 2. The third would make 3, so it only
    // turns `featuresUpdating` off, and `uploadedFeatures` stays at 2.
    return setFields(
      run,
      uploadedFeatures === run.get('maxFeatures') ? { featuresUpdating: false } : { uploadedFeatures },
    );
  });

const withSource = (state: Features, { entityId: id, entityType }: ForEntity) =>
  state.update('productsSourceEntity', source => setFields(source, { id, type: entityType.id }));

function withProductData(state: Features, data: ProductDataResponse | null): Features {
  // A feature without a list gets an empty one here, which looks the same as a feature without
  // shops; `lacksShops` in the seat offer keeps the difference. Features that the answer doesn't
  // name keep their shops through the merge below.
  const shops = Map((data?.features ?? []).map(({ featureId, categories }) => [featureId, categories ?? []]));
  return setFields(state, {
    products: data?.products ? List(data.products) : state.get('products'),
    featureToProducts: state.get('featureToProducts').merge(shops),
    loadingError: null,
    productsLoading: false,
  });
}

/**
 * Of two questions for different seats, the later one's answer serves both: so it is for the seat that was asked for last.
 * An answer without its lists says nothing of what is sold there.
 */
function seatOfferAfter(state: Features, data: ProductDataResponse | null): SeatOffer | null {
  // Without a seat in the request there is nothing to tie the answer to, so an earlier offer is
  // given up too.
  const seat = state.get('askedSeat');
  if (!seat) return null;
  if (data?.products && data.features)
    return {
      seat,
      shops: data.features.flatMap(({ categories }) => categories ?? []),
      lacksShops: data.features.some(({ categories }) => !categories),
    };
  const known = state.get('seatOffer');
  // After an answer without its lists, the earlier offer stays only if it was for the same seat:
  // one for A,3 survives a question for A,3 but not one for A,4.
  return known?.seat.join() === seat.join() ? known : null;
}

/**
 * The records are plain objects, which `is` would compare by reference; `fromJS` makes it compare
 * their contents. With equal products the handler returns the old state, so nothing that reads the
 * list sees a change.
 */
const hasProducts = (state: Features, products: ProductRecord[]) =>
  is(fromJS(state.get('products').toArray()), fromJS(products));

export const featureReducer: FirstGenerationSlice<FeatureFields> = {
  initial,
  handlers: {
    // What one place sells isn't to be had at the next.
    [actionTypes.SET_DATA_SOURCE_INSTANCE]: state =>
      reloadAppHelper(state, initial(), ['selectedFeature', 'loadingFeatures', 'lastVisitedShop']),

    [actionTypes.LOAD_PRODUCTS_DATA_REQUEST]: ofDataSource((state, { silent, userSeat }) => {
      // The seat is noted for silent requests too, since their answers also set `seatOffer`.
      const next = state.set('askedSeat', userSeat);
      return silent ? next : setFields(next, { productsLoading: true, productsLoadingError: false });
    }),
    [actionTypes.LOAD_PRODUCTS_DATA_SUCCESS]: ofDataSource((state, action) =>
      withProductData(withSource(state, action), action.serverResponse).set(
        'seatOffer',
        seatOfferAfter(state, action.serverResponse),
      ),
    ),
    [actionTypes.LOAD_PRODUCTS_DATA_FAILURE]: ofDataSource((state, action) => {
      const next = withSource(state, action);
      // A silent failure leaves the flags alone, just as its request did, and the products held so
      // far stay.
      return action.silent ? next : setFields(next, { productsLoading: false, productsLoadingError: true });
    }),

    [actionTypes.SET_EVENT_PRODUCTS_REQUEST]: ofDataSource((state, { inBackground }) =>
      anew(state).set('productsLoading', !inBackground),
    ),
    [actionTypes.SET_EVENT_PRODUCTS_SUCCESS]: ofDataSource((state, { serverResponse }) =>
      setFields(state, {
        products: serverResponse ? List(serverResponse) : state.get('products'),
        loadingError: null,
        productsLoading: false,
      }),
    ),
    [actionTypes.SET_EVENT_PRODUCTS_FAILURE]: ofDataSource(state =>
      setFields(state, { productsLoading: false, loadingError: true }),
    ),
    [actionTypes.SET_EVENT_PRODUCTS]: ofDataSource((state, { serverResponse }) =>
      !serverResponse || hasProducts(state, serverResponse)
        ? state
        : state.set('products', List(serverResponse)),
    ),

    // The reset comes first, so that the new id is added to the list that `anew` carries over.
    [actionTypes.SET_FEATURE_TO_PRODUCTS_REQUEST]: (state, { featureId }) =>
      startLoading(anew(state), featureId).set('productsLoading', true),
    [actionTypes.SET_FEATURE_TO_PRODUCTS_SUCCESS]: (state, action) =>
      setFields(withShops(endLoading(state, action.featureId), action.featureId, action), {
        loadingError: false,
        productsLoading: false,
      }),
    [actionTypes.SET_FEATURE_TO_PRODUCTS_FAILURE]: (state, { featureId }) =>
      setFields(endLoading(state, featureId), { loadingError: true, productsLoading: false }),

    [actionTypes.LOAD_SINGLE_FEATURE_REQUEST]: (state, { feature }) =>
      setFields(startLoading(state, feature.id), { failedFeature: null, singleLoadedFeature: null }),
    [actionTypes.LOAD_SINGLE_FEATURE_SUCCESS]: (state, action) => {
      const { feature } = action;
      // The loading mark goes even when the answer is empty; the shops are stored under the
      // conditions of `withShops`.
      const next = withShops(endLoading(state, feature.id), feature.id, action);
      return action.serverResponse ? next.set('singleLoadedFeature', feature) : next;
    },
    [actionTypes.LOAD_SINGLE_FEATURE_FAILURE]: (state, { feature }) =>
      endLoading(state, feature.id).set('failedFeature', feature.name ?? ''),

    // Only the first request of a run sets the counters; the later ones would otherwise put them
    // back to 0. A run in the background leaves `featuresUpdating` as it is, so it neither shows
    // nor hides progress.
    [actionTypes.UPDATE_FEATURES_REQUEST]: (state, { index, maxFeatures, inBg }) =>
      index === 0
        ? state.update('updatingFeatures', run =>
            setFields(run, {
              maxFeatures,
              uploadedFeatures: 0,
              featuresUpdating: inBg ? run.get('featuresUpdating') : true,
            }),
          )
        : state,
    // The answer counts even if its shops are dropped, and a failure counts as well; otherwise the
    // run would never reach `maxFeatures`.
    [actionTypes.UPDATE_FEATURES_SUCCESS]: (state, action) =>
      withShops(countUpdated(state), action.featureId, action),
    [actionTypes.UPDATE_FEATURES_FAILURE]: countUpdated,

    [actionTypes.SET_LAST_VISITED_SHOP]: (state, { shopId }) => state.set('lastVisitedShop', shopId),
    [actionTypes.RELOAD_APP]: state => reloadAppHelper(state, initial()),
  },
};
