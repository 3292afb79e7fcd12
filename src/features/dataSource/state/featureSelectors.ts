import { fieldsOf } from '@/core/state/maps/fieldsOf';
import type { RootState } from '@/core/state/RootState';

const field = fieldsOf('featureReducer');

export const selectProducts = field('products');
export const selectProductsLoading = field('productsLoading');
export const selectProductsError = field('productsLoadingError');
/** The event or venue whose products are held; `id` is null when there are none. */
export const selectProductsSource = field('productsSourceEntity');
/** The seat that the products are for, and the shops there; null as long as that isn't known. */
export const selectSeatOffer = field('seatOffer');
/** Feature id → its shops. */
export const selectFeatureToProducts = field('featureToProducts');
/** Nothing as long as the feature's shops aren't known. */
export const selectFeatureShops = (state: RootState, featureId: string) =>
  state.featureReducer.get('featureToProducts').get(featureId);
/** The ids of the features whose shops are being loaded. */
export const selectLoadingFeatures = field('loadingFeatures');
/** The id of the shop that was opened last. */
export const selectLastVisitedShop = field('lastVisitedShop');
export const selectFeaturesLoadingError = field('loadingError');
export const selectUpdatingFeatures = field('updatingFeatures');
