/*
 * Lists an event's features and decides what a press does. Features with the type `coreProducts`
 * open their shops through `useProductsFeature`; the others go to `openEventFeature`, which is
 * given the event and the store.
 */
import type { EventRecord, FeatureRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import type { Navigator } from '@/core/navigation/Navigator';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectLoadingFeatures } from '@/features/dataSource/state/featureSelectors';
import { orderFeaturesByGoalFeature } from '@/features/matchday/rules/orderFeaturesByGoalFeature';
import { FeaturesList } from '@/features/placePage/components/FeaturesList';
import { stylizeConst } from '@/features/placePage/components/mainPageStyles';
import { openEventFeature } from '@/features/placePage/navigation/openEventFeature';
import { useProductsFeature } from '@/features/shops/hooks/useProductsFeature';
import { toast } from '@/platform/toast/toast';

const { coreProducts } = constants.eventFeatureTypes;

/** What there is to do at an event: each feature leads somewhere else. */
export function EventFeaturesList({ event, navigator }: { event: EventRecord; navigator: Navigator }) {
  const store = useAppStore();
  const loadingFeatures = useAppSelector(selectLoadingFeatures);
  const { openShops, waitingFor } = useProductsFeature(navigator);
  // Loading shows in two places: the slice lists the features whose shops are requested, and the
  // hook names the one it is waiting for. Either is enough.
  const isLoading = ({ id }: FeatureRecord) => loadingFeatures.includes(id) || waitingFor?.id === id;

  const onPress = (feature: FeatureRecord) => {
    // This check comes before the type is looked at, so pressing a loading feature again only
    // shows the message and opens nothing a second time.
    if (isLoading(feature)) toast.show(texts.stillLoadingFeature);
    else if (feature.type === coreProducts) openShops(feature);
    else openEventFeature({ feature, event, store, navigator });
  };

  return (
    <FeaturesList
      features={orderFeaturesByGoalFeature(event.features ?? [], event)}
      isLoading={isLoading}
      onPress={onPress}
      actionType={stylizeConst('LIST_ITEM_TYPE')}
    />
  );
}
