import { useState } from 'react';
import type { FeatureRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { selectProductsLoading } from '@/features/dataSource/state/featureSelectors';
import { reloadProducts } from '@/features/dataSource/state/productsSource';
import { toast } from '@/platform/toast/toast';
import { afterSeat, type Method } from '../navigation/afterSeat';
import { shopsRoute } from '../navigation/shopsRoute';

/** A press that waits for its shops, and the page on which the guest waits. */
type Press = { feature: FeatureRecord; method: Method; page: RouteRecord | undefined };

/**
 * Opens the shops of a feature. Where the app doesn't know them, it waits for those that are on their way, or asks the
 * server once, and then goes on; if the server doesn't know them either, the guest is told so.
 */
export function useProductsFeature(navigator: Navigator) {
  const store = useAppStore();
  const [waiting, setWaiting] = useState<Press | null>(null);
  const shownPage = () => navigator.getCurrentRoutes().at(-1);

  const open = (feature: FeatureRecord, method: Method) => {
    const route = shopsRoute(feature, store.getState());
    if (route) navigator[method](route);
    return route !== null;
  };

  useStoreChange(
    state => waiting !== null && selectProductsLoading(state),
    loading => {
      if (loading || !waiting) return;
      setWaiting(null);
      // The guest has gone on to something else.
      if (shownPage() !== waiting.page) return;
      if (!open(waiting.feature, waiting.method)) toast.show(texts.loadDataError, { length: 'LONG' });
    },
  );

  const openShops = (feature: FeatureRecord) =>
    afterSeat(feature, store, navigator, method => {
      if (open(feature, method)) return;
      setWaiting({ feature, method, page: shownPage() });
      toast.show(texts.stillLoadingFeature);
      // Not by kind: such a list names no feature, and holds the shops of all.
      if (!selectProductsLoading(store.getState())) reloadProducts(store);
    });

  return { openShops, waitingFor: waiting?.feature };
}
