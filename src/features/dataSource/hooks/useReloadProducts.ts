import { PRODUCT_SOURCE_ENTITY } from '@/core/helpers/featureTypes';
import { useAppStore } from '@/core/state/hooks';
import { loadProductsData } from '../state/featureActions';
import { getProductsSourceEntity } from '../state/productsSource';

/** Asks anew for the shops and products of the event or venue that the guest is shopping at. */
export function useReloadProducts() {
  const { getState, dispatch } = useAppStore();
  return () => {
    const source = getProductsSourceEntity(getState());
    if (source) dispatch(loadProductsData(source.id, PRODUCT_SOURCE_ENTITY[source.type]));
  };
}
