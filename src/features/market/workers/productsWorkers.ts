import type { ProductDataResponse } from '@/api/records';
import type { FetchFailure } from '@/core/requests/fetchData';
import { inQuery, path } from '@/core/requests/path';
import type { ActionOf } from '@/core/state/Actions';
import { put, read } from '@/core/state/workers/effects';
import { latest, type Watcher } from '@/core/state/workers/watch';
import { marketFeatureTypes } from '../rules/marketFeatureTypes';
import { mergeProductData } from '../rules/mergeProductData';
import { selectProductsByMarketId } from '../state/cache';
import * as actions from '../state/productsActions';
import { types } from '../state/productsActions';
import { fetchAnew, keepInCache, marketPath, readFresh, revalidate } from './throughCache';

/** Daily resources come a day at a time: the days that are held stay. */
function* cacheProducts(marketId: string, reply: ProductDataResponse) {
  const daily = reply.features?.some(
    ({ feature }) => feature?.type === marketFeatureTypes.CORE_DAILY_RESOURCES,
  );
  const held = yield* read(selectProductsByMarketId(marketId));
  yield* keepInCache('products', marketId, daily ? mergeProductData(held?.data, reply) : reply);
}

function* getProductsData({ payload, meta }: ActionOf<typeof types.GET_PRODUCTS.START>) {
  const { marketId } = payload;
  try {
    yield* put(actions.getProductsRequest(payload));
    const fresh = meta.cache && (yield* readFresh('products', marketId));
    if (fresh) yield* put(actions.setProductsFromCache(fresh, marketId));
    else {
      const reply = yield* revalidate('products', marketId, path`${marketPath(payload)}/productdata`);
      yield* put(actions.getProductsSuccess(reply, payload));
      yield* cacheProducts(marketId, reply);
    }
    meta.onSuccess?.();
  } catch (error) {
    meta.onFailure?.(error);
    yield* put(actions.getProductsFailure(error, payload));
  }
}

function* getFeatureProducts({ payload, meta }: ActionOf<typeof types.GET_VENUE_FEATURE.START>) {
  const { venueId, featureId, ...query } = payload;
  try {
    yield* put(actions.getVenueFeatureRequest());
    const reply = yield* fetchAnew<ProductDataResponse>(
      path`/venues/${venueId}/features/${featureId}/productdata${inQuery(query)}`,
    );
    const held = yield* read(selectProductsByMarketId(venueId));
    const merged = mergeProductData(held?.data, reply);
    yield* put(actions.getVenueFeatureSuccess(merged, payload));
    // Alone, one feature's products would pass for all that the venue sells.
    if (held) yield* keepInCache('products', venueId, merged);
    meta.onSuccess?.(reply);
  } catch (failure) {
    const error = (failure as FetchFailure).error ?? failure;
    yield* put(actions.getVenueFeatureFailure(error));
    meta.onFailure?.(error);
  }
}

function* retry({ meta }: ActionOf<typeof types.RETRY_PRODUCTS>) {
  const { marketId, marketUrlParam } = yield* read(state => state.market);
  if (marketId && marketUrlParam) yield* put(actions.getProducts(marketId, marketUrlParam, true, meta));
  else meta.onFailure?.();
}

export const productsWorkers: Watcher[] = [
  latest(types.GET_PRODUCTS.START, getProductsData),
  latest(types.GET_VENUE_FEATURE.START, getFeatureProducts),
  latest(types.RETRY_PRODUCTS, retry),
];
