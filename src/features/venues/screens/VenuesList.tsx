import { use, useCallback } from 'react';
import type { VenueRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { PageInFront } from '@/core/navigation/PageInFront';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { CatalogueList } from '@/features/catalogue/components/CatalogueList';
import { openVenuePage } from '../navigation/openVenuePage';
import { venuesSource } from '../state/venuesSource';
import { setVenueMarketingPopUp } from '../state/venuesActions';
import { selectHighlightedVenue } from '../state/venuesSelectors';

/** The venues, as the start pages show them. */
export function VenuesList({ navigator }: { navigator: Navigator }) {
  const store = useAppStore();
  const inFront = use(PageInFront);

  // The page above confirms its own stars, also if it is another start page.
  useStoreChange(selectHighlightedVenue, star => {
    if (star && inFront) toast.show(star.starred ? texts.venueStarred : texts.venueUnStarred);
  });

  const open = useCallback(
    (venue: VenueRecord, onReturn: () => void) => {
      const onBackPress = () => {
        onReturn();
        store.dispatch(setVenueMarketingPopUp(null));
        navigator.pop();
      };
      openVenuePage(venue, { store, navigator, params: { onBackPress } });
    },
    [store, navigator],
  );

  return (
    <CatalogueList source={venuesSource} emptyText={texts.updateVenuesList} openingTime={800} open={open} />
  );
}
