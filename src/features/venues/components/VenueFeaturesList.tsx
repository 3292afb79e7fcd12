import type { FeatureRecord, VenueRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';
import type { Navigator } from '@/core/navigation/Navigator';
import { useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectLoadingFeatures, selectProductsLoading } from '@/features/dataSource/state/featureSelectors';
import { FeaturesList } from '@/features/placePage/components/FeaturesList';
import { openTickets } from '@/features/placePage/navigation/openEventFeature';
import { useProductsFeature } from '@/features/shops/hooks/useProductsFeature';
import { toast } from '@/platform/toast/toast';
import { stylize } from './venuePageStyles';

const { coreProducts, coreTickets } = constants.eventFeatureTypes;

/** What there is to do at a venue: only its shops and the guest's tickets lead on. */
export function VenueFeaturesList({ venue, navigator }: { venue: VenueRecord; navigator: Navigator }) {
  const loadingFeatures = useAppSelector(selectLoadingFeatures);
  const productsLoading = useAppSelector(selectProductsLoading);

  const { openShops, waitingFor } = useProductsFeature(navigator);

  // All shops come together: their loaders show for the page's first load, later only for the one that asked.
  const isLoading = ({ id, type }: FeatureRecord) =>
    loadingFeatures.includes(id) ||
    (type === coreProducts && productsLoading && (!waitingFor || waitingFor.id === id));

  const onPress = (feature: FeatureRecord) => {
    if (isLoading(feature)) toast.show(texts.stillLoadingFeature);
    else if (feature.type === coreProducts) openShops(feature);
    else if (feature.type === coreTickets) openTickets({ navigator });
  };

  return (
    <FeaturesList
      features={venue.features ?? []}
      isLoading={isLoading}
      onPress={onPress}
      rowStyle={stylize('featureListItem')}
      titleStyle={stylize('featureListItemTitle')}
      textStyle={stylize('featureListItemDescription')}
    />
  );
}
