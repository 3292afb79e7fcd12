import type { EventRecord, FeatureRecord } from '@/api/records';
import { showToast } from '@/core/helpers/helpers';
import { constants } from '@/core/helpers/constants';
import { featureTypes } from '@/core/helpers/featureTypes';
import type { Navigator } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { orderFeaturesByGoalFeature } from '@/features/matchday/rules/orderFeaturesByGoalFeature';
import { stylizeConst } from '@/features/placePage/components/mainPageStyles';
import { openEventFeature } from '@/features/placePage/navigation/openEventFeature';
import { loadSingleFeature, setEventProducts } from '@/features/dataSource/state/featureActions';
import { selectLoadingFeatures } from '@/features/dataSource/state/featureSelectors';
import { useProductsFeature } from '@/features/shops/hooks/useProductsFeature';
import { FeaturesList } from '@/features/placePage/components/FeaturesList';

const { coreProducts } = constants.eventFeatureTypes;

/** What there is to do at an event: each feature leads somewhere else. */
export function EventFeaturesList({ event, navigator }: { event: EventRecord; navigator: Navigator }) {
  const store = useAppStore();
  const loadingFeatures = useAppSelector(selectLoadingFeatures);

  const { openShops } = useProductsFeature({
    navigator,
    isReloading: (state, { id }) => selectLoadingFeatures(state).includes(id),
    reload(feature) {
      const urlParam = featureTypes.find(({ type }) => type === feature.type)?.urlParam ?? '';
      store.dispatch(setEventProducts(event.id));
      store.dispatch(loadSingleFeature(event.id, urlParam, feature));
    },
  });

  const onPress = (feature: FeatureRecord) => {
    if (loadingFeatures.includes(feature.id)) showToast(texts.stillLoadingFeature);
    else if (feature.type === coreProducts) openShops(feature);
    else openEventFeature({ feature, event, store, navigator });
  };

  return (
    <FeaturesList
      features={orderFeaturesByGoalFeature(event.features ?? [], event)}
      isLoading={({ id }) => loadingFeatures.includes(id)}
      onPress={onPress}
      actionType={stylizeConst('LIST_ITEM_TYPE')}
    />
  );
}
