import { useState } from 'react';
import type { FeatureRecord } from '@/api/records';
import { showToast } from '@/core/helpers/helpers';
import type { Navigator } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { useAppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { afterSeat, type Method } from '../navigation/afterSeat';
import { shopsRoute } from '../navigation/shopsRoute';

type Reload = {
  navigator: Navigator;
  /** Asks the server for the feature's shops again. */
  reload: (feature: FeatureRecord) => void;
  isReloading: (state: RootState, feature: FeatureRecord) => boolean;
};

/** A press that waits for its shops, and the page on which the guest waits. */
type Press = { feature: FeatureRecord; method: Method; page: RouteRecord | undefined };

/**
 * Opens the shops of a feature. Where the app doesn't know them, it asks the server once and then goes on; if
 * the server doesn't know them either, the guest is told so.
 */
export function useProductsFeature({ navigator, reload, isReloading }: Reload) {
  const store = useAppStore();
  const [waiting, setWaiting] = useState<Press | null>(null);
  const shownPage = () => navigator.getCurrentRoutes().at(-1);

  const open = (feature: FeatureRecord, method: Method) => {
    const route = shopsRoute(feature, store.getState());
    if (route) navigator[method](route);
    return route !== null;
  };

  useStoreChange(
    state => waiting !== null && isReloading(state, waiting.feature),
    reloading => {
      if (reloading || !waiting) return;
      setWaiting(null);
      // The guest has gone on to something else.
      if (shownPage() !== waiting.page) return;
      if (!open(waiting.feature, waiting.method)) showToast(texts.loadDataError, 'LONG');
    },
  );

  const openShops = (feature: FeatureRecord) =>
    afterSeat(feature, store, navigator, method => {
      if (open(feature, method)) return;
      setWaiting({ feature, method, page: shownPage() });
      reload(feature);
    });

  return { openShops, waitingFor: waiting?.feature };
}
