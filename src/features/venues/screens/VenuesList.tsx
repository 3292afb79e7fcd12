/*
 * Shows the venues by giving the shared catalogue list the venue source and a handler that opens a
 * venue. Coming back runs the reverse path through `onBackPress`.
 */
import { useCallback } from 'react';
import type { VenueRecord } from '@/api/records';
import type { Navigator } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { CatalogueList } from '@/features/catalogue/components/CatalogueList';
import { openVenuePage } from '../navigation/openVenuePage';
import { setVenueMarketingPopUp } from '../state/venuesActions';
import { venuesSource } from '../state/venuesSource';

/** The venues, as the start pages show them. */
export function VenuesList({ navigator }: { navigator: Navigator }) {
  const store = useAppStore();

  const open = useCallback(
    (venue: VenueRecord, onReturn: () => void) => {
      // Passed along as a route parameter. It tells the list of the return, forgets the last
      // marketing window so that the same venue can show it again, and only then leaves the page.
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
